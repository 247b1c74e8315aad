/*
 * Builds the breach questions as four titled sections, each with its own accordion rows. A section
 * takes pairs of question and answer and hands them to accordionEntries, which turns them into
 * rows that start closed.
 */
import { accordionEntries } from "./accordionEntries";
import { localisedTable } from "./localisedTable";
import { MessageConstants } from "./MessageConstants";

/**
 * Row ids start at 0 again in each section: the third question of section "0" and the third of
 * section "2" both get id 2. To tell rows apart across sections, combine the section's key with
 * the id.
 */
const section = (key: string, title: string, questions: [question: string, answer: string][]) => ({
  key,
  title,
  data: accordionEntries(questions),
});

/**
 * Derived from the function, so the type follows when a section gains a field.
 */
export type FAQSection = ReturnType<typeof section>;

export const BreachFAQData = localisedTable(() => {
  const { IDSafetyScore, actionPlan, breachExposures, protectingMyData } = MessageConstants.Breach.breachFAQ;
  const breachFAQDataArray = [
    section("0", MessageConstants.Breach.idSafetyScore, [
      [IDSafetyScore.howImproveScoreKey, IDSafetyScore.howImproveScoreValue],
      [IDSafetyScore.whatFactorsAffectScoreKey, IDSafetyScore.whatFactorsAffectScoreValue],
      [IDSafetyScore.ifIDSafetyScoreKey, IDSafetyScore.ifIDSafetyScoreValue],
    ]),
    section("1", MessageConstants.Common.actionPlan, [
      [actionPlan.howOpenActionsGeneratedKey, actionPlan.howOpenActionsGeneratedValue],
      [actionPlan.whyShouldCompleteActionsKey, actionPlan.whyShouldCompleteActionsValue],
    ]),
    section("2", breachExposures.title, [
      [breachExposures.whatDarkWebKey, breachExposures.whatDarkWebValue],
      [breachExposures.whatIsBreachKey, breachExposures.whatIsBreachValue],
      [breachExposures.howExposureRadarDetectBreachesKey, breachExposures.howExposureRadarDetectBreachesValue],
      [breachExposures.areYouShowingBreachesExposedKey, breachExposures.areYouShowingBreachesExposedValue],
    ]),
    section("3", protectingMyData.title, [[protectingMyData.whatPIIKey, protectingMyData.whatPIIValue]]),
  ];
  return { breachFAQDataArray };
});
