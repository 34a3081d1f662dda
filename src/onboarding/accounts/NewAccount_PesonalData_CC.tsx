import { useSignal } from '@preact/signals';
import { useEffect, useMemo, useRef } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { firstNameProblem } from '../../common/firstNameProblem.ts';
import { FromatPhone } from '../../common/phone/FromatPhone.ts';
import { FirstNameField } from '../../components/forms/FirstNameField.tsx';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import type { NewCustomerRec } from '../../model/customer/customerRecords.ts';
import { texts } from '../../runtime/values/texts.ts';
import { BirthDateField } from './BirthDateField.tsx';
import { isLastNameWrong, LastNameField } from './LastNameField.tsx';
import {
  logSubmission,
  ReadFromLocalVariableCustomerData,
  SaveCustomerDataToLocalVariable,
} from './typedPersonalData.ts';

const t = texts({
  'pl-PL': {
    title: 'Jak masz na imię?',
    phone: 'Zakładasz kartę dla numeru',
    enough: 'Wystarczy imię.',
    next: 'Dalej',
  },
  'en-001': {
    title: 'What is your name?',
    phone: 'Your card will be linked to',
    enough: 'Your first name is enough.',
    next: 'Next',
  },
});

interface NewAccount_PesonalData_CCProps {
  PhoneNumber: string;
  /** Called only when everything in the form is right. */
  DataChanged(CreateCustomer: NewCustomerRec, IsValid: boolean): unknown;
}

/** Asks a newcomer for a name. What was typed is there again when the shopper comes back. */
export function NewAccount_PesonalData_CC({ PhoneNumber, DataChanged }: NewAccount_PesonalData_CCProps) {
  const Customer = useSignal(useMemo(() => ReadFromLocalVariableCustomerData(PhoneNumber), []));
  const isAsked = useSignal(false);
  const isDateWrong = useSignal(false);
  const form = useRef<HTMLFormElement>(null);
  const focus = (field: string) => form.current?.querySelector<HTMLInputElement>(field)?.focus();
  const change = (changed: Partial<NewCustomerRec>) => {
    Customer.value = { ...Customer.peek(), ...changed };
    SaveCustomerDataToLocalVariable(Customer.peek());
  };
  useEffect(() => {
    logPageView('Onboarding5Step');
    if (!Customer.peek().FirstName) focus('input');
  }, []);

  const NextOnClick = async (event: SubmitEvent) => {
    event.preventDefault();
    isAsked.value = true;
    const { FirstName, LastName } = Customer.peek();
    const problem = firstNameProblem(FirstName);
    isDateWrong.value = form.current?.querySelector('[type=date]:invalid') !== null;
    const wrong = [
      problem && 'input',
      isLastNameWrong(LastName) && '[autocomplete=family-name]',
      isDateWrong.peek() && '[type=date]',
    ].find(Boolean);
    if (wrong) {
      focus(wrong);
      return logSubmission(true, problem, '');
    }
    AddAnalyticsLog('next_button', { next_button: 'true' });
    change({ FirstName: FirstName.trim(), LastName: LastName.trim() });
    await DataChanged(Customer.peek(), true);
    logSubmission(false);
  };
  return (
    <form class="stack" noValidate onSubmit={NextOnClick} ref={form}>
      <StepHeading>{t.title}</StepHeading>
      <p>
        {t.phone} <b>{FromatPhone(PhoneNumber)}</b>. {t.enough}
      </p>
      <FirstNameField
        value={Customer.value.FirstName}
        isAsked={isAsked.value}
        change={(FirstName) => change({ FirstName })}
      />
      <LastNameField value={Customer.value.LastName} change={(LastName) => change({ LastName })} />
      <BirthDateField
        value={Customer.value.DateOfBirth}
        isWrong={isDateWrong.value}
        change={(DateOfBirth) => {
          isDateWrong.value = false;
          change({ DateOfBirth });
        }}
      />
      <button type="submit" class="btn btn-primary">
        {t.next}
      </button>
    </form>
  );
}
