import pinning from '../../../src/settings/pinning.json' with { type: 'json' };
import { change } from '../change.ts';
import { plistEntries } from './plist.ts';

const identity = (pin: string) => ({ 'SPKI-SHA256-BASE64': pin.replace('sha256/', '') });

const domains = Object.fromEntries(
  pinning.map(({ host, pins }) => [host, { NSPinnedLeafIdentities: pins.map(identity) }]),
);

/** Has the phone talk to the back end only when its certificate has one of the known keys. */
export const pinKeys = () =>
  change('platforms/ios/App/App/Info.plist', [
    '</dict>\n</plist>',
    `${plistEntries({ NSAppTransportSecurity: { NSPinnedDomains: domains } })}</dict>\n</plist>`,
  ]);
