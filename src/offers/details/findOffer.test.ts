import { expect, test } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { LocalCarousel } from '../../store/offers/LocalCarousel.ts';
import { LocalJ4y } from '../../store/offers/LocalJ4y.ts';
import { findOffer } from './findOffer.ts';

test('an offer is read from the list that is named, and from no other', async () => {
  await startPhone();
  await LocalJ4y.create({ SppId: 5, ActionId: 6, Name: 'personal' });
  await LocalCarousel.create({ SppId: 5, ActionId: 6, Name: 'in a carousel' });
  expect(await findOffer(OfferTypePage.Carousel, { SppId: 5 })).toMatchObject({ Name: 'in a carousel' });
  expect(await findOffer(OfferTypePage.J4y, { ActionId: 6 })).toMatchObject({ Name: 'personal' });
  expect(await findOffer(OfferTypePage.Qorm, { SppId: 5 })).toBeUndefined();
  // An address may name anything.
  expect(await findOffer('toString' as OfferTypePage, { SppId: 5 })).toBeUndefined();
});
