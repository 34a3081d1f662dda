import type { ComponentType } from 'preact';
import { OpenElsewhere } from '../../src/theme/messages/OpenElsewhere.tsx';
import { MenuWithCard, MenuWithClose, MenuWithSeasonalEmblem } from './Bars.tsx';
import { Blocks } from './Blocks.tsx';
import { CardCodes } from './CardCodes.tsx';
import { CardFlight } from './CardFlight.tsx';
import { Elements } from './Elements.tsx';
import { Frame, YellowFrame } from './Frames.tsx';
import { HomeOffers, HomeOffersOfManySizes } from './HomeOffers.tsx';
import { LoyaltyCard } from './LoyaltyCard.tsx';
import { Notifications } from './Notifications.tsx';
import { OfferCards } from './OfferCards.tsx';
import { PhoneNumbers } from './PhoneNumbers.tsx';
import { Receipt, ReceiptLists } from './Receipts.tsx';
import { Shaking } from './Shaking.tsx';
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
  'Phone numbers': PhoneNumbers,
  'Open in another window': OpenElsewhere,
  'Loyalty card': LoyaltyCard,
  'Stories and wallet': StoriesAndWallet,
  'Card codes': CardCodes,
  'Card animation': CardFlight,
  Frame,
  'Yellow frame': YellowFrame,
  'Menu with card': MenuWithCard,
  'Menu with seasonal emblem': MenuWithSeasonalEmblem,
  'Menu with close button': MenuWithClose,
};
