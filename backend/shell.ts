import { GetRequestDomain, User_Logout } from '../forOtherModules/shell/serverCalls.ts';
import { CustomerPersonalDataRec } from '../src/model/customer/customerRecords.ts';
import { DataActionGetApplicationURL } from '../src/shell/breaks/GetApplicationURL.ts';
import { DataActionGetCustomer } from '../src/shell/diagnostics/DataActionGetCustomer.ts';
import { DeleteVQMCustomer, GetLogoutEvent, LogoutUser } from '../src/shell/leaving/leavingCalls.ts';
import { CheckTechnicalBreak } from '../src/shell/resume/CheckTechnicalBreak.ts';
import { GetVersions } from '../src/shell/resume/versions.ts';
import { answer } from './answer.ts';
import { customerOf } from './customers/customers.ts';
import { deleteCustomer } from './customers/deleteCustomer.ts';
import { inLanguage } from './inLanguage.ts';
import { remembered } from './remembered.ts';
import { end, signedIn } from './sessions.ts';

/** Whether the back end takes a break from its customers. */
export const technicalBreak = remembered('technicalBreak', () => ({ isOn: false }));

/** Which versions of the app may be used, and what the newest one needs. At first nothing is said about them. */
export const appVersions = remembered('appVersions', () => ({
  LeastVersion: '',
  RecommendedVersion: '',
  NeededAndroid: 0,
  NeedediOS: 0,
}));

answer(CheckTechnicalBreak, ({ LanguageId }) => ({
  TechnicalBreak: technicalBreak.value.isOn,
  TechnicalBreakMessage: technicalBreak.value.isOn
    ? inLanguage(LanguageId, ['Wrócimy około 6:00. Karta działa.', 'Back at about 6 a.m. The card works.'])
    : '',
}));

answer(GetVersions, () => appVersions.value);

answer(GetLogoutEvent, (_, session) => {
  signedIn(session);
  return {};
});

// These need no signed-in customer.
for (const call of [LogoutUser, User_Logout])
  answer(call, (_, session) => {
    end(session);
    return {};
  });

answer(DeleteVQMCustomer, (_, session) => ({ Error: deleteCustomer(session, 'card stays') }));

answer(GetRequestDomain, () => ({ Domain: 'localhost' }));

answer(DataActionGetApplicationURL, () => ({
  AndroidURL: 'https://play.example/zivrana',
  iOSURL: 'https://apps.example/zivrana',
}));

answer(DataActionGetCustomer, (_, session) => {
  const { id, firstName, phoneNumber, storeId } = customerOf(session);
  return {
    GetCustomer: CustomerPersonalDataRec({
      CustomerId: String(id),
      FirstName: firstName,
      PhoneNumber: phoneNumber,
      PreferredStore: String(storeId),
    }),
  };
});
