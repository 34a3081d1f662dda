const form = /^[a-z0-9._-]+@[a-z0-9.-]+\.[a-z]{2,4}$/i;

/** Whether it looks like an address. An empty one is none, which is for the caller to judge. */
export const IsEmailValid = (Email: string): boolean => form.test(Email);

/** What somebody types, without the characters that no address has here. */
export const cleanEmail = (typed: string): string => typed.replace(/[^a-z0-9@._-]/gi, '');
