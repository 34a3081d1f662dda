import type { ComponentType } from 'preact';
import { OpenElsewhere } from '../../src/theme/messages/OpenElsewhere.tsx';
import { MenuWithCard, MenuWithClose, MenuWithSeasonalEmblem } from './Bars.tsx';
import { Blocks } from './Blocks.tsx';
import { CardCodes } from './CardCodes.tsx';
import { CardFlight } from './CardFlight.tsx';
import { Elements } from './Elements.tsx';
import { Frame, YellowFrame } from './Frames.tsx';
import { ConsentsGiven, ConsentsToGive } from './Legal.tsx';
import { PhoneNumbers } from './PhoneNumbers.tsx';
import { Warnings } from './Warnings.tsx';

/** The gallery's rooms by their names. */
export const exhibits: Record<string, ComponentType> = {
  Elements,
  Blocks,
  Warnings,
  'Phone numbers': PhoneNumbers,
  'Consents to give': ConsentsToGive,
  'Consents given': ConsentsGiven,
  'Open in another window': OpenElsewhere,
  'Card codes': CardCodes,
  'Card animation': CardFlight,
  Frame,
  'Yellow frame': YellowFrame,
  'Menu with card': MenuWithCard,
  'Menu with seasonal emblem': MenuWithSeasonalEmblem,
  'Menu with close button': MenuWithClose,
};
