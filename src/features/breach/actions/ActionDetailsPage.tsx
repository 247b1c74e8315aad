import { ScrollView } from "react-native";
import { BaseContainer } from "@/features/page/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { Loader } from "@/ui/dialogs/Loader";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { actionDetailsStyles } from "./actionDetailsStyles";
import { convertLink } from "./convertLink";
import { useActionDetailsLogic } from "./useActionDetailsLogic";

export function ActionDetailsPage(props: PageProps<"ActionDetails">) {
  const styles = useStyles(actionDetailsStyles);
  const { selectedAction, breachDetailsState: state, completeAction } = useActionDetailsLogic(props);
  const { Breach } = MessageConstants;
  const { name, content } = selectedAction;
  const resources = content?.additionalResource?.filter(Boolean).map(convertLink) ?? [];
  return (
    <BaseContainer finishedLoading>
      <ScrollView contentContainerStyle={styles.container}>
        {content ? (
          <>
            <Text bold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
              {name}
            </Text>
            <Passage label={Breach.actionWhat} texts={[content.description]} />
            <Passage label={Breach.actionHow} texts={[content.takeAction]} />
            <Button
              buttonPrimary
              noExternalMargin
              title={Breach.completeButtonText}
              titleStyle={styles.buttonText}
              containerStyle={styles.button}
              onPress={completeAction}
            />
            {resources.length > 0 && <ListViewItemSeparator />}
            <Passage label={Breach.additionalResources} texts={resources} />
          </>
        ) : (
          <EmptyViewWithTitle title={Breach.emptyBreachDetails} />
        )}
      </ScrollView>
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}

/** HTML texts under their label. Without a text the label is left out too. */
function Passage({ label, texts }: { label: string; texts: (string | undefined)[] }) {
  const styles = useStyles(actionDetailsStyles);
  if (!texts.some(Boolean)) return null;
  return (
    <>
      <Text bold style={styles.label}>
        {label}
      </Text>
      {texts.map((text = "", position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two texts may be alike, and the list never changes
        <HtmlTheme key={position} regularFont source={text} style={styles.htmlStyle} />
      ))}
    </>
  );
}
