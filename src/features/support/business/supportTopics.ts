import { MessageConstants } from "@/i18n/MessageConstants";
import type { ClaimsContact } from "./useClaimsContact";

/** A row of an accordion. */
export interface SupportTopic {
  title: string;
  text: string;
  bullets?: string[];
}

type StepOneTexts = Record<"stepOne" | "stepOneText1" | "stepOneText2" | "stepOneText3", string>;

/** The row makes a link of the number that ends the text. */
const stepOneOf = (texts: StepOneTexts, { partnerName, phoneNumber }: ClaimsContact): SupportTopic => ({
  title: texts.stepOne,
  text: `${texts.stepOneText1} ${partnerName} ${texts.stepOneText2}${partnerName} ${texts.stepOneText3}${phoneNumber}`,
});

export function breachSupportTopics(contact: ClaimsContact): SupportTopic[] {
  const texts = MessageConstants.support.breachSupportTab;
  return [stepOneOf(texts, contact), { title: texts.stepTwo, text: texts.stepTwoText }];
}

export function incidentResponseTopics(contact: ClaimsContact): SupportTopic[] {
  const texts = MessageConstants.support.incidentResponseTab;
  return [
    stepOneOf(texts, contact),
    {
      title: texts.systemCompromiseResponseTitle,
      text: texts.systemCompromiseResponseText,
      bullets: ([1, 2, 3, 4] as const).map((point) => texts[`systemCompromiseResponseArray${point}`]),
    },
    {
      title: texts.ransomwareRecoveryTitle,
      text: texts.ransomwareRecoveryText,
      bullets: ([1, 2, 3, 4, 5, 6] as const).map((point) => texts[`ransomwareRecoveryArray${point}`]),
    },
    {
      title: texts.businessEmailCompromiseTitle,
      text: texts.businessEmailCompromiseText,
      bullets: ([1, 2, 3, 4] as const).map((point) => texts[`businessEmailCompromiseArray${point}`]),
    },
    {
      title: texts.dataMiningTitle,
      text: texts.dataMiningText,
      bullets: ([1, 2, 3] as const).map((point) => texts[`dataMiningArray${point}`]),
    },
  ];
}
