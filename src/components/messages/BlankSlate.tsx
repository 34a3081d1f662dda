import type { ComponentChildren } from 'preact';
import { useEffect } from 'preact/hooks';
import './blankSlate.css';
import { Icon } from '../icons/Icon.tsx';
import type { IconName } from '../icons/icons.ts';
import { Heard } from './Heard.tsx';
import { noticesSoFar } from './makeRoom.ts';
import { Spoken } from './Spoken.tsx';

export interface BlankSlateProps {
  icon: IconName;
  title: string;
  /** `h1` where the screen has no other heading. */
  heading?: 'h1' | 'h2';
  /** Something has not come: screen readers say the title. */
  isFailure?: boolean;
  /** What happened, in one or two sentences. */
  children?: ComponentChildren;
  /** The ways on: buttons, the likeliest first. */
  actions?: ComponentChildren;
}

/** A page's message where there is nothing else to show: an empty list, a failure, a pause. */
export function BlankSlate(props: BlankSlateProps) {
  const { icon, title, heading: Heading = 'h2', isFailure, children, actions } = props;
  useEffect(() => void noticesSoFar.value++, []);
  return (
    <section class="blank-slate">
      <span class="blank-slate-icon">
        <Icon name={icon} />
      </span>
      {/* It can be focused, because a screen focuses its heading when it opens. */}
      <Heading tabIndex={-1}>{title}</Heading>
      {isFailure && (
        <Spoken>
          <Heard>{title}</Heard>
        </Spoken>
      )}
      {children}
      {actions && <div class="blank-slate-actions">{actions}</div>}
    </section>
  );
}
