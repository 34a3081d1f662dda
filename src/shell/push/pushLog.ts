/** For finding out in a phone's console why it gets no messages. */
export const log = (...lines: string[]) => console.debug(lines.join('\n'));

export const outcome = (failure: string) => [`Success: ${!failure}`, `Error: ${failure}`];
