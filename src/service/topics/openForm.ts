import { navigate } from '../../runtime/navigation/navigation.ts';
import { Form } from '../../screens/service.ts';

/** The form about a topic, without a receipt. */
export const openForm = (ItemId: number) => navigate(Form, { ItemId, ReceiptsId: '0', IsArchive: false });
