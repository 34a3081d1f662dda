/** Which product is to be priced, and where. */
export interface Question {
  ScanedCode: string;
  TypeEan: boolean;
  StoreCode: string;
  IsInStore: boolean;
}
