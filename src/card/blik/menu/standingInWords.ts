import { to } from '../../../runtime/navigation/navigation.ts';
import { texts } from '../../../runtime/values/texts.ts';
import type { Onward } from '../../../runtime/work/Way.ts';
import { Blik0SetUpStart, Blik4VerifyCode, BlikDesactivate } from '../../../screens/blik.ts';
import { paymentStanding } from '../../payment/standing.ts';

const t = texts({
  'pl-PL': {
    on: 'Płatności są włączone',
    onText: 'Przy kasie wystarczy pokazać kartę.',
    setUp: 'Płatności są skonfigurowane',
    setUpText: 'Na karcie są jeszcze wyłączone. Żeby nią płacić, aktywuj je na ekranie karty.',
    waiting: 'Aktywacja trwa',
    waitingText: 'Czekamy na potwierdzenie z Twojego banku.',
    refused: 'Płatności są niedostępne',
    refusedText: 'Twoja karta teraz nie płaci BLIK-iem. Możesz włączyć płatności od nowa.',
    off: 'Płatności są wyłączone',
    offText: 'Włącz je raz, a przy kasie wystarczy pokazać kartę.',
    switchOff: 'Wyłącz płatności',
    check: 'Sprawdź wynik',
    switchOn: 'Włącz płatności',
  },
  'en-001': {
    on: 'Payments are on',
    onText: 'Showing your card at the till is enough.',
    setUp: 'Payments are set up',
    setUpText: 'They are still off on your card. To pay with it, activate them on the card’s screen.',
    waiting: 'The activation is under way',
    waitingText: 'We are waiting for your bank to confirm.',
    refused: 'Payments are not available',
    refusedText: 'Your card does not pay by BLIK now. You can switch payments on anew.',
    off: 'Payments are off',
    offText: 'Switch them on once, and showing your card at the till is enough.',
    switchOff: 'Switch payments off',
    check: 'Check the result',
    switchOn: 'Switch payments on',
  },
});

interface StandingInWords {
  heading: string;
  text: string;
  label: string;
  isQuiet?: boolean;
  open(): Onward;
}

/** How payments stand, in words, and the way on from there. */
export function standingInWords(): StandingInWords {
  const setUp = { label: t.switchOn, open: () => to(Blik0SetUpStart, { IsStartingPointMenu: true }) };
  const switchOff = { label: t.switchOff, isQuiet: true, open: () => to(BlikDesactivate) };
  switch (paymentStanding()) {
    case 'under way':
      return {
        heading: t.waiting,
        text: t.waitingText,
        label: t.check,
        // A second activation beside it would ask the bank twice.
        open: () => to(Blik4VerifyCode, { OnlyWaiting: true }),
      };
    case 'not set up':
      return { heading: t.off, text: t.offText, ...setUp };
    case 'refused':
      return { heading: t.refused, text: t.refusedText, ...setUp };
    case 'off':
      return { heading: t.setUp, text: t.setUpText, ...switchOff };
    case 'on':
      return { heading: t.on, text: t.onText, ...switchOff };
  }
}
