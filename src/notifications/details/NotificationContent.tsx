/*
 * Lays out one notification row as an article: its title, the moment it was received, a picture if
 * the row names one, and the message as HTML.
 */
import { useId } from 'preact/hooks';
import { momentText } from '../../common/longDates.ts';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import { InjectHTML } from '../../components/receivedText/InjectHTML.tsx';
import { OpenExternalLink } from '../../components/receivedText/OpenExternalLink.ts';
import type { LocalNotificationRec } from '../../phoneData/content/LocalNotification.ts';
import './notificationContent.css';

/** A whole notification. */
export function NotificationContent({ Title, ReceivedOn, TopImageURL, MessageText }: LocalNotificationRec) {
  // Ties the message's container to OpenExternalLink, which gets this id once InjectHTML reports
  // through OnWritten. Each mounted instance has its own.
  const id = useId();
  return (
    <article class="stack notification-content">
      <div>
        <h2>{Title}</h2>
        <p class="hint">{momentText(ReceivedOn)}</p>
      </div>
      {TopImageURL && <ImgWithSkeleton Src={TopImageURL} skeleton={<span class="skeleton" />} />}
      <div id={id}>
        <InjectHTML HTML={MessageText} OnWritten={() => OpenExternalLink(id)} />
      </div>
    </article>
  );
}
