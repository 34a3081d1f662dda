/*
 * Declares the screens of the flow `Lottery`. None of them takes inputs or is marked public, and
 * one shared constant keeps them in the same flow.
 */
import { screen } from '../runtime/navigation/screen.ts';

const flow = 'Lottery';

export const LotteryHome = screen('LotteryHome', { flow });
export const LotteryFAQ = screen('LotteryFAQ', { flow });
export const LotteryResults = screen('LotteryResults', { flow });
export const LotteryYourTickets = screen('LotteryYourTickets', { flow });
export const ParticipationsSend = screen('ParticipationsSend', { flow });
export const SendingParticipations = screen('SendingParticipations', { flow });
