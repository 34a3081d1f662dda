/*
 * Lists the messages that the chain sends, as texts in two languages with an optional picture and
 * a kind of ending. notifications.ts gives each message sent a running number and takes the entry
 * at that number modulo the length of the list, so after the last entry the first one comes again.
 * With 30 entries and three messages a day a round takes ten days, and each entry keeps its hour
 * of the day. Adding, removing or moving entries also changes what messages already sent say,
 * because they are built again from their numbers at each request.
 */
import type { Both } from '../inLanguage.ts';
import type { PromotionName } from '../offers/promotions.ts';
import type { news } from './news.ts';

/**
 * One entry holds only what differs between messages. The number, date, hour and read state are
 * worked out in notifications.ts when the customer's list is built, so the same entry can appear
 * again as a new message in a later round. The ending is a key into the table of closing texts
 * there. That table must have a text for each ending, so a new ending added here doesn't compile
 * until its text is written.
 */
export interface Message {
  /**
   * A pair with Polish first and English second, as inLanguage expects. It is sent as the Title
   * without any change, so it is written without tags.
   */
  title: Both;
  /**
   * Used twice in each notification: as it stands for the preview, and in bold as the first
   * paragraph of the HTML message. It has to read well in both places, so it is written as plain
   * words, without tags or characters such as < and & that mean something in HTML.
   */
  text: Both;
  /**
   * Names either a promotion or an entry in news.ts, and a name found in neither doesn't compile.
   * The import of news is for its type only, so this module doesn't load the drawings. Several
   * messages may share a picture, as the soup recipe and two of the offers do with 'vegetables'.
   * Without a picture, the notification goes out with an empty TopImageUrl.
   */
  picture?: PromotionName | keyof typeof news;
  /** What else the message has below its text. */
  ending: 'offer' | 'recipe' | 'help' | 'receipts' | 'visit' | 'trouble';
}

/**
 * Both titles come first, then both texts, each time Polish before English. All four are strings,
 * so the compiler notices a missing one but not two that have changed places: a swap of the second
 * and third would show an English title as the Polish text.
 */
type Line = readonly [polish: string, english: string, polishText: string, englishText: string];

/**
 * Regroups the four strings into the pairs that Message needs: the first two become the title, the
 * last two the text. The picture stands before the texts, so a message without one has to pass
 * undefined in its place. Spreading undefined adds nothing, and the picture key is then left out
 * altogether. The list below calls this while the module loads, so it must be declared first.
 */
const message = (
  ending: Message['ending'],
  picture: Message['picture'],
  [polish, english, polishText, englishText]: Line,
): Message => ({
  title: [polish, english],
  text: [polishText, englishText],
  ...(picture && { picture }),
  ending,
});

/** What the chain writes to its customers, again and again in this order. */
export const messages: readonly Message[] = [
  message('offer', 'barbecue', [
    'Grill w ten weekend?',
    'Barbecue this weekend?',
    'Kiełbasy i karkówka do 30% taniej, a do tego dodatki w zestawach.',
    'Sausages and pork neck up to 30% off, and deals on sides.',
  ]),
  message('offer', 'yoghurts', [
    'Drugi jogurt za pół ceny',
    'Second yoghurt half price',
    'Wybierz dowolne dwa jogurty jednej marki. Rabat naliczy się przy kasie.',
    'Choose any two yoghurts of the same brand. The discount is taken off at the till.',
  ]),
  message('help', 'cardNews', [
    'Karta zawsze pod ręką',
    'Your card is always at hand',
    'Kartę pokażesz przy kasie także bez połączenia z internetem.',
    'You can show your card at the till even without a connection.',
  ]),
  message('recipe', 'vegetables', [
    'Zupa krem z pieczonych warzyw',
    'Creamy roasted vegetable soup',
    'Pięć składników, czterdzieści minut i jedna blacha do umycia.',
    'Five ingredients, forty minutes and one tray to wash.',
  ]),
  message('offer', 'fish', [
    'Piątek z rybą',
    'Fish Friday',
    'Łosoś, pstrąg i dorsz z lady rybnej w każdy piątek 25% taniej.',
    'Salmon, trout and cod from the counter at 25% off every Friday.',
  ]),
  message('visit', 'newStore', [
    'Otwieramy nowy sklep',
    'We are opening a new store',
    'W sobotę o 8:00 zapraszamy na otwarcie. Pierwszych stu gości czeka upominek.',
    'Join us on Saturday at 8 am. There is a small gift for the first hundred guests.',
  ]),
  message('offer', 'vegetables', [
    'Trzy warzywa w cenie dwóch',
    'Three vegetables for the price of two',
    'Pomidory, papryka, brokuły: mieszaj dowolnie, najtańsze jest gratis.',
    'Tomatoes, peppers, broccoli: mix as you like, the cheapest is free.',
  ]),
  message('visit', undefined, [
    'Zmiana godzin otwarcia',
    'Change to opening hours',
    'W najbliższe święto wszystkie nasze sklepy będą zamknięte. Dzień wcześniej zapraszamy do 20:00.',
    'All our stores will be closed on the next public holiday. The day before, we are open until 8 pm.',
  ]),
  message('offer', 'coffeeBreak', [
    'Dobry dzień zaczyna się od kawy',
    'A good day starts with coffee',
    'Kawa na wynos z croissantem za 7,99 zł, codziennie do 11:00.',
    'A coffee to go with a croissant for PLN 7.99, every day until 11 am.',
  ]),
  message('receipts', undefined, [
    'E-paragony czekają w aplikacji',
    'Your receipts are in the app',
    'Nie musisz już przechowywać papierowych paragonów. Wszystkie znajdziesz w jednym miejscu.',
    'No need to keep paper receipts any more. You’ll find them all in one place.',
  ]),
  message('offer', 'cleaningWeek', [
    'Wielkie porządki, małe ceny',
    'Big clean, small prices',
    'Przy zakupach środków czystości za 40 zł oddajemy 10 zł.',
    'Spend PLN 40 on cleaning products and get PLN 10 back.',
  ]),
  message('recipe', 'cheesecake', [
    'Sernik na zimno w 20 minut',
    'Cold cheesecake in 20 minutes',
    'Bez pieczenia, z truskawkami i miętą.',
    'No baking, with strawberries and mint.',
  ]),
  message('visit', 'planet', [
    'Warzywa bez folii',
    'Vegetables without plastic',
    'Od tego miesiąca kolejnych dwadzieścia produktów sprzedajemy luzem. Przynieś własną siatkę.',
    'From this month, we are selling twenty more products loose. Bring your own bag.',
  ]),
  message('offer', 'snacks', [
    'Wieczór filmowy w zestawie',
    'Film night, sorted',
    'Chipsy i napój w puszce za 8,99 zł.',
    'Crisps and a canned drink for PLN 8.99.',
  ]),
  message('offer', 'pets', [
    'Merdające oferty',
    'Offers that wag their tail',
    'Wszystkie karmy dla psów i kotów 20% taniej do niedzieli.',
    'All dog and cat food at 20% off until Sunday.',
  ]),
  message('help', 'thanks', [
    'Jesteś z nami już rok',
    'You have been with us for a year',
    'Dziękujemy! W ofertach osobistych czeka na Ciebie prezent.',
    'Thank you! There is a gift waiting for you in your personal offers.',
  ]),
  message('offer', 'juices', [
    'Witaminy w butelce',
    'Vitamins in a bottle',
    'Dwa dowolne soki 100% za 12 zł.',
    'Any two 100% juices for PLN 12.',
  ]),
  message('trouble', undefined, [
    'Krótka przerwa techniczna',
    'A short technical break',
    'W nocy z wtorku na środę między 1:00 a 3:00 e-paragony mogą być niedostępne.',
    'Receipts may be unavailable on Tuesday night between 1 and 3 am.',
  ]),
  message('recipe', 'fish', [
    'Łosoś z pieca z cytryną',
    'Baked salmon with lemon',
    'Kolacja, która robi się sama: pięć minut pracy i dwadzieścia w piekarniku.',
    'A supper that cooks itself: five minutes of work and twenty in the oven.',
  ]),
  message('offer', 'bread', [
    'Chleb i masło taniej razem',
    'Bread and butter cost less together',
    'Chleb wiejski na zakwasie i masło ekstra za 10,99 zł.',
    'Country sourdough bread and extra butter for PLN 10.99.',
  ]),
  message('offer', 'babies', [
    'Klub malucha',
    'Baby club',
    'Druga paczka pieluch 40% taniej. Rozmiary możesz mieszać.',
    'The second pack of nappies at 40% off. You can mix the sizes.',
  ]),
  message('help', undefined, [
    'Zaproś domowników',
    'Invite your household',
    'Zbierajcie razem na jednym koncie. Zaproszenie wyślesz z menu aplikacji.',
    'Collect together on one account. Send the invitation from the app menu.',
  ]),
  message('offer', 'flowers', [
    'Zielono w domu',
    'Green up your home',
    'Rośliny doniczkowe od 9,99 zł. Podpowiadamy, które lubią cień.',
    'Potted plants from PLN 9.99. We’ll tell you which ones like the shade.',
  ]),
  message('trouble', undefined, [
    'Wycofanie produktu',
    'Product recall',
    'W musli z owocami z partii L1205 mogą być orzechy, których nie ma w składzie. Oddaj je w sklepie: zwrócimy pieniądze także bez paragonu.',
    'Fruit muesli from batch L1205 may contain nuts that are not on the label. Return it to any store: you’ll get your money back even without a receipt.',
  ]),
  message('offer', 'birthday', [
    'Prezent od nas',
    'A gift from us',
    '10 zł rabatu przy zakupach za 60 zł, ważne przez tydzień.',
    'PLN 10 off when you spend PLN 60, valid for a week.',
  ]),
  message('recipe', 'pasta', [
    'Makaron dla zapracowanych',
    'Pasta for busy people',
    'Jeden garnek, pomidory i garść bazylii.',
    'One pot, tomatoes and a handful of basil.',
  ]),
  message('visit', 'newStore', [
    'Twój sklep po remoncie',
    'Your store has been renovated',
    'Szersze alejki, więcej kas samoobsługowych i nowa piekarnia.',
    'Wider aisles, more self-service tills and a new bakery.',
  ]),
  message('help', 'cardNews', [
    'Płać telefonem przy kasie',
    'Pay with your phone at the till',
    'Włącz płatności w karcie i płać jednym kodem.',
    'Switch on payments for your card and pay with a single code.',
  ]),
  message('offer', 'vegetables', [
    'Świeża dostawa co rano',
    'Fresh delivery every morning',
    'Warzywa i owoce od lokalnych rolników, dziś w niższych cenach.',
    'Fruit and vegetables from local farmers, at lower prices today.',
  ]),
  message('visit', 'thanks', [
    'Pomogliśmy razem',
    'Together, we helped',
    'Dzięki Waszym zakupom przekazaliśmy dziesięć ton żywności bankom żywności.',
    'Thanks to your shopping, we gave ten tonnes of food to food banks.',
  ]),
];
