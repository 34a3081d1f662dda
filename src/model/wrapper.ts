import { type Field, named } from '../runtime/values/fields.ts';
import { type RecordType, record } from '../runtime/values/record.ts';

/**
 * Wrappers are called like their record, without "Rec". These are the exceptions: two producers have records
 * of one name, or the record got a number when its table was replaced.
 */
const baseNames: Record<string, string> = {
  LocalMapsStore2Rec: 'LocalMapsStore',
  DevicePlatformRec: 'DevicePlatform2',
  'VQM_KELW_Pat.VoucherSizeRec': 'VoucherSize2',
  'VQM_Pattern.PopupStrRec': 'PopupStr2',
  'VQM_Pattern.WalletStrRec': 'WalletStr2',
  'VQM_Offers_CS.PageStrRec': 'PageStr2',
  'VQM_Common_MCW.AnalyticsLogRec': 'AnalyticsLog2',
  'VQM_Common_MCW.AnalyticsLogParamaterRec': 'AnalyticsLogParamater2',
};

interface Wrapper<Name extends string, T> extends RecordType<{ [K in Name]: T }> {
  fromStructure(value: T): { [K in Name]: T };
  /** The same text for every wrapper of the same record, in form of a GUID. */
  readonly UniqueId: string;
}

/**
 * The record that holds one record, as the rows of a join and the rows of the back end's lists do:
 * `wrapper('LocalCustomer', LocalCustomerRec)` makes and reads `{ LocalCustomer: { … } }`.
 */
export function wrapper<Name extends string, T>(name: Name, wrapped: RecordType<T>): Wrapper<Name, T> {
  const fields = { [name]: named(baseNames[wrapped.recordName] ?? name, wrapped) } as Record<Name, Field<T>>;
  const type = record(`${name}Record`, fields) as unknown as RecordType<{ [K in Name]: T }>;
  return Object.assign(type, {
    fromStructure: (value: T) => type({ [name]: value } as Partial<{ [K in Name]: T }>),
    UniqueId: uniqueId(`${name}:${wrapped.recordName}`),
  });
}

/** Four rounds of a simple hash (FNV-1a), each begun with another seed. */
function uniqueId(shape: string): string {
  const rounds = [1, 2, 3, 4].map((seed) => {
    let hash = 0x811c9dc5 ^ seed;
    for (const character of shape) hash = Math.imul(hash ^ character.charCodeAt(0), 0x01000193);
    return (hash >>> 0).toString(16).padStart(8, '0');
  });
  return rounds.join('').replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}
