import type { ComponentChildren } from 'preact';
import { HeaderRow } from '../../components/layouts/HeaderRow.tsx';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { Busy } from '../Busy.tsx';

interface StepFrameProps {
  BackOnClick(): unknown;
  /** Whether the arrow is there. The phone's back key works without it too. */
  hasWayBack: boolean;
  /** What the shopper waits for. It is shown instead of the step. */
  work?: string | false;
  children: ComponentChildren;
}

/** The frame of a step towards an account, with the arrow that leads back. */
export function StepFrame({ BackOnClick, hasWayBack, work, children }: StepFrameProps) {
  useBackKey(() => void BackOnClick());
  return (
    <>
      {hasWayBack && <HeaderRow EventHeaderLeft={() => void BackOnClick()} />}
      {work && <Busy>{work}</Busy>}
      {/* Only hidden: after a failure the step is as the shopper has left it. */}
      <div class="stack" hidden={Boolean(work)}>
        {children}
      </div>
    </>
  );
}
