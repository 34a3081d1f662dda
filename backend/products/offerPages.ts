/*
 * Answers the calls of the offer pages: which list holds a promotion, what the stores have in
 * stock, and a picture by its address. Each handler takes the request and the session, and leaves
 * the lists, stock and drawing to other modules.
 */
import { OfferTypePage } from '../../src/model/offers/OfferTypePage.ts';
import {
  GetImageBase64FromURL,
  GetStockInfoForStores,
  GetTypeAndRefreshLocalData,
} from '../../src/offers/pages/offerPageCalls.ts';
import { UserException } from '../../src/runtime/work/exceptions.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import { offerLists } from '../offers/offerLists.ts';
import { picturesPath } from '../pictures/pictureOf.ts';
import { drawPicture } from '../pictures/pictures.ts';
import { signedIn } from '../sessions.ts';
import { productWithIndex } from './products.ts';
import { stockOf } from './stock.ts';

/** All lists, beginning with the one from which the shopper has opened the promotion. */
const listsFrom = (Type: OfferTypePage | '') =>
  Object.values(OfferTypePage).sort((one, other) => Number(other === Type) - Number(one === Type));

answer(GetTypeAndRefreshLocalData, ({ ActionId, Type }, session) => {
  const customer = customerOf(session);
  const holds = (list: OfferTypePage) => offerLists[list](customer).some((row) => row.ActionId === ActionId);
  // The sort is stable, so the other lists keep the enum's order behind the opened one. A
  // promotion in several lists is thus reported under the one it was opened from, and one in no
  // list gives undefined.
  return { OfferTypePageId: listsFrom(Type).find(holds) };
});

answer(GetStockInfoForStores, ({ Product, LocalCustomer, ...question }, session) => {
  signedIn(session);
  // An unknown index gives no product, for which stockOf returns an empty list.
  return { StockList: stockOf(productWithIndex(Product.SapIndex), question, LocalCustomer) };
});

/** Only the back end's own pictures. If it fetched any address, strangers could use it as a proxy. */
answer(GetImageBase64FromURL, ({ FileURL }, session) => {
  signedIn(session);
  const picture = FileURL.startsWith(picturesPath) && drawPicture(FileURL.slice(picturesPath.length));
  if (!picture) throw new UserException('Zivrana.CustomerError', 'Nie ma takiego obrazka.');
  return { Base64: new TextEncoder().encode(picture) };
});
