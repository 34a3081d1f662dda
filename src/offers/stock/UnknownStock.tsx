import { TryAgain } from '../../components/messages/TryAgain.tsx';
import { texts } from '../../runtime/values/texts.ts';
import './stock.css';

const t = texts({
  'pl-PL': { unknown: 'Dostępność nieznana.' },
  'en-001': { unknown: 'Availability unknown.' },
});

/** Says that the stores have not told how much of a product they have. */
export const UnknownStock = ({ again }: { again(): unknown }) => (
  <div class="stock-unknown">
    <TryAgain again={again}>{t.unknown}</TryAgain>
  </div>
);
