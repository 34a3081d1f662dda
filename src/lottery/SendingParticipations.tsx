import { texts } from '../runtime/values/texts.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { LotteryIcon } from './LotteryIcon.tsx';

const t = texts({
  'pl-PL': {
    entries: 'Zgłoszenia w aplikacji: 0',
    next: 'Najbliższe losowanie: termin jest w regulaminie loterii',
    about: 'Ta strona tylko informuje: aplikacja nie wysyła zgłoszeń.',
    accept: 'Akceptuję zasady loterii',
    rules: 'Przeczytaj zasady',
  },
  'en-001': {
    entries: 'Entries in the app: 0',
    next: 'Next draw: the date is in the lottery’s official terms',
    about: 'This page is for information only: the app sends no entries.',
    accept: 'I accept the lottery rules',
    rules: 'Read the rules',
  },
});

interface SendingParticipationsProps {
  EventGoToLotteryTermsAndConditions(): Onward;
}

export const SendingParticipations = (events: SendingParticipationsProps) => (
  <>
    <div class="row">
      <LotteryIcon name="Ticket" />
      <span class="grow stack tight">
        <strong>{t.entries}</strong>
        <small class="hint">{t.next}</small>
      </span>
    </div>
    <p>{t.about}</p>
    <div class="stack tight">
      {/* The tick is neither sent nor kept. */}
      <label>
        <input type="checkbox" />
        {t.accept}
      </label>
      <button type="button" class="btn-text" onClick={events.EventGoToLotteryTermsAndConditions}>
        {t.rules}
      </button>
    </div>
  </>
);
