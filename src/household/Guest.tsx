/*
 * Draws one person on the host's list and asks before removing them. The question is put by the
 * dialog that confirmation supplies or, if there is none, by a popup within the page. Both ways
 * end in the same remove function, which takes the guest out of the household and then tells the
 * parent.
 */
import { useSignal } from '@preact/signals';
import { useState } from 'preact/hooks';
import { Icon } from '../components/icons/Icon.tsx';
import { Popup } from '../components/messages/Popup.tsx';
import type { GuestRec } from '../model/customer/householdRecords.ts';
import { confirmation } from '../platform/display/confirmation.ts';
import { texts } from '../runtime/values/texts.ts';
import { OneAtATime } from '../runtime/work/OneAtATime.ts';
import { removeGuest } from './householdChanges.ts';
import { Member2 } from './Member2.tsx';
import { nameOf } from './nameOf.ts';
import './household.css';

const t = texts({
  'pl-PL': {
    delete: (who: string) => `Usuń: ${who}`,
    question: 'Usunąć tę osobę?',
    consequence: (who: string) => `${who} nie będzie zbierać z Tobą.`,
    no: 'Nie',
    yes: 'Tak',
  },
  'en-001': {
    delete: (who: string) => `Remove ${who}`,
    question: 'Remove this person?',
    consequence: (who: string) => `${who} won’t be collecting with you.`,
    no: 'No',
    yes: 'Yes',
  },
});

interface GuestProps {
  Guest: GuestRec;
  /** The guest has been removed. */
  OnDelete(): unknown;
}

/** A guest on the host's list, with the button that removes them. */
export function Guest({ Guest, OnDelete }: GuestProps) {
  // Set to true only for the page's own popup; the other dialog does not need it.
  const isAsking = useSignal(false);
  const [removing] = useState(() => new OneAtATime());
  const who = nameOf(Guest);
  // Somebody who was invited may have joined since the list came, so this is true of both.
  const message = t.consequence(who);

  const remove = async () => {
    try {
      await removeGuest(Guest);
    } finally {
      // The popup closes after a failure as well. The error still goes on to the caller, so
      // OnDelete below is not reached and the guest stays on the list.
      isAsking.value = false;
    }
    await OnDelete();
  };
  const ask = async () => {
    // Without a dialog, this function ends once the popup is open, and the removal waits for the
    // popup's own button.
    const dialog = await confirmation();
    if (!dialog) isAsking.value = true;
    else if (await dialog.ask({ title: t.question, message, no: t.no, yes: t.yes })) await remove();
  };
  // Closes the popup and changes nothing else. During a removal neither the popup's onClose nor
  // its second button leads here, because the request is already on its way.
  const keep = () => {
    isAsking.value = false;
  };
  return (
    <li class="row household-row">
      <Member2 Member={Guest} />
      <button type="button" class="btn-icon" onClick={ask}>
        <Icon name="trash" label={t.delete(who)} />
      </button>
      {isAsking.value && (
        <Popup
          title={t.question}
          onClose={removing.isRunning.value ? undefined : keep}
          actions={
            <>
              <button type="button" class="btn btn-primary" onClick={() => removing.run(remove)}>
                {t.yes}
              </button>
              <button type="button" class="btn" disabled={removing.isRunning.value} onClick={keep}>
                {t.no}
              </button>
            </>
          }
        >
          <p>{message}</p>
        </Popup>
      )}
    </li>
  );
}
