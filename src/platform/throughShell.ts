/**
 * Where a packaged app finds a picture of the developer's machine: its shell fetches it. The page itself asks no
 * server without a certificate.
 */
export const throughShell = (address: string) => `/_capacitor_http_interceptor_?u=${address}`;
