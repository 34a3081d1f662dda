import { addressOf } from '../../../runtime/navigation/screen.ts';
import { Form } from '../../../screens/service.ts';
import { draftAt } from '../../drafts.ts';
import type { FormVariables } from './formCalls.ts';

type About = Pick<FormVariables, 'ItemId' | 'ReceiptsId' | 'IsArchive'>;

/** The draft of a complaint about this topic, and about this receipt if there is one. */
export const complaintDraft = ({ ItemId, ReceiptsId, IsArchive }: About) =>
  draftAt(addressOf(Form, { ItemId, ReceiptsId, IsArchive }));
