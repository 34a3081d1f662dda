/**
 * A tap within so many milliseconds and pixels of the one before means the same: nobody has read yet what has come
 * under the finger since.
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

/** What a tap on this element is meant for. */
export function controlOf(target: EventTarget | null): Element | null {
  if (!(target instanceof Element)) return null;
  const control = target.closest('button, a, label, input, select, textarea, summary') ?? target;
  return (control instanceof HTMLLabelElement && control.control) || control;
}

/**
 * Whether a tap belongs to the one before, and hits something else all the same: what has appeared, moved up or opened
 * under the finger since. On the same control, a second tap may well be meant.
 */
export function isEcho({ target, timeStamp, clientX: x, clientY: y }: MouseEvent): boolean {
  if (!last) return false;
  const since = timeStamp - last.timeStamp;
  // A tap on a label comes as two clicks, in the same moment.
  const isSecond = since > 10 && since < interval && Math.hypot(x - last.x, y - last.y) < reach;
  return isSecond && controlOf(target) !== last.control;
}

/** Whether a tap is an echo. One that is none is what the next ones are measured by. */
export function noteTap(event: MouseEvent): boolean {
  // The keyboard clicks too, and has no place.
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
