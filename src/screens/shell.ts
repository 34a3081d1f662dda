import { ErrorType } from '../model/events/ErrorType.ts';
import { ScreenErrorType } from '../model/events/ScreenErrorType.ts';
import { ownText } from '../runtime/navigation/ownText.ts';
import { screen } from '../runtime/navigation/screen.ts';
import { boolean, type Field, integer, text } from '../runtime/values/fields.ts';

/** The customer's history names the kind, and anybody can write a link to the screen: so only known ones count. */
const kindOf = <Kind extends string>(kinds: Record<string, Kind>): Field<Kind | ''> => ({
  ...text<Kind | ''>(),
  parse: (written) => Object.values(kinds).find((kind) => kind === written),
});

export const ErrorScreen = screen('ErrorScreen', {
  flow: 'Common',
  isPublic: true,
  isPassing: true,
  inputs: {
    ScreenErrorTypeId: kindOf(ScreenErrorType),
    ErrorTypeId: kindOf(ErrorType),
    /** Either of them, for links that name no other. */
    ErrorType: kindOf({ ...ScreenErrorType, ...ErrorType }),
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
