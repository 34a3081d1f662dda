import { OfferTypePage } from '../../src/model/offers/OfferTypePage.ts';
import {
  GetImageBase64FromURL,
  GetStockInfoForStores,
  GetTypeAndRefreshLocalData,
} from '../../src/offers/pages/offerPageCalls.ts';
import { UserException } from '../../src/runtime/work/exceptions.ts';
import { answer } from '../answer.ts';
import { type Customer, customerOf } from '../customers/customers.ts';
import { offerLists } from '../offers/offerLists.ts';
import { pictureOf, picturesPath } from '../pictures/pictureOf.ts';
import { drawPicture } from '../pictures/pictures.ts';
import { signedIn } from '../sessions.ts';
import { products } from './products.ts';
import { stockOf } from './stock.ts';

/** The lists, the one that the shopper comes from first. */
const listsFrom = (Type: OfferTypePage | '') =>
  Object.values(OfferTypePage).sort((one, other) => Number(other === Type) - Number(one === Type));

answer(GetTypeAndRefreshLocalData, ({ ActionId, Type }, session) => {
  const customer = customerOf(session);
  const holds = (list: OfferTypePage) => offerLists[list](customer).some((row) => row.ActionId === ActionId);
  return { OfferTypePageId: listsFrom(Type).find(holds) };
});

/** Offers do not name their product, but they show it. */
function productOf(SppId: number, Type: OfferTypePage | '', customer: Customer) {
  const offer = Type && offerLists[Type](customer).find((row) => row.SppId === SppId);
  return offer ? products.find(({ id }) => pictureOf.product(id) === offer.ProductUrl) : undefined;
}

answer(GetStockInfoForStores, ({ SppId, Type, ...question }, session) => {
  const customer = customerOf(session);
  const product = productOf(SppId, Type, customer);
  return { StockList: product ? stockOf(product, question, customer.storeId) : [] };
});

/** Only pictures of its own: whoever fetches any address for anybody serves strangers. */
answer(GetImageBase64FromURL, ({ FileURL }, session) => {
  signedIn(session);
  const picture = FileURL.startsWith(picturesPath) && drawPicture(FileURL.slice(picturesPath.length));
  if (!picture) throw new UserException('Zivrana.CustomerError', 'Nie ma takiego obrazka.');
  return { Base64: new TextEncoder().encode(picture) };
});
