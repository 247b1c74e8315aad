import { FlatList } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Container } from "@/ui/base/Container";
import { SafeArea } from "@/ui/base/SafeArea";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { alertDetailStyles } from "./alertDetailStyles";
import { KeyValueRow } from "./KeyValueBoxes";

/** Every field of one offender's record. */
export function SexOffenderAlertDetailPage({ route, navigation }: PageProps<"SexOffenderDetails">) {
  const styles = useStyles(alertDetailStyles);
  useHeader({ title: MessageConstants.Alerts.alertDetail, left: backArrow(() => navigation.goBack()) });
  return (
    <Container screenBackground>
      <SafeArea override style={styles.innerView}>
        <FlatList
          data={route.params.keyValueToRender}
          keyExtractor={(_row, index) => `${index}`}
          renderItem={({ item }) => <KeyValueRow row={item} />}
          contentContainerStyle={styles.record}
        />
      </SafeArea>
    </Container>
  );
}
