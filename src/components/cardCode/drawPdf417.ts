import { type CodeShape, encodePdf417 } from './encodePdf417.ts';

interface Room {
  width: number;
  height: number;
}

/** Modules of white on each side. */
const margin = 2;

/** The size of a module, in whole pixels of the display, because only these have sharp edges. */
function moduleIn(room: Room, width: number, rows: number) {
  const across = Math.floor(room.width / (width + 2 * margin));
  const down = Math.floor((room.height - 2 * margin * across) / rows);
  return { across, down };
}

/**
 * Chooses the number of columns that gives the largest modules. A height of more than 3 widths does not help scanners.
 */
function encodeFor(room: Room, text: string): CodeShape {
  // Encoding is slow, so it begins with the usual best: for a card's number alone, or with a payment.
  const guess = text.length > 60 ? 10 : 2;
  const tried = encodePdf417(text, guess);
  const seen = (columns: number) => {
    const rows = Math.max(3, Math.ceil((tried.rows * guess) / columns));
    const { across, down } = moduleIn(room, tried.width + 17 * (columns - guess), rows);
    return rows > 90 ? 0 : across * Math.min(down, 3 * across);
  };
  let best = guess;
  for (let columns = 1; columns <= 30; columns++) if (seen(columns) > seen(best)) best = columns;
  return best === guess ? tried : encodePdf417(text, best);
}

/** A white surface over the whole element, with one pixel for each pixel of the display. */
function surfaceFor(element: HTMLElement): CanvasRenderingContext2D {
  // The size by the styles, which the element has also while it is hidden.
  const { width, height } = getComputedStyle(element);
  const canvas = document.createElement('canvas');
  canvas.width = Math.floor(Number.parseFloat(width) * devicePixelRatio);
  canvas.height = Math.floor(Number.parseFloat(height) * devicePixelRatio);
  canvas.style.width = `${canvas.width / devicePixelRatio}px`;
  canvas.style.height = `${canvas.height / devicePixelRatio}px`;
  const pen = canvas.getContext('2d', { alpha: false });
  if (!pen) throw new Error('this browser draws no card code');
  pen.fillStyle = '#fff';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  return pen;
}

/** Draws the text as a PDF417 code into the element, in place of what it held. */
export function drawPdf417(element: HTMLElement, text: string): void {
  const pen = surfaceFor(element);
  const room = pen.canvas;
  const { dark, width, rows } = encodeFor(room, text);
  const { across, down } = moduleIn(room, width, rows);
  if (across < 1 || down < 1) throw new Error('the card code has no room');
  pen.translate(Math.floor((room.width - width * across) / 2), Math.floor((room.height - rows * down) / 2));
  pen.scale(across, down);
  pen.fillStyle = '#000';
  pen.fill(dark, 'evenodd');
  element.replaceChildren(room);
}
