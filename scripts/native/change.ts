import { readFile, writeFile } from 'node:fs/promises';

/**
 * Replaces texts of a native project's file. It fails when one is not there: a newer shell may have written the
 * file in another way, and what the change was for would be missing without a word.
 */
export async function change(file: string, ...replacements: [from: string, to: string][]): Promise<void> {
  let text = await readFile(file, 'utf8');
  for (const [from, to] of replacements) {
    if (!text.includes(from)) throw new Error(`${file} does not hold ${from.trim()}`);
    text = text.replaceAll(from, () => to);
  }
  await writeFile(file, text);
}
