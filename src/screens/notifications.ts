import { screen } from '../runtime/navigation/screen.ts';
import { type Field, longInteger, text } from '../runtime/values/fields.ts';
import { urlOf } from '../runtime/values/urlOf.ts';
import { settings } from '../settings/settings.ts';

function isOwnSite(address: string): boolean {
  const { protocol, hostname } = urlOf(address) ?? {};
  return protocol === 'https:' && settings.ownSites.some((site) => `.${hostname}`.endsWith(`.${site}`));
}

/** Anybody can write a link to this screen, so it only leads on to the chain's own sites. */
const ownSite: Field<string> = {
  ...text(),
  parse: (address) => (isOwnSite(String(address)) ? String(address) : undefined),
};

export const NotificationList = screen('NotificationList', {
  flow: 'Notifications',
  /** An address outside the app, to which the inbox sends the shopper on. */
  inputs: { ExternalURL: ownSite },
});

export const NotificationDetails = screen('NotificationDetails', {
  flow: 'Notifications',
  inputs: {
    /** The row on this phone. */
    LocalNotificationId: longInteger(),
    /** The back end's id, by which push messages name it. */
    NotificationId: longInteger(),
  },
});
