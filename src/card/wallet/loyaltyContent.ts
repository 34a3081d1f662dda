import {
  PageStrRec,
  PopupStrRec,
  WalletStrRec,
  WidgetStrRec,
} from '../../model/offers/loyaltyActionRecords.ts';
import { LocalLoyalityWallet } from '../../phoneData/content/LocalLoyalityWallet.ts';
import { LocalLocayaltyActionContent } from '../../phoneData/content/LocalLoyaltyAction.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import type { Field, Fields } from '../../runtime/values/fields.ts';
import type { RecordType } from '../../runtime/values/record.ts';

/** Fills each field from the text with its name. A missing or unreadable text leaves the field's default. */
function fill<T>({ fields }: RecordType<T>, texts: Map<string, string>): T {
  const values = Object.entries(fields as Fields).map(([name, field]) => [
    name,
    (field as Field<unknown>).parse(texts.get(name)) ?? field.initial(),
  ]);
  return Object.fromEntries(values);
}

/** The texts of the loyalty action, and the ids of its wallets. Undefined when there is no action. */
export async function readLoyaltyContent() {
  const rows = await LocalLocayaltyActionContent.rows({ limit: 100 });
  if (!rows.length) return undefined;
  // Reversed, because the first text of a field counts.
  const texts = new Map(rows.toReversed().map(({ FieldType, Value }) => [FieldType, Value]));
  return {
    WidgetStr: fill(WidgetStrRec, texts),
    PopupStr: fill(PopupStrRec, texts),
    PageStr: fill(PageStrRec, texts),
    WalletStr: WalletStrRec({ First: texts.get('Wallet_First'), Second: texts.get('Wallet_Second') }),
  };
}

export type LoyaltyContent = NonNullable<Awaited<ReturnType<typeof readLoyaltyContent>>>;

/** Stores the balances of these wallets; 0 for a wallet that the phone does not have. */
export async function GetWalletValue({ First, Second }: WalletStrRec): Promise<void> {
  const wallets = await LocalLoyalityWallet.rows({ limit: 50 });
  const balanceOf = (id: string) => wallets.find(({ WalletId }) => WalletId === id)?.Balance ?? 0;
  Zivrana.WalletBalace1.value = balanceOf(First);
  Zivrana.WalletBalace2.value = balanceOf(Second);
}
