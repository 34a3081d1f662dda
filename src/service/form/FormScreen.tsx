import { Zivrana } from '../../phoneData/Zivrana.ts';
import { openExternal } from '../../platform/app/openExternal.ts';
import { back, to } from '../../runtime/navigation/navigation.ts';
import { useKept } from '../../runtime/navigation/useKept.ts';
import { texts } from '../../runtime/values/texts.ts';
import { feedbackMessage, forgetFeedback, showFeedback } from '../../runtime/work/feedback.ts';
import { FormSaved, Type } from '../../screens/service.ts';
import { settings } from '../../settings/settings.ts';
import { Page } from '../../shell/Page.tsx';
import { FormSteps } from '../FormSteps.tsx';
import { complaintDraft } from './complaint/complaintDraft.ts';
import { Form } from './Form.tsx';

const t = texts({
  'pl-PL': { title: 'Nowe zgłoszenie', sending: 'Wysyłamy Twoje zgłoszenie. Poczekaj chwilę.' },
  'en-001': { title: 'New submission', sending: 'We are sending your submission. Just a moment.' },
});

interface Inputs {
  ItemId: number;
  ReceiptsId: string;
  IsArchive: boolean;
}

export function FormScreen(inputs: Inputs) {
  const about = { ...inputs, ReceiptsId: inputs.ReceiptsId || '0' };
  const IsStep1 = useKept('first step', true);
  const GoToFirstStep = () => {
    IsStep1.value = true;
    return undefined;
  };
  const goBack = () => {
    if (!complaintDraft(about).sending.isRunning.peek()) return IsStep1.value ? back() : GoToFirstStep();
    showFeedback(t.sending);
    return undefined;
  };
  const EventSaveForm = () => {
    // The message that asks to wait may still be on show.
    forgetFeedback(feedbackMessage.peek());
    return to(FormSaved);
  };
  return (
    <Page title={t.title} page_title="Form" back={goBack}>
      <div class="stack">
        <FormSteps current={IsStep1.value ? 2 : 3} />
        <Form
          {...about}
          IsStep1={IsStep1.value}
          LanguageId={Zivrana.LanguageId.value}
          GoToPreviousStep={back}
          EventGoNext={() => {
            IsStep1.value = false;
          }}
          GoToFirstStepEvent={GoToFirstStep}
          EventCancel={() => to(Type)}
          GoToPrivacySettings={() => openExternal(settings.privacyPolicy)}
          EventSaveForm={EventSaveForm}
        />
      </div>
    </Page>
  );
}
