import { useSignal } from '@preact/signals';
import { IsActive } from '../../common/toggles/IsActive.tsx';
import { AcceptInvitationMainScreenWidget } from '../../household/AcceptInvitationMainScreenWidget.tsx';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { LocalHouseholdInvitation_Clear } from '../../store/content/LocalHouseholdInvitation.ts';
import { OfflineDataSync_OnCustomerSync } from '../../sync/sequences.ts';

/** An invitation to a household. Once answered it is out of sight, while the phone catches up. */
export function HomeInvitation() {
  const isAnswered = useSignal(false);
  const AcceptInvitationMainScreenWidgetAnswer = async () => {
    isAnswered.value = true;
    // Else a lost connection would bring an invitation back that is answered already.
    await tolerate('customer after an invitation', OfflineDataSync_OnCustomerSync);
    await LocalHouseholdInvitation_Clear();
    isAnswered.value = false;
  };
  if (isAnswered.value) return null;
  return (
    <IsActive
      FeatureToggleKey={FeatureToggle.Household}
      Active={<AcceptInvitationMainScreenWidget Answer={AcceptInvitationMainScreenWidgetAnswer} />}
    />
  );
}
