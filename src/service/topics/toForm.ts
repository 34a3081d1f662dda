import { to } from '../../runtime/navigation/navigation.ts';
import { Form } from '../../screens/service.ts';

/** The form about a topic, without a receipt. */
export const toForm = (ItemId: number) => to(Form, { ItemId, ReceiptsId: '0', IsArchive: false });
