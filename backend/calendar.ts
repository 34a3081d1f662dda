const dayLength = 86_400_000;

/** Days since 1 January 1970, in the zone of the machine: a day begins at its midnight. */
export function today(): number {
  const now = new Date();
  return Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()) / dayLength;
}

export const dateOf = (day: number): string => new Date(day * dayLength).toISOString().slice(0, 10);

export interface Period {
  start: number;
  /** The last day, included. */
  end: number;
}

/**
 * One of many places that are each filled for so many days, then again for as many. The places change on
 * different days, so that of all offers some end today, some tomorrow and some next week.
 */
export function turnOf(place: number, days: number): Period & { turn: number } {
  const passed = (today() + place) % days;
  const start = today() - passed;
  return { start, end: start + days - 1, turn: Math.floor((today() + place) / days) };
}

/** Weeks begin on Thursday, when the new leaflet comes. */
export const thisWeek = () => Math.floor(today() / 7);

export const daysOfWeek = (week: number): Period => ({ start: week * 7, end: week * 7 + 6 });

/** The name of a week's leaflet and its offers in reports. */
export const nameOfWeek = (week: number) => `Gazetka ${dateOf(daysOfWeek(week).start)}`;
