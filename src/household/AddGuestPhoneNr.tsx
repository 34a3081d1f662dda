/*
 * A form that takes a phone number and sends an invitation to it. The number field reports through
 * takeNumber, which keeps the number and its validity in signals. Submitting sends what is kept
 * there and then tells the parent.
 */
import { useSignal } from '@preact/signals';
import { useState } from 'preact/hooks';
import { PhoneNumberLocalWhitValidation } from '../common/phone/PhoneNumberLocalWhitValidation.tsx';
import { texts } from '../runtime/values/texts.ts';
import { OneAtATime } from '../runtime/work/OneAtATime.ts';
import { Header } from './Header.tsx';
import { inviteGuest } from './householdChanges.ts';

const t = texts({
  'pl-PL': {
    title: 'Kogo zapraszasz?',
    text: 'Podaj numer telefonu, którym ta osoba loguje się do aplikacji.',
    send: 'Wyślij zaproszenie',
  },
  'en-001': {
    title: 'Who would you like to invite?',
    text: 'Enter the phone number they use to log in to the app.',
    send: 'Send invitation',
  },
});

/** Invites the owner of a phone number. */
export function AddGuestPhoneNr({ SendInvite }: { SendInvite(): unknown }) {
  // Held in state so that one object lasts through all renders; a new one each time would not know
  // of a sending under way.
  const [sending] = useState(() => new OneAtATime());
  const phoneNumber = useSignal('');
  const isValid = useSignal(false);

  const takeNumber = (Phone: string, CountryCode: string, IsValid: boolean) => {
    // Joined as text, code first: '48' and '123' would give '48123'.
    phoneNumber.value = CountryCode + Phone;
    isValid.value = IsValid;
  };
  const send = async () => {
    // If this throws, SendInvite is not called, so the parent neither counts the invitation nor
    // closes the form.
    await inviteGuest(phoneNumber.peek());
    await SendInvite();
  };
  return (
    <form
      class="stack"
      onSubmit={(event) => {
        // Otherwise the browser would submit the form itself and load the page anew.
        event.preventDefault();
        return sending.run(send);
      }}
    >
      <Header Text={t.title} />
      <p>{t.text}</p>
      <fieldset disabled={sending.isRunning.value}>
        <PhoneNumberLocalWhitValidation PhoneEntered={takeNumber} />
      </fieldset>
      <button type="submit" class="btn btn-primary" disabled={!isValid.value}>
        {t.send}
      </button>
    </form>
  );
}
