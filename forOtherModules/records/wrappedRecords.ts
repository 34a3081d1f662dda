import { ExtraDataElement } from '../../src/model/notifications/DefaultNotification.ts';
import * as loyaltyTexts from '../../src/model/offers/loyaltyActionRecords.ts';
import * as walletBlocks from '../../src/model/offers/walletBlockRecords.ts';
import * as receipts from '../../src/model/receipts/ReceiptDetailsDTORec.ts';
import { LocalMapsStore2Rec } from '../../src/phoneData/content/LocalMapsStore2.ts';
import { EventStructRec } from '../../src/phoneData/events/EventStructRec.ts';
import type { RecordType } from '../../src/runtime/values/record.ts';
import { CustomerDataRec } from '../../src/sync/rows/CustomerDataSyncRec.ts';
import * as common from './commonRecords.ts';
import * as cards from './designRecords.ts';
import { DevicePlatformRec } from './deviceRegistryRecords.ts';
import * as patterns from './patternRecords.ts';
import * as platform from './platformRecords.ts';
import { ReceiptItemDTORec } from './receiptServiceRecords.ts';
import { JWTTokenRec, NewCustomerRec } from './signInRecords.ts';

type Wrapped = RecordType<object>;

const modules = import.meta.glob<object>(
  [
    './*{Records,Notification}.ts',
    '../../src/**/*{Rec,Records}.ts',
    '../../src/model/notifications/*.ts',
    '../../src/phoneData/*/{Local*,customerStructures}.ts',
    '../../src/sync/units/*.ts',
    '../../src/menu/help/faqCalls.ts',
    '!./wrappedRecords.ts',
  ],
  { eager: true },
);

/** Where several records have one name, this says which of them is meant by which. */
const namesakes: Record<string, Wrapped> = {
  AnalyticsLog2: common.AnalyticsLogRec,
  AnalyticsLogParamater2: common.AnalyticsLogParamaterRec,
  CustomerData: CustomerDataRec,
  DevicePlatform2: DevicePlatformRec,
  Error: platform.BrightnessErrorRec,
  Error2: platform.DeviceErrorRec,
  EventStruct: EventStructRec,
  ExtraDataElement,
  File: platform.FileRec,
  JWTToken: JWTTokenRec,
  Location2: platform.LocationRec,
  LocalMapsStore: LocalMapsStore2Rec,
  NewCustomer: NewCustomerRec,
  PageStr: patterns.PageStrRec,
  PageStr2: loyaltyTexts.PageStrRec,
  PaymentItemDTO2: receipts.PaymentItemDTORec,
  PopupStr: loyaltyTexts.PopupStrRec,
  PopupStr2: walletBlocks.PopupStrRec,
  PositionItemDTO2: receipts.PositionItemDTORec,
  ProductCard_RibbonType: cards.ProductCard_RibbonTypeRec,
  ProductCard_RibbonType2: patterns.ProductCard_RibbonTypeRec,
  ProductCard_Size: cards.ProductCard_SizeRec,
  ProductCard_Size2: patterns.ProductCard_SizeRec,
  ReceiptItemDTO2: ReceiptItemDTORec,
  VoucherSize: cards.VoucherSizeRec,
  VoucherSize2: patterns.VoucherSizeRec,
  WalletStr: loyaltyTexts.WalletStrRec,
  WalletStr2: patterns.WalletStrRec,
  WidgetStr: walletBlocks.WidgetStrRec,
};

const isRecord = (value: unknown): value is Wrapped => typeof value === 'function' && 'recordName' in value;

/** Without its producer, and without "Rec". */
export const plainName = ({ recordName }: Wrapped) => recordName.replace(/^.*\./, '').replace(/Rec$/, '');

/** Every record that modules wrap, by the name that they give it. */
export const wrappedRecords = new Map<string, Wrapped>(
  Object.values(modules)
    .flatMap(Object.values)
    .filter(isRecord)
    .map((type) => [plainName(type), type]),
);
for (const [name, type] of Object.entries(namesakes)) wrappedRecords.set(name, type);
