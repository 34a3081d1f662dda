/*
 * Loads the photos of one message and passes their bytes to `FetchedImages`, which shows them.
 */
import { FetchedImages } from './FetchedImages.tsx';
import { GetImages_CommentId } from './photoCalls.ts';

interface UploadedImages_CommentIdProps {
  TicketCommentsId: number;
  /** The customer wrote the message. */
  IsClient: boolean;
}

/** The photos of one later message. */
export function UploadedImages_CommentId({ TicketCommentsId, IsClient }: UploadedImages_CommentIdProps) {
  const GetImages = async () => {
    const { Response } = await GetImages_CommentId({ TicketCommentsId, IsClient });
    return Response.map(({ BinaryFile }) => BinaryFile);
  };
  // `GetImages` is a new function at each render, so the values it reads are listed to tell when
  // to load again.
  return <FetchedImages GetImages={GetImages} inputs={[TicketCommentsId, IsClient]} />;
}
