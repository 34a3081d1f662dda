import { useState } from 'preact/hooks';
import { now, toMoment } from '../runtime/values/dateTime.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { Icon } from '../theme/icons/Icon.tsx';
import { LotteryIcon } from './LotteryIcon.tsx';

interface LotteryHomeEvents {
  EventSendThemNowOnClick(): Onward;
  EventGoTo_YourTickets(): Onward;
  EventGoTo_ResultsOfTheDraw(): Onward;
  EventGoTo_FrequentlyAskedQuestions(): Onward;
  EventGoTo_TermsAndConditions(): Onward;
}

const moment = (dateTime: string) =>
  toMoment(dateTime).toLocaleString('pl-PL', { dateStyle: 'long', timeStyle: 'short' });

/** What the lottery is, and the ways to its other pages. The app itself takes no part in any draw. */
export function LotteryHome(events: LotteryHomeEvents) {
  const [DrawTime] = useState(now);
  const TicketsNr = 0;
  return (
    <>
      <h2>Poznaj naszą loterię</h2>
      <p>Tu przeczytasz, jak działa loteria. Te strony tylko informują: aplikacja nie wysyła zgłoszeń.</p>
      <section class="card stack">
        <div class="row">
          <LotteryIcon name="Ticket" />
          <span class="grow stack tight">
            <strong>Losy w aplikacji: {TicketsNr}</strong>
            <small class="hint">Stan na {moment(DrawTime)}</small>
          </span>
        </div>
        <button type="button" class="btn btn-primary" onClick={events.EventSendThemNowOnClick}>
          Co ze zgłoszeniami?
        </button>
      </section>
      <p class="hint">Pamiętaj: o terminach losowań i nagrodach decyduje regulamin loterii.</p>
      <ul class="list">
        <li>
          <button type="button" onClick={events.EventGoTo_YourTickets}>
            <Icon name="lotteryTicket" />
            Twoje losy
          </button>
        </li>
        <li>
          <button type="button" onClick={events.EventGoTo_ResultsOfTheDraw}>
            <Icon name="gift" />
            Wyniki losowań
          </button>
        </li>
        <li>
          <button type="button" onClick={events.EventGoTo_FrequentlyAskedQuestions}>
            <Icon name="help" />
            Pytania i odpowiedzi
          </button>
        </li>
      </ul>
      <button type="button" class="btn-text" onClick={events.EventGoTo_TermsAndConditions}>
        Zasady loterii
      </button>
    </>
  );
}
