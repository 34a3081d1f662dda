/*
 * Takes in, deletes and hands out the photos of complaints and messages. An upload stores a photo
 * under its customer and returns the id, which the phone later sends along with a ticket or
 * message. Reading goes the other way: `photosWith` finds the message, and its ids lead to the
 * photos.
 */
import {
  DeleteImageFile,
  DeleteMultipleImageFiles,
  GetImages_CommentId,
  GetImages_Ticket,
  SaveImageFileByDataURL,
} from '../../src/service/photos/photoCalls.ts';
import { CCIG_ImagesRec, FileWithIdRec, GenericResponseRec } from '../../src/service/photos/photoRecords.ts';
import { answer } from '../answer.ts';
import { type Customer, customerOf } from '../customers/customers.ts';
import type { Both } from '../inLanguage.ts';
import type { Session } from '../sessions.ts';
import { deletePhotos, type Photo, photosOf, savePhoto } from './photos.ts';
import type { Message } from './Ticket.ts';
import { tell } from './tell.ts';
import { ticketsOf } from './tickets.ts';

/**
 * Photos are kept as Base64 text, since the memory is written as JSON, and become bytes only here.
 */
const contentOf = ({ content }: Photo) => new Uint8Array(Buffer.from(content, 'base64'));

const noPhoto: Both = ['Tego zdjęcia nie możemy przyjąć.', 'We cannot accept this photo.'];
const refuse = (customer: Customer) => ({
  GenericResponse: GenericResponseRec({ HasError: true, ErrorMessage: tell(customer, noPhoto) }),
});

answer(SaveImageFileByDataURL, ({ DataURL, FileName }, session) => {
  const customer = customerOf(session);
  // Undefined for anything but a JPEG or PNG data URL of at most 5 MiB. Nothing is stored then,
  // and the customer gets a translated error instead of an id.
  const photo = savePhoto(customer.id, FileName, DataURL);
  if (!photo) return refuse(customer);
  return { FileId: photo.id, FileBinary: contentOf(photo), GenericResponse: GenericResponseRec() };
});

function remove(ids: readonly number[], session: Session) {
  deletePhotos(customerOf(session).id, ids);
  return {};
}

answer(DeleteImageFile, ({ Id }, session) => remove([Id], session));
answer(DeleteMultipleImageFiles, ({ FileIdsList }, session) => remove(FileIdsList, session));

/** The photos of the first of the customer's messages for which `isMeant` is true. */
function photosWith(session: Session, isMeant: (message: Message, ticketId: number) => boolean): Photo[] {
  const customer = customerOf(session);
  const found = ticketsOf(customer).flatMap(({ id, messages }) =>
    messages.filter((message) => isMeant(message, id)),
  );
  // Without a matching message the list is empty. Photos deleted since then are left out too, so
  // there may be fewer than the message has ids.
  return photosOf(customer.id, found[0]?.photos ?? []);
}

answer(GetImages_Ticket, ({ ticket_Id }, session) => {
  // Every message of the ticket matches, and the first one is taken, so these are the photos of
  // the complaint itself.
  const photos = photosWith(session, (_, ticketId) => ticketId === ticket_Id);
  // Each photo fills two numbered fields, counted from 1: the second one becomes
  // `attachment2_Binary` and `attachment2_fileName`. The pairs are then merged into one record.
  const places = photos.map((photo, at) => ({
    [`attachment${at + 1}_Binary`]: contentOf(photo),
    [`attachment${at + 1}_fileName`]: photo.name,
  }));
  return { CCIG_Images: CCIG_ImagesRec(Object.assign({}, ...places)) };
});

answer(GetImages_CommentId, ({ TicketCommentsId, IsClient }, session) => ({
  Response: photosWith(session, ({ id, isClient }) => id === TicketCommentsId && isClient === IsClient).map(
    (photo) =>
      FileWithIdRec({
        FileId: photo.id,
        FileName: photo.name,
        MimeType: photo.type,
        FileSize: contentOf(photo).length,
        BinaryFile: contentOf(photo),
      }),
  ),
}));
