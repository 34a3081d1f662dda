import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { title: 'Nie udało się pobrać wszystkich okazji i gazetek' },
  'en-001': { title: 'Some offers and leaflets could not be loaded' },
});

/** Shown in place of offers or leaflets that could not be loaded. */
export const MissingOffers = ({ tryAgain }: { tryAgain?(): unknown }) => (
  <BlankSlate icon="basket" title={t.title} isFailure actions={<AgainButton again={() => tryAgain?.()} />} />
);
