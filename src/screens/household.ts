/*
 * Declares the one screen of the flow `Household`, which takes no inputs.
 */
import { screen } from '../runtime/navigation/screen.ts';

export const Household = screen('Household', { flow: 'Household' });
