import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { list, text } from '../../runtime/values/fields.ts';

/** The stories that the customer has seen, by their ids. */
export const { seenItems } = clientVariables('Stories', { seenItems: ofCustomer(list(text())) });

export function rememberSeen(StoryId: string): void {
  if (!seenItems.peek().includes(StoryId)) seenItems.value = [...seenItems.peek(), StoryId];
}
