import { screen } from '../runtime/screen.ts';

export const Household = screen('Household', { flow: 'Household' });
