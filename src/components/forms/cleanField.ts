/** Takes out of a field what does not belong there, and leaves the cursor where somebody is typing. */
export function cleanField(field: HTMLInputElement, clean: (typed: string) => string): string {
  const { value, selectionEnd } = field;
  const cleaned = clean(value);
  if (cleaned !== value) {
    const cursor = clean(value.slice(0, selectionEnd ?? value.length)).length;
    field.value = cleaned;
    field.setSelectionRange(cursor, cursor);
  }
  return cleaned;
}
