import type { ComponentChildren } from 'preact';
import { texts } from '../runtime/values/texts.ts';
import emblem from '../theme/pictures/Pollit3.svg';
import './card.css';

const t = texts({ 'pl-PL': { caption: 'Karta Zivmora' }, 'en-001': { caption: 'Zivmora Card' } });

/** The drawing of the plastic card. Its white field holds the code and the number. */
export const CardFace = ({ children }: { children: ComponentChildren }) => (
  <section class="card-face">
    <h1 tabIndex={-1}>
      <img src={emblem} alt="" />
      {t.caption}
    </h1>
    <div class="card-face-field">{children}</div>
  </section>
);
