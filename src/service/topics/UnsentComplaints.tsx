/*
 * Lists complaints that were begun but not sent, each as a button that reopens its form. The
 * drafts come from the shared `Drafts` signal, and a draft's stored address supplies both the
 * topic number and the target of the tap. The topic's name is looked up separately for each draft,
 * so a card can be used before its name is there or when it cannot be found.
 */
import { Icon } from '../../components/icons/Icon.tsx';
import { Language } from '../../model/configuration/Language.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { toAddress } from '../../runtime/navigation/navigation.ts';
import { readAddress } from '../../runtime/navigation/screen.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Form } from '../../screens/service.ts';
import { type DraftRec, Drafts, isBegun } from '../drafts.ts';
import { findArrived } from '../findArrived.ts';
import { GetSubmittedParentItem } from '../tickets/submittedFormCalls.ts';
import { DataActionGetItems } from './topicCalls.ts';
import './topics.css';

const t = texts({
  'pl-PL': { unsent: 'Niewysłane zgłoszenie' },
  'en-001': { unsent: 'Not sent yet' },
});

/** Links to the complaints that were begun and not sent. */
export function UnsentComplaints() {
  // The result is not used here: the cards are drawn from `Drafts`, and a failure of this optional
  // call does not keep them from showing.
  useData(findArrived, { isOptional: true });
  // An address that cannot be read gives an empty object, so `screen` is undefined and the draft
  // is skipped, like one that belongs to another screen.
  return Drafts.value.filter(isBegun).map((draft) => {
    const { screen, inputs } = readAddress(draft.Address) ?? {};
    if (screen?.name !== Form.name) return null;
    const { ItemId } = inputs as { ItemId: number };
    return <UnsentComplaint key={draft.Address} draft={draft} ItemId={ItemId} />;
  });
}

/** The back end has no call for one topic, only for all topics below another one. */
async function findTopic(ItemId: number) {
  // Goes up to the parent and then searches its children. For topic 122 it asks for the parent,
  // lists the topics below that and picks the one with `Id` 122; without a match the result is
  // undefined.
  const { Response: parent } = await GetSubmittedParentItem({ ItemId, Ticket_ID: '' });
  const { Response } = await DataActionGetItems({ ParentItemsId: parent.Id, Language: Language.PL });
  return Response.find(({ Id }) => Id === ItemId);
}

function UnsentComplaint({ draft: { Address, Ticket }, ItemId }: { draft: DraftRec; ItemId: number }) {
  const topic = useData(() => findTopic(ItemId), { isOptional: true }).value;
  // Both names come with the topic, so a change of language needs no new load.
  const name = Zivrana.LanguageId.value === Language.PL ? topic?.Name_PL : topic?.Name_EN;
  return (
    <button type="button" class="card row unsent" onClick={() => toAddress(Address)}>
      <Icon name="edit" />
      <span class="grow">
        <b>{t.unsent}</b>
        {/* Keeps the line's height until the name is there. */}
        <small>{name ?? '\u00a0'}</small>
        <small class="hint">{Ticket.Content || Ticket.Exactnameoftheproduct}</small>
      </span>
    </button>
  );
}
