import type { DecimalDecimalRecord } from '../storeRecords.ts';

const earthRadius = 6_371_000;

/** The back end rounds so too: both give the same distance to the metre. */
const round = (value: number) => Number(value.toFixed(15));
const toRadians = (degrees: number) => round((degrees * Math.PI) / 180);

/** The way over the ground between two points, in whole metres. */
export function CalculateDistance(from: DecimalDecimalRecord, to: DecimalDecimalRecord): number {
  const northward = round(Math.sin(toRadians(to.lat - from.lat) / 2));
  const eastward = round(Math.sin(toRadians(to.lon - from.lon) / 2));
  const narrowing = [from, to].map(({ lat }) => round(Math.cos(toRadians(lat))));
  const [here = 1, there = 1] = narrowing;
  const a = round(northward * northward) + round(here * there * eastward * eastward);
  // Opposite ends of the earth may come out a trace above 1, which has no root below.
  const angle = round(2 * Math.atan2(Math.sqrt(a), Math.sqrt(Math.max(0, 1 - a))));
  return Math.round(earthRadius * angle);
}
