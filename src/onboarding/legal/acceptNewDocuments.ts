import { Zivrana } from '../../phoneData/Zivrana.ts';
import { change } from '../../runtime/calls/change.ts';
import { texts } from '../../runtime/values/texts.ts';
import { UserException } from '../../runtime/work/exceptions.ts';
import { showNews } from '../../runtime/work/feedback.ts';
import { noteAcceptedDocuments } from '../../sync/answeredQuestions.ts';
import { resetValidity } from '../../sync/queue/validities.ts';
import { areEnoughAccepted } from './ConsentsList.ts';
import { type AcceptNewLegalDocuments, GetLegals } from './legalCalls.ts';

const t = texts({
  'pl-PL': { toCheck: 'Sprawdź w Profilu, czy Twoje zgody są takie, jak chcesz.' },
  'en-001': { toCheck: 'Please check in your profile that your consents are as you want them.' },
});

/** The inputs of `GetLegals` for a customer who has new documents to accept. */
export const newDocuments = () => ({
  IsForceToApprove: true,
  IsNeedToApprove: false,
  IsNewCustomer: false,
  CustomerExternalGuid: '',
  LanguageId: Zivrana.LanguageId.value,
});

/** The consents that were sent in all tries since the last answer. */
const sent = new Set<number>();

/**
 * Gives consents. The back end only adds them: one that was sent in a failed try and unticked since may hold all the
 * same, so the customer is asked to check.
 */
export async function giveConsents(ids: readonly number[], make: () => Promise<unknown>): Promise<void> {
  for (const id of ids) sent.add(id);
  await change({
    expire: () => resetValidity('SyncValidityCustomSettings'),
    make,
    find: async () => areEnoughAccepted((await GetLegals(newDocuments())).Result),
  });
  if (sent.size > ids.length) showNews(t.toCheck);
  sent.clear();
}

/** Accepts the new documents. Each screen that asks for it has a call of its own. */
export async function acceptNewDocuments(
  send: typeof AcceptNewLegalDocuments,
  AcceptedLegalList: number[],
): Promise<void> {
  await giveConsents(AcceptedLegalList, async () => {
    const { Success, Error: refusal } = await send({ AcceptedLegalList });
    if (!Success) throw new UserException('Zivrana.CustomerError', refusal);
  });
  await noteAcceptedDocuments();
}
