/*
 * Declares the records that name a step of signing in or signing up, and a pair of customer and
 * household member. The flow records share the single required text Id held in step, so they
 * differ by record name alone.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { CustomerRec } from '../../src/model/customer/customerRecords.ts';
import { single } from '../../src/model/wrapper.ts';
import { required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';
import { HouseholdMemberRec } from './householdRecords.ts';

// The steps of signing in and signing up, each by its identifier.

const step = { Id: required(text()) };
export const MainFlowRec = single('MainFlowRec', step);
export const VerifiyPhoneNumberFlowRec = single('VerifiyPhoneNumberFlowRec', step);
export const KxNewAccountFlowRec = single('KxNewAccountFlowRec', step);
export const KxExistAccountFlowRec = single('KxExistAccountFlowRec', step);
export const KxUserNumberFlowRec = single('KxUserNumberFlowRec', step);
/**
 * Unlike the flows above, this is a full lookup row with the fields of listRow.
 */
export const KxAccountExistRec = record('KxAccountExistRec', listRow);

export const CustomerHouseholdMemberRecord = record('CustomerHouseholdMemberRecord', {
  Customer: CustomerRec,
  HouseholdMember: HouseholdMemberRec,
});
