/*
 * Frames the inbox and handles what happens on arrival: an outside address may be opened, the
 * icon's badge is cleared and the page view is logged. The list reports a tap to openNotification,
 * which saves an event and leads to the details. Both ways back, the header's arrow and the
 * phone's key, go to Home.
 */
import { useEffect } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { GetLocalFeatureToggleValue } from '../../common/toggles/GetLocalFeatureToggleValue.ts';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { openExternal } from '../../platform/app/openExternal.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { noteInputs, to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { background, forShopper } from '../../runtime/work/run.ts';
import { NotificationDetails, NotificationList as own } from '../../screens/notifications.ts';
import { ZivranaCustomLayout_pollit } from '../../shell/bars/ZivranaCustomLayout_pollit.tsx';
import { toSection } from '../../shell/toSection.ts';
import { wayBackTo } from '../../shell/wayBackTo.ts';
import { ClearNotificationBadge } from './ClearNotificationBadge.ts';
import { NotificationList } from './NotificationList.tsx';

const t = texts({ 'pl-PL': { title: 'Powiadomienia' }, 'en-001': { title: 'Notifications' } });

/**
 * Here own is the screen's declaration, imported under that name because the list component is
 * called NotificationList too. The inputs are replaced before the address is opened, and nothing
 * waits for the opening.
 */
function leadOn(ExternalURL: string): void {
  // Removes the address from the inputs, so that coming back to the inbox does not open it again.
  noteInputs(own, {});
  void forShopper(() => openExternal(ExternalURL));
}

/**
 * Message is the title of the tapped row. Only the local id is passed on, so the details page
 * finds the row by Id and needs no fetch from the back end.
 */
function openNotification(LocalNotificationId: number, Message: string) {
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.inAppNotificationRead, Message });
  return to(NotificationDetails, { LocalNotificationId });
}

/** The screen of the notifications on this phone. */
export function NotificationListScreen({ ExternalURL }: { ExternalURL: string }) {
  // Runs when the screen is mounted and again when ExternalURL changes, so a new address is
  // followed even if the inbox is already open.
  useEffect(() => {
    // Without an address, or with the toggle off, the inbox just stays open and its inputs are
    // left as they are.
    if (ExternalURL && GetLocalFeatureToggleValue(FeatureToggle.ExternalDeepLink)) leadOn(ExternalURL);
    background('ClearNotificationBadge', ClearNotificationBadge);
    logPageView('NotificationList');
  }, [ExternalURL]);
  useBackKey(() => wayBackTo('Home'));
  return (
    <ZivranaCustomLayout_pollit
      title={t.title}
      EventHeaderLeft={() => wayBackTo('Home', 'None')}
      OnClickBottomItem={(ShowSectionNumber) => toSection(ShowSectionNumber)}
    >
      {/* The bell looks for this class, so as not to open the inbox on top of itself. */}
      <div class="notification-list">
        <NotificationList NotificationSelected={openNotification} />
      </div>
    </ZivranaCustomLayout_pollit>
  );
}
