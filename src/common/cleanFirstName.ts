const others = /[^a-zçãáàõóñłżźąęśćń]/gi;

/** A first name as the customer system takes it: letters only, and of those with marks only these. */
export const cleanFirstName = (typed: string): string => typed.replace(others, '');
