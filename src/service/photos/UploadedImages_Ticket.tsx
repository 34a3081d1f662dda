/*
 * Gives FetchedImages a loader for a ticket's three attachment places, with the ticket's id as its
 * input.
 */
import { FetchedImages } from './FetchedImages.tsx';
import { GetImages_Ticket } from './photoCalls.ts';

/** The photos that came with a ticket. */
export function UploadedImages_Ticket({ ticket_Id }: { ticket_Id: number }) {
  const GetImages = async () => {
    const { CCIG_Images } = await GetImages_Ticket({ ticket_Id });
    const places = [
      CCIG_Images.attachment1_Binary,
      CCIG_Images.attachment2_Binary,
      CCIG_Images.attachment3_Binary,
    ];
    // With only the first and third filled, two photos remain, in that order.
    return places.filter((content) => content.length);
  };
  return <FetchedImages GetImages={GetImages} inputs={[ticket_Id]} />;
}
