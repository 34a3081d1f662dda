import { texts } from '../../runtime/values/texts.ts';
import { BlankSlate } from '../../theme/messages/BlankSlate.tsx';

const t = texts({
  'pl-PL': { title: 'Nie udało się pobrać wszystkich okazji i gazetek', retry: 'Spróbuj ponownie' },
  'en-001': { title: 'Some offers and leaflets could not be loaded', retry: 'Try again' },
});

/** Stands where offers or leaflets would be that did not come. */
export const MissingOffers = ({ TryAgain }: { TryAgain?(): unknown }) => (
  <BlankSlate
    icon="basket"
    title={t.title}
    actions={
      <button type="button" class="btn btn-primary" onClick={() => TryAgain?.()}>
        {t.retry}
      </button>
    }
  />
);
