import { Popup } from '../../components/messages/Popup.tsx';
import { texts } from '../../runtime/values/texts.ts';
import { LocationButton, type LocationButtonProps } from './LocationButton.tsx';

const t = texts({
  'pl-PL': {
    title: 'W którym sklepie jesteś?',
    text: 'Ceny różnią się między sklepami. Z lokalizacją sprawdzimy cenę tam, gdzie jesteś.',
    notFound: 'Ceny różnią się między sklepami, a telefon nie zna jeszcze Twojej lokalizacji.',
    own: (store: string) => `Bez niej podamy cenę ze sklepu ${store}.`,
    proceed: 'Skanuj bez lokalizacji',
  },
  'en-001': {
    title: 'Which store are you in?',
    text: 'Prices vary between stores. If you share your location, we can check the price where you are.',
    notFound: 'Prices vary between stores, and your phone has not found your location yet.',
    own: (store) => `Without it, you’ll see the price in ${store}.`,
    proceed: 'Scan without location',
  },
});

interface LocationPopupProps extends LocationButtonProps {
  /** The customer's own store; empty when none is chosen. */
  store: string;
  onProceed(): unknown;
}

/** Asks for the phone's position before a scan, since the price depends on the store. */
export const LocationPopup = ({ store, onProceed, ...location }: LocationPopupProps) => (
  <Popup
    title={t.title}
    onClose={onProceed}
    actions={
      <>
        <button type="button" class="btn btn-primary" onClick={() => onProceed()}>
          {t.proceed}
        </button>
        <LocationButton {...location} />
      </>
    }
  >
    <p>
      {location.help === 'lookAgain' ? t.notFound : t.text} {store && t.own(store)}
    </p>
  </Popup>
);
