import { useSignal } from '@preact/signals';
import { Pdf417Code } from '../../card/code/Pdf417Code.tsx';
import { PhoneNumberLocalWhitValidation } from '../../common/phone/PhoneNumberLocalWhitValidation.tsx';
import { withCallingCode } from '../../common/phone/withCallingCode.ts';
import { CustomerPersonalDataRec } from '../../model/customer/customerRecords.ts';
import { useHeld } from '../../runtime/calls/useHeld.ts';
import { upTo } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Profile } from '../../screens/menu.ts';
import { Page } from '../../shell/Page.tsx';
import { CustomerForm } from './CustomerForm.tsx';
import { GetCustomer } from './customerCalls.ts';
import { GiveUpChanges } from './GiveUpChanges.tsx';
import { OwnStoreField } from './OwnStoreField.tsx';
import { isGivenUpByLeaving, saving } from './useTypedData.ts';

const t = texts({
  'pl-PL': { title: 'Moje dane', save: 'Zapisz' },
  'en-001': { title: 'My data', save: 'Save' },
});

const form = 'customer';

/** Who the customer is. The name and the e-mail address can be changed here, the store on its own screen. */
export function UserInfo() {
  const held = useHeld(async () => (await GetCustomer()).Customer, { keep: 'customer' });
  const customer = held.value;
  const isLeaving = useSignal(false);
  const goBack = () => {
    if (!isGivenUpByLeaving()) return upTo(Profile);
    isLeaving.value = true;
    return undefined;
  };
  return (
    <Page
      ExtendedClass="menu-screen"
      title={t.title}
      page_title="UserInfo"
      back={goBack}
      bottom={
        <button
          type="submit"
          form={form}
          class="btn btn-primary"
          disabled={!customer || saving.isRunning.value}
        >
          {t.save}
        </button>
      }
    >
      <div class="stack">
        <CustomerForm
          id={form}
          held={customer}
          saved={(latest) => {
            held.value = CustomerPersonalDataRec({ ...held.peek(), ...latest });
          }}
        />
        <PhoneNumberLocalWhitValidation
          InputPhone={customer && withCallingCode(customer.PhoneNumber)}
          IsReadOnly
        />
        <OwnStoreField />
        <Pdf417Code />
      </div>
      {isLeaving.value && (
        <GiveUpChanges
          stay={() => {
            isLeaving.value = false;
          }}
        />
      )}
    </Page>
  );
}
