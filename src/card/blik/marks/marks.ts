import blik from './blik.svg';
import Pollit_BW from './Pollit_BW.svg';
import './marks.css';
import tpay from './tpay.svg';

/**
 * The marks of the payments by phone, drawn with the class `mark`. A release puts the official pictures into this
 * folder.
 */
export const marks = { blik, tpay, Pollit_BW };
