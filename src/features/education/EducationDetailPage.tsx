import { View } from "react-native";
import { BaseContainer } from "@/features/page/BaseContainer";
import { WebView } from "@/platform/components/WebView";
import { Colors } from "@/tables/Colors";
import type { PageProps } from "@/tables/routes";
import { Loader } from "@/ui/dialogs/Loader";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { isWebAddress } from "@/utils/links";
import { useEducationDetailLogic } from "./useEducationDetailLogic";

export function EducationDetailPage({ route }: PageProps<"Detail">) {
  const styles = useStyles(educationDetailStyles);
  const { pageLoading, stopPageLoading } = useEducationDetailLogic();
  const { feedLink } = route.params;
  return (
    <BaseContainer finishedLoading hasError={!isWebAddress(feedLink)}>
      <View style={styles.container}>
        <WebView
          testID="article"
          source={{ uri: feedLink }}
          style={{ backgroundColor: pageLoading ? Colors.transparent : Colors.white }}
          onLoadEnd={stopPageLoading}
        />
      </View>
      <Loader loaderVisible={pageLoading} />
    </BaseContainer>
  );
}

const educationDetailStyles = ({ pageMargin, scaleY }: OrientationContextProperties) => ({
  container: { flex: 1, marginHorizontal: pageMargin, marginVertical: scaleY(15), paddingTop: scaleY(10) },
});
