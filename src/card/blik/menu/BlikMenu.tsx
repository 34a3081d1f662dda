import { useEffect } from 'preact/hooks';
import { logTap } from '../../../common/analytics/logTap.ts';
import { MainSyncUnit } from '../../../model/configuration/MainSyncUnit.ts';
import { cardCopy } from '../../../phoneData/customer/cardCopy.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { yesOrNo } from '../../../runtime/values/yesOrNo.ts';
import { toMore } from '../../../shell/toSection.ts';
import { wayBackTo } from '../../../shell/wayBackTo.ts';
import { TriggerOfflineDataSync } from '../../../sync/queue/syncQueue.ts';
import { BlikPage } from '../BlikPage.tsx';
import { standingInWords } from './standingInWords.ts';

const t = texts({
  'pl-PL': { title: 'Płatności BLIK bez kodu' },
  'en-001': { title: 'BLIK payments without a code' },
});

const backByArrow = () => toMore('None');

export function BlikMenu() {
  // Payments may have been switched off on another phone, or on this one by a call whose answer was lost.
  useEffect(() => TriggerOfflineDataSync(MainSyncUnit.CustomerData), []);
  const { heading, text, label, isQuiet, open } = standingInWords();
  const act = () => {
    logTap(`BLIK no code enabled: ${yesOrNo(cardCopy.IsBlikFullSetUp.peek())}`);
    return open();
  };
  return (
    <BlikPage
      title={t.title}
      page_title="BlikMenu"
      back={backByArrow}
      backKey={() => wayBackTo('More')}
      icon="wallet"
      heading={heading}
      actions={[{ label, act, isQuiet }]}
    >
      <p>{text}</p>
    </BlikPage>
  );
}
