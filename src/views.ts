// The file that draws each screen. A screen without one does not compile.
import { drawScreens } from './runtime/navigation/screen.ts';
import * as blik from './screens/blik.ts';
import * as card from './screens/card.ts';
import * as home from './screens/home.ts';
import * as household from './screens/household.ts';
import * as leaflets from './screens/leaflets.ts';
import * as lottery from './screens/lottery.ts';
import * as menu from './screens/menu.ts';
import * as notifications from './screens/notifications.ts';
import * as offers from './screens/offers.ts';
import * as onboarding from './screens/onboarding.ts';
import * as service from './screens/service.ts';
import * as shell from './screens/shell.ts';
import * as stores from './screens/stores.ts';

drawScreens(shell, {
  ErrorScreen: () => import('./shell/failures/ErrorScreen.tsx'),
  ErrorMessage: () => import('./shell/failures/ErrorMessage.tsx'),
  InvalidPermissions: () => import('./shell/failures/InvalidPermissions.tsx'),
  TechnicalBreakScreen: () => import('./shell/breaks/TechnicalBreakScreen.tsx'),
  ApplicationIsOutdated: () => import('./shell/breaks/ApplicationIsOutdated.tsx'),
  BackgroundUpdate: () => import('./shell/breaks/BackgroundUpdate.tsx'),
  Info: () => import('./shell/diagnostics/Info.tsx'),
  Localstorage: () => import('./shell/diagnostics/Localstorage.tsx'),
  TestSsreen: () => import('./shell/diagnostics/TestSsreen.tsx'),
});

drawScreens(onboarding, {
  OnBoarding: () => import('./onboarding/OnBoarding.tsx'),
  Tutorial: () => import('./onboarding/tutorial/Tutorial.tsx'),
  NewForceShowLegalDocuments: () => import('./onboarding/legal/NewForceShowLegalDocuments.tsx'),
});

drawScreens(home, {
  Home2: () => import('./mainScreen/Home2.tsx'),
});

drawScreens(offers, {
  SppPage: () => import('./offers/pages/SppPage.tsx'),
  ActionPage: () => import('./offers/pages/ActionPage.tsx'),
  ProductListMayInterestYou: () => import('./offers/lists/ProductListMayInterestYou.tsx'),
  Vidi4ZozProductList: () => import('./offers/lists/Vidi4ZozProductList.tsx'),
  CarouselList: () => import('./offers/lists/CarouselList.tsx'),
  ScanScreen: () => import('./offers/scanner/ScanScreen.tsx'),
  ScanProduct: () => import('./offers/scanner/ScanProduct.tsx'),
  ShakeIt: () => import('./offers/shakeGame/ShakeIt.tsx'),
  KippletsSuccess: () => import('./offers/shakeGame/KippletsSuccess.tsx'),
});

drawScreens(leaflets, {
  LeafletDetails: () => import('./offers/leaflets/LeafletDetails.tsx'),
  LeafletSearch: () => import('./offers/leaflets/LeafletSearch.tsx'),
});

drawScreens(card, {
  VirtualizationCardOffline: () => import('./card/VirtualizationCardOffline.tsx'),
  WalletDetailsScreen: () => import('./card/wallet/WalletDetailsScreen.tsx'),
});

drawScreens(blik, {
  Blik0SetUpStart: () => import('./card/blik/setUp/Blik0SetUpStart.tsx'),
  PaymentLegalTerms: () => import('./card/blik/setUp/PaymentLegalTerms.tsx'),
  Blik1SetUpWithCode: () => import('./card/blik/setUp/Blik1SetUpWithCode.tsx'),
  Blik1SetUpWithoutCode: () => import('./card/blik/setUp/Blik1SetUpWithoutCode.tsx'),
  Blik3Code: () => import('./card/blik/activation/Blik3Code.tsx'),
  Blik4VerifyCode: () => import('./card/blik/activation/Blik4VerifyCode.tsx'),
  Blik51CodeCancel: () => import('./card/blik/results/Blik51CodeCancel.tsx'),
  Blik51CodeExpire_FREEZ_FOR_NOW: () => import('./card/blik/results/Blik51CodeExpire_FREEZ_FOR_NOW.tsx'),
  Blik51CodeFailed: () => import('./card/blik/results/Blik51CodeFailed.tsx'),
  Blik51CodeFailedAppIsNoInBank: () => import('./card/blik/results/Blik51CodeFailed.tsx'),
  Blik51ServerUnavailable: () => import('./card/blik/results/Blik51ServerUnavailable.tsx'),
  Blik52CodeValid: () => import('./card/blik/results/Blik52CodeValid.tsx'),
  BlikMenu: () => import('./card/blik/menu/BlikMenu.tsx'),
  BlikDesactivate: () => import('./card/blik/menu/BlikDesactivate.tsx'),
  BlikDezactivateSuccessfully: () => import('./card/blik/menu/BlikDezactivateSuccessfully.tsx'),
});

drawScreens(stores, {
  StoreMap: () => import('./menu/ownStore/StoreMap.tsx'),
});

drawScreens(menu, {
  Profile: () => import('./menu/profile/Profile.tsx'),
  UserInfo: () => import('./menu/profile/UserInfo.tsx'),
  Settings: () => import('./menu/settings/Settings.tsx'),
  ChangeLanguage: () => import('./menu/settings/ChangeLanguage.tsx'),
  Localization: () => import('./menu/settings/Localization.tsx'),
  LogOut: () => import('./menu/settings/LogOut.tsx'),
  SetNotifications: () => import('./menu/settings/SetNotifications.tsx'),
  SetPIN: () => import('./menu/settings/SetPIN.tsx'),
  AccountManagment: () => import('./menu/account/AccountManagment.tsx'),
  CancelKXCard: () => import('./menu/account/CancelKXCard.tsx'),
  DeleteAccount: () => import('./menu/account/DeleteAccount.tsx'),
  TobaccoArea: () => import('./menu/account/TobaccoArea.tsx'),
  PhoneNumberAuthorization: () => import('./menu/account/PhoneNumberAuthorization.tsx'),
  AcceptedLegalAndTerms: () => import('./menu/account/AcceptedLegalAndTerms.tsx'),
  Help: () => import('./menu/help/Help.tsx'),
  FAQCategoryList: () => import('./menu/help/FAQCategoryList.tsx'),
  FAQTopicList: () => import('./menu/help/FAQTopicList.tsx'),
  FAQTopicDetails: () => import('./menu/help/FAQTopicDetails.tsx'),
  FAQTopicDetails2: () => import('./menu/help/FAQTopicDetails.tsx'),
});

drawScreens(notifications, {
  NotificationList: () => import('./notifications/inbox/NotificationListScreen.tsx'),
  NotificationDetails: () => import('./notifications/details/NotificationDetails.tsx'),
});

drawScreens(service, {
  BOKMenu: () => import('./service/topics/BOKMenu.tsx'),
  Type: () => import('./service/topics/Type.tsx'),
  Category: () => import('./service/topics/Category.tsx'),
  Subcategory: () => import('./service/topics/Subcategory.tsx'),
  Form: () => import('./service/form/FormScreen.tsx'),
  FormSaved: () => import('./service/form/FormSaved.tsx'),
  YourSubmissions: () => import('./service/tickets/YourSubmissions.tsx'),
  Ticket: () => import('./service/tickets/TicketScreen.tsx'),
});

drawScreens(household, {
  Household: () => import('./household/Household.tsx'),
});

drawScreens(lottery, {
  LotteryHome: () => import('./lottery/lotteryScreens.tsx'),
  LotteryFAQ: () => import('./lottery/lotteryScreens.tsx'),
  LotteryResults: () => import('./lottery/lotteryScreens.tsx'),
  LotteryYourTickets: () => import('./lottery/lotteryScreens.tsx'),
  ParticipationsSend: () => import('./lottery/lotteryScreens.tsx'),
  SendingParticipations: () => import('./lottery/lotteryScreens.tsx'),
});
