import { texts } from '../../runtime/values/texts.ts';
import './pictures.css';

const t = texts({ 'pl-PL': { new: 'Nowość' }, 'en-001': { new: 'New' } });

/** The badge of a new product, when the back end has sent no picture for it. */
export function Novelty() {
  return (
    <div class="novelty-background">
      <span class="novelty-text">{t.new}</span>
    </div>
  );
}
