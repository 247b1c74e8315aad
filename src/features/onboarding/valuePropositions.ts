import { MessageConstants } from "@/i18n/MessageConstants";
import { onboardingAnimations } from "@/ui/icons/onboardingAnimations";

let built: ReturnType<typeof buildValuePropositions> | undefined;

/** The cards of the landing page. Their texts are taken once, before any language has been chosen. */
export function valuePropositions() {
  built ??= buildValuePropositions();
  return built;
}

function buildValuePropositions() {
  const { values } = MessageConstants.Landing;
  return [
    { key: 0, imageString: onboardingAnimations.restorationJson, title: values[0].title, text: values[0].body },
    { key: 1, imageString: onboardingAnimations.monitorAlertJson, title: values[1].title, text: values[1].body },
    { key: 2, imageString: onboardingAnimations.phone, title: values[2].title, text: values[2].body },
  ] as const;
}
