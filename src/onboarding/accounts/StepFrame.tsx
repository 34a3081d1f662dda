import type { ComponentChildren } from 'preact';
import { HeaderRow } from '../../components/layouts/HeaderRow.tsx';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { Busy } from '../Busy.tsx';

interface StepFrameProps {
  BackOnClick(): unknown;
  /** Without it the arrow is not there; the key of the phone still leaves nobody half way. */
  hasWayBack: boolean;
  /** What is going on, in place of the step. */
  work?: string | false;
  children: ComponentChildren;
}

/** One step of a way to an account, with the way back. */
export function StepFrame({ BackOnClick, hasWayBack, work, children }: StepFrameProps) {
  useBackKey(() => void BackOnClick());
  return (
    <>
      {hasWayBack && <HeaderRow EventHeaderLeft={() => void BackOnClick()} />}
      {work && <Busy>{work}</Busy>}
      {/* It stays as it is, for whoever comes back to it after a failure. */}
      <div class="stack" hidden={Boolean(work)}>
        {children}
      </div>
    </>
  );
}
