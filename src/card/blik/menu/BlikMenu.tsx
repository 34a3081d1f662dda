import { logPageView, logTap } from '../../../common/analytics/logTap.ts';
import { navigate } from '../../../runtime/navigation/navigation.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { Blik0SetUpStart, Blik4VerifyCode, BlikDesactivate } from '../../../screens/blik.ts';
import { openMore } from '../../../shell/openSections.ts';
import { cardCopy } from '../../../store/customer/cardCopy.ts';
import { Zivrana } from '../../../store/Zivrana.ts';
import { BlikPage } from '../BlikPage.tsx';

const t = texts({
  'pl-PL': {
    title: 'Płatności BLIK bez kodu',
    on: 'Płatności są włączone',
    onText: 'Przy kasie wystarczy pokazać kartę.',
    setUp: 'Płatności są skonfigurowane',
    setUpText: 'Na karcie są jeszcze wyłączone. Żeby nią płacić, aktywuj je na ekranie karty.',
    waiting: 'Aktywacja trwa',
    waitingText: 'Czekamy na potwierdzenie z Twojego banku.',
    off: 'Płatności są wyłączone',
    offText: 'Włącz je raz, a przy kasie wystarczy pokazać kartę.',
    switchOff: 'Wyłącz płatności',
    check: 'Sprawdź wynik',
    switchOn: 'Włącz płatności',
  },
  'en-001': {
    title: 'BLIK payments without a code',
    on: 'Payments are on',
    onText: 'Showing your card at the till is enough.',
    setUp: 'Payments are set up',
    setUpText: 'They are still off on your card. To pay with it, activate them on the card’s screen.',
    waiting: 'The activation is under way',
    waitingText: 'We are waiting for your bank to confirm.',
    off: 'Payments are off',
    offText: 'Switch them on once, and showing your card at the till is enough.',
    switchOff: 'Switch payments off',
    check: 'Check the result',
    switchOn: 'Switch payments on',
  },
});

interface Standing {
  heading: string;
  text: string;
  label: string;
  isQuiet?: boolean;
  open(): unknown;
}

/** How payments stand, in words, and the way on from there. */
function standing(): Standing {
  if (Zivrana.IsStartBlikActivation.value)
    return {
      heading: t.waiting,
      text: t.waitingText,
      label: t.check,
      // A second activation beside it would ask the bank twice.
      open: () => navigate(Blik4VerifyCode, { OnlyWaiting: true }),
    };
  if (!cardCopy.IsBlikFullSetUp.value)
    return {
      heading: t.off,
      text: t.offText,
      label: t.switchOn,
      open: () => navigate(Blik0SetUpStart, { IsStartingPointMenu: true }),
    };
  const words = cardCopy.IsBlikPaymentOn.value
    ? { heading: t.on, text: t.onText }
    : { heading: t.setUp, text: t.setUpText };
  return { ...words, label: t.switchOff, isQuiet: true, open: () => navigate(BlikDesactivate) };
}

const Layout_ZivranaEventHeaderLeft = () => openMore('None');

function BackOnClick() {
  logPageView('More');
  return openMore();
}

export function BlikMenu() {
  const { heading, text, label, isQuiet, open } = standing();
  const act = () => {
    logTap(`BLIK no code enabled: ${cardCopy.IsBlikFullSetUp.peek() ? 'True' : 'False'}`);
    return open();
  };
  return (
    <BlikPage
      title={t.title}
      page_title="BlikMenu"
      back={Layout_ZivranaEventHeaderLeft}
      backKey={BackOnClick}
      icon="wallet"
      heading={heading}
      actions={[{ label, act, isQuiet }]}
    >
      <p>{text}</p>
    </BlikPage>
  );
}
