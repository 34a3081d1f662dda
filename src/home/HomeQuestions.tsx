import type { ReadonlySignal } from '@preact/signals';
import { HomeSection } from '../model/HomeSection.ts';
import { ReloginRequest } from './section/ReloginRequest.tsx';
import { TobaccoPopup } from './section/TobaccoPopup.tsx';

/** What the customer is asked above the home section; never above the card, which may be at the till. */
export const HomeQuestions = ({ ActiveSection }: { ActiveSection: ReadonlySignal<HomeSection> }) =>
  ActiveSection.value === HomeSection.Home ? (
    <>
      <ReloginRequest />
      <TobaccoPopup />
    </>
  ) : null;
