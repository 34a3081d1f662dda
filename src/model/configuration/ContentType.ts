/** What the address of a tutorial's page leads to. An animation is a picture that moves by itself. */
export const ContentType = { Picture: 1, Animation: 2, Video: 3 } as const;
export type ContentType = (typeof ContentType)[keyof typeof ContentType];
