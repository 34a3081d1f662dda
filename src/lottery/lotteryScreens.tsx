import type { ComponentChildren } from 'preact';
import { logPageView } from '../common/analytics/logTap.ts';
import { HomeSection } from '../model/HomeSection.ts';
import { navigate, returnTo } from '../runtime/navigation/navigation.ts';
import type { Transition } from '../runtime/navigation/transition.ts';
import * as screens from '../screens/lottery.ts';
import { openSection } from '../shell/openSections.ts';
import { Page } from '../shell/Page.tsx';
import { LotteryHome } from './LotteryHome.tsx';
import { ParticipationsSend } from './ParticipationsSend.tsx';
import { Regulations } from './Regulations.tsx';
import { ResultsOfDraw } from './ResultsOfDraw.tsx';
import { SendingParticipations } from './SendingParticipations.tsx';
import { YourTickets } from './YourTickets.tsx';

interface LotteryPageProps {
  page_title: string;
  IsWhiteHeader?: boolean;
  back?(): unknown;
  backKey?(): unknown;
  children: ComponentChildren;
}

/** The lottery's pages exist in Polish only. */
const LotteryPage = ({ children, ...page }: LotteryPageProps) => (
  <Page {...page} title="Zivranaloteria">
    <div class="stack" lang="pl">
      {children}
    </div>
  </Page>
);

const openHomeSection = (transition?: Transition) => openSection(HomeSection.Home, transition);

const BackOnClick = () => {
  logPageView('Home');
  return openHomeSection();
};

export const LotteryHomeScreen = () => (
  <LotteryPage page_title="LotteryHome" back={BackOnClick} backKey={() => openHomeSection('None')}>
    <LotteryHome
      EventSendThemNowOnClick={() => navigate(screens.ParticipationsSend)}
      EventGoTo_YourTickets={() => navigate(screens.LotteryYourTickets)}
      EventGoTo_ResultsOfTheDraw={() => navigate(screens.LotteryResults)}
      EventGoTo_FrequentlyAskedQuestions={() => navigate(screens.LotteryFAQ)}
      EventGoTo_TermsAndConditions={() => navigate(screens.LotteryFAQ)}
    />
  </LotteryPage>
);

export const LotteryFAQScreen = () => (
  <LotteryPage page_title="LotteryFaq">
    <Regulations />
  </LotteryPage>
);

export const LotteryResultsScreen = () => (
  <LotteryPage page_title="LotteryResults">
    <ResultsOfDraw />
  </LotteryPage>
);

export const LotteryYourTicketsScreen = () => (
  <LotteryPage page_title="LotteryYourTickets">
    <YourTickets />
  </LotteryPage>
);

export const ParticipationsSendScreen = () => (
  <LotteryPage page_title="ParticipationsSend">
    <ParticipationsSend GoBack={() => returnTo(screens.LotteryHome)} />
  </LotteryPage>
);

export const SendingParticipationsScreen = () => (
  <LotteryPage page_title="SendingParticipations" IsWhiteHeader>
    <SendingParticipations EventGoToLotteryTermsAndConditions={() => navigate(screens.LotteryFAQ)} />
  </LotteryPage>
);
