import { ScrollView } from "react-native";
import { BaseContainer } from "@/features/page/BaseContainer";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { RatingLine } from "./RatingLine";
import { describeRating, ratings } from "./ratings";

export function RatingDetailsPage() {
  const styles = useStyles(workforceStyles);
  return (
    <BaseContainer finishedLoading>
      <ScrollView contentContainerStyle={styles.spacedPage}>
        {ratings.map((rating) => (
          <Card key={rating} testID="rating_details" containerStyle={styles.block}>
            <RatingLine {...describeRating(rating)} />
            <Text style={styles.body}>{MessageConstants.securityTools.ratingDetails[rating]}</Text>
          </Card>
        ))}
      </ScrollView>
    </BaseContainer>
  );
}
