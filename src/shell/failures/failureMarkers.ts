/** How the back end marks its texts about the outside customer system and the captcha check. */
export const failureMarkers = { customerSystem: '[FCERR]', captcha: '[RC]' } as const;

/** The number of the customer system's failure, such as "E-1042": customer service asks for it. */
export const codeOf = (text: string) =>
  text.split(failureMarkers.customerSystem)[1]?.match(/[A-Z]*-?\d+/)?.[0];

export const isMarked = (text: string) =>
  Object.values(failureMarkers).some((marker) => text.includes(marker));
