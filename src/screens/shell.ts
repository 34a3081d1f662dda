import type { ErrorType } from '../model/events/ErrorType.ts';
import type { ScreenErrorType } from '../model/events/ScreenErrorType.ts';
import { ownText } from '../runtime/navigation/ownText.ts';
import { screen } from '../runtime/navigation/screen.ts';
import { boolean, integer, text } from '../runtime/values/fields.ts';

export const ErrorScreen = screen('ErrorScreen', {
  flow: 'Common',
  isPublic: true,
  isPassing: true,
  inputs: {
    ScreenErrorTypeId: text<ScreenErrorType | ''>(),
    ErrorTypeId: text<ErrorType | ''>(),
    /** The kind in readable form, for the log when there is no other. */
    ErrorType: text(),
    ExceptionMessage: ownText(),
    /** The number to which no code could be sent, and for how long it is blocked. */
    PhoneNumber: ownText(),
    BlockedMinutes: integer(),
  },
});

export const ErrorMessage = screen('ErrorMessage', {
  flow: 'Common',
  isPublic: true,
  isPassing: true,
  inputs: { IsCommunicationError: boolean() },
});

export const InvalidPermissions = screen('InvalidPermissions', {
  flow: 'Common',
  isPublic: true,
});

export const TechnicalBreakScreen = screen('TechnicalBreakScreen', {
  flow: 'Common',
  isPublic: true,
  /** Without a notice of its own, it shows what the back end says about the break. */
  inputs: { Message: ownText() },
});

export const ApplicationIsOutdated = screen('ApplicationIsOutdated', {
  flow: 'Common',
  isPublic: true,
  isPassing: true,
});

export const BackgroundUpdate = screen('BackgroundUpdate', {
  flow: 'Common',
});

export const Info = screen('Info', {
  flow: 'Service',
});

export const Localstorage = screen('Localstorage', {
  flow: 'Service',
});

export const TestSsreen = screen('TestSsreen', {
  flow: 'MainFlow',
});
