import { useSignal } from '@preact/signals';
import { useEffect, useMemo, useRef } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { cleanFirstName } from '../../common/cleanFirstName.ts';
import { CustomAnimatedLabel } from '../../components/forms/CustomAnimatedLabel.tsx';
import { cleanField } from '../../components/forms/cleanField.ts';
import type { NewCustomerRec } from '../../model/customer/customerRecords.ts';
import { NullDate, today } from '../../runtime/values/dateTime.ts';
import { texts } from '../../runtime/values/texts.ts';
import { usePhoneNumberFormated } from '../code/usePhoneNumberFormated.ts';
import { StepHeading } from '../StepHeading.tsx';
import {
  logSubmission,
  ReadFromLocalVariableCustomerData,
  SaveCustomerDataToLocalVariable,
} from './typedPersonalData.ts';

const t = texts({
  'pl-PL': {
    title: 'Jak masz na imię?',
    phone: 'Zakładasz kartę dla numeru',
    firstName: 'Imię',
    lastName: 'Nazwisko (nieobowiązkowe)',
    birthDate: 'Data urodzenia (nieobowiązkowa)',
    noFirstName: 'Wpisz swoje imię.',
    wrongDate: 'Sprawdź datę: podaj dzień, miesiąc i rok urodzenia.',
    next: 'Dalej',
  },
  'en-001': {
    title: 'What is your name?',
    phone: 'Your card will belong to',
    firstName: 'First name',
    lastName: 'Last name (optional)',
    birthDate: 'Date of birth (optional)',
    noFirstName: 'Please enter your first name.',
    wrongDate: 'Please check the date: enter the day, month and year of your birth.',
    next: 'Next',
  },
});

interface NewAccount_PesonalData_CCProps {
  PhoneNumber: string;
  /** Comes only when everything in the form is right. */
  DataChanged(CreateCustomer: NewCustomerRec, IsValid: boolean): unknown;
}

/** Asks a newcomer for a name. Whatever was typed is there again when the shopper comes back. */
export function NewAccount_PesonalData_CC({ PhoneNumber, DataChanged }: NewAccount_PesonalData_CCProps) {
  const Customer = useSignal(useMemo(() => ReadFromLocalVariableCustomerData(PhoneNumber), []));
  const wrong = useSignal<'FirstName' | 'DateOfBirth'>();
  const Input_FirstName = useRef<HTMLInputElement>(null);
  const Input_DateOfBirth = useRef<HTMLInputElement>(null);
  const change = (changed: Partial<NewCustomerRec>) => {
    Customer.value = { ...Customer.peek(), ...changed };
    wrong.value = undefined;
  };
  useEffect(() => {
    logPageView('Onboarding5Step');
    if (!Customer.peek().FirstName) Input_FirstName.current?.focus();
    return () => SaveCustomerDataToLocalVariable(Customer.peek());
  }, []);

  const NextOnClick = async (event: SubmitEvent) => {
    event.preventDefault();
    const [name, date] = [Input_FirstName.current, Input_DateOfBirth.current];
    if (!name?.checkValidity() || !date?.checkValidity()) {
      wrong.value = name?.validity.valid ? 'DateOfBirth' : 'FirstName';
      (name?.validity.valid ? date : name)?.focus();
      return logSubmission(true, name?.validationMessage ?? '', '');
    }
    AddAnalyticsLog('next_button', { next_button: 'true' });
    await DataChanged(Customer.peek(), true);
    SaveCustomerDataToLocalVariable(Customer.peek());
    logSubmission(false);
  };
  return (
    <form class="stack" noValidate onSubmit={NextOnClick}>
      <StepHeading>{t.title}</StepHeading>
      <p>
        {t.phone} <b>{usePhoneNumberFormated(PhoneNumber)}</b>.
      </p>
      <CustomAnimatedLabel Label={t.firstName} IsValid={wrong.value !== 'FirstName'}>
        <input
          ref={Input_FirstName}
          required
          autocomplete="given-name"
          value={Customer.value.FirstName}
          onInput={({ currentTarget }) => change({ FirstName: cleanField(currentTarget, cleanFirstName) })}
        />
      </CustomAnimatedLabel>
      {wrong.value === 'FirstName' && <Wrong>{t.noFirstName}</Wrong>}
      <CustomAnimatedLabel Label={t.lastName}>
        <input
          autocomplete="family-name"
          value={Customer.value.LastName}
          onInput={({ currentTarget }) => change({ LastName: currentTarget.value })}
        />
      </CustomAnimatedLabel>
      <CustomAnimatedLabel Label={t.birthDate} IsValid={wrong.value !== 'DateOfBirth'}>
        <input
          ref={Input_DateOfBirth}
          type="date"
          autocomplete="bday"
          min="1900-01-02"
          max={today()}
          value={Customer.value.DateOfBirth === NullDate ? '' : Customer.value.DateOfBirth}
          onInput={({ currentTarget }) => change({ DateOfBirth: currentTarget.value || NullDate })}
        />
      </CustomAnimatedLabel>
      {wrong.value === 'DateOfBirth' && <Wrong>{t.wrongDate}</Wrong>}
      <button type="submit" class="btn btn-primary">
        {t.next}
      </button>
    </form>
  );
}

const Wrong = ({ children }: { children: string }) => (
  <p class="error-text" role="alert">
    {children}
  </p>
);
