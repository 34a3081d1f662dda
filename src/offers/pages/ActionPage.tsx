import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { Template } from '../../model/offers/Template.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { toActionDetails } from '../details/ActionDetailsRec.ts';
import { findOffer } from '../details/findOffer.ts';
import { ProductFrame } from '../ProductFrame.tsx';
import { ActionPromotion_Hybrid } from './ActionPromotion_Hybrid.tsx';
import { ActionPromotion_Image } from './ActionPromotion_Image.tsx';
import { AwaitedOffer } from './AwaitedOffer.tsx';
import { leaveOffer } from './leaveOffer.ts';
import { OfferGone } from './OfferGone.tsx';
import { GetTypeAndRefreshLocalData } from './offerPageCalls.ts';
import { useOffer } from './useOffer.ts';

const t = texts({ 'pl-PL': { title: 'Szczegóły' }, 'en-001': { title: 'Details' } });

interface Inputs {
  ActionId: number;
  Type: OfferTypePage | '';
  IsOpenFromHome: boolean;
}

/** The same promotion may stand in several lists, on other terms: the back end says which are the shopper's. */
export function ActionPage(inputs: Inputs) {
  const { ActionId, Type, IsOpenFromHome } = inputs;
  const answer = useData(() => GetTypeAndRefreshLocalData(inputs), { isOptional: true });
  const named = answer.value?.OfferTypePageId;
  // Until the phone hears of a change, it may have the promotion in another list only.
  const lists = named === '' ? [] : [named ?? Type, ...Object.values(OfferTypePage)];
  return (
    <ProductFrame
      page_title="ActionPage"
      title={t.title}
      isFromHome={IsOpenFromHome}
      onBack={() => leaveOffer(IsOpenFromHome)}
    >
      {answer.settled.value ? (
        <Promotion ActionId={ActionId} lists={lists} failure={answer.error.value} />
      ) : (
        <AwaitedOffer />
      )}
    </ProductFrame>
  );
}

interface PromotionProps {
  ActionId: number;
  /** Where it may be, the best first. */
  lists: readonly (OfferTypePage | '')[];
  /** Why the back end has not said where it is. */
  failure: unknown;
}

function Promotion({ ActionId, lists, failure }: PromotionProps) {
  const offer = useOffer(async () => {
    const found = await findOffer(lists, { ActionId });
    // Nobody has said that it is gone.
    if (!found && failure) throw failure;
    return found;
  });
  if (offer.value === null) return <OfferGone />;
  if (!offer.value) return null;
  const Action = toActionDetails(offer.value);
  const Design = Action.TemplateId === Template.hybrid ? ActionPromotion_Hybrid : ActionPromotion_Image;
  return <Design Action={Action} />;
}
