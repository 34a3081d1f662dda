import pinning from '../../../src/settings/pinning.json' with { type: 'json' };
import { addToInfo } from './plist.ts';

const identity = (pin: string) => ({ 'SPKI-SHA256-BASE64': pin.replace('sha256/', '') });

const domains = Object.fromEntries(
  pinning.map(({ host, pins }) => [host, { NSPinnedLeafIdentities: pins.map(identity) }]),
);

/** The development back end has no certificate. The phone would refuse to talk to it. */
const withoutCertificate = { NSAllowsLocalNetworking: true };

/** Has the phone talk to the back end only when its certificate has one of the known keys. */
export const pinKeys = ({ protocol }: URL) =>
  addToInfo({
    NSAppTransportSecurity: {
      NSPinnedDomains: domains,
      ...(protocol === 'http:' && withoutCertificate),
    },
  });
