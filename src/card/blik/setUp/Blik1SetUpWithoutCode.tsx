import { leadsBackTo } from '../../../runtime/navigation/navigation.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { Blik0SetUpStart } from '../../../screens/blik.ts';
import { BlikMenu } from '../menu/BlikMenu.tsx';
import { SetUpDone } from '../SetUpDone.tsx';

const t = texts({
  'pl-PL': {
    heading: 'Dokończ przy kasie',
    text: 'Przy najbliższych zakupach pokaż kartę i powiedz, że chcesz aktywować płatności BLIK. Potem wystarczy sama karta.',
    card: 'Zanim zapłacisz kartą, wybierz pod nią „Aktywuj płatności BLIK”.',
  },
  'en-001': {
    heading: 'Finish at the till',
    text: 'The next time you shop, show your card and say that you want to activate BLIK payments. After that, your card is all you need.',
    card: 'Before you pay with your card, tap “Activate BLIK payments” below it.',
  },
});

export function Blik1SetUpWithoutCode() {
  // Anybody can write a link to this page, also for those whose payments need nothing more.
  if (!leadsBackTo(Blik0SetUpStart)) return <BlikMenu />;
  return (
    <SetUpDone page_title="BlikSetUpWithoutCode" heading={t.heading} text={t.text} firstOnTheCard={t.card} />
  );
}
