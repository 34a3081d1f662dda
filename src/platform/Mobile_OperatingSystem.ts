/** The systems of phones, as the phone's facts and the back end's records name them. */
export const Mobile_OperatingSystem = {
  Android: 'Android',
  Windows: 'Windows',
  iOS: 'iOS',
  Other: 'Other',
} as const;
export type Mobile_OperatingSystem = (typeof Mobile_OperatingSystem)[keyof typeof Mobile_OperatingSystem];
