import { nativeModule } from "./nativeModule";

/** What the scanner read; a value that it couldn't read is missing. */
export interface ScannedCard {
  cardholderName?: string;
  /** The brand, such as "VISA". */
  cardType?: string;
  cardNumber?: string;
  expiryMonth?: number;
  expiryYear?: number;
  cvv?: string;
}

export interface CardScanner {
  /** Fails when the user closes the scanner. */
  scan(): Promise<ScannedCard>;
}

export const cardScanner: CardScanner = {
  scan: async () => nativeModule<CardScanner>("CardScanner").scan(),
};
