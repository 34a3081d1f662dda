/*
 * Holds the texts of the example legal documents in both languages, together with the flags that
 * steer how consents work. Documents without a category make up the set for an account; the one
 * with a category is found only by that category. The other modules of this folder read the list
 * but do not change it, and they keep its order when they filter it.
 */
import { LegalCategory } from '../../src/model/configuration/LegalCategory.ts';
import type { Both } from '../inLanguage.ts';

/**
 * A flag that is left out means no. Flags are independent: document 14 is both mandatory and
 * hidden.
 */
export interface ExampleDocument {
  /**
   * Must be unique and should not be reused, since the stored consents hold only this number. A
   * reused id would make an old consent count for a new text.
   */
  id: number;
  /** What the customer agrees to. */
  name: Both;
  /**
   * The title of the document itself, while the name is worded as the customer's statement.
   */
  heading: Both;
  /** HTML. */
  text: Both;
  /**
   * Only passed on to the app as HasFullDocument; nothing in this folder decides by it.
   */
  hasFullText?: boolean;
  /**
   * Cannot be withdrawn, and while it is visible an account needs it: the ids 11 and 12 are
   * enough, 11 alone is not. A hidden one is not asked for in that check, so 14 may be missing.
   */
  isMandatory?: boolean;
  /** Accepted with the others, and in no list. */
  isHidden?: boolean;
  /** Published lately: some customers have not answered it yet. */
  isNew?: boolean;
  /** About a special subject, and not needed for a new account. */
  category?: number;
}

/**
 * Shared by two documents: the privacy policy puts the sentence before its own list, taking index
 * 0 for Polish and 1 for English, and document 14 uses the pair as its whole text. A change here
 * changes both.
 */
const administrator: Both = [
  '<p>Administratorem danych jest Zivrana sp. z o.o. z siedzibą w Poznaniu.</p>',
  '<p>The controller of your data is Zivrana sp. z o.o. in Poznań.</p>',
];

/** In the order in which they are shown. */
export const legalDocuments: readonly ExampleDocument[] = [
  {
    id: 11,
    name: ['Akceptuję regulamin programu Zivrana', 'I accept the terms of the Zivrana programme'],
    heading: ['Regulamin programu Zivrana', 'Terms of the Zivrana programme'],
    text: [
      '<h3>1. Karta</h3><p>Do programu należy każdy, kto ma <strong>kartę w aplikacji</strong> i ukończył 16 lat. Karta jest bezpłatna.</p><h3>2. Korzyści</h3><table><tr><th>Zakupy</th><th>Portmonetka</th><th>Naklejki</th></tr><tr><td>za każde 50 zł</td><td>1 zł</td><td>1</td></tr><tr><td>w urodziny</td><td>5 zł</td><td>5</td></tr></table><h3>3. Rezygnacja</h3><p>Kartę można anulować w każdej chwili w aplikacji. Więcej w <a href="https://zivmora.example/regulamin">pełnym regulaminie</a>.</p>',
      '<h3>1. The card</h3><p>Everyone aged 16 or over with a <strong>card in the app</strong> is a member. The card is free.</p><h3>2. What you get</h3><table><tr><th>Shopping</th><th>Wallet</th><th>Stickers</th></tr><tr><td>every PLN 50</td><td>PLN 1</td><td>1</td></tr><tr><td>on your birthday</td><td>PLN 5</td><td>5</td></tr></table><h3>3. Opting out</h3><p>You can cancel your card in the app at any time. Read more in the <a href="https://zivmora.example/regulamin">full terms</a>.</p>',
    ],
    hasFullText: true,
    isMandatory: true,
  },
  {
    id: 12,
    name: ['Akceptuję politykę prywatności', 'I accept the privacy policy'],
    heading: ['Polityka prywatności', 'Privacy policy'],
    text: [
      `${administrator[0]}<ul><li>Paragony przechowujemy przez dwa lata.</li><li>Danych nie sprzedajemy.</li><li>Możesz je zobaczyć, poprawić i usunąć.</li></ul>`,
      `${administrator[1]}<ul><li>We keep your receipts for two years.</li><li>We do not sell your data.</li><li>You can see, correct and delete them.</li></ul>`,
    ],
    hasFullText: true,
    isMandatory: true,
    isNew: true,
  },
  {
    id: 13,
    name: ['Chcę dostawać oferty SMS-em i e-mailem', 'I would like to get offers by text message and email'],
    heading: ['Oferty SMS-em i e-mailem', 'Offers by text message and email'],
    text: [
      '<p>Piszemy najwyżej dwa razy w tygodniu. Zgodę możesz wycofać w każdej chwili.</p>',
      '<p>We write twice a week at most. You can withdraw your consent at any time.</p>',
    ],
    hasFullText: true,
  },
  {
    id: 14,
    name: ['Zapoznałem się z informacją o danych', 'I have read how my data is handled'],
    heading: ['Informacja o danych', 'How your data is handled'],
    text: administrator,
    isMandatory: true,
    isHidden: true,
  },
  {
    id: 15,
    name: ['Mogę czasem odpowiedzieć na ankietę', 'I may sometimes answer a survey'],
    heading: ['Ankiety', 'Surveys'],
    text: [
      '<p>Pytamy najwyżej raz na kwartał. Odpowiedzi są anonimowe.</p>',
      '<p>We ask once a quarter at most. Your answers are anonymous.</p>',
    ],
    isNew: true,
  },
  {
    id: 21,
    name: ['Informacje o wyrobach tytoniowych', 'Information about tobacco products'],
    heading: ['Regulamin strefy tytoniowej', 'Terms of the tobacco zone'],
    text: [
      '<p>Strefa jest dla osób pełnoletnich, które poprosiły o informacje o wyrobach tytoniowych.</p><p>Zgodę możesz wycofać w profilu. <a href="https://zivmora.example/tyton">Więcej o strefie</a></p>',
      '<p>The zone is for adults who have asked for information about tobacco products.</p><p>You can withdraw your consent in your profile. <a href="https://zivmora.example/tyton">More about the zone</a></p>',
    ],
    category: LegalCategory.SegmentationTabacco,
  },
];
