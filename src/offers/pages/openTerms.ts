import { type openExternal, outsideAddress } from '../../platform/app/openExternal.ts';
import { texts } from '../../runtime/values/texts.ts';
import { UserException } from '../../runtime/work/exceptions.ts';
import type { Way } from '../../runtime/work/Way.ts';

const t = texts({
  'pl-PL': { unreadable: 'Nie możemy otworzyć tego adresu.' },
  'en-001': { unreadable: 'We cannot open this address.' },
});

/** Opens the terms of an offer. */
export function openTerms(address: string, open: typeof openExternal): Way | undefined {
  if (!outsideAddress(address, location.href))
    throw new UserException('VQM_Offers_MCW.InAppBrowserPlugin', t.unreadable);
  return open(address);
}
