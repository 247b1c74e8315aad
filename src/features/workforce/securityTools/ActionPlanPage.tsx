import { useEffect, useState } from "react";
import { FlatList } from "react-native";
import { BaseContainer } from "@/features/page/BaseContainer";
import { SectionTitle } from "@/features/workforce/SectionTitle";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { MessageConstants } from "@/i18n/MessageConstants";
import { inBackground } from "@/screen/inBackground";
import { AccountStore } from "@/stores/AccountStore";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";

function useBusinessName() {
  const [name, setName] = useState("");
  useEffect(() => {
    inBackground(async () => {
      const account = await AccountStore.accountInfo.get();
      setName(account?._unifiedAccountInfo?._businessInformation?.businessName ?? "");
    });
  }, []);
  return name;
}

export function ActionPlanPage({ route }: PageProps<"SelfAssessmentActionPlan">) {
  const styles = useStyles(workforceStyles);
  const businessName = useBusinessName();
  const { customizedActionPlanFor, rightTrack } = MessageConstants.securityTools;
  return (
    <BaseContainer finishedLoading>
      <FlatList
        data={route.params.actionPlan}
        keyExtractor={(_entry, index) => `${index}`}
        renderItem={({ item }) => (
          <Card accessible testID="plan_entry" containerStyle={styles.lines}>
            <Text semiBold style={styles.body}>
              {item.title}
            </Text>
            <Text style={styles.body}>{item.text}</Text>
          </Card>
        )}
        contentContainerStyle={styles.spacedPage}
        ListHeaderComponent={<SectionTitle>{`${customizedActionPlanFor} ${businessName}`}</SectionTitle>}
        ListEmptyComponent={
          <Text semiBold style={[styles.notice, styles.body, styles.centred]}>
            {rightTrack}
          </Text>
        }
      />
    </BaseContainer>
  );
}
