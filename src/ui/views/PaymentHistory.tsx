/*
 * Lays out a payment history as a grid under a legend. The flat list of marks is cut into rows of
 * `columns` cells, and a cell shows either its text or the image that markOf chooses for its
 * status. An empty list gives a message in place of both grid and legend. The legend names the
 * same four images as markOf, so a change to one of them has to be made in the other too.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { Images } from "@/tables/Images";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { Image } from "@/ui/icons/Image";
import type { AccordionStyles } from "./accordionStyles";

/** A cell of the grid: a year or month as `text`, else a mark. */
export interface PaymentMark {
  /**
   * Cell decides by this alone: when it isn't empty, the status and the accessibility label go
   * unused.
   */
  text: string;
  status: string;
  accessibilityLabel: string;
}

/**
 * The title isn't drawn in the grid: it ends the label that a screen reader speaks for the image.
 * A status that isn't listed gets the unknown mark.
 */
function markOf(status: string) {
  const { Report } = MessageConstants.Credit;
  switch (status) {
    case "C":
      return { image: Images.credit.paymentHistoryPositive, title: Report.pastDueZero };
    case "1":
    case "2":
      return { image: Images.credit.paymentHistoryNeutral, title: Report.pastDue3060 };
    case "11":
      return { image: Images.credit.paymentHistoryNegative, title: Report.negative };
    default:
      return { image: Images.credit.paymentHistoryUnknown, title: Report.unknown };
  }
}

interface PaymentHistoryProps {
  /** Row by row. */
  marks: (PaymentMark | undefined)[];
  /**
   * Must be above zero, as the number of rows comes from a division by it.
   */
  columns: number;
  styles: AccordionStyles;
}

export function PaymentHistory({ marks, columns, styles }: PaymentHistoryProps) {
  if (marks.length === 0) {
    return (
      <View sectionBackground enforceChildProperties>
        <Text style={styles.noDataStyle}>{MessageConstants.Credit.noPaymentHistory}</Text>
      </View>
    );
  }
  // Thirty marks in 13 columns give Math.ceil(30 / 13) = 3 rows. The last row holds marks 26 to 29
  // and then nine undefined cells, which is what reading past the end of the array yields.
  const rows = Array.from({ length: Math.ceil(marks.length / columns) }, (_row, index) =>
    Array.from({ length: columns }, (_column, column) => marks[index * columns + column]),
  );
  return (
    <>
      <Legend styles={styles} />
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is known by its place
        <View key={index} enforceChildProperties viewStyle={{ flexDirection: "row" }}>
          {row.map((mark, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is known by its place
            <Cell key={column} mark={mark} styles={styles} />
          ))}
        </View>
      ))}
    </>
  );
}

function Cell({ mark, styles }: { mark: PaymentMark | undefined; styles: AccordionStyles }) {
  // The blank cell still takes its share of the width, so the marks of a short row stay in line
  // with the columns above.
  if (!mark) return <View viewStyle={{ flex: 1 }} />;
  const { image, title } = markOf(mark.status);
  return mark.text ? (
    <View enforceChildProperties viewStyle={styles.cell}>
      <Text semiBold sectionTitle style={styles.cellText}>
        {mark.text}
      </Text>
    </View>
  ) : (
    <View
      accessible
      enforceChildProperties
      accessibilityLabel={`${mark.accessibilityLabel} ${title}`}
      viewStyle={styles.cell}
    >
      <Image source={image} />
    </View>
  );
}

function Legend({ styles }: { styles: AccordionStyles }) {
  const { Report } = MessageConstants.Credit;
  const { paymentHistoryPositive, paymentHistoryNeutral, paymentHistoryNegative, paymentHistoryUnknown } =
    Images.credit;
  // The texts serve as React keys below too, so all four have to differ.
  const marks = [
    { image: paymentHistoryPositive, text: "0" },
    { image: paymentHistoryNeutral, text: Report.thirtySixtyText },
    { image: paymentHistoryNegative, text: Report.negative },
    { image: paymentHistoryUnknown, text: Report.unknown },
  ];
  return (
    <View enforceChildProperties viewStyle={styles.legend}>
      <View enforceChildProperties viewStyle={styles.iconTextViewStyle}>
        <Text style={styles.legendTitle}>{Report.daysPastDues}</Text>
      </View>
      <View accessible enforceChildProperties viewStyle={styles.iconImageTextViewStyle}>
        {marks.map(({ image, text }) => (
          <View key={text} enforceChildProperties viewStyle={styles.legendMark}>
            <Image source={image} style={styles.imageStyle} />
            <Text style={styles.imageTextStyle}>{text}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}
