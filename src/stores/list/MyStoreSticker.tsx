import { texts } from '../../runtime/values/texts.ts';
import './storeList.css';

const t = texts({ 'pl-PL': { mine: 'Mój sklep' }, 'en-001': { mine: 'My store' } });

/** Marks the customer's own store. */
export const MyStoreSticker = () => <span class="my-store-sticker">{t.mine}</span>;
