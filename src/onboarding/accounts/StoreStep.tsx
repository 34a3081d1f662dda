import { FirstPageStoreWidget } from '../../model/stores/FirstPageStoreWidget.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Dev_SelectStore } from '../../stores/chooser/Dev_SelectStore.tsx';
import { StoreInfoOnboardingWithButtons } from '../../stores/StoreInfoOnboardingWithButtons.tsx';
import type { SignUpFlow } from './flows/signUpFlow.ts';

interface StoreStepProps {
  flow: SignUpFlow;
  /** A newcomer, who has no card yet either. */
  IsNewUser: boolean;
}

/** Proposes a store, which the shopper takes or changes. */
export const StoreStep = ({ flow, IsNewUser }: StoreStepProps) => (
  <StoreInfoOnboardingWithButtons
    IsNewUser={IsNewUser}
    StoreId={flow.storeId.value}
    Close={flow.NextOnClick}
    Change={flow.StoreInfoOnboardingWithButtonsChange}
  />
);

interface SelectStoreStepProps extends StoreStepProps {
  KXCardEvent(): Onward;
}

/** Lets the shopper choose another store, from a list or a map. */
export const SelectStoreStep = ({ flow, IsNewUser, KXCardEvent }: SelectStoreStepProps) => (
  <Dev_SelectStore
    IsFromMenu={IsNewUser}
    isForNewAccount
    FirstPage={FirstPageStoreWidget.List}
    SelectedStore={flow.SelectStoreSelectedStore}
    Back={() => void flow.BackOnClick()}
    KXCardEvent={KXCardEvent}
  />
);
