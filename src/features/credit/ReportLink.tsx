import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { ListRow, type ListRowProps } from "@/ui/views/ListRow";

/** A row that opens a part of a report: a section, or an account. */
export const ReportLink = (props: ListRowProps) => <ListRow {...useStyles(reportLinkStyle)} {...props} />;

const reportLinkStyle = ({ scaleY, scaleFont }: OrientationContextProperties) => ({
  titleStyle: { fontSize: scaleFont(18), marginVertical: scaleY(5) },
});
