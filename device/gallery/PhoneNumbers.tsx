/*
 * Shows two phone number fields, one to type in and one that is read-only with a number filled in,
 * and a block for something that is not available. What the first field reports is written below
 * it as plain text.
 */
import { useSignal } from '@preact/signals';
import { PhoneNumberLocalWhitValidation } from '../../src/common/phone/PhoneNumberLocalWhitValidation.tsx';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { NotAvailable_wb } from '../../src/offers/leaflets/NotAvailable_wb.tsx';
import { texts } from '../../src/runtime/values/texts.ts';

const t = texts({
  'pl-PL': { title: 'Numery telefonu' },
  'en-001': { title: 'Phone numbers' },
});

export function PhoneNumbers() {
  const heard = useSignal('');
  return (
    <Layout_Zivrana title={t.title}>
      <div class="stack">
        <PhoneNumberLocalWhitValidation
          IsPhoneMandatory
          PhoneEntered={(Phone, CountryCode, IsValid) => {
            // Joins the three arguments in a fixed order: a code of 48, a phone of 601234567 and
            // true give "48 601234567 true". The signal itself is passed to the output element, so
            // its text follows without a new render of the page.
            heard.value = `${CountryCode} ${Phone} ${IsValid}`;
          }}
        />
        <output class="hint">{heard}</output>
        <PhoneNumberLocalWhitValidation InputPhone="4915123456789" IsReadOnly />
        <NotAvailable_wb />
      </div>
    </Layout_Zivrana>
  );
}
