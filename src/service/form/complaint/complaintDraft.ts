import { addressOf } from '../../../runtime/navigation/screen.ts';
import { Form } from '../../../screens/service.ts';
import { draftAt } from '../../drafts.ts';
import type { FormVariables } from './formCalls.ts';

type About = Pick<FormVariables, 'ItemId' | 'ReceiptsId' | 'IsArchive'>;

/** What is being written about a topic, or about a receipt. */
export const complaintDraft = ({ ItemId, ReceiptsId, IsArchive }: About) =>
  draftAt(addressOf(Form, { ItemId, ReceiptsId, IsArchive }));
