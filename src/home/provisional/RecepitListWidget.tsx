/*
 * Fills the receipts section with the placeholder page, without buttons of its own, and passes the
 * bottom bar's handler through.
 */
import { HomeSection } from '../../model/HomeSection.ts';
import { texts } from '../../runtime/texts.ts';
import { ComingSection } from './ComingSection.tsx';

const t = texts({ 'pl-PL': { title: 'Paragony' }, 'en-001': { title: 'Receipts' } });

export const RecepitListWidget = (props: { OnClickBottomItem(ItemNuber: HomeSection): unknown }) => (
  <ComingSection section={HomeSection.Transaction} icon="receipts" title={t.title} {...props} />
);
