import type { ComponentType } from 'preact';
import { OpenElsewhere } from '../../src/theme/messages/OpenElsewhere.tsx';
import { MenuWithCard, MenuWithClose, MenuWithSeasonalEmblem } from './Bars.tsx';
import { Blocks } from './Blocks.tsx';
import { CardCodes } from './CardCodes.tsx';
import { CardFlight } from './CardFlight.tsx';
import { Elements } from './Elements.tsx';
import { Frame, YellowFrame } from './Frames.tsx';
import { HomeOffers, HomeOffersOfManySizes } from './HomeOffers.tsx';
import { ConsentsGiven, ConsentsToGive } from './Legal.tsx';
import { LoyaltyCard } from './LoyaltyCard.tsx';
import { MenuBlocks, More } from './Menu.tsx';
import { Notifications } from './Notifications.tsx';
import { OfferCards } from './OfferCards.tsx';
import { PhoneNumbers } from './PhoneNumbers.tsx';
import { Receipt, ReceiptLists } from './Receipts.tsx';
import { Shaking } from './Shaking.tsx';
import { CodeFromSms, Welcome } from './SigningIn.tsx';
import { StoreList, Stores, StoresOnMap } from './Stores.tsx';
import { StoriesAndWallet } from './StoriesAndWallet.tsx';
import { Warnings } from './Warnings.tsx';

/** The gallery's rooms by their names. */
export const exhibits: Record<string, ComponentType> = {
  Elements,
  Blocks,
  'Offer cards': OfferCards,
  'Home offers': HomeOffers,
  'Home offers of many sizes': HomeOffersOfManySizes,
  'Shake game': Shaking,
  'List of receipts': ReceiptLists,
  Receipt,
  Notifications,
  Warnings,
  Welcome,
  'Phone numbers': PhoneNumbers,
  'Code from an SMS': CodeFromSms,
  'Open in another window': OpenElsewhere,
  'Loyalty card': LoyaltyCard,
  'Stories and wallet': StoriesAndWallet,
  'Consents to give': ConsentsToGive,
  'Consents given': ConsentsGiven,
  More,
  'Menu blocks': MenuBlocks,
  Stores,
  'Store list': StoreList,
  'Store map': StoresOnMap,
  'Card codes': CardCodes,
  'Card animation': CardFlight,
  Frame,
  'Yellow frame': YellowFrame,
  'Menu with card': MenuWithCard,
  'Menu with seasonal emblem': MenuWithSeasonalEmblem,
  'Menu with close button': MenuWithClose,
};
