import { binary, boolean, longInteger, required, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** The result of a file service. A call that it refuses still succeeds, and says so here. */
export const GenericResponseRec = record('GenericResponseRec', { HasError: boolean(), ErrorMessage: text() });
export type GenericResponseRec = RecordOf<typeof GenericResponseRec>;

export const file = {
  FileName: required(text()),
  MimeType: required(text()),
  FileSize: required(longInteger()),
  BinaryFile: required(binary()),
};

export const FileWithIdRec = record('FileWithIdRec', { FileId: longInteger(), ...file });
export type FileWithIdRec = RecordOf<typeof FileWithIdRec>;

/** The photos of a ticket. A place that the ticket does not use is empty. */
export const CCIG_ImagesRec = record('CCIG_ImagesRec', {
  attachment1_Binary: binary(),
  attachment1_fileName: text(),
  attachment2_Binary: binary(),
  attachment2_fileName: text(),
  attachment3_Binary: binary(),
  attachment3_fileName: text(),
});
export type CCIG_ImagesRec = RecordOf<typeof CCIG_ImagesRec>;

/** A photo as the app shows it. */
export const TextBinaryDataLongIntegerLongIntegerRecord = record(
  'TextBinaryDataLongIntegerLongIntegerRecord',
  {
    Name: text(),
    Binary: binary(),
    /** The back end's id for it. */
    Id: longInteger(),
    Size: longInteger(),
  },
);
export type UploadedFile = RecordOf<typeof TextBinaryDataLongIntegerLongIntegerRecord>;
