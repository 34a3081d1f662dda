import { useState } from 'preact/hooks';
import { serviceHasFailed } from '../../../model/ServiceResponseRec.ts';
import { back, to } from '../../../runtime/navigation/navigation.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { UserException } from '../../../runtime/work/exceptions.ts';
import { OneAtATime } from '../../../runtime/work/OneAtATime.ts';
import type { Way } from '../../../runtime/work/Way.ts';
import { BlikDezactivateSuccessfully } from '../../../screens/blik.ts';
import { BlikPage } from '../BlikPage.tsx';
import { DezactivateOneClick_Blik } from '../blikCalls.ts';
import { switchOff } from '../customerPayments.ts';

const t = texts({
  'pl-PL': {
    title: 'Deaktywacja płatności BLIK',
    heading: 'Wyłączyć płatności BLIK?',
    text: 'Karta będzie nadal działać przy kasie, ale bez płatności. Możesz włączyć je ponownie w każdej chwili.',
    confirm: 'Wyłącz płatności',
    cancel: 'Zostaw włączone',
  },
  'en-001': {
    title: 'Deactivate BLIK payments',
    heading: 'Switch off BLIK payments?',
    text: 'Your card will still work at the till, but you will not be able to pay with it. You can switch payments back on at any time.',
    confirm: 'Switch off payments',
    cancel: 'Keep them on',
  },
});

async function deactivate(): Promise<void> {
  const { ServiceResponse } = await DezactivateOneClick_Blik();
  if (serviceHasFailed(ServiceResponse))
    throw new UserException('Zivrana.CustomerError', ServiceResponse.Message);
}

async function EventConfirm(): Promise<Way> {
  await switchOff(deactivate);
  return to(BlikDezactivateSuccessfully);
}

export function BlikDesactivate() {
  const [switchingOff] = useState(() => new OneAtATime());
  return (
    <BlikPage
      title={t.title}
      page_title="BlikDesactivate"
      icon="help"
      heading={t.heading}
      actions={[
        { label: t.confirm, act: () => switchingOff.run(EventConfirm) },
        // While they are being switched off, they cannot be kept on.
        { label: t.cancel, act: back, isDisabled: switchingOff.isRunning.value },
      ]}
    >
      <p>{t.text}</p>
    </BlikPage>
  );
}
