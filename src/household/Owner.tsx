/*
 * Draws a short translated label, which Member puts beside the host's entry.
 */
import { texts } from '../runtime/values/texts.ts';
import './household.css';

const t = texts({ 'pl-PL': { owner: 'Właściciel' }, 'en-001': { owner: 'Owner' } });

/** Marks the host. */
export const Owner = () => <span class="owner-label">{t.owner}</span>;
