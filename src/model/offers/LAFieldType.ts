/** The texts of the loyalty action that the app asks for one by one. */
export const LAFieldType = { Page_Title: 'Page_Title' } as const;
