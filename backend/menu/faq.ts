/*
 * Holds the help questions and answers as fixed data, with the Polish and the English wording side
 * by side. Nothing here is computed per request: the list is built once when the module loads, and
 * faqAnswers.ts then picks one language and turns the list into rows. That module also makes the
 * ids from the positions in the list, so the order of categories and questions decides their ids
 * as well as what is shown first.
 */
import { Language } from '../../src/model/configuration/Language.ts';
import type { Both } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';

/**
 * A question carries no id of its own. faqAnswers.ts makes it from the category's id times 100
 * plus the place in the list, so the first question of the first category is 100 and the third of
 * the second is 202. A question inserted in the middle shifts the ids of those after it, while one
 * added at the end leaves them alone. A category has room for 100 questions: the 101st of category
 * 1 would get 200, which is also the first of category 2.
 */
interface Question {
  /**
   * Polish comes first and English second. The search reads this text as it stands, whereas it
   * takes the tags out of the answer, so a topic is written without markup.
   */
  topic: Both;
  /** HTML. */
  answer: Both;
}

/**
 * The id of a category is its position plus one. Moving a category gives it another id, and with
 * it other ids for all its questions, so an id kept from before would then lead to a different
 * category.
 */
interface Category {
  /**
   * Besides being the heading, the name is joined to the searched text of each question in the
   * category. A search word that occurs only in the name can therefore bring up questions that
   * don't contain it themselves.
   */
  name: Both;
  /**
   * With an empty list the category would still be among the categories, but would add no rows to
   * the topics or to a search.
   */
  questions: readonly Question[];
}

/**
 * Runs while the list below is being built, so it has to be declared above it. The result becomes
 * part of a finished string, and choosing a language later can't change the picture inside. Each
 * call must therefore name the language of the text it stands in: Language.PL in the first string
 * of a pair, Language.EN in the second.
 */
const picture = (language: Language) => `<p><img src="${pictureOf.banner('thanks', language)}" alt=""></p>`;

/** In the order in which they are shown. The first category is about the loyalty action of these weeks. */
export const faq: readonly Category[] = [
  {
    name: ['Portmonetka i naklejki', 'Wallet and stickers'],
    questions: [
      {
        topic: ['Jak zbierać naklejki?', 'How do I collect stickers?'],
        answer: [
          '<p>Pokaż kartę przy kasie. Za każde 50 zł dostajesz 1 zł do portmonetki i jedną naklejkę.</p><table><tr><th>Zakupy</th><th>Portmonetka</th><th>Naklejki</th></tr><tr><td>50 zł</td><td>1 zł</td><td>1</td></tr><tr><td>120 zł</td><td>2 zł</td><td>2</td></tr></table>',
          '<p>Show your card at the till. For every PLN 50 you get PLN 1 in your wallet and one sticker.</p><table><tr><th>Shopping</th><th>Wallet</th><th>Stickers</th></tr><tr><td>PLN 50</td><td>PLN 1</td><td>1</td></tr><tr><td>PLN 120</td><td>PLN 2</td><td>2</td></tr></table>',
        ],
      },
      {
        topic: ['Na co mogę wymienić naklejki?', 'What can I get for my stickers?'],
        answer: [
          `<p>Na naczynia z kolekcji. <a href="https://zivmora.example/kolekcja">Zobacz całą kolekcję</a></p>${picture(Language.PL)}`,
          `<p>Tableware from our collection. <a href="https://zivmora.example/kolekcja">See all of it</a></p>${picture(Language.EN)}`,
        ],
      },
      {
        topic: ['Kiedy wydam pieniądze z portmonetki?', 'When can I spend what is in my wallet?'],
        answer: [
          '<p>Przy następnych zakupach. Kasa odejmie je sama, gdy pokażesz kartę.</p>',
          '<p>The next time you shop. It is taken off at the till when you show your card.</p>',
        ],
      },
      {
        topic: ['Co z naklejkami po zakończeniu akcji?', 'What happens to my stickers after the campaign?'],
        answer: [
          '<p>Wymienisz je jeszcze przez miesiąc.</p>',
          '<p>You can use your stickers for one more month.</p>',
        ],
      },
    ],
  },
  {
    name: ['Karta i konto', 'Card and account'],
    questions: [
      {
        topic: ['Czy karta działa bez internetu?', 'Does the card work without the internet?'],
        answer: [
          '<p>Tak. Otwórz aplikację i pokaż kod przy kasie, nawet w trybie samolotowym.</p>',
          '<p>Yes. Open the app and show the code at the till, even in flight mode.</p>',
        ],
      },
      {
        topic: ['Jak zmienić numer telefonu?', 'How do I change my phone number?'],
        answer: [
          '<p>Zadzwoń do nas z nowego numeru. Przeniesiemy na niego kartę i portmonetkę.</p>',
          '<p>Call us from the new number. We’ll move your card and wallet to it.</p>',
        ],
      },
      {
        topic: ['Jak zbierać razem z rodziną?', 'How do I collect together with my family?'],
        answer: [
          '<p>W profilu wybierz <strong>Domownicy</strong> i podaj numer bliskiej osoby. Każdy zachowuje swoją kartę, a zbieracie do portmonetki osoby, która zaprasza.</p>',
          '<p>In your profile, choose <strong>Household</strong> and enter the phone number of someone close to you. Everyone keeps their own card, and you collect in the wallet of whoever invites.</p>',
        ],
      },
      {
        topic: ['Jak usunąć konto?', 'How do I delete my account?'],
        answer: [
          '<p>W profilu, w <strong>Zarządzaniu kontem</strong>. Możesz też anulować kartę.</p>',
          '<p>In your profile, under <strong>Account management</strong>. You can cancel the card there too.</p>',
        ],
      },
    ],
  },
  {
    name: ['Okazje i gazetki', 'Offers and leaflets'],
    questions: [
      {
        topic: ['Skąd się biorą okazje dla mnie?', 'Where do my personal offers come from?'],
        answer: [
          '<p>Z tego, co kupujesz z kartą. Im częściej ją pokazujesz, tym lepiej pasują.</p>',
          '<p>From what you buy with your card. The more often you show it, the better they fit.</p>',
        ],
      },
      {
        topic: ['Czy muszę aktywować okazję?', 'Do I have to activate an offer?'],
        answer: [
          '<p>Nie. Rabat policzy się sam, gdy pokażesz kartę.</p>',
          '<p>No. You get the discount automatically when you show your card.</p>',
        ],
      },
      {
        topic: ['Kiedy jest nowa gazetka?', 'When does a new leaflet come out?'],
        answer: ['<p>W każdy czwartek rano.</p>', '<p>Every Thursday morning.</p>'],
      },
      {
        topic: ['Dlaczego w moim sklepie nie ma oferty?', 'Why is an offer not available in my store?'],
        answer: [
          '<p>Oferty zależą od sklepu. Sprawdź, czy wybrany jest ten, w którym robisz zakupy.</p>',
          '<p>Offers depend on the store. Check that you have chosen the one where you shop.</p>',
        ],
      },
    ],
  },
  {
    name: ['Paragony i zwroty', 'Receipts and returns'],
    questions: [
      {
        topic: ['Gdzie są moje paragony?', 'Where are my receipts?'],
        answer: [
          '<p>Na dole ekranu, w zakładce <strong>Paragony</strong>. Przechowujemy je przez dwa lata.</p>',
          '<p>At the bottom of the screen, under <strong>Receipts</strong>. We keep them for two years.</p>',
        ],
      },
      {
        topic: ['Czy zwrócę towar z e-paragonem?', 'Can I return goods with an e-receipt?'],
        answer: [
          '<p>Tak. Pokaż go w dowolnym naszym sklepie, do 30 dni od zakupu.</p>',
          '<p>Yes. Show it in any of our stores, up to 30 days after you bought them.</p>',
        ],
      },
      {
        topic: ['Brakuje mi paragonu. Co robić?', 'A receipt is missing. What can I do?'],
        answer: [
          '<p>Poczekaj do rana: czasem pojawia się po kilku godzinach. Potem napisz do nas.</p>',
          '<p>Wait until the morning: it may take a few hours. Then write to us.</p>',
        ],
      },
      {
        topic: ['Czy dostanę fakturę?', 'Can I get an invoice?'],
        answer: [
          '<p>Tak, w punkcie obsługi w sklepie. Weź ze sobą numer NIP.</p>',
          '<p>Yes, at the service point in the store. Bring your tax number.</p>',
        ],
      },
    ],
  },
];
