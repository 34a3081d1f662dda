import { towns } from './towns.ts';

export interface Store {
  id: number;
  /** The chain's own number of the store, without leading zeros. It is not the id. */
  code: string;
  street: string;
  zip: string;
  city: string;
  latitude: number;
  longitude: number;
  /** "HH:mm"; from 00:00 to 00:00 it never closes. */
  opensAt: string;
  closesAt: string;
  isActive: boolean;
}

const streets =
  'Polna Leśna Słoneczna Krótka Szkolna Ogrodowa Lipowa Łąkowa Brzozowa Kwiatowa Kościelna Sosnowa Zielona Parkowa Akacjowa Kolejowa Dworcowa Główna Nowa Spacerowa Sportowa Wiśniowa Jesionowa Górna Rzeczna Młyńska Targowa Portowa Warsztatowa Zamkowa Rynkowa Klonowa Wiosenna Długa Mostowa Graniczna'.split(
    ' ',
  );

const hours = [
  ['06:00', '23:00'],
  ['07:00', '22:00'],
  ['06:00', '22:00'],
  ['06:30', '23:30'],
  ['07:00', '01:00'],
  ['00:00', '00:00'],
] as const;

/** One store in so many is out of service. */
const oneClosedIn = 60;
const rounded = (degrees: number) => Math.round(degrees * 100_000) / 100_000;

/** Places around the middle of a town, further out the more there are: the angle never repeats. */
function around(latitude: number, longitude: number, at: number) {
  const distance = 0.014 * Math.sqrt(at);
  const angle = at * 2.4;
  return {
    latitude: rounded(latitude + distance * Math.sin(angle)),
    longitude: rounded(longitude + distance * 1.6 * Math.cos(angle)),
  };
}

/** The chain's stores. A few of them are out of service. */
export const stores: readonly Store[] = towns
  .flatMap((town) => Array.from({ length: town.stores }, (_, at) => ({ town, at })))
  .map(({ town, at }, index) => {
    const [opensAt, closesAt] = hours[(index * 7) % hours.length] ?? hours[0];
    return {
      id: 50_001 + index,
      code: String(1001 + index * 3),
      street: `${streets[(index * 11) % streets.length]} ${1 + ((index * 37) % 118)}`,
      zip: `${town.zip}-${String(100 + ((index * 53) % 880)).padStart(3, '0')}`,
      city: town.name,
      ...around(town.latitude, town.longitude, at),
      opensAt,
      closesAt,
      isActive: (index + 1) % oneClosedIn !== 0,
    };
  });

export const findStore = (id: number) => stores.find((store) => store.id === id);
