import { Icon } from '../components/icons/Icon.tsx';
import { texts } from '../runtime/values/texts.ts';
import type { Onward } from '../runtime/work/Way.ts';
import prize from './LotteryPrize.png';
import './lottery.css';

const t = texts({ 'pl-PL': { details: 'Szczegóły' }, 'en-001': { details: 'Details' } });

/** Leads to the lottery's pages. */
export const Banner = ({ EventGoToLottery }: { EventGoToLottery(): Onward }) => (
  <button type="button" class="card row lottery-banner" onClick={EventGoToLottery}>
    <img src={prize} alt="" />
    <strong class="grow">Zivranaloteria</strong>
    <span class="hint">{t.details}</span>
    <Icon name="chevronRight" />
  </button>
);
