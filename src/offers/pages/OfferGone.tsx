import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import { texts } from '../../runtime/values/texts.ts';
import { toSection } from '../../shell/toSection.ts';

const t = texts({
  'pl-PL': {
    title: 'Tej oferty już nie ma',
    text: 'Mogła się skończyć albo zmienić. Zobacz, co mamy dla Ciebie dziś.',
    offers: 'Zobacz okazje',
  },
  'en-001': {
    title: 'This offer is no longer available',
    text: 'It may have ended or changed. See what we have for you today.',
    offers: 'See the offers',
  },
});

/** Shown in place of an offer that no longer exists, or with another title in place of a leaflet. */
export const OfferGone = ({ title = t.title }: { title?: string }) => (
  <BlankSlate
    icon="tag"
    title={title}
    actions={
      <button type="button" class="btn btn-primary" onClick={() => toSection(HomeSection.Home)}>
        {t.offers}
      </button>
    }
  >
    <p>{t.text}</p>
  </BlankSlate>
);
