/** How the back end marks its texts about the outside customer system and the captcha check. */
export const markers = { customerSystem: '[FCERR]', captcha: '[RC]' } as const;

export const isMarked = (text: string) => Object.values(markers).some((marker) => text.includes(marker));
