import { signal } from '@preact/signals';
import { towns } from '../backend/stores/towns.ts';
import { type Position, type PositionReader, PositionRefused } from '../src/platform/senses/position.ts';

/** The town where the phone is, or why its position is not known. */
export const phonePlace = signal<string>('Warszawa');
export const notAllowed = 'not allowed';
export const notFound = 'not found';
export const switchedOff = 'switched off';

async function read(): Promise<Position> {
  const town = towns.find(({ name }) => name === phonePlace.value);
  if (town) return town;
  throw phonePlace.value === notAllowed ? new PositionRefused(notAllowed) : new Error(phonePlace.value);
}

const positionReader: PositionReader = { read, watch: read };

export const positionFacilities = {
  PositionReader: positionReader,
  LocationPermission: {
    state: async () => (phonePlace.value === notAllowed ? 'denied' : 'granted'),
    isSwitchedOn: async () => phonePlace.value !== switchedOff,
  },
};
