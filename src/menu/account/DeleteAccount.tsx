/*
 * Asks for confirmation before the app account is deleted, while a plastic card goes on working
 * according to the text shown. The deletion itself is imported under a small first letter, as this
 * screen has the same name.
 */
import { logTap } from '../../common/analytics/logTap.ts';
import { EndOfHousehold } from '../../household/EndOfHousehold.tsx';
import { texts } from '../../runtime/values/texts.ts';
import { DeleteAccount as deleteAccount } from '../../shell/leaving/DeleteAccount.ts';
import { Page } from '../../shell/Page.tsx';
import { Decision } from '../Decision.tsx';

const t = texts({
  'pl-PL': {
    title: 'Usuń konto w aplikacji',
    question: 'Usunąć konto w aplikacji?',
    text: 'Z aplikacji znikną Twoje dane, paragony i oferty. Plastikowa karta nadal będzie działać przy kasie.',
    answer: 'Usuń konto',
  },
  'en-001': {
    title: 'Delete app account',
    question: 'Delete your app account?',
    text: 'Your data, receipts and offers will be removed from the app. A plastic card will still work at the till.',
    answer: 'Delete account',
  },
});

export function DeleteAccount() {
  // The tap is logged before the deletion begins, so it is reported first whatever the outcome.
  // The promise is returned for Decision to hand on to its button.
  const decide = () => {
    logTap('Delete account');
    return deleteAccount();
  };
  return (
    <Page title={t.title} page_title="DeleteAccount">
      <Decision icon="trash" question={t.question} answer={t.answer} decide={decide}>
        <p>{t.text}</p>
        <EndOfHousehold />
      </Decision>
    </Page>
  );
}
