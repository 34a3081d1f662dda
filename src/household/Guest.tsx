import { useSignal } from '@preact/signals';
import { useState } from 'preact/hooks';
import { FromatPhone } from '../common/phone/FromatPhone.ts';
import { Icon } from '../components/icons/Icon.tsx';
import { Popup } from '../components/messages/Popup.tsx';
import type { GuestRec } from '../model/customer/householdRecords.ts';
import { confirmation } from '../platform/display/confirmation.ts';
import { texts } from '../runtime/values/texts.ts';
import { say } from '../runtime/work/feedback.ts';
import { OneAtATime } from '../runtime/work/OneAtATime.ts';
import { Way } from '../runtime/work/Way.ts';
import { removeGuest } from './householdChanges.ts';
import { Member2 } from './Member2.tsx';
import './household.css';

const t = texts({
  'pl-PL': {
    delete: (who: string) => `Usuń: ${who}`,
    question: 'Usunąć z gospodarstwa?',
    added: (who: string) => `${who} nie będzie już zbierać razem z Tobą.`,
    invited: (who: string) => `Zaproszenie dla ${who} przestanie być ważne.`,
    changed: 'Lista właśnie się zmieniła.',
    no: 'Nie',
    yes: 'Tak',
  },
  'en-001': {
    delete: (who: string) => `Remove ${who}`,
    question: 'Remove from the household?',
    added: (who: string) => `${who} will no longer collect with you.`,
    invited: (who: string) => `The invitation for ${who} will no longer be valid.`,
    changed: 'The list has just changed.',
    no: 'No',
    yes: 'Yes',
  },
});

interface GuestProps {
  Guest: GuestRec;
  /** Fetches the lists again. Returns whether the guest is still on the same one. */
  isStillThere(): Promise<boolean>;
  /** The guest has been removed. */
  OnDelete(): unknown;
}

/** A guest on the host's list, with the button that removes them. */
export function Guest({ Guest, isStillThere, OnDelete }: GuestProps) {
  const isAsking = useSignal(false);
  const [removing] = useState(() => new OneAtATime());
  const who = Guest.Name || FromatPhone(Guest.PhoneNr);
  const message = Guest.IsMember ? t.added(who) : t.invited(who);

  const remove = async () => {
    try {
      await removeGuest(Guest);
    } finally {
      isAsking.value = false;
    }
    await OnDelete();
  };
  const ask = async () => {
    const dialog = await confirmation();
    if (!dialog) isAsking.value = true;
    else if (await dialog.ask({ title: t.question, message, no: t.no, yes: t.yes })) await remove();
  };
  const askToRemove = async () => {
    // Someone who was invited may have joined meanwhile: then the question would be a wrong one.
    if (!(await isStillThere())) return say(t.changed);
    // A way opens only while the shopper is still here: the question about another guest may have opened meanwhile.
    return new Way(message, ask);
  };
  const keep = () => {
    isAsking.value = false;
  };
  return (
    <li class="row household-row">
      <Member2 Member={Guest} />
      <button type="button" class="btn-icon" onClick={askToRemove}>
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
