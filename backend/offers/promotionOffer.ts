/*
 * Turns a named promotion into the columns shared by the lists of offers. Texts are put into the
 * requested language and amounts in grosze become złoty. Ids are left out: the callers spread
 * these columns first, then add their own Id, OfferIdExt and ActionId.
 */
import type { Language } from '../../src/model/configuration/Language.ts';
import { OfferType } from '../../src/model/offers/OfferType.ts';
import { PriceTagType } from '../../src/model/offers/PriceTagType.ts';
import { dateOf, type Period } from '../calendar.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';
import { categories } from '../products/categories.ts';
import { terms } from './productOffer.ts';
import { type Promotion, type PromotionName, promotions } from './promotions.ts';

/** The columns of a promotion that all lists have. */
export function promotionOffer(name: PromotionName, period: Period, language: Language) {
  // The default covers promotions without a line below the headline, which get an empty text.
  const say = (text: Both = ['', '']) => inLanguage(language, text);
  // The wider type is needed because the entries differ, and optional fields such as price could
  // not be read from all of them otherwise.
  const promotion: Promotion = promotions[name];
  // Without a price both amounts become 0, and the zero also keeps the line "Price for the set"
  // away. A price of 799 is sent as 7.99.
  const { price = 0, regular = 0 } = promotion;
  const picture = pictureOf.banner(name, language);
  return {
    OfferType: OfferType.Action,
    Name: say(promotion.headline),
    OffersStartDate: dateOf(period.start),
    OffersEndDate: dateOf(period.end),
    PromoFileName: `PROMO-${dateOf(period.start)}`,
    TemplateId: promotion.template,
    Description: say(promotion.description),
    MainText: say(promotion.headline),
    AdditionalText: say(promotion.below),
    Discount: promotion.discount,
    ImageURL: picture,
    FullScreenImageURL: picture,
    IsActionActive: true,
    IsImageActive: true,
    PriceTagTypeId: PriceTagType.directPromoPriceTag,
    PromoPrice: price / 100,
    RegularPrice: regular / 100,
    TagBottomLine: price ? say(['Cena za zestaw', 'Price for the set']) : '',
    IsOnlyWithKxCard: true,
    MixFreely: promotion.discount.includes('+'),
    Limits: say(['Limit: 3 szt. na kartę dziennie', 'Limit: 3 pcs. per card per day']),
    AdditionalRulesOfTheAction: say([
      'Promocja nie łączy się z innymi rabatami na te same produkty.',
      'Cannot be combined with other discounts on the same products.',
    ]),
    AdditionalTermsAndConditionP: say(['Pełny regulamin: ', 'Full terms: ']),
    AdditionalTermsAndConditionU: terms,
    SearchCategoryId: categories[promotion.category].id,
    BackgroundColor: promotion.colours[0],
    DayCounterBackgroundColor: promotion.colours[1],
  };
}
