import type { ComponentChildren } from 'preact';
import { HomeSection } from '../model/HomeSection.ts';
import { to, upTo } from '../runtime/navigation/navigation.ts';
import { texts } from '../runtime/values/texts.ts';
import type { Onward } from '../runtime/work/Way.ts';
import * as screens from '../screens/lottery.ts';
import { Page } from '../shell/Page.tsx';
import { toSection } from '../shell/toSection.ts';
import { wayBackTo } from '../shell/wayBackTo.ts';
import { LotteryHome } from './LotteryHome.tsx';
import { ParticipationsSend } from './ParticipationsSend.tsx';
import { Regulations } from './Regulations.tsx';
import { ResultsOfDraw } from './ResultsOfDraw.tsx';
import { SendingParticipations } from './SendingParticipations.tsx';
import { YourTickets } from './YourTickets.tsx';

const t = texts({
  'pl-PL': {
    home: 'Poznaj naszą loterię',
    rules: 'Pytania i zasady',
    results: 'Wyniki losowań',
    tickets: 'Twoje losy',
    sent: 'Aplikacja nie wysyła zgłoszeń',
    entries: 'Zgłoszenia do losowania',
  },
  'en-001': {
    home: 'Get to know our lottery',
    rules: 'Questions and rules',
    results: 'Results of the draws',
    tickets: 'Your tickets',
    sent: 'The app sends no entries',
    entries: 'Entries for the draw',
  },
});

interface LotteryPageProps {
  heading: string;
  page_title: string;
  IsWhiteHeader?: boolean;
  back?(): Onward;
  backKey?(): Onward;
  children: ComponentChildren;
}

const LotteryPage = ({ heading, children, ...page }: LotteryPageProps) => (
  <Page {...page} title="Zivranaloteria" name={heading}>
    <div class="stack">
      <h2>{heading}</h2>
      {children}
    </div>
  </Page>
);

export const LotteryHomeScreen = () => (
  <LotteryPage
    heading={t.home}
    page_title="LotteryHome"
    back={() => wayBackTo('Home')}
    backKey={() => toSection(HomeSection.Home, 'None')}
  >
    <LotteryHome
      EventSendThemNowOnClick={() => to(screens.ParticipationsSend)}
      EventGoTo_YourTickets={() => to(screens.LotteryYourTickets)}
      EventGoTo_ResultsOfTheDraw={() => to(screens.LotteryResults)}
      EventGoTo_FrequentlyAskedQuestions={() => to(screens.LotteryFAQ)}
      EventGoTo_TermsAndConditions={() => to(screens.LotteryFAQ)}
    />
  </LotteryPage>
);

export const LotteryFAQScreen = () => (
  <LotteryPage heading={t.rules} page_title="LotteryFaq">
    <Regulations />
  </LotteryPage>
);

export const LotteryResultsScreen = () => (
  <LotteryPage heading={t.results} page_title="LotteryResults">
    <ResultsOfDraw />
  </LotteryPage>
);

export const LotteryYourTicketsScreen = () => (
  <LotteryPage heading={t.tickets} page_title="LotteryYourTickets">
    <YourTickets />
  </LotteryPage>
);

export const ParticipationsSendScreen = () => (
  <LotteryPage heading={t.sent} page_title="ParticipationsSend">
    <ParticipationsSend GoBack={() => upTo(screens.LotteryHome)} />
  </LotteryPage>
);

export const SendingParticipationsScreen = () => (
  <LotteryPage heading={t.entries} page_title="SendingParticipations" IsWhiteHeader>
    <SendingParticipations EventGoToLotteryTermsAndConditions={() => to(screens.LotteryFAQ)} />
  </LotteryPage>
);
