import { useLayoutEffect, useRef } from 'preact/hooks';
import { CustomerStoreType } from '../../model/stores/CustomerStoreType.ts';
import { FirstPageStoreWidget } from '../../model/stores/FirstPageStoreWidget.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Dev_SelectStore } from '../../stores/chooser/Dev_SelectStore.tsx';
import { StoreInfoOnboardingWithButtons } from '../../stores/StoreInfoOnboardingWithButtons.tsx';
import type { SignUpFlow } from './flows/signUpFlow.ts';

interface StoreStepProps {
  flow: SignUpFlow;
  /** There is no card yet either. */
  IsNewUser: boolean;
}

/** Proposes a store, which the shopper takes or changes. */
export function StoreStep({ flow, IsNewUser }: StoreStepProps) {
  const step = useRef<HTMLDivElement>(null);
  // What had the focus has gone with the step before.
  useLayoutEffect(() => step.current?.focus({ preventScroll: true }), []);
  return (
    <div tabIndex={-1} ref={step}>
      <StoreInfoOnboardingWithButtons
        IsNewUser={IsNewUser}
        StoreId={flow.StoreId.value}
        Close={flow.NextOnClick}
        Change={flow.StoreInfoOnboardingWithButtonsChange}
      />
    </div>
  );
}

interface SelectStoreStepProps extends StoreStepProps {
  IsIos: boolean;
  KXCardEvent(): Onward;
}

/** Any other store, from a list or a map. */
export const SelectStoreStep = ({ flow, IsNewUser, IsIos, KXCardEvent }: SelectStoreStepProps) => (
  <Dev_SelectStore
    IsFromMenu={IsNewUser}
    isForNewAccount
    IsiOS={IsIos}
    FirstPage={FirstPageStoreWidget.List}
    CustomerStoreType={CustomerStoreType.Nearest}
    SelectedStore={flow.SelectStoreSelectedStore}
    Back={() => void flow.BackOnClick()}
    KXCardEvent={KXCardEvent}
  />
);
