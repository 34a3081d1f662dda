import { type DrawingContext, pdf417 } from 'bwip-js/generic';

/** A code's dark parts. A module is one unit wide, a row one unit high. */
export interface CodeShape {
  dark: Path2D;
  /** In modules. */
  width: number;
  rows: number;
}

const nothing = () => {};
const noText = () => ({ width: 0, ascent: 0, descent: 0 });

export function encodePdf417(text: string, columns: number): CodeShape {
  const shape: CodeShape = { dark: new Path2D(), width: 0, rows: 0 };
  const drawing: DrawingContext<CodeShape> = {
    scale: () => null,
    measure: noText,
    init: (width, rows) => Object.assign(shape, { width, rows }),
    polygon: ([start, ...others]) => {
      if (!start) return;
      shape.dark.moveTo(...start);
      for (const corner of others) shape.dark.lineTo(...corner);
      shape.dark.closePath();
    },
    line: nothing,
    hexagon: nothing,
    ellipse: nothing,
    fill: nothing,
    text: nothing,
    end: () => shape,
  };
  const options = { bcid: 'pdf417', text, columns, rowmult: 1, scale: 1 };
  try {
    return pdf417<CodeShape>(options, drawing);
  } catch {
    // The encoder's message may repeat the text, which must not get into the logs.
    throw new Error('the card code cannot be drawn');
  }
}
