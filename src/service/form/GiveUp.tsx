import { useSignal } from '@preact/signals';
import { Popup } from '../../components/messages/Popup.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    question: 'Usunąć to zgłoszenie?',
    text: 'Wszystko, co w nim jest, przepadnie.',
    yes: 'Usuń',
    no: 'Zostaw',
  },
  'en-001': {
    question: 'Delete this submission?',
    text: 'You will lose everything in it.',
    yes: 'Delete',
    no: 'Keep it',
  },
});

interface GiveUpProps {
  /** What the button says. */
  label: string;
  look: 'btn' | 'btn-text';
  isDisabled?: boolean;
  giveUp(): unknown;
}

/** Throws away what was written, after a second thought. */
export function GiveUp({ label, look, isDisabled, giveUp }: GiveUpProps) {
  const isAsking = useSignal(false);
  const ask = (isAsked: boolean) => () => {
    isAsking.value = isAsked;
  };
  return (
    <>
      <button type="button" class={look} disabled={isDisabled} onClick={ask(true)}>
        {label}
      </button>
      {isAsking.value && (
        <Popup
          title={t.question}
          onClose={ask(false)}
          actions={
            <>
              <button type="button" class="btn btn-primary" onClick={() => giveUp()}>
                {t.yes}
              </button>
              <button type="button" class="btn" onClick={ask(false)}>
                {t.no}
              </button>
            </>
          }
        >
          <p>{t.text}</p>
        </Popup>
      )}
    </>
  );
}
