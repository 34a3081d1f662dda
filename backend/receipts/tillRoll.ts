const fontSize = 8;
const lineHeight = 10.5;
const margin = 14;
/** Every character of the font is as wide as this, in thousandths of its size. */
const characterWidth = 600;

/** How many characters stand in a line. */
export const lineWidth = 42;

// The fonts that all PDF viewers have lack most Polish letters, but have their accents: "ą" is printed as an "a" with
// an ogonek over it.
const signs: Record<string, { code: string; glyph: string }> = {
  '\u0301': { code: '\\001', glyph: 'acute' },
  '\u0307': { code: '\\002', glyph: 'dotaccent' },
  '\u0308': { code: '\\003', glyph: 'dieresis' },
  '\u0328': { code: '\\004', glyph: 'ogonek' },
  ł: { code: '\\005', glyph: 'lslash' },
  Ł: { code: '\\006', glyph: 'Lslash' },
};
const differences = Object.values(signs).map(({ glyph }) => `/${glyph}`);

/** The operators that print a line's text. */
function print(text: string): string {
  let isCapital = false;
  const pieces = Array.from(text.normalize('NFD'), (character) => {
    const { code, glyph } = signs[character] ?? {};
    if (code && glyph && /\p{M}/u.test(character)) {
      const rise = isCapital && glyph !== 'ogonek' ? fontSize / 6 : 0;
      return `${rise} Ts [${characterWidth} (${code})] TJ 0 Ts`;
    }
    isCapital = /\p{Lu}/u.test(character);
    return `(${code ?? (/[ -~]/.test(character) ? character.replace(/[()\\]/, '\\$&') : '?')}) Tj`;
  });
  return pieces.join(' ').replaceAll(') Tj (', '');
}

/** A till's paper roll as a PDF of one page, as long as the text. */
export function tillRoll(lines: readonly string[]): Uint8Array {
  const width = (lineWidth * characterWidth * fontSize) / 1000 + 2 * margin;
  const height = lines.length * lineHeight + 2 * margin;
  const content = [
    `BT /Till ${fontSize} Tf ${lineHeight} TL ${margin} ${height - margin} Td`,
    ...lines.map((line) => `T* ${print(line)}`),
    'ET',
  ].join('\n');
  return writeObjects([
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Contents 4 0 R /Resources << /Font << /Till 5 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    `<< /Type /Font /Subtype /Type1 /BaseFont /Courier /Encoding << /Type /Encoding /BaseEncoding /WinAnsiEncoding /Differences [1 ${differences.join(' ')}] >> >>`,
  ]);
}

/** Writes the objects into a PDF file, with the table of their places that viewers need. */
function writeObjects(objects: readonly string[]): Uint8Array {
  let file = '%PDF-1.4\n';
  const places = objects.map((object, at) => {
    const place = file.length;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return new TextEncoder().encode(file);
}
