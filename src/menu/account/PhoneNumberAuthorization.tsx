/*
 * Lets the customer choose whether the phone number may stand in for the card at the till. The
 * present choice is read from the back end, and a switch sends the new one. The switch value is
 * updated after the back end has agreed, and the way back is closed while a change is still
 * running.
 */
import { useSignal } from '@preact/signals';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { AgreedSwitch } from '../../components/forms/AgreedSwitch.tsx';
import { change } from '../../runtime/calls/change.ts';
import { useHeld } from '../../runtime/calls/useHeld.ts';
import { back } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { UserException } from '../../runtime/work/exceptions.ts';
import { Page } from '../../shell/Page.tsx';
import { GetCustomerAuthorization, UpdatePhoneNumberPosAuthorization } from './accountCalls.ts';

const t = texts({
  'pl-PL': {
    title: 'Numer telefonu przy kasie',
    authorization: 'Mogę podać numer telefonu zamiast karty',
    hint: 'Kasjer znajdzie Twoją kartę po numerze, gdy nie masz przy sobie telefonu.',
    refused: 'Nie udało się tego zmienić. Spróbuj później.',
  },
  'en-001': {
    title: 'Phone number at the till',
    authorization: 'I can give my phone number instead of my card',
    hint: 'The cashier finds your card by the number when you do not have your phone with you.',
    refused: 'This could not be changed. Please try again later.',
  },
});

const readAuthorization = async () => (await GetCustomerAuthorization()).Out_IsAuthorization;

/**
 * Pairs the change with a way to look up whether it holds: find reads the setting anew and
 * compares it with the wanted value.
 */
const authorize = (IsAuthorization: boolean) =>
  change({
    setting: 'phone number at the till',
    async make() {
      const { Success, Error: refusal } = await UpdatePhoneNumberPosAuthorization({ IsAuthorization });
      // An answer without Success counts as a failure. If it gives no reason, the screen's own
      // text is used.
      if (!Success) throw new UserException('Zivrana.CustomerError', refusal || t.refused);
    },
    find: async () => (await readAuthorization()) === IsAuthorization,
  });

export function PhoneNumberAuthorization() {
  const isAllowed = useHeld(readAuthorization);
  /** How many changes are on their way. They hold the way back: whoever left now would not learn what holds at the till. */
  const changes = useSignal(0);

  // A rejected change skips the lines after the try, so the shown value stays and no event is
  // logged, and the failure goes on to the switch.
  const choose = async (wanted: boolean) => {
    changes.value++;
    try {
      await authorize(wanted);
    } finally {
      // Runs after a failure too, or the way back would stay closed. It is a count and not a flag:
      // with two changes running, the first to end takes it from 2 to 1 and the screen still
      // holds.
      changes.value--;
    }
    isAllowed.value = wanted;
    AddAnalyticsLog('acc_management', { resignation: '', autho_on_off: wanted ? 'on' : 'off' });
  };
  return (
    <Page
      ExtendedClass="menu-screen"
      title={t.title}
      page_title="PhoneNumberAuthorization"
      back={() => (changes.peek() ? undefined : back())}
    >
      <AgreedSwitch IsOn={isAllowed.value} change={choose}>
        {t.authorization}
      </AgreedSwitch>
      <p class="hint">{t.hint}</p>
    </Page>
  );
}
