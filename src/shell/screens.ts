/*
 * Declares the shell's screens as plain descriptions: a name, a flow, the inputs where a screen
 * takes some, and a loader for its component. The components are reached through dynamic imports,
 * so code can name a screen as a target without pulling in its component. A loader returns a
 * promise, which rejects when the module cannot be fetched.
 */
import type { ErrorType } from '../model/ErrorType.ts';
import type { ScreenErrorType } from '../model/ScreenErrorType.ts';
import { boolean, integer, phoneNumber, text } from '../runtime/fields.ts';
import { screen } from '../runtime/screen.ts';

/**
 * Both type ids accept the empty text beside the known kinds, so a caller can open the screen with
 * a failure that has no kind.
 */
export const ErrorScreen = screen('ErrorScreen', {
  flow: 'Common',
  isPublic: true,
  inputs: {
    ScreenErrorTypeId: text<ScreenErrorType | ''>(),
    ErrorTypeId: text<ErrorType | ''>(),
    /** The kind in readable form, for the log when there is no other. */
    ErrorType: text(),
    ExceptionMessage: text(),
    /** The number to which no code could be sent, and for how long it is blocked. */
    PhoneNumber: phoneNumber(),
    BlockedMinutes: integer(),
  },
  view: () => import('./failures/ErrorScreen.tsx').then((module) => module.ErrorScreen),
});

/**
 * IsCommunicationError is the one thing the view is told; the failure's text is not passed along.
 */
export const ErrorMessage = screen('ErrorMessage', {
  flow: 'Common',
  isPublic: true,
  inputs: { IsCommunicationError: boolean() },
  view: () => import('./failures/ErrorMessage.tsx').then((module) => module.ErrorMessage),
});

export const InvalidPermissions = screen('InvalidPermissions', {
  flow: 'Common',
  isPublic: true,
  view: () => import('./failures/InvalidPermissions.tsx').then((module) => module.InvalidPermissions),
});

export const TechnicalBreakScreen = screen('TechnicalBreakScreen', {
  flow: 'Common',
  isPublic: true,
  inputs: { Message: text() },
  view: () => import('./breaks/TechnicalBreakScreen.tsx').then((module) => module.TechnicalBreakScreen),
});

export const ApplicationIsOutdated = screen('ApplicationIsOutdated', {
  flow: 'Common',
  isPublic: true,
  view: () => import('./breaks/ApplicationIsOutdated.tsx').then((module) => module.ApplicationIsOutdated),
});

/**
 * Unlike the screens above, this one and the two below do not state isPublic, so the default of
 * screen() applies. It matters in takeOver, which leads a signed-out shopper away from a screen
 * whose isPublic is false.
 */
export const BackgroundUpdate = screen('BackgroundUpdate', {
  flow: 'Common',
  view: () => import('./breaks/BackgroundUpdate.tsx').then((module) => module.BackgroundUpdate),
});

export const Info = screen('Info', {
  flow: 'Service',
  view: () => import('./diagnostics/Info.tsx').then((module) => module.Info),
});

export const Localstorage = screen('Localstorage', {
  flow: 'Service',
  view: () => import('./diagnostics/Localstorage.tsx').then((module) => module.Localstorage),
});
