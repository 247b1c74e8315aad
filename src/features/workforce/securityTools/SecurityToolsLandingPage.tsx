import { ScrollView, View } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { SectionTitle } from "@/features/workforce/SectionTitle";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { RatingLine } from "./RatingLine";
import { readRating } from "./ratings";
import { readinessKit } from "./readinessKit";
import { useSecurityToolsLogic } from "./useSecurityToolsLogic";

const profileTitles = [
  ["industry", "industry"],
  ["location", "location"],
  ["employees", "employee"],
  ["interactions", "interaction"],
] as const;

export function SecurityToolsLandingPage(props: PageProps<"SecurityToolsLanding">) {
  const styles = useStyles(workforceStyles);
  const { securityToolsState: state, ...logic } = useSecurityToolsLogic(props);
  const texts = MessageConstants.securityTools;
  const { rating } = state.selfAssessment;
  const { profile } = state.whiteHawk;
  return (
    <LoadedPage state={state} onRetry={logic.initialLoad}>
      <ScrollView contentContainerStyle={styles.spacedPage}>
        <Card containerStyle={styles.lines}>
          <SectionTitle>{texts.selfAssessment}</SectionTitle>
          <Text style={styles.body}>{rating ? texts.yourOverallScoreIs : texts.firstStepInPlanning}</Text>
          {rating ? (
            <View>
              <RatingLine {...readRating(rating)} isOwn />
              <ToolLink
                title={texts.whatDoesMyRatingMean}
                hint={AccessibilityConstants.Common.doubleTapToViewTextHint}
                onPress={logic.handleRatingDetailsTap}
              />
              <ToolLink title={texts.viewActionPlan} onPress={logic.handleActionPlanTap} />
              <ToolLink title={texts.retakeSelfAssessment} onPress={logic.handleSelfAssessmentTap} />
            </View>
          ) : (
            <ToolLink title={texts.takeSelfAssessment} onPress={logic.handleSelfAssessmentTap} />
          )}
        </Card>
        <Card containerStyle={styles.lines}>
          <SectionTitle>{texts.cyberRiskProfileAssessment}</SectionTitle>
          {profile ? (
            profileTitles.map(([field, title]) => (
              <Text key={field} style={styles.body}>
                {texts[title]}
                <Text semiBold>{profile[field]}</Text>
              </Text>
            ))
          ) : (
            <Text style={styles.body}>{texts.topVulnerabilities}</Text>
          )}
          <ToolLink
            title={profile ? texts.retakeAssessment : texts.takeAssessment}
            onPress={logic.handleWhiteHawkTap}
          />
        </Card>
        <Card containerStyle={styles.lines}>
          <SectionTitle>{texts.breachReadinessKit}</SectionTitle>
          <Text style={styles.body}>{texts.breachReadinessKitDesc}</Text>
          <View>
            {readinessKit.map((entry) => (
              <ToolLink key={entry.link} title={texts[entry.title]} onPress={() => logic.handleKitTap(entry)} />
            ))}
          </View>
        </Card>
      </ScrollView>
    </LoadedPage>
  );
}

function ToolLink({ title, hint, onPress }: { title: string; hint?: string; onPress: () => void }) {
  const words = title.replace(/\s*>$/, ""); // a screen reader would say "greater than"
  const spokenHint = (hint ?? AccessibilityConstants.Common.doubleTapToTextHint) + words;
  return (
    <TextLink
      bold
      align="left"
      title={title}
      accessibilityLabel={words}
      accessibilityHint={spokenHint}
      onPress={onPress}
    />
  );
}
