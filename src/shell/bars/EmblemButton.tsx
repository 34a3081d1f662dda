/*
 * Draws the emblem as a button, from stored markup or from a packaged picture. The label is set on
 * the button because the packaged picture has an empty `alt`.
 */
import { GetLocalFeatureToggleValue } from '../../common/toggles/GetLocalFeatureToggleValue.ts';
import { InlineSvg } from '../../components/receivedText/InlineSvg.tsx';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import Pollit3 from '../../theme/pictures/Pollit3.svg';
import './emblemButton.css';

/** The programme's emblem: the one that the back end has drawn for these weeks, or the usual one. */
export function EmblemButton({ label, onClick }: { label: string; onClick(): Onward }) {
  // Falsy when the toggle is off or no drawing is stored; both cases end at the packaged picture.
  const drawing =
    GetLocalFeatureToggleValue(FeatureToggle.ZivranaMobileLogo) && Zivrana.CurrentPollitSvg.value;
  return (
    <button type="button" class="card-button" aria-label={label} onClick={() => onClick()}>
      {drawing ? (
        <InlineSvg markup={drawing} />
      ) : (
        <span class="center-cta__shape__logo">
          <img src={Pollit3} alt="" />
        </span>
      )}
    </button>
  );
}
