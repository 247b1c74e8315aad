import { RegistrationApi } from "@/api/RegistrationApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { progressOf } from "./progressOf";
import { Uncertain } from "./Refusal";

/**
 * For a request behind a loader that changes nothing, or nothing that a second one would spoil. The back end may take its
 * time; a network that has gone silent is told within ten seconds, and the answer is dropped.
 */
export async function whileAnswered<Answer>(request: Promise<Answer>) {
  for (;;) {
    const progress = await progressOf(request, RegistrationApi.askForSignOfLife);
    if (progress === "ended") return request;
    if (progress === "silent") throw new Uncertain(MessageConstants.Common.noInternet);
  }
}
