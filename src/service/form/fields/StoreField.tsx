/*
 * Renders a button styled as a labelled field that shows the chosen store's text. It holds no
 * state: a tap only calls `onOpen`, and the new choice comes back through `chosen`. Without a
 * choice it shows a blank while the customer's own store is on its way, else the prompt to choose.
 */
import { useId } from 'preact/hooks';
import { Icon } from '../../../components/icons/Icon.tsx';
import { texts } from '../../../runtime/values/texts.ts';
import type { StoreEntry } from './storeEntries.ts';
import '../form.css';

const t = texts({
  'pl-PL': { store: 'Sklep', choose: 'Wybierz sklep', missing: 'Wybierz sklep, którego dotyczy sprawa.' },
  'en-001': {
    store: 'Store',
    choose: 'Choose a store',
    missing: 'Please choose the store this is about.',
  },
});

interface StoreFieldProps {
  chosen: StoreEntry | undefined;
  /** The customer's own store is about to be filled in. */
  isOnItsWay?: boolean;
  isValid: boolean;
  onOpen(): unknown;
}

/** Shows the chosen store like the fields below it, and opens the choice. */
export function StoreField({ chosen, isOnItsWay, isValid, onOpen }: StoreFieldProps) {
  // Ties the button to the error text. The button refers to it only while `isValid` is false, the
  // same condition that renders the paragraph.
  const id = useId();
  return (
    <div class="field">
      <button
        type="button"
        class={`animated-label ${isValid ? '' : 'not-valid'}`}
        aria-haspopup="dialog"
        aria-describedby={isValid ? undefined : id}
        onClick={() => onOpen()}
      >
        <span class="animated-label-text">{t.store}</span>
        <span>{chosen?.Text ?? (isOnItsWay ? <>&nbsp;</> : t.choose)}</span>
        <Icon name="chevronDown" />
      </button>
      {!isValid && (
        <p class="error-text" id={id}>
          {t.missing}
        </p>
      )}
    </div>
  );
}
