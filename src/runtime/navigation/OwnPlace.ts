import { createContext } from 'preact';

/** Where a component stands: on which screen, and in which of its sections. */
export const OwnPlace = createContext('');
