let typed = '';

/** Hands the code to the screen that sends it. In an address it would stay in the browser's history. */
export function handOverCode(code: string): void {
  typed = code;
}

/** Gives the code once, so that it cannot be sent a second time. */
export function takeCode(): string {
  const code = typed;
  typed = '';
  return code;
}
