import { Popup } from '../../components/messages/Popup.tsx';
import { upTo } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { Profile } from '../../screens/menu.ts';
import { forgetTypedData } from './useTypedData.ts';

const t = texts({
  'pl-PL': {
    question: 'Odrzucić zmiany?',
    text: 'Nie są jeszcze zapisane.',
    stay: 'Wróć do edycji',
    discard: 'Odrzuć',
  },
  'en-001': {
    question: 'Discard your changes?',
    text: 'They have not been saved yet.',
    stay: 'Keep editing',
    discard: 'Discard',
  },
});

function discard(): Way {
  forgetTypedData();
  return upTo(Profile);
}

/** Asks a shopper who goes back without having saved what was typed. */
export const GiveUpChanges = ({ stay }: { stay(): void }) => (
  <Popup
    title={t.question}
    onClose={stay}
    actions={
      <>
        <button type="button" class="btn btn-primary" onClick={stay}>
          {t.stay}
        </button>
        <button type="button" class="btn" onClick={discard}>
          {t.discard}
        </button>
      </>
    }
  >
    <p>{t.text}</p>
  </Popup>
);
