import { HomeSection } from '../model/HomeSection.ts';
import { screen } from '../runtime/navigation/screen.ts';
import { boolean, integer, text } from '../runtime/values/fields.ts';

export const Home2 = screen('Home2', {
  flow: 'MainFlow',
  inputs: {
    ShowSectionNumber: integer<HomeSection>(HomeSection.Welcome),
    // For the home section, which hands them on when it asks for the stories.
    Type: text(),
    IsJ4YResync: boolean(),
  },
  isPublic: true,
  isRoot: true,
});
