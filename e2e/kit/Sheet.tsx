import type { PropsWithChildren } from "react";
import { ScrollView, View } from "react-native";
import { Container } from "@/ui/base/Container";
import { Text } from "@/ui/base/Text";

/** A page of samples on the app's screen background. */
export const Sheet = ({ children }: PropsWithChildren) => (
  <Container screenBackground>
    <ScrollView contentContainerStyle={{ padding: 16, gap: 20 }}>{children}</ScrollView>
  </Container>
);

/** Samples of one kind under a name. */
export const Samples = ({ name, children }: PropsWithChildren<{ name: string }>) => (
  <View style={{ gap: 8 }}>
    <Text override subTabTitle style={{ fontSize: 12 }}>
      {name}
    </Text>
    {children}
  </View>
);
