import { type ComponentChildren, createContext } from 'preact';
import { useContext } from 'preact/hooks';

/** Inside a card that can be tapped, the id for its title. */
export const TitleId = createContext<string | undefined>(undefined);

/** The title of an offer card. Where the card can be tapped, the heading with its button says it, and this one does not. */
export function CardTitle({ children }: { children: ComponentChildren }) {
  const id = useContext(TitleId);
  return <h3 {...(id && { id, 'aria-hidden': true })}>{children}</h3>;
}
