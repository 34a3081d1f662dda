import { Popup } from '../../components/messages/Popup.tsx';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';

const t = texts({
  'pl-PL': {
    title: 'W którym sklepie jesteś?',
    text: 'Ceny różnią się między sklepami. Z lokalizacją sprawdzimy cenę tam, gdzie jesteś.',
    notFound: 'Ceny różnią się między sklepami, a telefon nie zna jeszcze Twojej lokalizacji.',
    own: (store: string) => `Bez niej podamy cenę ze sklepu ${store}.`,
    proceed: 'Skanuj bez lokalizacji',
    enable: 'Włącz lokalizację',
    lookAgain: 'Poszukaj jeszcze raz',
  },
  'en-001': {
    title: 'Which store are you in?',
    text: 'Prices vary between stores. If you share your location, we can check the price where you are.',
    notFound: 'Prices vary between stores, and your phone has not found your location yet.',
    own: (store) => `Without it, you’ll see the price in ${store}.`,
    proceed: 'Scan without location',
    enable: 'Switch on location',
    lookAgain: 'Look again',
  },
});

interface LocationPopupProps {
  /** The customer's own store; empty when none is chosen. */
  store: string;
  onProceed(): unknown;
  /** Missing where the app cannot open the phone's settings. */
  onEnable?: (() => Onward) | undefined;
  /** Given when location is on, but the phone has not found its position in time. */
  onLookAgain?: (() => unknown) | undefined;
}

/** Asks for the phone's position before a scan, since the price depends on the store. */
export const LocationPopup = ({ store, onProceed, onEnable, onLookAgain }: LocationPopupProps) => (
  <Popup
    title={t.title}
    onClose={onProceed}
    actions={
      <>
        <button type="button" class="btn btn-primary" onClick={() => onProceed()}>
          {t.proceed}
        </button>
        {onEnable && (
          <button type="button" class="btn" onClick={() => onEnable()}>
            {t.enable}
          </button>
        )}
        {onLookAgain && (
          <button type="button" class="btn" onClick={() => onLookAgain()}>
            {t.lookAgain}
          </button>
        )}
      </>
    }
  >
    <p>
      {onLookAgain ? t.notFound : t.text} {store && t.own(store)}
    </p>
  </Popup>
);
