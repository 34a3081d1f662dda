import { to } from '../../../runtime/navigation/navigation.ts';
import { texts } from '../../../runtime/values/texts.ts';
import type { Onward } from '../../../runtime/work/Way.ts';
import { Blik0SetUpStart, Blik4VerifyCode, BlikDesactivate } from '../../../screens/blik.ts';
import { paymentStanding } from '../../payment/standing.ts';

const t = texts({
  'pl-PL': {
    on: 'Płatności są włączone',
    onText: 'Pokaż kartę przy kasie, żeby zapłacić BLIK-iem.',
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
    onText: 'Show your card at the till to pay by BLIK.',
    setUp: 'Payments are set up',
    setUpText:
      'They are not switched on for your card yet. To pay with it, activate them on the card screen.',
    waiting: 'Activation in progress',
    waitingText: 'We are waiting for your bank to confirm.',
    refused: 'Payments are not available',
    refusedText: 'You cannot pay by BLIK with your card at the moment. You can switch payments on again.',
    off: 'Payments are off',
    offText: 'Switch them on once, then just show your card at the till.',
    switchOff: 'Switch off payments',
    check: 'Check the result',
    switchOn: 'Switch on payments',
  },
});

interface StandingInWords {
  heading: string;
  text: string;
  label: string;
  isQuiet?: boolean;
  open(): Onward;
}

/** Tells how payments stand, and what the shopper can do about it. */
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
