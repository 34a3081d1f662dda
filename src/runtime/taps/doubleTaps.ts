/**
 * A tap within so many milliseconds and pixels of the one before is an echo, when something else has come under the
 * finger: the shopper cannot have read it yet.
 */
const interval = 800;
const reach = 30;

interface Tap {
  control: Element | null;
  timeStamp: number;
  x: number;
  y: number;
}

let last: Tap | undefined;

/** The control that was tapped last. */
export const tappedControl = () => last?.control;

/** What a tap on this element is meant for. */
export function controlOf(target: EventTarget | null): Element | null {
  if (!(target instanceof Element)) return null;
  const control = target.closest('button, a, label, input, select, textarea, summary') ?? target;
  return (control instanceof HTMLLabelElement && control.control) || control;
}

/**
 * Whether a tap was meant for the control of the one before, and hits another that has appeared there since. A second
 * tap on the same control may well be meant.
 */
export function isEcho({ target, timeStamp, clientX: x, clientY: y }: MouseEvent): boolean {
  if (!last) return false;
  const since = timeStamp - last.timeStamp;
  // A tap on a label comes as two clicks, in the same moment.
  const isSecond = since > 10 && since < interval && Math.hypot(x - last.x, y - last.y) < reach;
  return isSecond && controlOf(target) !== last.control;
}

/** Tells whether a tap is an echo, and remembers it when it is none. */
export function noteTap(event: MouseEvent): boolean {
  // A keyboard clicks too, but at no place.
  if (event.detail === 0) return false;
  if (isEcho(event)) return true;
  last = {
    control: controlOf(event.target),
    timeStamp: event.timeStamp,
    x: event.clientX,
    y: event.clientY,
  };
  return false;
}
