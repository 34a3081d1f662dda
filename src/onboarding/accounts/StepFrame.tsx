import type { ComponentChildren } from 'preact';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { HeaderRow } from '../../theme/layouts/HeaderRow.tsx';

interface StepFrameProps {
  BackOnClick(): unknown;
  /** Without it the arrow is not there; the key of the phone still leaves nobody half way. */
  hasWayBack: boolean;
  children: ComponentChildren;
}

/** One step of a way to an account, with the way back. */
export function StepFrame({ BackOnClick, hasWayBack, children }: StepFrameProps) {
  useBackKey(BackOnClick);
  return (
    <>
      {hasWayBack && <HeaderRow EventHeaderLeft={BackOnClick} />}
      <div class="stack">{children}</div>
    </>
  );
}
