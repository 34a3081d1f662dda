import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { NotAvailable_wb } from './NotAvailable_wb.tsx';

/** Stands in for a leaflet that cannot be shown. */
export const LeafletNotice = ({ onRetry }: { onRetry(): unknown }) => (
  <div class="leaflet-notice">
    <NotAvailable_wb />
    <AgainButton again={onRetry} />
  </div>
);
