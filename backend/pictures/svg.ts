import { readFileSync } from 'node:fs';
import { lights } from './drawings/drawing.ts';

const fontFace = (name: string, letters: string) => {
  const file = `../../node_modules/@fontsource/poppins/files/poppins-${letters}-700-normal.woff2`;
  const content = readFileSync(new URL(file, import.meta.url), 'base64');
  // Without its weight, a browser would embolden the bold letters once more.
  return `@font-face{font-family:${name};font-weight:700;src:url(data:font/woff2;base64,${content})}`;
};
const western = fontFace('western', 'latin');
const polish = fontFace('polish', 'latin-ext');

/** The theme's font, if the picture has any text: pictures cannot use the fonts of the page. */
const fontsFor = (content: string) =>
  content.includes('<text') ? `<style>${western}${/[Ā-ž]/.test(content) ? polish : ''}</style>` : '';

/** A whole picture. It names its size, so that a page can lay it out before drawing it. */
export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="western, polish, sans-serif" text-rendering="geometricPrecision">${fontsFor(content)}${lights}${content}</svg>`;

const marks: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const escaped = (text: string) => text.replace(/[&<>"]/g, (mark) => marks[mark] ?? mark);

/** How wide a bold letter is on average, in parts of its size. */
const letter = 0.63;

interface Lettering {
  x: number;
  /** The baseline of the first line. */
  y: number;
  width: number;
  /** The largest size: a long text gets smaller until it fits. */
  size: number;
  colour?: string;
  anchor?: 'start' | 'middle' | 'end';
  weight?: number;
  isStruck?: boolean;
}

/** One text, or several lines of one size below each other. */
export function lettering(text: string | readonly string[], look: Lettering): string {
  const { x, y, width, colour = '#fff', anchor = 'middle', weight = 800, isStruck } = look;
  const lines = typeof text === 'string' ? [text] : text;
  const longest = Math.max(1, ...lines.map((line) => line.length));
  const size = Math.min(look.size, width / (longest * letter));
  const struck = isStruck ? ' text-decoration="line-through"' : '';
  const drawn = lines.map(
    (line, at) => `<tspan x="${x}" y="${(y + at * size * 1.1).toFixed(1)}">${escaped(line)}</tspan>`,
  );
  return `<text font-size="${size.toFixed(1)}" font-weight="${weight}" fill="${colour}" text-anchor="${anchor}"${struck}>${drawn.join('')}</text>`;
}

/**
 * Breaks a text into lines of about so many letters, as equal as they can be. No line ends with a word or number of one or
 * two letters, nor begins with the last digit.
 */
export function inLines(text: string, letters: number): string[] {
  const lines: string[] = [];
  for (const word of text.replace(/(?<=(?:^| )[\p{L}\d]{1,2}) | (?=\d$)/gu, '\u00a0').split(' ')) {
    const last = lines.at(-1);
    if (last !== undefined && last.length + word.length < letters)
      lines[lines.length - 1] = `${last} ${word}`;
    else lines.push(word);
  }
  const narrower = letters > 1 ? inLines(text, letters - 1) : [];
  return narrower.length === lines.length ? narrower : lines;
}
