import { useSignal } from '@preact/signals';
import { openExternal } from '../../platform/app/openExternal.ts';
import { back, to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FormSaved, Type } from '../../screens/service.ts';
import { settings } from '../../settings/settings.ts';
import { Page } from '../../shell/Page.tsx';
import { Zivrana } from '../../store/Zivrana.ts';
import { FormSteps } from '../FormSteps.tsx';
import { Form } from './Form.tsx';

const t = texts({ 'pl-PL': { title: 'Nowe zgłoszenie' }, 'en-001': { title: 'New submission' } });

interface Inputs {
  ItemId: number;
  ReceiptsId: string;
  IsArchive: boolean;
}

export function FormScreen(inputs: Inputs) {
  const IsStep1 = useSignal(true);
  const GoToFirstStep = () => {
    IsStep1.value = true;
    return undefined;
  };
  return (
    <Page title={t.title} page_title="Form" back={IsStep1.value ? back : GoToFirstStep}>
      <div class="stack">
        <FormSteps current={IsStep1.value ? 2 : 3} />
        <Form
          {...inputs}
          ReceiptsId={inputs.ReceiptsId || '0'}
          IsStep1={IsStep1.value}
          LanguageId={Zivrana.LanguageId.value}
          GoToPreviousStep={back}
          EventGoNext={() => {
            IsStep1.value = false;
          }}
          GoToFirstStepEvent={GoToFirstStep}
          EventCancel={() => to(Type, { BackDestination: '' })}
          GoToPrivacySettings={() => openExternal(settings.privacyPolicy)}
          EventSaveForm={() => to(FormSaved)}
        />
      </div>
    </Page>
  );
}
