/*
 * Holds the choice of a delivery method and carries out the page's one action: have a code sent,
 * then open the page that takes it. `chosen` is an index into the route's `communicationList`, and
 * the radio entries are made from the same list, so their order must stay the same.
 */
import type { CommunicationOption } from "@/api/MfaApi";
import { buttonTaps } from "@/screen/buttonTaps";
import { useScreenState } from "@/screen/useScreenState";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { readDeliveryOption } from "./deliveryMethods";
import { sendCode } from "./sendCode";

const logTap = buttonTaps(AnalyticsCategories.Login);
/**
 * Used where the list has no entry at the chosen index: the request still goes out, as one for
 * e-mail with preference 0.
 */
const noOption: CommunicationOption = { methodType: "", recepientAddress: "" };

export function useMFASelectDeliveryMethodLogic({ navigation, route }: PageProps<"MFASelectDeliveryMethod">) {
  const { communicationList, isForcePasswordUpdate } = route.params;
  const { state, update, run } = useScreenState({ errorMessage: "", chosen: 0 });
  const showError = (errorMessage: string) => update({ errorMessage });

  const generateSendMFAAndNavigate = async () => {
    logTap(AnalyticsEvents.login.mfaSelectDeliveryContinue);
    const { preference, address, event } = readDeliveryOption(communicationList[state.chosen] ?? noOption);
    if (event) logTap(event);
    showError("");
    // `sendCode` throws unless the back end reports success, so the next page opens only for a
    // code that was sent. Otherwise `run` hands the message to `showError` and the user stays
    // here.
    const step = async () => {
      await sendCode(preference);
      navigation.navigate("VerifyMFACode", {
        preference,
        deliveryMethodValue: address,
        fromCommunicationOptions: true,
        isForcePasswordUpdate,
      });
    };
    await run(CrashContexts.login.commOptions, step, showError);
  };

  return {
    codeDeliveryState: state,
    // A radio group knows its entries by texts.
    communicationData: communicationList.map(readDeliveryOption).map(({ label, address }, index) => ({
      label: `${label}:${address}`,
      value: `${index}`,
    })),
    // Reverses the index text made above: "1" becomes 1, the second option.
    handleRadioButton: (index: string) => update({ chosen: Number(index) }),
    generateSendMFAAndNavigate,
  };
}
