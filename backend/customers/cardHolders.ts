import { people } from '../people.ts';
import { remembered } from '../remembered.ts';
import { cardNumber } from './cardNumber.ts';
import { type Customer, storeIn } from './customers.ts';

/** Somebody who has a card, but no account: the card works at the till, and an account can be made for it. */
interface CardHolder extends Pick<Customer, 'phoneNumber' | 'firstName' | 'cardNumber' | 'storeId'> {
  externalId: string;
}

const cardHolders = remembered<CardHolder[]>('cardHolders', () =>
  people
    .filter(({ road }) => road === 'card without account')
    .map(({ phoneNumber, firstName, storeIn: town }) => {
      const number = Number(phoneNumber.slice(-3));
      return {
        phoneNumber,
        firstName,
        cardNumber: cardNumber(number),
        storeId: storeIn(town),
        externalId: `ZIV-${number}`,
      };
    }),
);

export const holderWithNumber = (phoneNumber: string) =>
  cardHolders.value.find((one) => one.phoneNumber === phoneNumber);

export const addHolder = (holder: CardHolder) => cardHolders.value.push(holder);

export function removeHolder(phoneNumber: string): void {
  cardHolders.value = cardHolders.value.filter((one) => one.phoneNumber !== phoneNumber);
}
