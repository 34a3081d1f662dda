/*
 * Reads the inbox rows together with the state of their first fetch, and draws a list, the empty
 * state, or nothing before the first result. A tap goes up through NotificationSelected, so what
 * follows it is the parent's decision.
 */
import { DateToLongDayAndMonthText } from '../../common/longDates.ts';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import type { LocalNotificationRec } from '../../phoneData/content/LocalNotification.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { GetLocalNotifications } from './GetLocalNotifications.ts';
import { NoNotifications, notificationsFetch } from './NoNotifications.tsx';
import { useMovingRows } from './useMovingRows.ts';
import './notificationList.css';

const t = texts({
  'pl-PL': {
    details: 'Szczegóły',
    unread: 'nieprzeczytane',
  },
  'en-001': {
    details: 'Details',
    unread: 'unread',
  },
});

interface Events {
  NotificationSelected?(LocalNotificationId: number, EventMessage: string): Onward;
}

/** Both change at once: else the inbox would say for a moment that it is empty, before the first notifications. */
async function readInbox() {
  // Taken before the rows are awaited. If it were read afterwards, a fetch that ended in between
  // would pair the old, empty rows with a finished state, and the inbox would claim that there are
  // none.
  const fetch = notificationsFetch();
  return { rows: await GetLocalNotifications(), fetch };
}

/** The latest notifications on this phone, the unread ones first. */
export function NotificationList({ NotificationSelected }: Events) {
  const inbox = useData(readInbox).value;
  // Called before the early returns, because hooks must run in the same order at each rendering.
  // Until the first result it gets undefined.
  const list = useMovingRows(inbox?.rows);
  if (!inbox) return null;
  const { rows, fetch } = inbox;
  if (!rows.length) return <NoNotifications fetch={fetch} />;
  // The key keeps a row's element when the order changes. useMovingRows remembers positions by
  // element, so with new elements the rows would fade in instead of sliding.
  return (
    <ul class="stack" ref={list}>
      {rows.map((row) => (
        <Row key={row.Id} {...row} NotificationSelected={NotificationSelected} />
      ))}
    </ul>
  );
}

/**
 * The whole card is one button. For an unread row the title is followed by a visually hidden ",
 * unread", which gives screen readers the state that others see by style.
 */
function Row(props: LocalNotificationRec & Events) {
  const { Id, Title, IsRead, MessagePreview, TopImageURL, NotificationSelected } = props;
  return (
    <li class={IsRead ? 'notification-read' : undefined}>
      <button type="button" class="card notification" onClick={() => NotificationSelected?.(Id, Title)}>
        <b>
          {Title}
          {!IsRead && <span class="visually-hidden">, {t.unread}</span>}
        </b>
        <small>{DateToLongDayAndMonthText(props.ReceivedOn)}</small>
        <span class="row notification-middle">
          {TopImageURL && <ImgWithSkeleton Src={TopImageURL} skeleton={<span class="skeleton" />} />}
          <span class="grow">{MessagePreview}</span>
        </span>
        <span class="notification-details">{t.details}</span>
      </button>
    </li>
  );
}
