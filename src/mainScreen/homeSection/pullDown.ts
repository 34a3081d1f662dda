import { signal } from '@preact/signals-core';
import { tryPicturesAgain } from '../../components/pictures/useLostPicture.ts';
import { isOnline } from '../../platform/network.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, say } from '../../runtime/work/feedback.ts';
import { requireConnection } from '../../sync/requireConnection.ts';
import { OfflineDataSycn_InitialOnPullDown } from '../../sync/sequences.ts';
import { takeBackEveryComplaint } from './complaints.ts';

const t = texts({
  'pl-PL': { offline: 'Brak połączenia z internetem. Pokazujemy zapisane oferty.' },
  'en-001': { offline: 'There is no internet connection. These are your saved offers.' },
});

/** How often the shopper has asked for everything anew. What the section itself asks for follows it. */
export const pulls = signal(0);

/** Brings everything up to date, and resolves when that is done. */
export async function fetchEverything(): Promise<void> {
  requireConnection();
  takeBackEveryComplaint();
  tryPicturesAgain();
  pulls.value++;
  await OfflineDataSycn_InitialOnPullDown();
}

export const pullDown = () =>
  isOnline.peek() ? fetchEverything() : say(t.offline, FeedbackMessage_Type.Warning);
