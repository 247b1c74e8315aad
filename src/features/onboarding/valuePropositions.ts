import { MessageConstants } from "@/i18n/MessageConstants";

let built: ReturnType<typeof buildValuePropositions> | undefined;
export type AnimationName = ReturnType<typeof buildValuePropositions>[number]["imageString"];

/** The cards of the landing page. Their texts are taken once, before any language has been chosen. */
export function valuePropositions() {
  built ??= buildValuePropositions();
  return built;
}

function buildValuePropositions() {
  const { values } = MessageConstants.Landing;
  return [
    { key: 0, imageString: "restorationJson", title: values[0].title, text: values[0].body },
    { key: 1, imageString: "monitorAlertJson", title: values[1].title, text: values[1].body },
    { key: 2, imageString: "phone", title: values[2].title, text: values[2].body },
  ] as const;
}
