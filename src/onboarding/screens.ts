import { screen } from '../runtime/screen.ts';

/** Signing in with a phone number, for customers and for those who want to become one. */
export const OnBoarding = screen('OnBoarding', { flow: 'RegistrationFlow', isPublic: true });
