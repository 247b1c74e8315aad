import { getMaskEmail, getMaskedValue, getMaskUsername } from "@/app/utils/masks";

const masking = { getMaskedValue, getMaskEmail, getMaskUsername };

export const useMasking = () => masking;
