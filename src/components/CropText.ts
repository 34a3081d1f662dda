/** Shortens a text to fit a card. A shortened one keeps one character less than the limit. */
export function CropText(TextIn: string, MaxChars: number, AddElipsis = false): string {
  if (TextIn.length <= MaxChars) return TextIn;
  return TextIn.slice(0, Math.max(0, MaxChars - 1)) + (AddElipsis ? '...' : '');
}
