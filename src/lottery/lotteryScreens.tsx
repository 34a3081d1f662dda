import type { ComponentChildren } from 'preact';
import { HomeSection } from '../model/HomeSection.ts';
import { to, upTo } from '../runtime/navigation/navigation.ts';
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

interface LotteryPageProps {
  page_title: string;
  IsWhiteHeader?: boolean;
  back?(): Onward;
  backKey?(): Onward;
  children: ComponentChildren;
}

const LotteryPage = ({ children, ...page }: LotteryPageProps) => (
  <Page {...page} title="Zivranaloteria">
    <div class="stack">{children}</div>
  </Page>
);

export const LotteryHomeScreen = () => (
  <LotteryPage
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
    <ParticipationsSend GoBack={() => upTo(screens.LotteryHome)} />
  </LotteryPage>
);

export const SendingParticipationsScreen = () => (
  <LotteryPage page_title="SendingParticipations" IsWhiteHeader>
    <SendingParticipations EventGoToLotteryTermsAndConditions={() => to(screens.LotteryFAQ)} />
  </LotteryPage>
);
