/**
 * The amount that a customer may buy, without what follows it: "Limit: 6 szt." or "Limit: 4 kg". It ends with
 * the first point, or without one with the first "g".
 */
export function shortLimits(Limits: string): string {
  const point = Limits.indexOf('.');
  return Limits.slice(0, (point < 0 ? Limits.indexOf('g') : point) + 1);
}
