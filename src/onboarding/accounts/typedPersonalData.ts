import { NewCustomerRec } from '../../model/customer/customerRecords.ts';
import { LocalCustomerActivityType } from '../../model/events/LocalCustomerActivityType.ts';
import { AddActivity } from '../../phoneData/activity/AddActivity.ts';
import { noDate } from '../../runtime/values/dateTime.ts';
import { VQM_Onboarding_MCW } from '../VQM_Onboarding_MCW.ts';

const { NewUser_PhoneNumber, NewUser_FirstName, NewUser_LastName, NewUser_Email, NewUser_BirthDate } =
  VQM_Onboarding_MCW;

export const ReadFromLocalVariableCustomerData = (PhoneNumber: string): NewCustomerRec =>
  NewCustomerRec({
    FirstName: NewUser_FirstName.peek(),
    LastName: NewUser_LastName.peek(),
    DateOfBirth: NewUser_BirthDate.peek(),
    PhoneNumber,
  });

export function ClearCustomerDataLocalVariable(): void {
  NewUser_BirthDate.value = noDate;
  NewUser_FirstName.value = '';
  NewUser_LastName.value = '';
  NewUser_Email.value = '';
  AddActivity({
    Type: LocalCustomerActivityType.action,
    Message: 'Clear local variable',
    Screen: 'Onboarding',
    Widget: 'NewAccountMain',
    Action: 'ClearCustomerDataLocalVariable',
  });
}

/** The next newcomer on this phone must not see what the one before has typed. */
export function forgetPersonalDataOfOthers(PhoneNumber: string): void {
  if (NewUser_PhoneNumber.peek() !== PhoneNumber) ClearCustomerDataLocalVariable();
  NewUser_PhoneNumber.value = PhoneNumber;
}

export function SaveCustomerDataToLocalVariable(Customer: NewCustomerRec): void {
  NewUser_FirstName.value = Customer.FirstName;
  NewUser_LastName.value = Customer.LastName;
  NewUser_BirthDate.value = Customer.DateOfBirth;
}

/** Replaces letters and digits, because the log is sent to the back end. */
const masked = (text: string) => text.replace(/[\p{L}\p{N}]/gu, '*');

/** The record with all its texts masked. */
export const maskedTexts = (values: object) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, typeof value === 'string' ? masked(value) : value]),
  );

/** Notes in the activity log that the form was submitted, with its mistakes and the masked values. */
export function logSubmission(IsError: boolean, ...wrong: string[]): void {
  const values = [
    `Firstname: ${masked(NewUser_FirstName.peek())}`,
    `Lastname: ${masked(NewUser_LastName.peek())}`,
    `Email:  ${masked(NewUser_Email.peek())}`,
    `Birthday: ${masked(NewUser_BirthDate.peek())}`,
  ].join('\r\n');
  AddActivity({
    Type: LocalCustomerActivityType.customerData,
    Message: IsError ? 'Form is not valid' : '',
    Data: [...wrong, values].join('\n'),
    IsError,
    Screen: 'Onboarding',
    Widget: 'NewAccount_PesonalData_CC',
    Action: 'NextOnClick',
    CurrentActivityStep: 6,
  });
}
