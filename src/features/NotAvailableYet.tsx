import { type PropsWithChildren, useContext } from "react";
import { AppConstants } from "@/config/AppConstants";
import { BaseContainer } from "@/features/signin/wrapper/BaseContainer";
import { I18nService } from "@/i18n/I18nService";
import { useLanguage } from "@/screen/useLanguage";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { OrientationContext } from "@/ui/theme/OrientationContext";

const centred = { flex: 1, justifyContent: "center", alignItems: "center", padding: 30 } as const;

/** Fills the routes whose feature is still being built. It goes with the last of them, and its two texts with it. */
export function NotAvailableYet({ children }: PropsWithChildren) {
  useLanguage();
  const { scaleFont } = useContext(OrientationContext);
  const isFrench = I18nService.getSelectedRegion() === "fr_CA";
  return (
    <BaseContainer finishedLoading>
      <View screenBackground override viewStyle={centred}>
        <Text
          sectionTitle
          style={{ fontSize: scaleFont(14), textAlign: "center" }}
          maxFontSizeMultiplier={AppConstants.maxFontSizeMultiplier.larger}
        >
          {isFrench ? "Cette section n’est pas encore offerte." : "This part isn’t available yet."}
        </Text>
        {children}
      </View>
    </BaseContainer>
  );
}
