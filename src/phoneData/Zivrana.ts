import { effect } from '@preact/signals-core';
import { Language, languageOf } from '../model/configuration/Language.ts';
import { usualLimit } from '../runtime/database/table.ts';
import { clientVariables, ofCustomer, ofPhone, running } from '../runtime/values/clientVariables.ts';
import { boolean, dateTime, decimal, integer, text } from '../runtime/values/fields.ts';
import { currentLocale } from '../runtime/values/texts.ts';

/** The variables of the main module. All of them go along when a screen asks the back end for its data. */
export const Zivrana = clientVariables('Zivrana', {
  LanguageId: ofPhone(integer<Language>(Language.PL)),
  /** Tells the back end how many rows a query on the phone gives at most. */
  SQLMaxRecords: ofPhone(integer(usualLimit)),
  IsDemo: ofPhone(boolean()),

  /** The installed version may no longer be used. */
  ApplicationIsOutdated: ofPhone(boolean()),
  /** A newer version is recommended, and the shopper has not read so lately. */
  OutendentApplicationWarningPopup: ofPhone(boolean()),
  OutendentApplicationWarningConfirmAt: ofPhone(dateTime()),
  /** A technical break is on, with its text in the customer's language. */
  MaintenancePage: ofPhone(boolean()),
  MaintenancePageMessage: ofPhone(text()),

  /** Where the last communication failure happened. */
  PreviousURL: ofCustomer(text()),
  /** The back end no longer knows the customer, who can go on with what the phone has stored. */
  ForceRelogin: ofCustomer(boolean()),
  IsLegalDocForce: ofPhone(boolean()),
  /** The consent to tobacco marketing is still to be asked for. */
  Segmentation_Tabacco: ofCustomer(boolean()),

  /** The card's code as a picture, for use without a connection. */
  QRImage: ofCustomer(text()),
  /** The drawing on the card button. */
  CurrentPollitSvg: ofPhone(text()),
  /** An activation of one-click payments waits for its result. */
  IsStartBlikActivation: ofCustomer(boolean()),
  WalletBalace1: ofCustomer(decimal()),
  WalletBalace2: ofCustomer(decimal()),

  /** Which shake games of this cycle of personal offers were played. */
  Kipplets1Shake: ofCustomer(boolean()),
  Kipplets2Shake: ofCustomer(boolean()),

  IsStoreSelected: ofPhone(boolean()),
  /** For the back end: the phone has begun with the packaged stores. */
  IsStoreFileUploaded: ofCustomer(boolean()),
  /** The home section's parts in the order that the back end sent last, as JSON. */
  MainPageOrder: ofPhone(text('[]')),
  IsRefreshCarouselCache: ofPhone(boolean()),
  /** What a scanned code must look like. */
  RegexForBarcodeCheck: ofPhone(text()),

  // A unit whose semaphore is set runs, and is not started a second time.
  IsSemaphoreCarousel: running(),
  IsSemaphoreCustomerEvents: running(),
  IsSemaphoreInApp: running(),
  IsSemaphoreJ4Y: running(),
  IsSemaphoreLoyality: running(),
  IsSemaphoreLoyalityWallet: running(),
  IsSemaphoreQORM: running(),
  IsSemaphoreStores: running(),

  // These units are fetching data, and the screens say so.
  IsSynchronizeCarousel: running(),
  IsSynchronizeCustomerSettings: running(),
  IsSynchronizeJ4Y: running(),
  IsSynchronizeQORM: running(),
  IsSynchronize_Loyality: running(),
  IsSynchronize_LoyalityWallet: running(),
});

// What the back end sends is in the language of the app's own texts.
effect(() => {
  Zivrana.LanguageId.value = languageOf(currentLocale.value);
});
