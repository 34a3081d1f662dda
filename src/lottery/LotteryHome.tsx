import { useState } from 'preact/hooks';
import { momentText } from '../common/longDates.ts';
import { Icon } from '../components/icons/Icon.tsx';
import { now } from '../runtime/values/dateTime.ts';
import { texts } from '../runtime/values/texts.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { LotteryIcon } from './LotteryIcon.tsx';

const t = texts({
  'pl-PL': {
    about: 'Tu przeczytasz, jak działa loteria. Te strony tylko informują: aplikacja nie wysyła zgłoszeń.',
    tickets: (number: number) => `Losy w aplikacji: ${number}`,
    asOf: (moment: string) => `Stan na ${moment}`,
    entries: 'Co ze zgłoszeniami?',
    remember: 'Pamiętaj: o terminach losowań i nagrodach decyduje regulamin loterii.',
    yourTickets: 'Twoje losy',
    results: 'Wyniki losowań',
    questions: 'Pytania i odpowiedzi',
    rules: 'Zasady loterii',
  },
  'en-001': {
    about:
      'Here you can read how the lottery works. These pages are for information only: the app sends no entries.',
    tickets: (number) => `Tickets in the app: ${number}`,
    asOf: (moment) => `As of ${moment}`,
    entries: 'What about my entries?',
    remember: 'Remember: the dates of the draws and the prizes are set by the lottery’s official terms.',
    yourTickets: 'Your tickets',
    results: 'Results of the draws',
    questions: 'Questions and answers',
    rules: 'Lottery rules',
  },
});

interface LotteryHomeEvents {
  EventSendThemNowOnClick(): Onward;
  EventGoTo_YourTickets(): Onward;
  EventGoTo_ResultsOfTheDraw(): Onward;
  EventGoTo_FrequentlyAskedQuestions(): Onward;
  EventGoTo_TermsAndConditions(): Onward;
}

/** Explains the lottery, and leads to its other pages. The app itself takes no part in any draw. */
export function LotteryHome(events: LotteryHomeEvents) {
  const [openedAt] = useState(now);
  return (
    <>
      <p>{t.about}</p>
      <section class="card stack">
        <div class="row">
          <LotteryIcon name="Ticket" />
          <span class="grow stack tight">
            <strong>{t.tickets(0)}</strong>
            <small class="hint">{t.asOf(momentText(openedAt))}</small>
          </span>
        </div>
        <button type="button" class="btn btn-primary" onClick={events.EventSendThemNowOnClick}>
          {t.entries}
        </button>
      </section>
      <p class="hint">{t.remember}</p>
      <ul class="list">
        <li>
          <button type="button" onClick={events.EventGoTo_YourTickets}>
            <Icon name="lotteryTicket" />
            {t.yourTickets}
          </button>
        </li>
        <li>
          <button type="button" onClick={events.EventGoTo_ResultsOfTheDraw}>
            <Icon name="gift" />
            {t.results}
          </button>
        </li>
        <li>
          <button type="button" onClick={events.EventGoTo_FrequentlyAskedQuestions}>
            <Icon name="help" />
            {t.questions}
          </button>
        </li>
      </ul>
      <button type="button" class="btn-text" onClick={events.EventGoTo_TermsAndConditions}>
        {t.rules}
      </button>
    </>
  );
}
