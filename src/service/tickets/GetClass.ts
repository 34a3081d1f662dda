const classes: Record<string, string> = {
  new: 'blue',
  'in progress': 'yellow-full',
  answered: 'blue-full',
  closed: 'green',
  rejected: 'red',
};

/** The look of a status's badge, by the status's English text. */
export const GetClass = (En_Status: string): string => classes[En_Status.trim().toLowerCase()] ?? 'blue';
