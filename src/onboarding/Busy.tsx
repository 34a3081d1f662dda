import type { ComponentChildren } from 'preact';
import { Heard } from '../components/messages/Heard.tsx';

/** Takes the place of a step while the back end is at work. */
export const Busy = ({ children }: { children: ComponentChildren }) => (
  <div class="sign-in-busy" role="status">
    <span class="spinner" />
    <Heard>{children}</Heard>
  </div>
);
