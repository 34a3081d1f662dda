import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { Template } from '../../model/offers/Template.ts';
import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { toActionDetails } from '../details/ActionDetailsRec.ts';
import { ProductFrame } from '../ProductFrame.tsx';
import { ActionPromotion_Hybrid } from './ActionPromotion_Hybrid.tsx';
import { ActionPromotion_Image } from './ActionPromotion_Image.tsx';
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

export function ActionPage(inputs: Inputs) {
  const { ActionId, Type, IsOpenFromHome } = inputs;
  // The shopper reads what the phone has, while the back end is asked whether another list knows better.
  const answer = useData(async () => (isOnline.value ? GetTypeAndRefreshLocalData(inputs) : undefined), {
    isOptional: true,
  });
  const offer = useOffer(() => [Type, answer.value?.OfferTypePageId ?? ''], { ActionId });
  const Action = offer.value && toActionDetails(offer.value);
  const Design = Action?.TemplateId === Template.hybrid ? ActionPromotion_Hybrid : ActionPromotion_Image;
  const isMissing = !Action && offer.settled.value && !answer.pending.value;
  return (
    <ProductFrame
      page_title="ActionPage"
      title={t.title}
      isFromHome={IsOpenFromHome}
      onBack={() => leaveOffer(IsOpenFromHome)}
    >
      {Action && <Design Action={Action} />}
      {isMissing && <OfferGone />}
    </ProductFrame>
  );
}
