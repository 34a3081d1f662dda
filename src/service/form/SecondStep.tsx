import { useSignal } from '@preact/signals';
import { Icon } from '../../components/icons/Icon.tsx';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward, Way } from '../../runtime/work/Way.ts';
import { InputField } from './fields/InputField.tsx';
import { GiveUp } from './GiveUp.tsx';
import { StepForm } from './StepForm.tsx';
import type { FormModels } from './useForm.ts';

const t = texts({
  'pl-PL': {
    title: 'Jak się z Tobą skontaktować?',
    why: 'Po co nam te dane?',
    info: 'Potrzebujemy ich tylko do tej sprawy: żeby ją sprawdzić i Ci odpowiedzieć. Odpowiedź zobaczysz też w aplikacji.',
    privacy: 'Polityka prywatności',
    send: 'Wyślij',
    back: 'Wróć do szczegółów',
    cancel: 'Anuluj',
  },
  'en-001': {
    title: 'How can we reach you?',
    why: 'Why do we need this?',
    info: 'We only need it to look into your submission and reply to you. You’ll also find the answer in the app.',
    privacy: 'Privacy policy',
    send: 'Send',
    back: 'Back to the details',
    cancel: 'Cancel',
  },
});

interface SecondStepProps extends FormModels {
  GoToFirstStepEvent(): void;
  EventCancel(): Onward;
  GoToPrivacySettings(): Onward;
  EventSaveForm(): Way;
}

/** The customer's name, and how customer service can reach them. */
export function SecondStep({ complaint, checks, ...events }: SecondStepProps) {
  const showInfo = useSignal(false);
  const isFixed = complaint.isFixed.value;
  const SaveForm = async () => {
    if (!checks.checkSecond()) return false;
    return (await complaint.send()) ? events.EventSaveForm() : true;
  };
  const cancel = () => {
    complaint.giveUp();
    return events.EventCancel();
  };
  return (
    <StepForm submit={SaveForm}>
      <div class="row">
        <div class="grow">
          <StepHeading heading="h2">{t.title}</StepHeading>
        </div>
        <button
          type="button"
          class="btn-icon"
          aria-expanded={showInfo.value}
          onClick={() => (showInfo.value = !showInfo.value)}
        >
          <Icon name="info" label={t.why} />
        </button>
      </div>
      {showInfo.value && <p>{t.info}</p>}
      <fieldset class="stack" disabled={isFixed}>
        {checks.second.value.map((input) => (
          <InputField
            key={input.name}
            input={input}
            ticket={complaint.ComplaintForm.value}
            isChecked={checks.isSecondChecked.value}
            change={complaint.change}
          />
        ))}
      </fieldset>
      <button type="button" class="btn-text" onClick={() => events.GoToPrivacySettings()}>
        {t.privacy}
        <Icon name="external" />
      </button>
      <button type="submit" class="btn btn-primary">
        {t.send}
      </button>
      <button type="button" class="btn" disabled={isFixed} onClick={() => events.GoToFirstStepEvent()}>
        {t.back}
      </button>
      <GiveUp label={t.cancel} look="btn-text" isDisabled={isFixed} giveUp={cancel} />
    </StepForm>
  );
}
