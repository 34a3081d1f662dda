/*
 * Fetches the document of one category and draws nothing until the answer is there. No
 * `BackOnClick` is passed, so the text has no back button and does not take the focus.
 */
import { useEffect } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { LegalDocumentText } from './LegalDocumentText.tsx';
import { GetLegalsByCategoryId } from './legalCalls.ts';

/** Shows the text of one category's legal document. */
export function LegalDocumentsShowByCategoryId({ LegalCategoryId }: { LegalCategoryId: number }) {
  const legals = useData(() => GetLegalsByCategoryId({ LegalCategoryId }), { inputs: [LegalCategoryId] });
  useEffect(() => logPageView('AcceptTobacco'), []);
  return legals.value ? <LegalDocumentText document={legals.value.Result} /> : null;
}
