/** A distance in metres as people read it. */
export function distanceText(metres: number): string {
  if (metres < 1000) return `${metres} m`;
  // In whole tens of metres: a division by 1000 would round some halves down.
  const hundredths = Math.round(metres / 10);
  const kilometres = String(Math.floor(hundredths / 100)).replace(/\B(?=(\d{3})+$)/g, ' ');
  return `${kilometres},${String(hundredths % 100).padStart(2, '0')} km`;
}
