/*
 * Shows the wallet widget with and without content, a row of stories, and the popup that the
 * widget opens. The texts and balances are constants of the module, and the widget and the popup
 * share the same balances. One signal holds whether the popup is open, and every callback of the
 * widgets and the popup flips it.
 */
import { useSignal } from '@preact/signals';
import { LayoutBlank } from '../../src/components/layouts/LayoutBlank.tsx';
import { ZivranaStories } from '../../src/components/stories/ZivranaStories.tsx';
import { LA_Popup } from '../../src/components/wallet/LA_Popup.tsx';
import { LA_Widget } from '../../src/components/wallet/LA_Widget.tsx';
import { StoryItemStructue, StoryStructure } from '../../src/model/notifications/StoryStructure.ts';
import { PopupStrRec, WidgetStrRec } from '../../src/model/offers/loyaltyActionRecords.ts';
import { currentLocale } from '../../src/runtime/values/texts.ts';
import card from '../../src/theme/pictures/card.svg';

/**
 * Gives a story two items whose Ids start with its own: story 1 has 11 and 12. The first item has
 * a Length and the second a Link, so both forms occur in each story.
 */
const story = (Id: string, Name: string, Seen = false) =>
  StoryStructure({
    Id,
    Name,
    Photo: card,
    Seen,
    Items: [
      StoryItemStructue({ Id: `${Id}1`, Src: card, Length: 60 }),
      StoryItemStructue({ Id: `${Id}2`, Src: card, Link: 'https://shop.example' }),
    ],
  });
/**
 * The third story is marked as seen, so both looks stand side by side.
 */
const stories = [story('1', 'Nowy tydzień'), story('2', 'Grill'), story('3', 'Blisko Ciebie', true)];

const content = { Widget_BeforeRedBubble: 'Masz', Widget_AfterRedBubble: 'do wydania' };
/**
 * Widget_UserName and the secondary text are added outside the record call, both here and for the
 * empty widget below.
 */
const widget = {
  ...WidgetStrRec({ Widget_TextGreeting: 'Cześć', Widget_ShowCurrency: true, ...content }),
  Widget_UserName: 'Anna',
  Wifget_SecondaryText: '',
};
const popup = {
  Popup_headline: 'Portmonetka',
  Popup_ShowCurrency: true,
  Popup_TextWithAmount: 'do wydania na następnych zakupach',
  Popup_textUnderBtn: 'Sprawdź, co możesz odebrać',
};
/**
 * The amounts are strings. The first has one decimal and four digits before it, which tries how
 * the widget writes an amount.
 */
const balances = { First: '1234.5', Second: '8' };

export function StoriesAndWallet() {
  const isOpen = useSignal(false);
  // Flips the signal instead of setting it, so one function can open and close: from false a click
  // on the widget gives true, and CloseWallet or DetailsClicked then gives false.
  const toggle = () => {
    isOpen.value = !isOpen.value;
    return undefined;
  };
  // Only en-001 gives EN; any other locale gets PL.
  const LanguageText = currentLocale.value === 'en-001' ? 'EN' : 'PL';
  return (
    <LayoutBlank>
      <div class="stack">
        <h1>LA_Widget</h1>
        <LA_Widget WidgetStr={widget} WalletStr={balances} LanguageText={LanguageText} OnClick={toggle} />
        <LA_Widget
          WidgetStr={{ ...WidgetStrRec(), Widget_UserName: '', Wifget_SecondaryText: '' }}
          WalletStr={{ First: '0', Second: '0' }}
          LanguageText={LanguageText}
          OnClick={toggle}
        />
        <ZivranaStories OutputStoriesList={stories} />
      </div>
      {isOpen.value && (
        <LA_Popup
          PopupStr={PopupStrRec(popup)}
          WalletStr={balances}
          LanguageText={LanguageText}
          CloseWallet={toggle}
          DetailsClicked={toggle}
        />
      )}
    </LayoutBlank>
  );
}
