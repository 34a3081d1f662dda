interface Store {
  City: string;
  Street: string;
}

/** "Warszawa, Polna 1"; empty for no store. */
export const storeName = ({ City, Street }: Store): string => [City, Street].filter(Boolean).join(', ');
