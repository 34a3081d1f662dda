import { NotAvailable_wb } from '../../common/NotAvailable_wb.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({ 'pl-PL': { retry: 'Spróbuj ponownie' }, 'en-001': { retry: 'Try again' } });

/** Stands in for a leaflet that cannot be shown. */
export const LeafletNotice = ({ onRetry }: { onRetry(): unknown }) => (
  <div class="leaflet-notice">
    <NotAvailable_wb />
    <button type="button" class="btn btn-primary" onClick={() => onRetry()}>
      {t.retry}
    </button>
  </div>
);
