import { useSignal } from '@preact/signals';
import { PhoneNumberLocalWhitValidation } from '../common/phone/PhoneNumberLocalWhitValidation.tsx';
import { texts } from '../runtime/values/texts.ts';
import { UserException } from '../runtime/work/exceptions.ts';
import { changeHousehold } from './changeHousehold.ts';
import { Header } from './Header.tsx';
import { GetGuests, Household_RequestNewMemeber } from './householdCalls.ts';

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

async function invite(PhoneNr: string): Promise<void> {
  const { HouseholdMemberId } = await Household_RequestNewMemeber({ PhoneNr });
  if (!HouseholdMemberId) throw new UserException('VQM_Household_MCW.NotInvited', '');
}

const isInvited = async (PhoneNr: string) =>
  (await GetGuests()).InvitedGuestList.some((guest) => guest.PhoneNr === PhoneNr);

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
        const typed = PhoneNr.peek();
        await changeHousehold(
          () => invite(typed),
          () => isInvited(typed),
        );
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
