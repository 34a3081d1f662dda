/*
 * Draws up to two buttons for the loyalty page, one to the questions and one to the terms, each
 * behind its own switch in the page record. Both handlers enter the tap in the customer's history
 * before they navigate.
 */
import { logTap } from '../../common/analytics/logTap.ts';
import { Icon } from '../../components/icons/Icon.tsx';
import type { PageStrRec } from '../../model/offers/loyaltyActionRecords.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { AcceptedLegalAndTerms, FAQTopicList } from '../../screens/menu.ts';

const t = texts({
  'pl-PL': { faq: 'Pytania i odpowiedzi', regulations: 'Regulamin' },
  'en-001': { faq: 'Questions and answers', regulations: 'Terms and conditions' },
});

/**
 * The caller makes the category a number first: "12" would give 12, and an empty or unreadable one
 * gives 0, so NaN does not get into the navigation.
 */
const FAQOnClick = (FAQId: number) => {
  logTap('WalletPageFAQ');
  return to(FAQTopicList, { FAQCategoryId: FAQId });
};

const RegulationsOnClick = () => {
  logTap('WalletPageT&C');
  return to(AcceptedLegalAndTerms, { IsShownOnly: true });
};

/** Links to the loyalty action's questions and terms, if the back office has switched them on. */
export const WalletLinks = ({ page }: { page: PageStrRec }) => (
  <ul class="list">
    {page.Page_showFAQ && (
      <li>
        <button type="button" onClick={() => FAQOnClick(Number(page.Page_FAQCategory) || 0)}>
          <Icon name="help" />
          {t.faq}
        </button>
      </li>
    )}
    {page.Page_showLegacy && (
      <li>
        <button type="button" onClick={RegulationsOnClick}>
          <Icon name="document" />
          {t.regulations}
        </button>
      </li>
    )}
  </ul>
);
