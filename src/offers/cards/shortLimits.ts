/** Cuts a limit after its amount: "Limit: 6 szt." or "Limit: 4 kg". That is the first point, or else the first "g". */
export function shortLimits(Limits: string): string {
  const point = Limits.indexOf('.');
  return Limits.slice(0, (point < 0 ? Limits.indexOf('g') : point) + 1);
}
