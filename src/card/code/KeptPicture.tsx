import '../card.css';

/**
 * The picture that was kept of the code, on as many pixels of the display as it was drawn with: only so are its edges
 * sharp. Whatever its kind is called here, browsers look at the picture itself.
 */
export const KeptPicture = ({ picture }: { picture: string }) => (
  <img srcset={`data:image/png;base64,${picture} ${devicePixelRatio}x`} alt="" decoding="sync" />
);
