/** For whoever looks into the console of a phone that gets no messages. */
export const say = (...lines: string[]) => console.debug(lines.join('\n'));

export const outcome = (failure: string) => [`Success: ${!failure}`, `Error: ${failure}`];
