import { drawScreen, readAddress, screen } from '../../runtime/screen.ts';

/** Screens that others open already. Each goes from here by itself when its own folder declares it. */
const names = [
  'AcceptedLegalAndTerms',
  'ActionPage',
  'BOKMenu',
  'Blik0SetUpStart',
  'Blik4VerifyCode',
  'BlikMenu',
  'CarouselList',
  'FAQTopicDetails',
  'FAQTopicList',
  'Form',
  'Household',
  'LeafletDetails',
  'LotteryHome',
  'NewForceShowLegalDocuments',
  'NotificationList',
  'ProductListMayInterestYou',
  'ScanScreen',
  'ShakeIt',
  'SppPage',
  'StoreMap',
  'Type',
  'Vidi4ZozProductList',
];

for (const name of names)
  if (!readAddress(`/Zivrana/${name}`))
    drawScreen(screen(name, { flow: 'MainFlow' }), () =>
      import('./ComingScreen.tsx').then((module) => module.ComingScreen),
    );
