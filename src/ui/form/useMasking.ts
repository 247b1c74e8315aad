/*
 * Gives components the masking functions, as the same object each time.
 */
import { getMaskEmail, getMaskedValue, getMaskUsername } from "@/utils/masks";

const masking = { getMaskedValue, getMaskEmail, getMaskUsername };

export const useMasking = () => masking;
