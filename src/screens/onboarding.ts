import { backDestination } from '../runtime/navigation/backDestination.ts';
import { screen } from '../runtime/navigation/screen.ts';
import { boolean, longInteger } from '../runtime/values/fields.ts';

/** Signing in with a phone number, for customers and for those who want to become one. */
export const OnBoarding = screen('OnBoarding', { flow: 'RegistrationFlow', isPublic: true });

/** New legal documents, which a customer has to accept. */
export const NewForceShowLegalDocuments = screen('NewForceShowLegalDocuments', { flow: 'MainFlow' });

export const Tutorial = screen('Tutorial', {
  flow: 'MainFlow',
  inputs: {
    /** 0 leaves the choice to the back end. */
    TutorialId: longInteger(),
    BackDestination: backDestination('', 'Help'),
    /** From the menu it leads back there, after a registration to the welcome section. */
    IsOpenFromMenu: boolean(),
  },
});
