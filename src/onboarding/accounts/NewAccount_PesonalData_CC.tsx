import { useSignal } from '@preact/signals';
import { useEffect, useMemo, useRef } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { firstNameProblem } from '../../common/firstNameProblem.ts';
import { FromatPhone } from '../../common/phone/FromatPhone.ts';
import { CustomAnimatedLabel } from '../../components/forms/CustomAnimatedLabel.tsx';
import { FirstNameField } from '../../components/forms/FirstNameField.tsx';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import type { NewCustomerRec } from '../../model/customer/customerRecords.ts';
import { texts } from '../../runtime/values/texts.ts';
import { BirthDateField } from './BirthDateField.tsx';
import {
  logSubmission,
  ReadFromLocalVariableCustomerData,
  SaveCustomerDataToLocalVariable,
} from './typedPersonalData.ts';

const t = texts({
  'pl-PL': {
    title: 'Jak masz na imię?',
    phone: 'Zakładasz kartę dla numeru',
    lastName: 'Nazwisko (nieobowiązkowe)',
    next: 'Dalej',
  },
  'en-001': {
    title: 'What is your name?',
    phone: 'Your card will be linked to',
    lastName: 'Last name (optional)',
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
    const problem = firstNameProblem(Customer.peek().FirstName);
    isDateWrong.value = form.current?.querySelector('[type=date]:invalid') !== null;
    if (problem || isDateWrong.peek()) {
      focus(problem ? 'input' : '[type=date]');
      return logSubmission(true, problem, '');
    }
    AddAnalyticsLog('next_button', { next_button: 'true' });
    change({ FirstName: Customer.peek().FirstName.trim() });
    await DataChanged(Customer.peek(), true);
    logSubmission(false);
  };
  return (
    <form class="stack" noValidate onSubmit={NextOnClick} ref={form}>
      <StepHeading>{t.title}</StepHeading>
      <p>
        {t.phone} <b>{FromatPhone(PhoneNumber)}</b>.
      </p>
      <FirstNameField
        value={Customer.value.FirstName}
        isAsked={isAsked.value}
        change={(FirstName) => change({ FirstName })}
      />
      <CustomAnimatedLabel Label={t.lastName}>
        <input
          autocomplete="family-name"
          value={Customer.value.LastName}
          onInput={({ currentTarget }) => change({ LastName: currentTarget.value })}
        />
      </CustomAnimatedLabel>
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
