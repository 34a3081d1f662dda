import { useSignal } from '@preact/signals';
import { PhoneNumberLocalWhitValidation } from '../common/phone/PhoneNumberLocalWhitValidation.tsx';
import { texts } from '../runtime/values/texts.ts';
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
  const PhoneNr = useSignal('');
  const IsEnableButton = useSignal(false);

  const PhoneEntered = (Phone: string, CountryCode: string, IsValid: boolean) => {
    PhoneNr.value = CountryCode + Phone;
    IsEnableButton.value = IsValid;
  };
  return (
    <form
      class="stack"
      onSubmit={async (event) => {
        event.preventDefault();
        await inviteGuest(PhoneNr.peek());
        await SendInvite();
      }}
    >
      <Header Text={t.title} />
      <p>{t.text}</p>
      <PhoneNumberLocalWhitValidation PhoneEntered={PhoneEntered} />
      <button type="submit" class="btn btn-primary" disabled={!IsEnableButton.value}>
        {t.send}
      </button>
    </form>
  );
}
