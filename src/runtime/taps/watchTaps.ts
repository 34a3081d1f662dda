import { options } from 'preact';
import { failed } from '../work/failures.ts';
import { forgetEarlierAnswers } from '../work/feedback.ts';
import { controlOf, isEcho } from './doubleTaps.ts';
import { startErrand } from './errand.ts';
import { whereabouts } from './whereabouts.ts';

/** After so many milliseconds without an end, a control shows that it is at work. */
const patience = 300;

const atWork = new WeakSet<Element>();

/** Until its work has ended, the control takes no other tap. */
async function showWork(control: Element, work: Promise<unknown>): Promise<void> {
  const at = whereabouts.peek();
  atWork.add(control);
  const timer = setTimeout(() => control.setAttribute('aria-busy', 'true'), patience);
  try {
    await work;
  } catch (failure) {
    failed(failure, { at });
  } finally {
    clearTimeout(timer);
    atWork.delete(control);
    control.removeAttribute('aria-busy');
  }
}

type Handler = (event: Event) => unknown;

/** These begin something; others, such as those of a moving finger, come too often to wait for each other. */
const isTap = (event: Event) => ['click', 'submit', 'change'].includes(event.type);

const errandOf =
  (handler: Handler): Handler =>
  (event) => {
    const control = ((event as SubmitEvent).submitter ?? event.currentTarget) as Element;
    // Whoever presses Enter in a form does not touch its button.
    if (event.type === 'submit' && atWork.has(control)) return event.preventDefault();
    return startErrand((errand) => {
      const work = handler(event);
      if (!(work instanceof Promise && isTap(event))) return work;
      // Whoever tries again is done with what came of the first try.
      forgetEarlierAnswers(errand);
      void showWork(control, work);
      return work;
    });
  };

/**
 * Makes every handler of every element an errand of the shopper's. So a screen or popup gets all of this
 * without a line of its own: what it begins ends with it, a second tap does nothing, and work shows itself.
 */
export function watchTaps(): void {
  const { vnode: next } = options;
  options.vnode = (vnode) => {
    const props = vnode.props as Record<string, unknown>;
    if (typeof vnode.type === 'string')
      for (const name in props)
        if (name.startsWith('on') && typeof props[name] === 'function')
          props[name] = errandOf(props[name] as Handler);
    next?.(vnode);
  };
  window.addEventListener(
    'click',
    (event) => {
      const control = controlOf(event.target);
      if (!isEcho(event) && !(control && atWork.has(control))) return;
      event.preventDefault();
      event.stopImmediatePropagation();
    },
    { capture: true },
  );
}
