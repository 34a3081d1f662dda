import { IsActive } from '../common/toggles/IsActive.tsx';
import { FeatureToggle } from '../model/configuration/FeatureToggle.ts';
import { VirtCard } from './VirtCard.tsx';
import { VirtCard2COPY, type VirtCardProps } from './VirtCard2COPY.tsx';

/** The card, by whichever of its two blocks the back end has chosen. */
export const ChosenCard = (inputs: VirtCardProps) => (
  <IsActive
    FeatureToggleKey={FeatureToggle.VirtCard}
    Active={<VirtCard {...inputs} />}
    Inactive={<VirtCard2COPY {...inputs} />}
  />
);
