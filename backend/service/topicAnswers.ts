/*
 * Answers the calls with which the app walks through the topics of complaints and builds the form
 * for one of them. The same topic tree serves the form that is being filled in and the one already
 * submitted, so `fieldsOf` and `item` are shared by both. Each call passes its session to
 * `signedIn` before it reads a topic.
 */
import {
  DataActionGetDirectLinks,
  DataActionGetFormFieldsVisibility,
  DataActionGetFormParentItem,
} from '../../src/service/form/complaint/formCalls.ts';
import { ItemFormFileldsRec } from '../../src/service/form/complaint/formRecords.ts';
import { GetSubmittedFields, GetSubmittedParentItem } from '../../src/service/tickets/submittedFormCalls.ts';
import { DataActionGetItems } from '../../src/service/topics/topicCalls.ts';
import { ItemDeepness, ItemsRec } from '../../src/service/topics/topicRecords.ts';
import { answer } from '../answer.ts';
import type { Both } from '../inLanguage.ts';
import { signedIn } from '../sessions.ts';
import { findTopic, type Topic, topicsBelow, wayTo } from './topics.ts';

const levels = [ItemDeepness.Type, ItemDeepness.Category, ItemDeepness.Subcategory];

function item({ id, parent, name: [Name_PL, Name_EN], fields }: Topic): ItemsRec {
  // The number of topics above decides the level: none gives `Type`, one `Category`, two or more
  // `Subcategory`.
  const level = levels[wayTo(parent).length] ?? ItemDeepness.Subcategory;
  // A topic with fields is marked as `Form`, while `ItemsTypeId` still tells its level in the
  // tree.
  return ItemsRec({
    Id: id,
    ParentItemsId: parent,
    ItemDeepnessId: fields ? ItemDeepness.Form : level,
    ItemsTypeId: level,
    Name_PL,
    Name_EN,
  });
}

const nothing: Both = ['', ''];

function fieldsOf(id: number) {
  // A trailing `*` in the topic's field list marks a mandatory field and is removed from the name.
  // Topic 122 numbers its fields 12200, 12201 and so on, with `Order` from 1. An unknown topic, or
  // one without a form, gives an empty list and `hasVisibleFields` false.
  const Response = (findTopic(id)?.fields ?? []).map((field, at) =>
    ItemFormFileldsRec({
      Id: id * 100 + at,
      ItemsId: id,
      Name: field.replace('*', ''),
      IsVisible: true,
      Order: at + 1,
      IsMandatory: field.endsWith('*'),
    }),
  );
  return { Response, hasVisibleFields: Response.length > 0 };
}

answer(DataActionGetItems, ({ ParentItemsId }, session) => {
  signedIn(session);
  return { Response: topicsBelow(ParentItemsId).map(item) };
});

answer(DataActionGetFormFieldsVisibility, ({ ItemId }, session) => {
  signedIn(session);
  return fieldsOf(ItemId);
});

answer(DataActionGetFormParentItem, ({ ComplaintForm }, session) => {
  signedIn(session);
  const topic = findTopic(ComplaintForm.ItemsId);
  // Only the two uppermost topics are named. Where one is missing, `nothing` supplies empty texts
  // for both languages.
  const [type, category] = wayTo(topic?.parent ?? 0);
  const [TypePL, TypeEn] = type?.name ?? nothing;
  const [CategoryPL, CategoryEN] = category?.name ?? nothing;
  // Name and description are paired by position, Polish first, so both must keep that order. A
  // missing description leaves the heading alone.
  const [Description_PL, Description_En] = (topic?.name ?? nothing).map(
    (name, at) => `<h2>${name}</h2>${topic?.description?.[at] ?? ''}`,
  ) as [string, string];
  return { TypePL, TypeEn, CategoryPL, CategoryEN, Description_PL, Description_En };
});

answer(DataActionGetDirectLinks, ({ ItemId }, session) => {
  signedIn(session);
  const { label, address: URL } = findTopic(ItemId)?.link ?? {};
  // A topic without a link gets an empty answer, with no `Response` in it.
  if (!label || !URL) return {};
  return { Response: { IsVisible: true, Label_PL: label[0], Label_EN: label[1], URL } };
});

answer(GetSubmittedFields, ({ ItemId }, session) => {
  signedIn(session);
  return fieldsOf(ItemId);
});

answer(GetSubmittedParentItem, ({ ItemId }, session) => {
  signedIn(session);
  // The inner call finds the topic and the outer one its parent, which is then shown as an item of
  // its own.
  const parent = findTopic(findTopic(ItemId)?.parent ?? 0);
  return parent ? { Response: item(parent) } : {};
});
