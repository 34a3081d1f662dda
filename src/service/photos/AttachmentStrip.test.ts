/*
 * Tests the photo strip together with its host, from picking to deleting. `pick` gives each test a
 * host and a strip, `switchCall` makes a back-end call fail, and `journal` shows which calls were
 * made. The expected ids follow the order of saving and start at 1 in each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { journal } from '../../../backend/journal.ts';
import { switchCall } from '../../../backend/switches.ts';
import { deliver } from '../../../test/deliver.ts';
import { signIn } from '../../../test/signIn.ts';
import { startPhone } from '../../../test/startPhone.ts';
import { closeFeedback, feedbackMessage } from '../../runtime/work/feedback.ts';
import { forShopper } from '../../runtime/work/run.ts';
import { draftAt } from '../drafts.ts';
import { AttachmentStrip } from './AttachmentStrip.ts';
import { attachedPhotos } from './attachedPhotos.ts';
import { DeleteImageFile, DeleteMultipleImageFiles, SaveImageFileByDataURL } from './photoCalls.ts';
import { GenericResponseRec } from './photoRecords.ts';

const picture = 'data:image/jpeg;base64,/9j/4AAQ';

beforeEach(async () => {
  await startPhone();
  await signIn('Anna');
  // A message left open by an earlier test would spoil the checks on `feedbackMessage`.
  closeFeedback();
});

/** A strip with its host, after a pick of so many photos. */
async function pick(count: number) {
  const host = attachedPhotos(draftAt('form'));
  const strip = new AttachmentStrip(host.photos, host.events);
  const add = async (files: number) => {
    strip.startUploading();
    // One upload after the other, because the strip compares the list's length with the limit
    // before each call.
    for (let file = 1; file <= files; file++) {
      expect(host.isUploading.value).toBe(true);
      await strip.UploadFile(`${file}.jpg`, 6, picture);
    }
    strip.endUploading();
  };
  await add(count);
  return { host, strip, add };
}

const idsOf = (files: readonly { Id: number }[]) => files.map(({ Id }) => Id);

test('three photos go with a text, and a fourth one is not even sent', async () => {
  const { host } = await pick(4);
  expect(idsOf(host.photos.value)).toEqual([1, 2, 3]);
  // The fourth file finds three in the list, so the strip answers with the limit text before any
  // call.
  expect(journal(SaveImageFileByDataURL)).toHaveLength(3);
  expect(feedbackMessage.value?.text).toContain('najwyżej 3');
  expect(host.isUploading.value).toBe(false);
});

test('a photo that is still being added when the customer leaves is there when they come back', async () => {
  const { add } = await pick(1);
  // Not awaited yet, so the second upload is still running when the customer comes back.
  const adding = add(1);
  // Asking again for the same draft stands for the return: this host sees the photos and the
  // upload state of the first one.
  const later = attachedPhotos(draftAt('form'));
  expect([later.photos.value.length, later.isUploading.value]).toEqual([1, true]);
  await adding;
  expect([later.photos.value.length, later.isUploading.value]).toEqual([2, false]);
});

test('a photo that was not saved leaves only a message', async () => {
  const { host, add } = await pick(1);
  // One failure is a status, the other an answer with empty outputs. Both must end in a message
  // and leave the list alone.
  for (const failing of [{ status: 500 }, { answer: { outputs: {} } }]) {
    switchCall(SaveImageFileByDataURL, failing);
    closeFeedback();
    await add(1);
    expect(feedbackMessage.value).toBeDefined();
  }
  expect(host.photos.value).toHaveLength(1);
  expect(host.isUploading.value).toBe(false);
});

test('a photo that fails after the customer has left is only reported beside the text', async () => {
  const { host, strip } = await pick(2);
  switchCall(SaveImageFileByDataURL, { status: 500 });
  strip.startUploading();
  const adding = strip.UploadFile('3.jpg', 6, picture);
  // The strip goes while the upload is under way. Its error then skips the feedback message and
  // reaches only the host, which sets `areMissing`.
  strip[Symbol.dispose]();
  await adding;
  strip.endUploading();
  expect([host.areMissing.value, feedbackMessage.value]).toEqual([true, undefined]);
  // A new strip on the same host, as after a return; clearing the photos also takes back the note
  // about missing ones.
  await new AttachmentStrip(host.photos, host.events).ClearAllOnClick();
  expect(host.areMissing.value).toBe(false);
});

test('a photo counts as missing when the session ended during its upload', async () => {
  const { host, strip } = await pick(0);
  switchCall(SaveImageFileByDataURL, { status: 401 });
  strip.startUploading();
  // An ended session is not swallowed like a failed call: the strip tells the host first, then
  // throws the failure on.
  await expect(strip.UploadFile('1.jpg', 6, picture)).rejects.toThrow();
  strip.endUploading();
  expect(host.areMissing.value).toBe(true);
});

test('photos disappear when the back end has deleted them, and make room for others', async () => {
  const { host, strip, add } = await pick(3);
  const GenericResponse = GenericResponseRec({ HasError: true });
  deliver(DeleteImageFile, { GenericResponse });
  await forShopper(() => strip.DeleteFileOnClick(2));
  expect(idsOf(host.photos.value)).toEqual([1, 2, 3]);
  expect(feedbackMessage.value?.text).toContain('Nie udało się usunąć');

  switchCall(DeleteImageFile, { isLost: true });
  await Promise.all([strip.DeleteFileOnClick(2), strip.DeleteFileOnClick(2)]);
  switchCall(DeleteImageFile);
  // There were three taps by now, one refused and two at once, but only two calls.
  expect(journal(DeleteImageFile)).toHaveLength(2);
  expect(idsOf(host.photos.value)).toEqual([1, 3]);

  // A photo that is added meanwhile stays.
  await Promise.all([strip.ClearAllOnClick(), add(1)]);
  // The request names the photos present when clearing began, so photo 4 is not among them.
  expect(journal(DeleteMultipleImageFiles)[0]?.request).toMatchObject({ inputs: { FileIdsList: [1, 3] } });
  expect(idsOf(host.photos.value)).toEqual([4]);
  // One photo is left, so two more fit within the limit of three.
  await add(2);
  expect(host.photos.value).toHaveLength(3);
});
