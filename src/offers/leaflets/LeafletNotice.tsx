import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { NotAvailable_wb } from './NotAvailable_wb.tsx';

/** Shown in place of a leaflet that did not load. */
export const LeafletNotice = ({ onRetry }: { onRetry(): unknown }) => (
  <div class="leaflet-notice">
    <NotAvailable_wb />
    <AgainButton again={onRetry} />
  </div>
);
