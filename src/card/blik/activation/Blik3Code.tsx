/*
 * Asks for the BLIK code and leads on to the page that waits for the bank. `CodeField` reports
 * each change, and the one signal it fills decides whether the button is shown, whether the hint
 * is spoken and whether confirming does anything.
 */
import { useSignal } from '@preact/signals';
import { Spoken } from '../../../components/messages/Spoken.tsx';
import { to } from '../../../runtime/navigation/navigation.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { Blik4VerifyCode } from '../../../screens/blik.ts';
import { requireConnection } from '../../../sync/requireConnection.ts';
import { BlikPage } from '../BlikPage.tsx';
import { CodeField } from './CodeField.tsx';
import { handOverCode } from './typedCode.ts';

const t = texts({
  'pl-PL': {
    heading: 'Wpisz kod BLIK',
    text: 'Znajdziesz go w aplikacji swojego banku.',
    confirm: 'Potwierdź',
    whole: 'Kod jest kompletny. Możesz go potwierdzić.',
  },
  'en-001': {
    heading: 'Enter the BLIK code',
    text: 'You’ll find it in your banking app.',
    confirm: 'Confirm',
    whole: 'The code is complete. You can confirm it.',
  },
});

export function Blik3Code() {
  /** Empty until the code is whole. */
  const BlikCode = useSignal('');
  const ConfirmCodeOnClick = () => {
    // Enter in the field comes here too, even while the button is hidden, so an incomplete code
    // has to be turned away.
    if (!BlikCode.peek()) return undefined;
    // A code can be used only once, so it stays in the field until there is a connection.
    requireConnection();
    // Has to come before the move: the next page takes the code when it first renders, and without
    // one it may have nothing to wait for.
    handOverCode(BlikCode.peek());
    return to(Blik4VerifyCode);
  };
  // The field checks the length only, after removing spaces: "123 456" arrives as "123456", while
  // "12345" arrives as an empty text and hides the button again.
  const PinCodeTyped = (PinCode: string) => {
    BlikCode.value = PinCode;
  };
  return (
    <BlikPage
      page_title="BlikCode"
      icon="lock"
      heading={t.heading}
      actions={[{ label: t.confirm, act: ConfirmCodeOnClick, isHidden: !BlikCode.value }]}
    >
      <p>{t.text}</p>
      <CodeField PinCodeTyped={PinCodeTyped} confirm={ConfirmCodeOnClick} />
      <Spoken>{BlikCode.value && t.whole}</Spoken>
    </BlikPage>
  );
}
