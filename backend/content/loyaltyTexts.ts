import type { Both } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';

const yes: Both = ['True', 'True'];

const same = (text: string): Both => [text, text];

const star =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="96" height="96"><path d="M48 12l11 23 25 4-18 18 4 25-22-12-22 12 4-25-18-18 25-4z" fill="#ffed00" stroke="#e30613" stroke-width="5" stroke-linejoin="round"/></svg>';

/** The loyalty action's two wallets: money to spend, and stickers to collect. */
export const wallets = { first: 'ZIV-REWARD', second: 'ZIV-STICKERS' };

/** Every text of the loyalty action, under the name of the field that it fills. */
export const loyaltyTexts: Record<string, Both> = {
  Widget_TextGreeting: ['Cześć', 'Hello'],
  Widget_BeforeRedBubble: ['Masz', 'You have'],
  Widget_AfterRedBubble: ['do wydania', 'to spend'],
  Widget_Smallicon: same(star),
  Widget_ShowSmallIcon: yes,
  Widget_ShowSecondaryText: yes,
  Widget_SecondaryText: ['Zbieraj przy każdych zakupach', 'Collect with every purchase'],
  Widget_ShowCurrency: yes,

  Popup_headline: ['Twoja portmonetka', 'Your wallet'],
  Popup_TextWithAmount: ['do wydania na następnych zakupach', 'to spend the next time you shop'],
  Popup_ShowCurrency: yes,
  Popup_ShowTextforStiker: yes,
  Popup_EnableSticker: yes,
  Popup_TextforStiker: ['naklejek na naczynia z kolekcji', 'stickers towards our tableware'],
  Popup_ShowDedline: yes,
  Popup_TextforDedline: ['Akcja trwa do końca miesiąca', 'The campaign lasts until the end of the month'],
  Popup_ShowSecondaryText: yes,
  Popup_SecondaryText: [
    'Za każde 50 zł dostajesz 1 zł i jedną naklejkę',
    'For every PLN 50 you get PLN 1 and a sticker',
  ],
  Popup_textUnderBtn: ['Sprawdź, co możesz odebrać', 'See what you can get'],

  Page_Title: ['Zbieraj i odbieraj', 'Collect and enjoy'],
  Page_Headline: ['Kolekcja naczyń do domu', 'Tableware for your home'],
  Page_TextHeadline: ['Jak to działa?', 'How does it work?'],
  Page_Description: [
    '<p>Za każde wydane <strong>50 zł</strong> dopisujemy 1 zł do portmonetki i jedną naklejkę.</p><ol><li>Pokaż kartę przy kasie.</li><li>Zbierz 20 naklejek.</li><li>Odbierz wybrane naczynie za 1 zł.</li></ol><p><a href="https://zivmora.example/kolekcja">Zobacz całą kolekcję</a></p>',
    '<p>For every <strong>PLN 50</strong> you spend, we add PLN 1 to your wallet and one sticker.</p><ol><li>Show your card at the till.</li><li>Collect 20 stickers.</li><li>Choose any item of tableware for PLN 1.</li></ol><p><a href="https://zivmora.example/kolekcja">See the whole collection</a></p>',
  ],
  Page_MainIcon: same(star),
  Page_TextwithAmount: ['do wydania', 'to spend'],
  Page_ShowCurrency: yes,
  Page_ShowTextforStiker: yes,
  Page_TextforStiker: ['zebranych naklejek', 'stickers collected'],
  Page_ShowDedline: yes,
  Page_TextforDedline: [
    'Naklejki wymienisz do końca następnego miesiąca',
    'You can use your stickers until the end of next month',
  ],
  Page_ShowSecondaryText: yes,
  Page_SecondaryText: [
    'Środki z portmonetki odejmiemy przy kasie',
    'Money in your wallet is taken off at the till',
  ],
  Page_showFAQ: yes,
  Page_FAQCategory: same('1'),
  Page_showLegacy: yes,
  Page_Video: same(pictureOf.film('tableware')),

  Wallet_First: same(wallets.first),
  Wallet_Second: same(wallets.second),
};
