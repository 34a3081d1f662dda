/** The title of a household block. */
export const Header = ({ Text, isTextCenter = false }: { Text: string; isTextCenter?: boolean }) => (
  <h2 style={isTextCenter ? { textAlign: 'center' } : undefined}>{Text}</h2>
);
