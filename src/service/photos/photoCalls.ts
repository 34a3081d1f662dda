import { serverCall } from '../../runtime/calls/serverCall.ts';
import { binary, boolean, list, longInteger, text } from '../../runtime/values/fields.ts';
import { CCIG_ImagesRec, FileWithIdRec, GenericResponseRec } from './photoRecords.ts';

const flow = 'VQM_BOK_MCW/Form';

export const SaveImageFileByDataURL = serverCall(
  `${flow}/MultipleImagesUpload/ServiceAPISaveImageFileByDataURL`,
  {
    inputs: { DataURL: text(), FileName: text(), FileSize: longInteger() },
    outputs: { FileId: longInteger(), FileBinary: binary(), GenericResponse: GenericResponseRec },
  },
);

/** Succeeds also when the file is gone already: the answer to an earlier attempt may have got lost. */
export const DeleteImageFile = serverCall(`${flow}/MultipleImagesUpload/ServiceAPIDeleteImageFile`, {
  inputs: { Id: longInteger() },
  outputs: { GenericResponse: GenericResponseRec },
});

/** The same for several. */
export const DeleteMultipleImageFiles = serverCall(
  `${flow}/MultipleImagesUpload/ServiceAPIDeleteMultipleImageFiles`,
  {
    inputs: { FileIdsList: list(longInteger()) },
    outputs: { GenericResponse: GenericResponseRec },
  },
);

/** The photos that came with a ticket. */
export const GetImages_Ticket = serverCall(`${flow}/UploadedImages_Ticket/DataActionGetImages`, {
  variables: { ticket_Id: longInteger() },
  outputs: { CCIG_Images: CCIG_ImagesRec },
});

/** The photos of one later message. */
export const GetImages_CommentId = serverCall(`${flow}/UploadedImages_CommentId/DataActionGetImages`, {
  variables: { TicketCommentsId: longInteger(), IsClient: boolean() },
  outputs: { Response: list(FileWithIdRec) },
});
