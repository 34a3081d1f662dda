/** The sections of the main screen, as `ShowSectionNumber` names them. */
export const HomeSection = { Home: 1, Welcome: 2, KXCard: 3, Transaction: 4, More: 5 } as const;
export type HomeSection = (typeof HomeSection)[keyof typeof HomeSection];
