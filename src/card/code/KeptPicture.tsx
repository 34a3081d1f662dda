import '../card.css';

/**
 * The stored picture of the code, in the size in which it was drawn: in any other its edges would be blurred. It may be
 * WebP as well, since browsers recognise the format by the content.
 */
export const KeptPicture = ({ picture }: { picture: string }) => (
  <img srcset={`data:image/png;base64,${picture} ${devicePixelRatio}x`} alt="" decoding="sync" />
);
