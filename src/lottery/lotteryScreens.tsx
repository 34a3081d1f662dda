import { logPageView } from '../common/analytics/logTap.ts';
import { HomeSection } from '../model/HomeSection.ts';
import { navigate, returnTo } from '../runtime/navigation/navigation.ts';
import type { Transition } from '../runtime/navigation/transition.ts';
import { Home2 } from '../screens/home.ts';
import * as screens from '../screens/lottery.ts';
import { LotteryFrame } from './LotteryFrame.tsx';
import { LotteryHome } from './LotteryHome.tsx';
import { ParticipationsSend } from './ParticipationsSend.tsx';
import { Regulations } from './Regulations.tsx';
import { ResultsOfDraw } from './ResultsOfDraw.tsx';
import { SendingParticipations } from './SendingParticipations.tsx';
import { YourTickets } from './YourTickets.tsx';

const openHomeSection = (transition?: Transition) =>
  navigate(Home2, { ShowSectionNumber: HomeSection.Home }, transition);

const BackOnClick = () => {
  logPageView('Home');
  return openHomeSection();
};

export const LotteryHomeScreen = () => (
  <LotteryFrame page_title="LotteryHome" back={BackOnClick} pressBackKey={() => openHomeSection('None')}>
    <LotteryHome
      EventSendThemNowOnClick={() => navigate(screens.ParticipationsSend)}
      EventGoTo_YourTickets={() => navigate(screens.LotteryYourTickets)}
      EventGoTo_ResultsOfTheDraw={() => navigate(screens.LotteryResults)}
      EventGoTo_FrequentlyAskedQuestions={() => navigate(screens.LotteryFAQ)}
      EventGoTo_TermsAndConditions={() => navigate(screens.LotteryFAQ)}
    />
  </LotteryFrame>
);

export const LotteryFAQScreen = () => (
  <LotteryFrame page_title="LotteryFaq">
    <Regulations />
  </LotteryFrame>
);

export const LotteryResultsScreen = () => (
  <LotteryFrame page_title="LotteryResults">
    <ResultsOfDraw />
  </LotteryFrame>
);

export const LotteryYourTicketsScreen = () => (
  <LotteryFrame page_title="LotteryYourTickets">
    <YourTickets />
  </LotteryFrame>
);

export const ParticipationsSendScreen = () => (
  <LotteryFrame page_title="ParticipationsSend">
    <ParticipationsSend GoBack={() => returnTo(screens.LotteryHome)} />
  </LotteryFrame>
);

export const SendingParticipationsScreen = () => (
  <LotteryFrame page_title="SendingParticipations" IsWhiteHeader>
    <SendingParticipations EventGoToLotteryTermsAndConditions={() => navigate(screens.LotteryFAQ)} />
  </LotteryFrame>
);
