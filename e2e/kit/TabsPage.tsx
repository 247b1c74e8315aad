/*
 * Shows the tab view three times: with four tabs whose active index this page holds, and as credit
 * tabs with two and with one, which get no index from here.
 */
import { useState } from "react";
import { Container } from "@/ui/base/Container";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { CustomTabView } from "@/ui/views/CustomTabView";

/**
 * One text serves as key, label and test ID, so the texts must differ.
 */
const sceneRoute = ["Overview", "Documents and images", "Passwords", "Lost wallet"].map((value) => ({
  key: value,
  value,
  tabTestID: value,
  routeValue: () => <Text center>{`Shows: ${value}`}</Text>,
}));

export function TabsPage() {
  // Counted from 0, so "Documents and images" is active first.
  const [index, setIndex] = useState(1);
  return (
    <Container screenBackground>
      <View override enforceChildProperties viewStyle={{ flex: 1 }}>
        <CustomTabView
          sceneRoute={sceneRoute}
          activeIndex={index}
          onIndexChange={setIndex}
          maxFontSizeMultiplier={1.2}
        />
        <CustomTabView sceneRoute={sceneRoute.slice(0, 2)} isCreditTab />
        <CustomTabView sceneRoute={sceneRoute.slice(0, 1)} isCreditTab />
      </View>
    </Container>
  );
}
