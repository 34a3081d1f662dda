/** Which product is to be priced, and where. */
export interface Question {
  ScanedCode: string;
  TypeEan: boolean;
  /** Empty for the customer's own store, or without one for the nearest. */
  StoreCode: string;
  IsInStore: boolean;
}
