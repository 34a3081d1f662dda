import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { title: 'Nie udało się pobrać wszystkich okazji i gazetek' },
  'en-001': { title: 'Some offers and leaflets could not be loaded' },
});

/** Stands where offers or leaflets would be that did not come. */
export const MissingOffers = ({ TryAgain }: { TryAgain?(): unknown }) => (
  <BlankSlate icon="basket" title={t.title} actions={<AgainButton again={() => TryAgain?.()} />} />
);
