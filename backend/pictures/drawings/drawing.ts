/**
 * A thing, drawn in a field of 200 by 200 with its ground at 182. Light falls from the left and above. Packs
 * carry the maker's name.
 */
export type Drawing = (maker: string) => string;

/** The light that every picture needs once, whatever is drawn in it. */
export const lights = `<defs>
<linearGradient id="side"><stop offset="0" stop-color="#fff" stop-opacity=".1"/><stop offset=".18" stop-color="#fff" stop-opacity=".42"/><stop offset=".42" stop-color="#fff" stop-opacity="0"/><stop offset=".62" stop-color="#000" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity=".24"/></linearGradient>
<linearGradient id="top" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity=".38"/><stop offset=".4" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity=".2"/></linearGradient>
<radialGradient id="round" cx=".34" cy=".28" r=".82"><stop offset="0" stop-color="#fff" stop-opacity=".5"/><stop offset=".4" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity=".3"/></radialGradient>
</defs>`;

type Light = 'side' | 'top' | 'round';

/** A shape in a colour, lit as a pillar, as something flat that lies, or as a ball. */
export const solid = (path: string, colour: string, light: Light = 'round') =>
  `<path d="${path}" fill="${colour}"/><path d="${path}" fill="url(#${light})"/>`;

export const flat = (path: string, colour: string, opacity = 1) =>
  `<path d="${path}" fill="${colour}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

export const line = (path: string, colour: string, width: number, opacity = 1) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

export const ellipse = (x: number, y: number, width: number, height = width) =>
  `M${x - width} ${y}a${width} ${height} 0 1 0 ${width * 2} 0a${width} ${height} 0 1 0 ${-width * 2} 0z`;

export const box = (x: number, y: number, width: number, height: number, corner = 0) =>
  `M${x + corner} ${y}h${width - corner * 2}q${corner} 0 ${corner} ${corner}v${height - corner * 2}q0 ${corner} ${-corner} ${corner}h${corner * 2 - width}q${-corner} 0 ${-corner} ${-corner}v${corner * 2 - height}q0 ${-corner} ${corner} ${-corner}z`;

/** A drawing in a smaller square of another. */
export const place = (drawn: string, x: number, y: number, size: number, turn = 0) =>
  `<g transform="translate(${x} ${y}) scale(${size / 200})${turn ? ` rotate(${turn} 100 100)` : ''}">${drawn}</g>`;

/** The same small thing at many places, given as pairs. */
export const scatter = (
  places: readonly (readonly [number, number])[],
  one: (x: number, y: number) => string,
) => places.map(([x, y]) => one(x, y)).join('');
