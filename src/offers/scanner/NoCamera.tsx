import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { BlankSlate } from '../../theme/messages/BlankSlate.tsx';

const t = texts({
  'pl-PL': {
    title: 'Nie widzimy obrazu z aparatu',
    text: 'Pozwól aplikacji używać aparatu w ustawieniach telefonu albo po prostu wpisz kod.',
    type: 'Wpisz kod',
    retry: 'Spróbuj ponownie',
  },
  'en-001': {
    title: 'The camera is not available',
    text: 'Allow the app to use the camera in your phone’s settings, or just enter the code.',
    type: 'Enter the code',
    retry: 'Try again',
  },
});

/** A phone without a camera, or one whose camera the app may not use. */
export const NoCamera = ({ onType, onRetry }: { onType(): Onward; onRetry(): unknown }) => (
  <BlankSlate
    icon="camera"
    title={t.title}
    actions={
      <>
        <button type="button" class="btn btn-primary" onClick={() => onType()}>
          {t.type}
        </button>
        <button type="button" class="btn" onClick={() => onRetry()}>
          {t.retry}
        </button>
      </>
    }
  >
    <p>{t.text}</p>
  </BlankSlate>
);
