import { useSignal } from '@preact/signals';
import type { Language } from '../../model/configuration/Language.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward, Way } from '../../runtime/work/Way.ts';
import { BlankSlate } from '../../theme/messages/BlankSlate.tsx';
import { FirstStep } from './FirstStep.tsx';
import { SecondStep } from './SecondStep.tsx';
import { useForm } from './useForm.ts';
import './form.css';

const t = texts({
  'pl-PL': {
    kept: 'To zgłoszenie czeka na wysłanie.',
    sending: 'Właśnie wysyłamy to zgłoszenie.',
    anew: 'Zacznij od nowa',
    none: 'Tego tematu nie można tu zgłosić',
    topics: 'Wybierz inny temat',
  },
  'en-001': {
    kept: 'This submission has not been sent yet.',
    sending: 'This submission is being sent.',
    anew: 'Start again',
    none: 'This topic cannot be reported here',
    topics: 'Choose another topic',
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
  /** The customer service has the complaint. */
  EventSaveForm(): Way;
}

/** The complaint form, in two steps. */
export function Form(props: FormProps) {
  const attempt = useSignal(0);
  return <Attempt key={attempt.value} {...props} onDropped={() => void attempt.value++} />;
}

function Attempt({ onDropped, ...props }: FormProps & { onDropped(): void }) {
  const { ItemId, IsStep1, ReceiptsId, IsArchive, LanguageId } = props;
  const form = useForm({ ItemId, IsStep1, ReceiptsId, IsArchive, LanguageId });
  const { isRestored, isFixed, attached } = form.complaint;
  const startAnew = () => {
    form.complaint.giveUp();
    onDropped();
  };
  const visibility = form.sources.FormItemsVisibility.value;
  if (!visibility) return <Placeholders />;
  if (!Object.values(visibility).some(({ IsVisible }) => IsVisible))
    return <NoForm chooseTopic={props.EventCancel} />;
  if (!IsStep1) return <SecondStep {...form} {...props} />;
  return (
    <>
      {isRestored.value && (
        <div class="card row">
          <span class="grow">{isFixed.value ? t.sending : t.kept}</span>
          {/* A photo that is still being added would join the new one. */}
          {!isFixed.value && !attached.isUploading.value && (
            <button type="button" class="btn-text" onClick={startAnew}>
              {t.anew}
            </button>
          )}
        </div>
      )}
      <FirstStep {...form} {...props} />
    </>
  );
}

const NoForm = ({ chooseTopic }: { chooseTopic(): Onward }) => (
  <BlankSlate
    icon="edit"
    title={t.none}
    actions={
      <button type="button" class="btn btn-primary" onClick={chooseTopic}>
        {t.topics}
      </button>
    }
  />
);

const Placeholders = () => (
  <div class="stack" aria-busy="true">
    {[1, 2, 3, 4].map((row) => (
      <div key={row} class="skeleton" style={{ blockSize: '60px' }} />
    ))}
  </div>
);
