import { texts } from '../runtime/values/texts.ts';
import type { Onward } from '../runtime/work/Way.ts';
import prize from './LotteryPrize.png';
import './lottery.css';

const t = texts({ 'pl-PL': { details: 'Szczegóły' }, 'en-001': { details: 'Details' } });

/** The way to the lottery's pages. */
export const Banner = ({ EventGoToLottery }: { EventGoToLottery(): Onward }) => (
  <button type="button" class="card row lottery-banner" onClick={EventGoToLottery}>
    <span class="grow stack tight">
      <strong>Zivranaloteria</strong>
      <span>{t.details}</span>
    </span>
    <img src={prize} alt="" />
  </button>
);
