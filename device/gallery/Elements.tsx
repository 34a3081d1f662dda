/*
 * Shows the plain elements that the app's styles give a look to, section by section: text,
 * buttons, lists, form fields, messages and icons. Most of it is fixed markup with class names, so
 * a change in the styles can be seen here at once. Only the feedback buttons act when pressed, by
 * calling showFeedback.
 */
import { Icon } from '../../src/components/icons/Icon.tsx';
import { type IconName, icons } from '../../src/components/icons/icons.ts';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { BlankSlate } from '../../src/components/messages/BlankSlate.tsx';
import { texts } from '../../src/runtime/values/texts.ts';
import { FeedbackMessage_Type, showFeedback } from '../../src/runtime/work/feedback.ts';

/**
 * The two languages need the same names. Texts of different lengths are useful here, since they
 * show where a label wraps in one language and not in the other.
 */
const t = texts({
  'pl-PL': {
    title: 'Elementy',
    heading: 'Oszczędzaj na codziennych zakupach',
    text: 'Twoje okazje czekają przy kasie. Pokaż kartę, a resztą zajmiemy się my.',
    link: 'Regulamin programu',
    primary: 'Zeskanuj kartę',
    other: 'Nie teraz',
    disabled: 'Niedostępne',
    receipts: 'Paragony elektroniczne',
    household: 'Moi domownicy',
    help: 'Pomoc i kontakt',
    name: 'Imię',
    city: 'Miasto',
    push: 'Powiadomienia o nowych okazjach',
    terms: 'Akceptuję regulamin i politykę prywatności',
    hint: 'Podaj imię tak, jak ma się pojawić na karcie.',
    wrong: 'Wpisz co najmniej dwie litery.',
    fruit: 'Owoce i warzywa',
    bread: 'Pieczywo',
    dairy: 'Nabiał i jaja',
    new: 'Nowość',
    empty: 'Nie masz jeszcze paragonów',
    emptyText: 'Po pierwszych zakupach z kartą znajdziesz je tutaj.',
    toShop: 'Zobacz okazje',
    saved: 'Zapisaliśmy Twoje dane.',
    offline: 'Brak połączenia z internetem.',
  },
  'en-001': {
    title: 'Elements',
    heading: 'Save on your everyday shopping',
    text: 'Your offers are waiting at the till. Show your card and we’ll take care of the rest.',
    link: 'Terms of the programme',
    primary: 'Scan your card',
    other: 'Not now',
    disabled: 'Not available',
    receipts: 'Electronic receipts',
    household: 'My household',
    help: 'Help and contact',
    name: 'First name',
    city: 'Town',
    push: 'Notifications about new offers',
    terms: 'I accept the terms and the privacy policy',
    hint: 'Your name as it should appear on the card.',
    wrong: 'Enter at least two letters.',
    fruit: 'Fruit and vegetables',
    bread: 'Bread',
    dairy: 'Dairy and eggs',
    new: 'New',
    empty: 'You have no receipts yet',
    emptyText: 'They’ll be here after you first shop with your card.',
    toShop: 'See the offers',
    saved: 'Your data has been saved.',
    offline: 'There is no internet connection.',
  },
});

/**
 * The sections are constants that are declared below, which is fine as long as they are used only
 * while rendering. Their order here is the order on the page.
 */
export function Elements() {
  return (
    <Layout_Zivrana title={t.title}>
      <div class="stack" style={{ gap: 'var(--space-l)' }}>
        <Texts />
        <Buttons />
        <Lists />
        <Fields />
        <Messages />
        <Icons />
      </div>
    </Layout_Zivrana>
  );
}

/**
 * The same sentence stands once as a paragraph and once in a card. In the card it takes the room
 * that is left between the icon and the badge, so it shows how a long text wraps there.
 */
const Texts = () => (
  <section class="stack">
    <h2>{t.heading}</h2>
    <p>
      {t.text} <a href="https://example.com/terms">{t.link}</a>
    </p>
    <p class="hint">{t.hint}</p>
    <div class="card row">
      <Icon name="gift" />
      <span class="grow">{t.text}</span>
      <span class="badge">{t.new}</span>
    </div>
  </section>
);

/**
 * Has the main button with an icon, an ordinary one and a disabled one. Of the chips only the
 * first is pressed, since at === 0 holds for fruit alone; pressing another doesn't move the mark,
 * as there is no state behind it.
 */
const Buttons = () => (
  <section class="stack">
    <button type="button" class="btn btn-primary">
      <Icon name="scanner" />
      {t.primary}
    </button>
    <button type="button" class="btn">
      {t.other}
    </button>
    <button type="button" class="btn" disabled>
      {t.disabled}
    </button>
    <div class="chips">
      {[t.fruit, t.bread, t.dairy].map((label, at) => (
        <button type="button" class="chip" key={label} aria-pressed={at === 0}>
          {label}
        </button>
      ))}
    </div>
  </section>
);

/**
 * The as const keeps 'receipts', 'household' and 'help' as exact names. Without it they would
 * widen to string, which Icon's name doesn't take. The icon's name is also the key, so each may
 * appear only once.
 */
const Lists = () => (
  <ul class="list">
    {(
      [
        ['receipts', t.receipts],
        ['household', t.household],
        ['help', t.help],
      ] as const
    ).map(([icon, label]) => (
      <li key={icon}>
        <button type="button">
          <Icon name={icon} />
          {label}
        </button>
      </li>
    ))}
  </ul>
);

/**
 * Shows a field with a hint, one with an error, a select, a switch and a checkbox. The error is
 * fixed markup: the value A is one letter where the message asks for two, but nothing here checks
 * it. The look of an error takes two things together, aria-invalid on the input and the error-text
 * below it. The switch starts on through defaultChecked and can then be flipped freely.
 */
const Fields = () => (
  <form class="stack">
    <label class="field">
      {t.name}
      <input name="name" autocomplete="given-name" />
      <span class="hint">{t.hint}</span>
    </label>
    <label class="field">
      {t.name}
      <input name="wrong" value="A" aria-invalid="true" />
      <span class="error-text">{t.wrong}</span>
    </label>
    <label class="field">
      {t.city}
      <select name="city">
        <option>Poznań</option>
        <option>Łódź</option>
      </select>
    </label>
    <label>
      <span class="grow">{t.push}</span>
      <input type="checkbox" class="switch" defaultChecked />
    </label>
    <label>
      <input type="checkbox" />
      {t.terms}
    </label>
  </form>
);

/**
 * Feedback appears only on a press, once as a success and once as an error, with the button's own
 * label as its text. The spinner and the skeleton never finish, so that they can be looked at for
 * as long as needed. The skeleton has no content to give it a height, hence the 20 pixels.
 */
const Messages = () => (
  <section class="stack">
    <button type="button" class="btn" onClick={() => showFeedback(t.saved, FeedbackMessage_Type.Success)}>
      {t.saved}
    </button>
    <button type="button" class="btn" onClick={() => showFeedback(t.offline, FeedbackMessage_Type.Error)}>
      {t.offline}
    </button>
    <div class="row">
      <span class="spinner" />
      <span class="skeleton grow" style={{ blockSize: '20px' }} />
    </div>
    <BlankSlate
      icon="receipts"
      title={t.empty}
      actions={
        <button type="button" class="btn btn-primary">
          {t.toShop}
        </button>
      }
    >
      <p>{t.emptyText}</p>
    </BlankSlate>
  </section>
);

/**
 * Goes through the icons table itself, so a new icon turns up here without a change. Object.keys
 * gives plain strings, and the cast brings back the names that Icon accepts.
 */
const Icons = () => (
  <ul class="gallery-icons">
    {(Object.keys(icons) as IconName[]).map((name) => (
      <li key={name}>
        <Icon name={name} />
        <span>{name}</span>
      </li>
    ))}
  </ul>
);
