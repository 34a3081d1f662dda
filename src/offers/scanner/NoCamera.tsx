import type { ComponentChildren } from 'preact';
import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import type { Missing } from './CameraView.tsx';

const t = texts({
  'pl-PL': {
    camera: 'Nie widzimy obrazu z aparatu',
    allow: 'Pozwól aplikacji używać aparatu w ustawieniach telefonu albo po prostu wpisz kod.',
    reader: 'Skaner się nie wczytał',
    connect: 'Sprawdź połączenie z internetem albo po prostu wpisz kod.',
    type: 'Wpisz kod',
  },
  'en-001': {
    camera: 'The camera is not available',
    allow: 'Allow the app to use the camera in your phone’s settings, or just enter the code.',
    reader: 'The scanner did not load',
    connect: 'Check your internet connection, or just enter the code.',
    type: 'Enter the code',
  },
});

interface NoCameraProps {
  what: Missing;
  onType(): Onward;
  onRetry(): unknown;
  /** Further buttons. */
  children?: ComponentChildren;
}

/** Shown in place of the camera when it cannot read codes. */
export const NoCamera = ({ what, onType, onRetry, children }: NoCameraProps) => (
  <BlankSlate
    icon="camera"
    title={t[what]}
    actions={
      <>
        <button type="button" class="btn btn-primary" onClick={() => onType()}>
          {t.type}
        </button>
        <AgainButton again={onRetry} look="btn" />
        {children}
      </>
    }
  >
    <p>{what === 'camera' ? t.allow : t.connect}</p>
  </BlankSlate>
);
