/** The second tap of a finger that taps twice comes within so many milliseconds, and pixels. */
const interval = 400;
const reach = 30;

interface Tap {
  control: Element | null;
  timeStamp: number;
  x: number;
  y: number;
}

let last: Tap | undefined;

/** What a tap on this element is meant for. */
export function controlOf(target: EventTarget | null): Element | null {
  if (!(target instanceof Element)) return null;
  const control = target.closest('button, a, label, input, select, textarea, summary') ?? target;
  return (control instanceof HTMLLabelElement && control.control) || control;
}

/**
 * Whether a tap belongs to the one before, and has hit something else all the same: what has appeared, moved
 * up or opened under the finger since. On the same control, a second tap may well be meant.
 */
export function isEcho({ target, timeStamp, clientX: x, clientY: y, detail }: MouseEvent): boolean {
  // The keyboard clicks too, and has no place.
  if (detail === 0) return false;
  const control = controlOf(target);
  const since = last ? timeStamp - last.timeStamp : Infinity;
  // A tap on a label comes as two clicks, in the same moment.
  const isSecond = last && since > 10 && since < interval && Math.hypot(x - last.x, y - last.y) < reach;
  const meant = last && isSecond ? last.control : control;
  last = { control: meant, timeStamp, x, y };
  return control !== meant;
}
