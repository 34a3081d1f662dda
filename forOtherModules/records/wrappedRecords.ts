import * as locales from '../../src/model/commonRecords.ts';
import * as faq from '../../src/model/configuration/faqRecords.ts';
import * as legal from '../../src/model/configuration/legalRecords.ts';
import * as tutorials from '../../src/model/configuration/tutorialRecords.ts';
import * as customers from '../../src/model/customer/customerRecords.ts';
import * as push from '../../src/model/notifications/DefaultNotification.ts';
import * as stories from '../../src/model/notifications/StoryStructure.ts';
import * as loyaltyTexts from '../../src/model/offers/loyaltyActionRecords.ts';
import * as offersStock from '../../src/model/offers/StockAvailableForStoreRec.ts';
import * as walletBlocks from '../../src/model/offers/walletBlockRecords.ts';
import * as receipts from '../../src/model/receipts/ReceiptDetailsDTORec.ts';
import * as responses from '../../src/model/ServiceResponseRec.ts';
import * as points from '../../src/model/stores/GeoLocationRec.ts';
import * as mapStores from '../../src/model/stores/MapLocationStoreRec.ts';
import * as stores from '../../src/model/stores/StoreRec.ts';
import * as actions from '../../src/offers/details/ActionDetailsRec.ts';
import * as promotions from '../../src/offers/details/SppDetailsRec.ts';
import * as products from '../../src/offers/scanner/productRecords.ts';
import type { RecordType } from '../../src/runtime/values/record.ts';
import { LocalMapsStore2Rec } from '../../src/store/content/LocalMapsStore2.ts';
import * as customerStructures from '../../src/store/customer/customerStructures.ts';
import * as events from '../../src/store/events/EventStructRec.ts';
import { tables } from '../../src/store/tables.ts';
import * as common from './commonRecords.ts';
import * as configuration from './configurationRecords.ts';
import * as customerService from './customerRecords.ts';
import * as design from './designRecords.ts';
import * as households from './householdRecords.ts';
import * as leaflets from './leafletRecords.ts';
import * as loyaltyActions from './loyaltyActionRecords.ts';
import * as mainModule from './mainModuleRecords.ts';
import * as marketing from './marketingRecords.ts';
import * as notifications from './notificationServiceRecords.ts';
import * as offers from './offersServiceRecords.ts';
import * as patterns from './patternRecords.ts';
import * as payments from './paymentRecords.ts';
import * as platform from './platformRecords.ts';
import * as priceChecks from './priceCheckRecords.ts';
import * as silentPush from './SilentNotification.ts';
import { NewCustomerRec } from './signInRecords.ts';
import * as stock from './stockRecords.ts';
import * as chooser from './storeServiceRecords.ts';
import * as synchronisation from './synchronisationRecords.ts';
import * as tickets from './ticketServiceRecords.ts';
import * as traces from './traceEventRecords.ts';

type Wrapped = RecordType<object>;

const modules: object[] = [
  ...[locales, faq, legal, tutorials, customers, push, silentPush, stories, loyaltyTexts, offersStock],
  ...[receipts, responses, points, mapStores, stores, actions, promotions, products, customerStructures],
  ...[common, configuration, customerService, design, households, leaflets, loyaltyActions, mainModule],
  ...[marketing, notifications, offers, payments, platform, priceChecks, stock, chooser, synchronisation],
  ...[tickets, traces, { ScreenErrorTypeRec: patterns.ScreenErrorTypeRec }],
];

/** Where several records have one name, this says which of them the main module means by which. */
const namesakes: Record<string, Wrapped> = {
  AnalyticsLog2: common.AnalyticsLogRec,
  AnalyticsLogParamater2: common.AnalyticsLogParamaterRec,
  Error: platform.BrightnessErrorRec,
  Error2: platform.DeviceErrorRec,
  EventStruct: events.EventStructRec,
  ExtraDataElement: push.ExtraDataElement,
  File: platform.FileRec,
  Location2: platform.LocationRec,
  LocalMapsStore: LocalMapsStore2Rec,
  NewCustomer: NewCustomerRec,
  PageStr: patterns.PageStrRec,
  PageStr2: loyaltyTexts.PageStrRec,
  PopupStr2: walletBlocks.PopupStrRec,
  VoucherSize2: patterns.VoucherSizeRec,
  WalletStr2: patterns.WalletStrRec,
  WidgetStr: walletBlocks.WidgetStrRec,
};

const isRecord = (value: object): value is Wrapped => 'recordName' in value;

/** Without its producer, and without "Rec". */
export const plainName = ({ recordName }: Wrapped) => recordName.replace(/^.*\./, '').replace(/Rec$/, '');

/** The records that the main module wraps, by the names that it gives them. */
export const wrappedRecords = new Map<string, Wrapped>(
  [...tables.map(({ record }) => record as Wrapped), ...modules.flatMap(Object.values).filter(isRecord)].map(
    (type) => [plainName(type), type],
  ),
);
for (const [name, type] of Object.entries(namesakes)) wrappedRecords.set(name, type);
