import { useSignal } from '@preact/signals';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { MultipleImagesUpload } from '../photos/MultipleImagesUpload.tsx';
import { InputField } from './fields/InputField.tsx';
import { StoreChoice } from './fields/StoreChoice.tsx';
import { StoreField } from './fields/StoreField.tsx';
import { StepForm } from './StepForm.tsx';
import { TopicNote } from './TopicNote.tsx';
import type { FormModels } from './useForm.ts';

const t = texts({
  'pl-PL': { title: 'Opisz sprawę', next: 'Dalej', back: 'Wróć' },
  'en-001': { title: 'Tell us more', next: 'Next', back: 'Go back' },
});

interface FirstStepProps extends FormModels {
  EventGoNext(): void;
  GoToPreviousStep(): Onward;
}

/** The case itself, with its store and its photos. */
export function FirstStep({ complaint, sources, checks, isStoreOnItsWay, ...ways }: FirstStepProps) {
  const isChoosing = useSignal(false);
  const ticket = complaint.ComplaintForm.value;
  const { photos, areMissing, isUploading, events } = complaint.attached;
  const isFixed = complaint.isFixed.value;
  const goOn = () => {
    const isRight = checks.checkFirst();
    if (isRight) ways.EventGoNext();
    return isRight;
  };
  return (
    <>
      <StepForm submit={goOn}>
        <StepHeading heading="h2">{t.title}</StepHeading>
        <TopicNote complaint={complaint} sources={sources} />
        <fieldset class="stack" disabled={isFixed}>
          {sources.FormItemsVisibility.value?.StoreName.IsVisible && (
            <StoreField
              chosen={complaint.StoreDropdownItem.value}
              isOnItsWay={isStoreOnItsWay.value}
              isValid={!checks.StoreIsNotValid.value || ticket.StoreCode !== ''}
              onOpen={() => (isChoosing.value = true)}
            />
          )}
          {checks.first.value.map((input) => (
            <InputField
              key={input.name}
              input={input}
              ticket={ticket}
              isChecked={checks.isFirstChecked.value}
              suggestions={input.name === 'Exactnameoftheproduct' ? sources.products.value : undefined}
              change={complaint.change}
            />
          ))}
          <MultipleImagesUpload
            UploadedFilesList2={photos}
            ShowLoading={isUploading.value}
            areMissing={areMissing.value}
            IsEnabled={!isFixed}
            {...events}
          />
        </fieldset>
        <button type="submit" class="btn btn-primary" disabled={isFixed || isUploading.value}>
          {t.next}
        </button>
        <button type="button" class="btn" disabled={isFixed} onClick={() => ways.GoToPreviousStep()}>
          {t.back}
        </button>
      </StepForm>
      {isChoosing.value && (
        <StoreChoice
          stores={sources.stores.value}
          chosen={complaint.StoreDropdownItem.value}
          onChoose={complaint.chooseStore}
          onClose={() => (isChoosing.value = false)}
        />
      )}
    </>
  );
}
