import { clientVariables, customers } from '../../runtime/clientVariables.ts';
import { list, text } from '../../runtime/fields.ts';

/** The stories that the customer has seen, by their ids. */
export const { seenItems } = clientVariables('Stories', { seenItems: customers(list(text())) });

export function rememberSeen(StoryId: string): void {
  if (!seenItems.peek().includes(StoryId)) seenItems.value = [...seenItems.peek(), StoryId];
}
