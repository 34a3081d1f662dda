/*
 * Puts a range of the app's building blocks on one page, each with sample content in a telling
 * state: a search box, steps, form fields, availability marks, pictures, received HTML and a
 * popup. The blocks don't influence each other. What little state there is lives in signals here:
 * whether the popup is open, and which search events were heard.
 */
import { useSignal } from '@preact/signals';
import { Availability } from '../../src/components/Availability.tsx';
import { CaFullScreenCard } from '../../src/components/CaFullScreenCard.tsx';
import { ExpandedContent } from '../../src/components/ExpandedContent.tsx';
import { CustomAnimatedLabel } from '../../src/components/forms/CustomAnimatedLabel.tsx';
import { ZivranaSearch } from '../../src/components/forms/ZivranaSearch.tsx';
import { HelpSteps } from '../../src/components/HelpSteps.tsx';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { Popup } from '../../src/components/messages/Popup.tsx';
import { ImgWithSkeleton } from '../../src/components/pictures/ImgWithSkeleton.tsx';
import { Novelty } from '../../src/components/pictures/Novelty.tsx';
import { Novelty2 } from '../../src/components/pictures/Novelty2.tsx';
import { InjectHTML } from '../../src/components/receivedText/InjectHTML.tsx';
import { texts } from '../../src/runtime/values/texts.ts';
import card from '../../src/theme/pictures/card.svg';

/**
 * Both languages carry the same names, so a text added to one has to be added to the other. The
 * html sample mixes a heading, a link, a list and a table, to show how InjectHTML copes with each
 * of them.
 */
const t = texts({
  'pl-PL': {
    title: 'Bloki',
    topic: 'Temat',
    details: 'Szczegóły',
    send: 'Wysyłka',
    name: 'Imię',
    pin: 'Kod PIN',
    reason: 'Powód zgłoszenia',
    complaint: 'Reklamacja produktu',
    question: 'Pytanie o paragon',
    saving: 'Oszczędność dzięki rabatom',
    saved: '- 12,40 zł',
    more: 'Więcej o produkcie',
    less: 'Mniej',
    product: 'Jogurt naturalny z mleka od polskich rolników. Bez dodatku cukru, 2% tłuszczu, 400 g.',
    ask: 'Usunąć kartę?',
    askText: 'Stracisz dostęp do okazji. Punkty w portfelu przepadną.',
    yes: 'Usuń kartę',
    no: 'Zostaw',
    html: '<h2>Jak odebrać nagrodę?</h2><p>Pokaż <b>kartę</b> przy kasie. <a href="https://example.com/faq" target="_blank">Więcej informacji</a></p><ul><li>Nagroda czeka 14 dni.</li><li>Jedna na paragon.</li></ul><table><tr><th>Sklep</th><th>Godziny otwarcia</th><th>Telefon</th></tr><tr><td>Poznań, Głogowska</td><td>7:00–22:00</td><td>61 123 45 67</td></tr></table>',
  },
  'en-001': {
    title: 'Blocks',
    topic: 'Topic',
    details: 'Details',
    send: 'Sending',
    name: 'First name',
    pin: 'PIN code',
    reason: 'What it is about',
    complaint: 'Complaint about a product',
    question: 'Question about a receipt',
    saving: 'Saved by discounts',
    saved: '- PLN 12.40',
    more: 'More about the product',
    less: 'Less',
    product: 'Natural yoghurt made of milk from Polish farms. No added sugar, 2% fat, 400 g.',
    ask: 'Cancel the card?',
    askText: 'You’ll lose your offers and whatever is in your wallet.',
    yes: 'Cancel the card',
    no: 'Keep it',
    html: '<h2>How do I get my prize?</h2><p>Show your <b>card</b> at the till. <a href="https://example.com/faq" target="_blank">Read more</a></p><ul><li>The prize waits for 14 days.</li><li>One per receipt.</li></ul><table><tr><th>Store</th><th>Opening hours</th><th>Telephone</th></tr><tr><td>Poznań, Głogowska</td><td>7:00–22:00</td><td>61 123 45 67</td></tr></table>',
  },
});

/**
 * Fields, Pictures and Question are constants declared further down. That works because they are
 * read only when this renders, after the whole module has run. Availability appears three times
 * because its property has three cases: true, false and left out.
 */
export function Blocks() {
  // The button sets this to true and the popup's onClose sets it back to false. Question is
  // rendered only in between, so it starts afresh each time it is opened.
  const isAsking = useSignal(false);
  return (
    <Layout_Zivrana title={t.title}>
      <div class="stack" style={{ gap: 'var(--space-l)' }}>
        <Search />
        <HelpSteps CurrentStep={2} StepsName={[t.topic, t.details, t.send]} />
        <Fields />
        <CaFullScreenCard ExtendedClasses="background-secondary font-bold">
          <div class="row">
            <span class="grow">{t.saving}</span>
            <span>{t.saved}</span>
          </div>
        </CaFullScreenCard>
        <section class="stack tight">
          <Availability IsAvailable />
          <Availability IsAvailable={false} />
          <Availability />
        </section>
        <ExpandedContent OpenLabel={t.less} ClosedLabel={t.more}>
          {t.product}
        </ExpandedContent>
        <Pictures />
        <InjectHTML HTML={t.html} />
        <button type="button" class="btn" onClick={() => (isAsking.value = true)}>
          {t.ask}
        </button>
      </div>
      {isAsking.value && <Question onClose={() => (isAsking.value = false)} />}
    </Layout_Zivrana>
  );
}

/**
 * Makes the events of ZivranaSearch visible by writing them under the box in the order in which
 * they came.
 */
function Search() {
  // Starts empty at each mount and only grows, so a long session makes a long line.
  const events = useSignal<string[]>([]);
  // Takes the event's name first and returns the handler for it, so that one function serves both
  // events. When tell('OnBlurLog') is called with milk, it adds OnBlurLog "milk" to the list.
  const tell = (event: string) => (SearchString: string) => {
    // A new array is assigned because a signal notices a new value, not a push into the old one.
    events.value = [...events.value, `${event} "${SearchString}"`];
  };
  return (
    <div class="stack tight">
      <ZivranaSearch SearchEvent={tell('SearchEvent')} OnBlurLog={tell('OnBlurLog')} />
      <output class="hint">{events.value.join(', ')}</output>
    </div>
  );
}

/**
 * One field for each state of the label: empty, filled in, not valid, with a select, and disabled.
 * The PIN of two digits is marked as wrong by IsValid={false}, not by any check made here. The
 * long name with a Polish letter also shows how the label sits above real text.
 */
const Fields = () => (
  <form class="stack">
    <CustomAnimatedLabel Label={t.name}>
      <input name="given-name" autocomplete="given-name" />
    </CustomAnimatedLabel>
    <CustomAnimatedLabel Label={t.name}>
      <input name="filled" value="Małgorzata" />
    </CustomAnimatedLabel>
    <CustomAnimatedLabel Label={t.pin} IsValid={false}>
      <input name="pin" inputMode="numeric" value="12" />
    </CustomAnimatedLabel>
    <CustomAnimatedLabel Label={t.reason}>
      <select name="reason">
        <option>{t.complaint}</option>
        <option>{t.question}</option>
      </select>
    </CustomAnimatedLabel>
    <CustomAnimatedLabel Label={t.name}>
      <input name="fixed" value="Jan" disabled />
    </CustomAnimatedLabel>
  </form>
);

/**
 * Both pictures below get this same placeholder. Its fixed height keeps room for a picture that
 * isn't there yet.
 */
const skeleton = <div class="skeleton" style={{ blockSize: '101px' }} />;
/**
 * Novelty2 takes the picture as bytes and not as an address, so the SVG text is encoded as UTF-8
 * here. The xmlns has to stay: an SVG that is read as a document of its own is not drawn without
 * it.
 */
const badge = new TextEncoder().encode(
  '<svg xmlns="http://www.w3.org/2000/svg" width="50" height="50"><circle cx="25" cy="25" r="25" fill="#6f2c91"/><text x="25" y="30" fill="#fff" font-size="13" font-family="sans-serif" text-anchor="middle">HIT</text></svg>',
);

/**
 * The first picture comes with the gallery, while the second has an address made up to fail, so
 * that the state without a picture can be seen too. Novelty gets a positioned box of 50 by 50
 * pixels, which an absolutely positioned child would take as its frame.
 */
const Pictures = () => (
  <div class="row">
    <div class="grow">
      <ImgWithSkeleton Src={card} skeleton={skeleton} />
    </div>
    <div class="grow">
      <ImgWithSkeleton Src="/no-such-picture.png" skeleton={skeleton} />
    </div>
    <div style={{ position: 'relative', inlineSize: '50px', blockSize: '50px' }}>
      <Novelty />
    </div>
    <Novelty2 data={badge} />
  </div>
);

/**
 * Both answers and the popup's own closing end in the same onClose, so nothing is cancelled
 * whichever button is pressed.
 */
const Question = ({ onClose }: { onClose(): void }) => (
  <Popup
    title={t.ask}
    onClose={onClose}
    actions={
      <>
        <button type="button" class="btn btn-primary" onClick={onClose}>
          {t.yes}
        </button>
        <button type="button" class="btn" onClick={onClose}>
          {t.no}
        </button>
      </>
    }
  >
    <p>{t.askText}</p>
  </Popup>
);
