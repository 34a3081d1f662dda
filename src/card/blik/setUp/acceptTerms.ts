import { AddAnalyticsLog } from '../../../common/analytics/AddAnalyticsLog.ts';
import { change } from '../../../runtime/calls/change.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { hasLeft, UserException } from '../../../runtime/work/exceptions.ts';
import { trace } from '../../../runtime/work/trace.ts';
import { AcceptPaymentLegalDocuments, GetPaymentLegalTerms } from '../blikCalls.ts';

const t = texts({
  'pl-PL': { notAccepted: 'Nie udało się zapisać Twojej zgody. Spróbuj ponownie.' },
  'en-001': { notAccepted: 'Your consent could not be saved. Please try again.' },
});

/** Records the consent at the back end. After a failure the shopper stays on the page and can tap again. */
export async function acceptTerms(blik_wihout_code: 'true' | 'false'): Promise<void> {
  try {
    await change({
      make: () => AcceptPaymentLegalDocuments(),
      find: async () => (await GetPaymentLegalTerms()).LegalDocument.IsApproved,
    });
  } catch (failure) {
    if (hasLeft(failure)) throw failure;
    trace('Blik0SetUpStart', 'the terms were not accepted', failure);
    const refusal = failure instanceof UserException ? failure.message : t.notAccepted;
    throw new UserException('Zivrana.CustomerError', refusal);
  }
  AddAnalyticsLog('blik_terms', { blik_terms: 'true', blik_wihout_code });
}
