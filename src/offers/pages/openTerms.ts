import { openExternal, outsideAddress } from '../../platform/openExternal.ts';
import { UserException } from '../../runtime/exceptions.ts';
import { texts } from '../../runtime/texts.ts';

const t = texts({
  'pl-PL': { unreadable: 'Nie możemy otworzyć tego adresu.' },
  'en-001': { unreadable: 'We cannot open this address.' },
});

/** Opens the terms of an offer in the phone's browser. */
export function openTerms(address: string): void {
  if (!outsideAddress(address, location.href))
    throw new UserException('VQM_Offers_MCW.InAppBrowserPlugin', t.unreadable);
  openExternal(address);
}
