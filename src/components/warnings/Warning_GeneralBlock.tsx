/*
 * Turns an error type and a few values into a warning with an icon, a title, paragraphs and
 * buttons. messageOf chooses the message: a product code comes first, then the table by error
 * type, and the general apology is left for the rest. The component draws the choice in a
 * BlankSlate and hands the buttons to WarningActions. A message's `instead` names the first button
 * and, unless the account is blocked, also brings the line about trying later.
 */
import { FromatPhone } from '../../common/phone/FromatPhone.ts';
import { ErrorType } from '../../model/events/ErrorType.ts';
import type { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import type { IconName } from '../icons/icons.ts';
import { BlankSlate } from '../messages/BlankSlate.tsx';
import { WarningActions } from './WarningActions.tsx';

const t = texts({
  'pl-PL': {
    later: 'Spróbuj ponownie później.',
    otherNumber: 'Podaj inny numer',
    otherProduct: 'Sprawdź inny produkt',
    blockedTitle: 'Numer zablokowany',
    blocked: (minutes: number) => `Przepraszamy. Twój numer telefonu został zablokowany na ${minutes} min.`,
    smsTitle: 'Przepraszamy.',
    sms: 'Mamy problem z wysyłką SMS-ów.',
    smsNumber: (number: string) => `Chwilowo nie możemy wysłać SMS-a na numer ${number}.`,
    smsCheck: 'Sprawdź, czy podany numer jest poprawny, i spróbuj za kilka minut.',
    productTitle: 'Nie mamy tego produktu',
    product: (code: string, store: string) =>
      `Produkt o kodzie ${code} nie jest dostępny w sklepie ${store}.`,
    offlineTitle: 'Brak połączenia z internetem',
    offline: 'Twoja karta działa także bez internetu.',
    offlineNoCard: 'Sprawdź połączenie.',
    downTitle: 'Nie możemy się połączyć',
    down: 'Nasze serwery chwilowo nie odpowiadają. Karta i zapisane oferty działają dalej.',
    downNoCard: 'Nasze serwery chwilowo nie odpowiadają.',
    receiptsTitle: 'Nie możemy pokazać paragonów',
    receipts: 'Paragony są bezpieczne, tylko chwilowo niedostępne.',
    signInTitle: 'Nie udało się zalogować',
    signIn: 'Mamy chwilowy problem z logowaniem. Twój numer jest w porządku.',
    customerTitle: 'Twoje konto jest zablokowane',
    customer: 'Skontaktuj się z biurem obsługi klienta, a pomożemy Ci je odblokować.',
    otherTitle: 'Coś poszło nie tak',
    other: 'Przepraszamy. To nie Twoja wina.',
  },
  'en-001': {
    later: 'Please try again later.',
    otherNumber: 'Use another number',
    otherProduct: 'Check another product',
    blockedTitle: 'Number blocked',
    // English needs the singular: 1 gives "1 minute", 5 gives "5 minutes". The Polish text has an
    // abbreviation that stays the same for both.
    blocked: (minutes: number) =>
      `We apologize. Your phone number was blocked for ${minutes} minute${minutes === 1 ? '' : 's'}.`,
    smsTitle: 'We are sorry.',
    sms: 'There is a problem with SMS dispatch',
    smsNumber: (number: string) => `We have a momentary problem with SMS dispatch on number ${number}.`,
    smsCheck: 'Please check if number that you have provided is correct, and try in couple of minutes.',
    productTitle: 'We do not have this product',
    product: (code: string, store: string) => `Product with code ${code} is not offered in store ${store}.`,
    offlineTitle: 'No internet connection',
    offline: 'Your card works offline too.',
    offlineNoCard: 'Please check your connection.',
    downTitle: 'We cannot connect',
    down: 'Our servers are not responding at the moment. Your card and saved offers still work.',
    downNoCard: 'Our servers are not responding at the moment.',
    receiptsTitle: 'We cannot show your receipts',
    receipts: 'They are safe, just out of reach for a moment.',
    signInTitle: 'We could not log you in',
    signIn: 'There is a temporary problem with logging in. Your number is fine.',
    customerTitle: 'Your account is blocked',
    customer: 'Please contact customer service and we’ll help you unblock it.',
    otherTitle: 'Something went wrong',
    other: 'We are sorry. It is not your fault.',
  },
});

/**
 * All values are optional, as a kind of error reads only those it needs. The messages put in
 * defaults for what is missing.
 */
interface WarningValues {
  /**
   * A plain string and not one of the known kinds, so an unknown value can arrive. It ends in the
   * general apology.
   */
  ErrorTypeId?: string;
  /** How long the phone number stays blocked. */
  BlokedMinutes?: number;
  /** Where the code was to be sent. */
  PhoneNumber?: string;
  /** The code of the scanned product. */
  EanCode?: string;
  /**
   * Read only together with EanCode.
   */
  ScannedStore?: string;
  /** For shoppers without a card: leaves out its button, and all texts about it. */
  HideZivmora?: boolean;
}

interface Warning_GeneralBlockProps extends WarningValues {
  /** `h1` where it is the whole page. */
  heading?: 'h1';
  /**
   * Gets the error type back, or an empty string where none was given, so that one handler can
   * serve several kinds of error.
   */
  TryAgainEvent?(ErrorTypeId: string): Onward;
  KXCardEvent?(): Onward;
}

interface Message {
  icon: IconName;
  title: string;
  /** A list has a paragraph for each of its texts. */
  text: string | string[];
  /** The same would fail again. This can be tried at once, in the words of a button. */
  instead?: string;
}

/**
 * Has no `instead`, so its first button is the ordinary one for another try.
 */
const apology = (): Message => ({ icon: 'warning', title: t.otherTitle, text: t.other });

/** The message for each kind of error. */
const messages: Record<ScreenErrorType | ErrorType, (values: WarningValues) => Message> = {
  // The Record type asks for an entry for each member of both error types, so a new kind does not
  // compile until it has a message here.
  BlockedUser: () => ({ icon: 'lock', title: t.customerTitle, text: t.customer, instead: t.otherNumber }),
  // Whoever has no card must not read that the card still works, so HideZivmora changes the text
  // as well as the buttons.
  CloudDown: ({ HideZivmora }) => ({
    icon: 'warning',
    title: t.downTitle,
    text: HideZivmora ? t.downNoCard : t.down,
  }),
  PutAppUnavailable: ({ HideZivmora }) => ({
    icon: 'wifiOff',
    title: t.offlineTitle,
    text: HideZivmora ? t.offlineNoCard : t.offline,
  }),
  PlatformCloud: () => ({ icon: 'warning', title: t.signInTitle, text: t.signIn }),
  HistoryTransactions: () => ({ icon: 'receipts', title: t.receiptsTitle, text: t.receipts }),
  // Without a positive number of minutes the text would speak of a block of 0 minutes, so the
  // apology takes its place. With 15 the customer reads of 15 minutes and is offered another
  // number instead of a retry.
  SMSSedningErrorBlocked: ({ BlokedMinutes = 0 }) =>
    BlokedMinutes > 0
      ? {
          icon: 'clock',
          title: t.blockedTitle,
          text: t.blocked(BlokedMinutes),
          instead: t.otherNumber,
        }
      : apology(),
  // Three texts make three paragraphs. The number is formatted for reading first, and a missing
  // one goes in as an empty string.
  SMSSedningErrorSending: ({ PhoneNumber = '' }) => ({
    icon: 'chat',
    title: t.smsTitle,
    text: [t.sms, t.smsNumber(FromatPhone(PhoneNumber)), t.smsCheck],
    instead: t.otherNumber,
  }),
};

/**
 * The order matters: a product code wins over whatever error type comes with it. An empty code
 * counts as none.
 */
function messageOf(values: WarningValues): Message {
  const { ErrorTypeId = '', EanCode, ScannedStore = '' } = values;
  if (EanCode)
    return {
      icon: 'basket',
      title: t.productTitle,
      text: t.product(EanCode, ScannedStore),
      instead: t.otherProduct,
    };
  // Looks only at the table's own keys. A plain lookup would also find inherited names, such as
  // "toString", and call them as messages. The cast holds only behind this check.
  const known = Object.hasOwn(messages, ErrorTypeId) && messages[ErrorTypeId as keyof typeof messages];
  return known ? known(values) : apology();
}

/** Tells what went wrong. Common errors have a text of their own. */
export function Warning_GeneralBlock(props: Warning_GeneralBlockProps) {
  const { ErrorTypeId = '', HideZivmora, TryAgainEvent, KXCardEvent } = props;
  const { icon, title, text, instead } = messageOf(props);
  // Has three effects: WarningActions adds the contact with customer service, the first button
  // loses its primary look, and the line about trying later goes.
  const isBlocked = ErrorTypeId === ErrorType.BlockedUser;
  // WarningActions calls its handler without arguments, so the error type is added here.
  const actions = (
    <WarningActions
      isBlocked={isBlocked}
      instead={instead}
      HideZivmora={HideZivmora}
      TryAgainEvent={() => TryAgainEvent?.(ErrorTypeId)}
      KXCardEvent={KXCardEvent}
    />
  );
  // Wrapping and flattening treats a single text and a list alike: "a" becomes ["a"], and ["a",
  // "b"] stays as it is. Each paragraph is its own key, so the texts of one message must differ.
  return (
    <BlankSlate icon={icon} title={title} heading={props.heading} actions={actions}>
      {[text].flat().map((paragraph) => (
        <p key={paragraph}>{paragraph}</p>
      ))}
      {instead && !isBlocked && <p class="font-bold">{t.later}</p>}
    </BlankSlate>
  );
}
