import type { ComponentChildren } from 'preact';
import { texts } from '../runtime/values/texts.ts';
import type { Onward } from '../runtime/work/Way.ts';
import './card.css';
import { CardNumber } from './code/CardNumber.tsx';

const t = texts({
  'pl-PL': { show: 'Pokaż kartę przy kasie' },
  'en-001': { show: 'Show your card at the till' },
});

interface FirstPageCardProps {
  digits: string;
  onClick(): Onward;
  /** The code. */
  children: ComponentChildren;
}

/** The card on the app's first page. A tap opens the card's section, where the display is at its brightest. */
export const FirstPageCard = ({ digits, onClick, children }: FirstPageCardProps) => (
  <button type="button" class="card-face" onClick={() => onClick()}>
    <span class="visually-hidden">{t.show}</span>
    <span class="card-face-field">
      {children}
      <CardNumber digits={digits} />
    </span>
  </button>
);
