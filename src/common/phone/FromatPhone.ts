const groupings = new Map([
  [9, /^(.{3})(.{3})(.{3})$/s],
  [11, /^(.{2})(.{3})(.{3})(.{3})$/s],
  [12, /^(.{3})(.{3})(.{3})(.{3})$/s],
]);

/** Writes a phone number in groups. One of another length stays as it is. */
export function FromatPhone(Phone: string): string {
  const groups = groupings.get(Phone.length)?.exec(Phone)?.slice(1);
  return groups ? `+ ${groups.join(' ')}` : Phone;
}
