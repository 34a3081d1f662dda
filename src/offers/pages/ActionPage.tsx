import { useSignal } from '@preact/signals';
import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { Template } from '../../model/offers/Template.ts';
import { type Data, useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { useTimeout } from '../../runtime/work/timers.ts';
import { Absent } from '../absent/Absent.tsx';
import { MissingOffers } from '../absent/MissingOffers.tsx';
import { toActionDetails } from '../details/ActionDetailsRec.ts';
import { findOffer } from '../details/findOffer.ts';
import { ProductFrame } from '../ProductFrame.tsx';
import { ActionPromotion_Hybrid } from './ActionPromotion_Hybrid.tsx';
import { ActionPromotion_Image } from './ActionPromotion_Image.tsx';
import { AwaitedOffer } from './AwaitedOffer.tsx';
import { findList } from './findList.ts';
import { leaveOffer } from './leaveOffer.ts';
import { OfferGone } from './OfferGone.tsx';
import { useOffer } from './useOffer.ts';

/** For so many milliseconds the page waits for the back end before it shows the terms that the phone has. */
const patience = 1000;

const t = texts({ 'pl-PL': { title: 'Szczegóły' }, 'en-001': { title: 'Details' } });

interface Inputs {
  ActionId: number;
  Type: OfferTypePage | '';
  IsOpenFromHome: boolean;
}

/** A promotion may stand in several lists, with other terms in each: the back end says which of them are the customer's. */
export function ActionPage(inputs: Inputs) {
  const { ActionId, Type, IsOpenFromHome } = inputs;
  const named = useData(() => findOffer([Type], { ActionId }), { isOptional: true });
  const answer = useData(() => findList(inputs), { isOptional: true });
  const isLate = useSignal(false);
  useTimeout(() => {
    isLate.value = true;
  }, patience);
  return (
    <ProductFrame
      page_title="ActionPage"
      title={t.title}
      name={named.value?.Name}
      isFromHome={IsOpenFromHome}
      onBack={() => leaveOffer(IsOpenFromHome)}
    >
      {answer.settled.value || isLate.value ? <Promotion {...inputs} answer={answer} /> : <AwaitedOffer />}
    </ProductFrame>
  );
}

interface PromotionProps extends Inputs {
  /** The list that has the promotion; empty when it no longer exists. */
  answer: Data<OfferTypePage | ''>;
}

function Promotion({ ActionId, Type, answer }: PromotionProps) {
  const list = answer.value ?? Type;
  const { found, fetch } = useOffer(list, () => findOffer([list], { ActionId }), [list]).value ?? {};
  if (found) {
    const Action = toActionDetails(found);
    const Design = Action.TemplateId === Template.hybrid ? ActionPromotion_Hybrid : ActionPromotion_Image;
    return <Design Action={Action} />;
  }
  if (found === undefined || answer.pending.value) return <AwaitedOffer />;
  // Without an answer, the promotion may still exist.
  if (answer.failed.value && !fetch) return <MissingOffers tryAgain={answer.tryAgain} />;
  return (
    <Absent list={list} fetch={fetch} placeholder={<AwaitedOffer />}>
      <OfferGone />
    </Absent>
  );
}
