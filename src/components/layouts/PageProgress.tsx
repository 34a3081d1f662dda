import { isWaiting } from '../../runtime/calls/waiting.ts';
import { texts } from '../../runtime/values/texts.ts';
import './pageProgress.css';

const t = texts({ 'pl-PL': { loading: 'Wczytujemy…' }, 'en-001': { loading: 'Loading…' } });

/** A bar along the top edge, while the screen on show waits for its data. */
export const PageProgress = () =>
  isWaiting.value ? <div class="page-progress" role="progressbar" aria-label={t.loading} /> : null;
