/*
 * Declares the Home2 screen, which others open with the section to show as its input.
 */
import { HomeSection } from '../model/HomeSection.ts';
import { integer } from '../runtime/fields.ts';
import { screen } from '../runtime/screen.ts';

export const Home2 = screen('Home2', {
  flow: 'MainFlow',
  inputs: { ShowSectionNumber: integer<HomeSection>(HomeSection.Welcome) },
  isPublic: true,
});
