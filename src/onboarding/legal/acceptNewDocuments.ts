import { change } from '../../runtime/calls/change.ts';
import { UserException } from '../../runtime/work/exceptions.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { noteAcceptedDocuments } from '../../sync/answeredQuestions.ts';
import { resetValidity } from '../../sync/queue/validities.ts';
import { areEnoughAccepted } from './ConsentsList.ts';
import { type AcceptNewLegalDocuments, GetLegals } from './legalCalls.ts';

/** What somebody is asked who has an account, and new documents to accept. */
export const newDocuments = () => ({
  IsForceToApprove: true,
  IsNeedToApprove: false,
  IsNewCustomer: false,
  CustomerExternalGuid: '',
  LanguageId: Zivrana.LanguageId.value,
});

/** Accepts the new documents. Each screen that asks for it has a call of its own. */
export async function acceptNewDocuments(
  send: typeof AcceptNewLegalDocuments,
  AcceptedLegalList: number[],
): Promise<void> {
  await change({
    expire: () => resetValidity('SyncValidityCustomSettings'),
    async make() {
      const { Success, Error: refusal } = await send({ AcceptedLegalList });
      if (!Success) throw new UserException('Zivrana.CustomerError', refusal);
    },
    find: async () => areEnoughAccepted((await GetLegals(newDocuments())).Result),
  });
  await noteAcceptedDocuments();
}
