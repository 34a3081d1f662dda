import { Language } from '../model/configuration/Language.ts';
import { clientVariables, customers, phones, running } from '../runtime/values/clientVariables.ts';
import { boolean, dateTime, decimal, integer, longInteger, text } from '../runtime/values/fields.ts';

/**
 * What the main module keeps on the phone. All of it goes along when a screen asks the back end for its data.
 */
export const Zivrana = clientVariables('Zivrana', {
  LanguageId: phones(integer<Language>(Language.PL)),
  /** The limit of the main module's own queries. */
  SQLMaxRecords: phones(integer(10_000)),
  IsDemo: phones(boolean()),

  /** The installed version may no longer be used. */
  ApplicationIsOutdated: phones(boolean()),
  /** A newer version is recommended, and the shopper has not heard of it lately. */
  OutendentApplicationWarningPopup: phones(boolean()),
  OutendentApplicationWarningConfirmAt: phones(dateTime()),
  /** A technical break is on, with its text in the customer's language. */
  MaintenancePage: phones(boolean()),
  MaintenancePageMessage: phones(text()),

  /** Where the last communication failure happened. */
  PreviousURL: customers(text()),
  ForceRelogin: phones(boolean()),
  IsLegalDocForce: phones(boolean()),
  /** The consent to tobacco marketing is still to be asked for. */
  Segmentation_Tabacco: customers(boolean()),

  /** The card's code as a picture, for use without a connection. */
  QRImage: customers(text()),
  /** The drawing on the card button. */
  CurrentPollitSvg: phones(text()),
  /** An activation of one-click payments waits for its result. */
  IsStartBlikActivation: customers(boolean()),
  WalletBalace1: customers(decimal()),
  WalletBalace2: customers(decimal()),

  /** The cycle of personal offers whose shake games these are, and which of them were played. */
  GamesCycleId: customers(longInteger()),
  Kipplets1Shake: customers(boolean()),
  Kipplets2Shake: customers(boolean()),

  IsStoreSelected: phones(boolean()),
  IsStoreFileUploaded: customers(boolean()),
  /** The home section's parts in the order that the back end sent last, as JSON. */
  MainPageOrder: phones(text('[]')),
  IsRefreshCarouselCache: phones(boolean()),
  /** What a scanned code must look like. */
  RegexForBarcodeCheck: phones(text()),

  // A unit whose semaphore is set runs, and is not started a second time.
  IsSemaphoreCarousel: running(),
  IsSemaphoreCustomerEvents: running(),
  IsSemaphoreInApp: running(),
  IsSemaphoreJ4Y: running(),
  IsSemaphoreLoyality: running(),
  IsSemaphoreLoyalityWallet: running(),
  IsSemaphoreQORM: running(),
  IsSemaphoreStores: running(),

  // What the screens show as being fetched.
  IsSynchronizeCarousel: running(),
  IsSynchronizeCustomerSettings: running(),
  IsSynchronizeJ4Y: running(),
  IsSynchronizeQORM: running(),
  IsSynchronize_Loyality: running(),
  IsSynchronize_LoyalityWallet: running(),
});
