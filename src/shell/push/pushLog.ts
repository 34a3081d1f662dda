/** For whoever looks into the console of a phone that gets no messages. */
export const log = (...lines: string[]) => console.debug(lines.join('\n'));

export const outcome = (failure: string) => [`Success: ${!failure}`, `Error: ${failure}`];
