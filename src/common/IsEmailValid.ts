const form = /^[^\s@]+@[^\s@.]+(?:\.[^\s@.]+)*\.[^\s@.]{2,}$/;

/** Whether it looks like an address. An empty one is none, which is for the caller to judge. */
export const IsEmailValid = (Email: string): boolean => form.test(Email);
