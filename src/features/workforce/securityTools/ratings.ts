import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";

/** The best first. */
export const ratings = ["aboveStandard", "industryStandard", "belowStandard", "initial", "atRisk"] as const;

export interface ShownRating {
  name: string;
  stars?: number;
}

export const describeRating = (rating: (typeof ratings)[number]): ShownRating => ({
  name: MessageConstants.securityTools.rating[rating],
  stars: AppConstants.securityTools.ratingStarCount[rating],
});

/** A rating that isn't known shows as it was sent, without stars. */
export function readRating(sent: string): ShownRating {
  const { assessmentReviewRating } = AppConstants.securityTools;
  const rating = ratings.find((known) => assessmentReviewRating[known] === sent.trim().toLowerCase());
  return rating ? describeRating(rating) : { name: sent };
}
