import { drawScreen } from '../runtime/screen.ts';
import {
  LotteryFAQ,
  LotteryHome,
  LotteryResults,
  LotteryYourTickets,
  ParticipationsSend,
  SendingParticipations,
} from './screens.ts';

const pages = () => import('./lotteryScreens.tsx');

drawScreen(LotteryHome, () => pages().then((module) => module.LotteryHomeScreen));
drawScreen(LotteryFAQ, () => pages().then((module) => module.LotteryFAQScreen));
drawScreen(LotteryResults, () => pages().then((module) => module.LotteryResultsScreen));
drawScreen(LotteryYourTickets, () => pages().then((module) => module.LotteryYourTicketsScreen));
drawScreen(ParticipationsSend, () => pages().then((module) => module.ParticipationsSendScreen));
drawScreen(SendingParticipations, () => pages().then((module) => module.SendingParticipationsScreen));
