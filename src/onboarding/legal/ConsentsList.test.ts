/*
 * Runs the consent list without drawing it. Mocked host handlers record what the list reports, so
 * the tests check those calls together with the state left in its signals.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { LegalDocumentMobileRec } from '../../model/configuration/legalRecords.ts';
import { ConsentsList } from './ConsentsList.ts';

const LegalSelect = vi.fn();
const DocSelected = vi.fn();
// The mocks are shared and their whole call lists are compared, so calls from an earlier test must
// not remain.
beforeEach(() => vi.clearAllMocks());

/**
 * Ids count from 1 in the order of the flags: the second flag object gives document 2.
 */
const documents = (...flags: Partial<LegalDocumentMobileRec>[]) =>
  flags.map((flag, at) => LegalDocumentMobileRec({ LegalDocumentId: at + 1, ...flag }));

test.each([
  ['nothing to answer', [], [], true],
  ['only optional documents', [{}, { IsApproved: true }], [2], true],
  [
    'a mandatory one is missing',
    [{ IsApproved: true }, { IsMandatory: true }, { IsMandatory: true }],
    [],
    false,
  ],
  [
    'hidden ones count as accepted',
    [{ IsMandatory: true, IsHidden: true }, { IsHidden: true }],
    [1, 2],
    true,
  ],
])('%s', (_, flags, accepted, canContinue) => {
  new ConsentsList({ current: { LegalSelect } }).take(documents(...flags));
  expect(LegalSelect.mock.calls).toEqual([[accepted, canContinue]]);
});

test('a consent is given and taken back, and reading a document changes none', () => {
  const list = new ConsentsList({ current: { LegalSelect, DocSelected } });
  // Read afresh each time: `approve` puts a copy in place of the changed document and finds it by
  // identity, so a row kept from before would match nothing.
  const row = () => list.legals.value?.[0] as LegalDocumentMobileRec;
  list.take(documents({ IsMandatory: true, HasFullDocument: true }, { HasFullDocument: false }));
  list.approve(row(), true);
  expect(LegalSelect).toHaveBeenLastCalledWith([1], true);
  list.open(row());
  expect(list.opened.value).toBe(row());
  list.close();
  expect(DocSelected.mock.calls).toEqual([[true], [false]]);
  expect(row().IsApproved).toBe(true);
  list.approve(row(), false);
  expect(LegalSelect).toHaveBeenLastCalledWith([], false);
});
