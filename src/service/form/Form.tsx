import { useSignal } from '@preact/signals';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import type { Language } from '../../model/configuration/Language.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward, Way } from '../../runtime/work/Way.ts';
import { Placeholders } from '../Placeholders.tsx';
import { FirstStep } from './FirstStep.tsx';
import { GiveUp } from './GiveUp.tsx';
import { SecondStep } from './SecondStep.tsx';
import { type FormModels, useForm } from './useForm.ts';
import './form.css';

const t = texts({
  'pl-PL': {
    kept: 'To zgłoszenie nie zostało jeszcze wysłane.',
    sending: 'Właśnie wysyłamy to zgłoszenie.',
    anew: 'Zacznij od nowa',
    none: 'Tego tematu nie można tu zgłosić',
    topics: 'Wybierz inny temat',
    delete: 'Usuń niewysłane zgłoszenie',
  },
  'en-001': {
    kept: 'This submission has not been sent yet.',
    sending: 'This submission is being sent.',
    anew: 'Start again',
    none: 'This topic cannot be reported here',
    topics: 'Choose another topic',
    delete: 'Delete the unsent submission',
  },
});

interface FormProps {
  /** The topic. */
  ItemId: number;
  IsStep1: boolean;
  /** "0" when it is not about a receipt. */
  ReceiptsId: string;
  IsArchive: boolean;
  LanguageId: Language;
  EventGoNext(): void;
  GoToFirstStepEvent(): void;
  GoToPreviousStep(): Onward;
  EventCancel(): Onward;
  GoToPrivacySettings(): Onward;
  /** Called when the customer service has received the complaint. */
  EventSaveForm(): Way;
}

/** The complaint form, in two steps. When the customer starts again, it gets new models by a new `key`. */
export function Form(props: FormProps) {
  const timesDropped = useSignal(0);
  return <Steps key={timesDropped.value} {...props} onDropped={() => void timesDropped.value++} />;
}

function Steps({ onDropped, ...props }: FormProps & { onDropped(): void }) {
  const { ItemId, IsStep1, ReceiptsId, IsArchive, LanguageId } = props;
  const form = useForm({ ItemId, IsStep1, ReceiptsId, IsArchive, LanguageId });
  const { isRestored, isFixed, attached } = form.complaint;
  const startAnew = () => {
    form.complaint.giveUp();
    onDropped();
  };
  const visibility = form.sources.FormItemsVisibility.value;
  if (!visibility) return <Placeholders rows={4} height={60} />;
  if (!Object.values(visibility).some(({ IsVisible }) => IsVisible)) return <NoForm {...form} {...props} />;
  if (!IsStep1) return <SecondStep {...form} {...props} />;
  return (
    <>
      {isRestored.value && (
        <div class="card row">
          <span class="grow">{isFixed.value ? t.sending : t.kept}</span>
          {/* A photo that is still being uploaded would end up in the new complaint. */}
          {!isFixed.value && !attached.isUploading.value && (
            <GiveUp label={t.anew} look="btn-text" giveUp={startAnew} />
          )}
        </div>
      )}
      <FirstStep {...form} {...props} />
    </>
  );
}

/** The topic has been closed. What was written about it before can still be read. */
function NoForm({ complaint, EventCancel }: Pick<FormModels, 'complaint'> & Pick<FormProps, 'EventCancel'>) {
  const { Content } = complaint.ComplaintForm.value;
  const giveUp = () => {
    complaint.giveUp();
    return EventCancel();
  };
  return (
    <BlankSlate
      icon="edit"
      title={t.none}
      actions={
        <>
          <button type="button" class="btn btn-primary" onClick={() => EventCancel()}>
            {t.topics}
          </button>
          {complaint.isRestored.value && <GiveUp label={t.delete} look="btn" giveUp={giveUp} />}
        </>
      }
    >
      {Content && <p>{Content}</p>}
    </BlankSlate>
  );
}
