/*
 * Offers the two masking functions of `./masks` as one object.
 */
import { getMaskedValue, transform } from "./masks";

export const VaultUtils = { getMaskedValue, transform };
