import { createContext } from 'preact';

/**
 * Inside a card that can be tapped, the id for what sets it apart beside its name: its price or its days. Screen readers
 * say them with the card.
 */
export const DescriptionId = createContext<string | undefined>(undefined);
