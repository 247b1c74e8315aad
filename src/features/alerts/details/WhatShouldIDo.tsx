import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { alertDetailStyles } from "./alertDetailStyles";
import type { AlertHelp, HelpLink } from "./alertHelp";
import { Section } from "./KeyValueBoxes";

export function WhatShouldIDo({ help, links }: { help: AlertHelp; links: Record<HelpLink, () => void> }) {
  const styles = useStyles(alertDetailStyles);
  return (
    <Section title={MessageConstants.Alerts.whatShouldIDo}>
      {"html" in help ? (
        <HtmlTheme source={help.html} style={styles.actionText} tagsStyles={styles.paragraphs} />
      ) : (
        <Text style={styles.actionText}>
          {help.runs.map((run, index) =>
            index % 2 === 0 ? (
              run
            ) : (
              <Text
                key={run}
                link
                accessibilityRole={AppAccessibilityRole.link}
                accessibilityHint={`${AccessibilityConstants.Common.doubleTapToOpenTextHint} ${run}`}
                style={styles.linkText}
                onPress={() => links[help.link]()}
              >
                {run}
              </Text>
            ),
          )}
        </Text>
      )}
    </Section>
  );
}
