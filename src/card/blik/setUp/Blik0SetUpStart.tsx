import { useSignal } from '@preact/signals';
import { useEffect, useState } from 'preact/hooks';
import { logPageView } from '../../../common/analytics/logTap.ts';
import { HomeSection } from '../../../model/HomeSection.ts';
import { to, upTo } from '../../../runtime/navigation/navigation.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { OneAtATime } from '../../../runtime/work/OneAtATime.ts';
import type { Way } from '../../../runtime/work/Way.ts';
import {
  Blik1SetUpWithCode,
  Blik1SetUpWithoutCode,
  BlikMenu,
  PaymentLegalTerms,
} from '../../../screens/blik.ts';
import { toSection } from '../../../shell/toSection.ts';
import { BlikPage } from '../BlikPage.tsx';
import { storeSetUp, storeStartingPoint } from '../customerPayments.ts';
import { acceptTerms } from './acceptTerms.ts';

const t = texts({
  'pl-PL': {
    heading: 'Płać kartą Zivmora, bez kodu BLIK',
    text: 'Kasjer skanuje kartę, a płatność przechodzi sama. Włączasz to raz.',
    accept: 'Akceptuję regulamin płatności Tpay',
    terms: 'Przeczytaj regulamin',
    withCode: 'Dalej z kodem BLIK',
    atTheTill: 'Aktywuj w sklepie przy kasie',
  },
  'en-001': {
    heading: 'Pay with your Zivmora card, without a BLIK code',
    text: 'The cashier scans your card and the payment goes through. You only need to switch it on once.',
    accept: 'I accept the terms of Tpay payments',
    terms: 'Read the terms',
    withCode: 'Continue with a BLIK code',
    atTheTill: 'Activate at the till',
  },
});

const openCard = () => toSection(HomeSection.KXCard);
const openMenu = () => upTo(BlikMenu);

function BackOnClick() {
  logPageView('KX Card');
  return toSection(HomeSection.KXCard, 'SlideFromLeft');
}

async function setUpWithCode(): Promise<Way> {
  await acceptTerms('false');
  return to(Blik1SetUpWithCode);
}

async function setUpAtTheTill(): Promise<Way> {
  await acceptTerms('true');
  // Stored here and not by the next screen, which would switch payments on again when the shopper comes back to it.
  await storeSetUp();
  return to(Blik1SetUpWithoutCode);
}

/** The first step of payments by phone: the terms, and whether to go on with a code or at the till. */
export function Blik0SetUpStart({ IsStartingPointMenu }: { IsStartingPointMenu: boolean }) {
  const Accepted = useSignal(false);
  useEffect(() => void storeStartingPoint(IsStartingPointMenu), [IsStartingPointMenu]);
  // When both buttons are tapped, only the first tap counts.
  const [settingUp] = useState(() => new OneAtATime());
  const isDisabled = !Accepted.value || settingUp.isRunning.value;
  return (
    <BlikPage
      page_title="BlikSetUpStart"
      back={IsStartingPointMenu ? openMenu : BackOnClick}
      backKey={IsStartingPointMenu ? openMenu : openCard}
      icon="card"
      heading={t.heading}
      actions={[
        { label: t.withCode, act: () => settingUp.run(setUpWithCode), isDisabled },
        { label: t.atTheTill, act: () => settingUp.run(setUpAtTheTill), isDisabled },
      ]}
    >
      <p>{t.text}</p>
      <div class="stack tight">
        <label>
          <input
            type="checkbox"
            checked={Accepted}
            onChange={({ currentTarget }) => {
              Accepted.value = currentTarget.checked;
            }}
          />
          {t.accept}
        </label>
        <button type="button" class="btn-text" onClick={() => to(PaymentLegalTerms)}>
          {t.terms}
        </button>
      </div>
    </BlikPage>
  );
}
