import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { texts } from '../../runtime/values/texts.ts';
import { goHome } from '../goHome.ts';
import type { Refusal } from './revealOffer.ts';

const t = texts({
  'pl-PL': {
    noneLeft: 'Nie ma już okazji do odkrycia',
    noneLeftText: 'Odkryte wcześniej czekają wśród okazji dla Ciebie.',
    forHost: 'W tę grę gra właściciel konta',
    forHostText: 'Odkryta okazja jest dla wszystkich, którzy razem zbierają.',
    notNow: 'Tym razem się nie udało',
    notNowText: 'To nie Twoja wina. Potrząśnij jeszcze raz.',
    home: 'Wróć do okazji',
  },
  'en-001': {
    noneLeft: 'There are no more offers to reveal',
    noneLeftText: 'You’ll find those you have revealed among the offers for you.',
    forHost: 'This game is for the account’s owner',
    forHostText: 'The offer is for everybody who collects together.',
    notNow: 'It did not work this time',
    notNowText: 'It is not your fault. Please shake again.',
    home: 'Back to the offers',
  },
});

const words: Record<Refusal, () => [title: string, text: string]> = {
  'none left': () => [t.noneLeft, t.noneLeftText],
  'for the host': () => [t.forHost, t.forHostText],
  'not now': () => [t.notNow, t.notNowText],
};

/** The game has ended without an offer. */
export function GameRefused({ refusal, onRetry }: { refusal: Refusal; onRetry(): void }) {
  const [title, text] = words[refusal]();
  const actions = (
    <>
      {refusal === 'not now' && <AgainButton again={onRetry} />}
      <button type="button" class="btn" onClick={goHome}>
        {t.home}
      </button>
    </>
  );
  return (
    <BlankSlate icon="gift" title={title} actions={actions}>
      <p>{text}</p>
    </BlankSlate>
  );
}
