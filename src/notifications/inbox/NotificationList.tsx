import { DateToLongDayAndMonthText } from '../../common/longDates.ts';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import type { LocalNotificationRec } from '../../phoneData/content/LocalNotification.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { GetLocalNotifications } from './GetLocalNotifications.ts';
import { useMovingRows } from './useMovingRows.ts';
import './notificationList.css';

const t = texts({
  'pl-PL': {
    details: 'Szczegóły',
    unread: 'nieprzeczytane',
    none: 'Nie masz powiadomień',
    soon: 'Tu znajdziesz wiadomości o okazjach, przepisach i swoich sklepach.',
  },
  'en-001': {
    details: 'Details',
    unread: 'unread',
    none: 'You have no notifications',
    soon: 'You’ll find news about offers, recipes and your stores here.',
  },
});

interface Events {
  NotificationSelected?(LocalNotificationId: number, EventMessage: string): Onward;
}

/** The latest notifications on this phone, the unread ones first. */
export function NotificationList({ NotificationSelected }: Events) {
  const rows = useData(GetLocalNotifications).value;
  const list = useMovingRows(rows);
  if (!rows) return null;
  if (!rows.length)
    return (
      <BlankSlate icon="bell" title={t.none}>
        <p>{t.soon}</p>
      </BlankSlate>
    );
  return (
    <ul class="stack" ref={list}>
      {rows.map((row) => (
        <Row key={row.Id} {...row} NotificationSelected={NotificationSelected} />
      ))}
    </ul>
  );
}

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
