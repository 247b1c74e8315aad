import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import type { CommunicationOption } from "@/api/MfaApi";
import { AnalyticsCategories } from "@/api/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/api/tables/AnalyticsEvents";
import { CrashContexts } from "@/api/tables/CrashContexts";
import { buttonTaps } from "@/app/screen/buttonTaps";
import { useScreenState } from "@/app/screen/useScreenState";
import { readDeliveryOption } from "./deliveryMethods";
import { sendCode } from "./sendCode";

const logTap = buttonTaps(AnalyticsCategories.Login);
const noOption: CommunicationOption = { methodType: "", recepientAddress: "" };

export interface MFASelectDeliveryMethodProps {
  navigation: NavigationProp<ParamListBase>;
  route: { params: { communicationList: CommunicationOption[]; isForcePasswordUpdate: boolean } };
}

export function useMFASelectDeliveryMethodLogic({ navigation, route }: MFASelectDeliveryMethodProps) {
  const { communicationList, isForcePasswordUpdate } = route.params;
  const { state, update, run } = useScreenState({ errorMessage: "", chosen: 0 });
  const showError = (errorMessage: string) => update({ errorMessage });

  const generateSendMFAAndNavigate = async () => {
    logTap(AnalyticsEvents.login.mfaSelectDeliveryContinue);
    const { preference, address, event } = readDeliveryOption(communicationList[state.chosen] ?? noOption);
    if (event) logTap(event);
    showError("");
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
    handleRadioButton: (index: string) => update({ chosen: Number(index) }),
    generateSendMFAAndNavigate,
  };
}
