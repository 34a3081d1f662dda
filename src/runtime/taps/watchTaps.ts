import { options } from 'preact';
import { feedbackMessage, forgetFeedback } from '../work/feedback.ts';
import { forShopper } from '../work/run.ts';
import { Way } from '../work/Way.ts';
import { untilBack } from '../work/whereabouts.ts';
import { controlOf, isEcho, noteTap } from './doubleTaps.ts';

/** After so many milliseconds without an end, a control shows that it is at work. */
const patience = 300;

const atWork = new WeakSet<Element>();

/** Until its work has ended, the control takes no other tap; but for whoever has gone on, and comes back to it. */
async function showWork(control: Element, work: Promise<void>): Promise<void> {
  atWork.add(control);
  const timer = setTimeout(() => control.setAttribute('aria-busy', 'true'), patience);
  await untilBack(work);
  clearTimeout(timer);
  atWork.delete(control);
  control.removeAttribute('aria-busy');
}

type Handler = (event: Event) => unknown;

/** These begin something; others, such as those of a moving finger, come too often to wait for each other. */
const isTap = (event: Event) => ['click', 'submit', 'change'].includes(event.type);

const followed =
  (handler: Handler): Handler =>
  (event) => {
    const control = ((event as SubmitEvent).submitter ?? event.currentTarget) as Element;
    // Whoever presses Enter in a form does not touch its button.
    if (event.type === 'submit' && atWork.has(control)) return event.preventDefault();
    const earlier = feedbackMessage.peek();
    let begins = false;
    const work = forShopper(() => {
      const answer = handler(event);
      begins = isTap(event) && (answer instanceof Promise || answer instanceof Way);
      return answer;
    });
    if (!begins) return;
    // Whoever tries again is done with what came of the first try.
    forgetFeedback(earlier);
    void showWork(control, work);
  };

/**
 * Follows what every handler of every element begins, and where it leads. So a screen or popup gets all of this
 * without a line of its own: what has been left opens nothing, a second tap does nothing, and work shows itself.
 */
export function watchTaps(): void {
  const { vnode: next } = options;
  options.vnode = (vnode) => {
    const props = vnode.props as Record<string, unknown>;
    if (typeof vnode.type === 'string')
      for (const name in props)
        if (name.startsWith('on') && typeof props[name] === 'function')
          props[name] = followed(props[name] as Handler);
    next?.(vnode);
  };
  let isStopped = false;
  const stop = (event: MouseEvent) => {
    if (!isStopped) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  window.addEventListener(
    'click',
    (event) => {
      const control = controlOf(event.target);
      isStopped = noteTap(event) || (control !== null && atWork.has(control));
      stop(event);
    },
    { capture: true },
  );
  // The focus stays where the first tap has led, such as in the next field.
  window.addEventListener('mousedown', (event) => isEcho(event) && event.preventDefault(), { capture: true });
  // It follows the second click. A map that has just appeared would zoom.
  window.addEventListener('dblclick', stop, { capture: true });
}
