import { Zivrana } from '../phoneData/Zivrana.ts';
import { Drafts } from './drafts.ts';
import { noteAllArrived } from './sender.ts';
import { DataActionGetCompaintList } from './tickets/ticketCalls.ts';

/** Drops the complaints that were sent after all, because only the answer was lost. */
export async function findArrived(): Promise<void> {
  if (!Drafts.peek().some(({ Attempts }) => Attempts.length)) return;
  const { Response } = await DataActionGetCompaintList({ LanguageId: Zivrana.LanguageId.peek() });
  noteAllArrived(Response);
}
