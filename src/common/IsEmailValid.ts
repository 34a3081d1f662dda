const form = /^[^\s@]+@[^\s@.]+(?:\.[^\s@.]+)*\.[^\s@.]{2,}$/;

/** Whether a text has the form of an address. The empty one has not. */
export const IsEmailValid = (Email: string): boolean => form.test(Email);
