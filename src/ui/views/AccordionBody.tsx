/*
 * Draws the opened part of an accordion row in the one form that its data calls for. A summary
 * goes first, then a payment history, then a subcategory, and a row with none of them draws
 * nothing. A subcategory's value is drawn as HTML unless it is empty or comes from the support
 * tabs; then it is plain text with bullet points below. The caller builds the styles and hands
 * them down, so that title and body share one set. Nothing here holds state: whether the row is
 * open is decided further up.
 */
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { View } from "@/ui/base/View";
import { contactViaPhone } from "@/utils/links";
import type { AccordionStyles } from "./accordionStyles";
import { HtmlTheme } from "./HtmlTheme";
import { PaymentHistory, type PaymentMark } from "./PaymentHistory";

/** A row with `subcategory`, or one of a credit account: its `summary` or its `paymentHistory`. */
export interface AccordionItem {
  /**
   * Also tells the support text which step it belongs to, so there it has to equal the message in
   * the current language.
   */
  categoryName: string;
  /** The caller's: a press on the row doesn't change it. */
  expanded: boolean;
  /**
   * Counts where `summary` and `paymentHistory` are absent. Its points serve as React keys and so
   * have to differ from each other.
   */
  subcategory?: {
    id: number;
    name?: string;
    /** HTML, or plain text in the support tabs. */
    value: string;
    /** A point each. */
    valuesToDisplay?: string[];
  };
  /**
   * Goes before the other two, even as an empty list, which then draws nothing.
   */
  summary?: { Key: string; Value: string }[];
  /**
   * One flat list of cells; how many make up a row comes separately, from `columnSize`.
   */
  paymentHistory?: (PaymentMark | undefined)[];
}

/**
 * What a row passes through to its body. The flags choose styles and the way a value is read; they
 * don't change which of the item's parts goes first.
 */
export interface AccordionContent {
  item: AccordionItem;
  isFromBreachFAQ?: boolean;
  isFromBreachDetails?: boolean;
  /**
   * Makes a value plain text: tags in it would be shown as they stand.
   */
  isFromSupport?: boolean;
  /** Columns of the payment history. */
  columnSize?: number;
}

/** A support step's text and the phone number that it may end in. */
function splitPhoneNumber(text: string): { words: string; phone?: string } {
  // Not the full stop before it.
  const [ending = ""] = /[+(]*\d[\d\s+.()-]*$/.exec(text) ?? [];
  // An empty ending needs its own case, since `slice(0, -0)` would cut away the whole text. "Call
  // +1 800.555.0100. " ends in "+1 800.555.0100. ": the words become "Call " and the phone loses
  // its trailing full stop and space.
  return ending ? { words: text.slice(0, -ending.length), phone: ending.replace(/\D+$/, "") } : { words: text };
}

export function AccordionBody(props: AccordionContent & { styles: AccordionStyles }) {
  const { item, styles, isFromSupport } = props;
  const { subcategory, summary, paymentHistory } = item;
  if (summary) return <Summary pairs={summary} styles={styles} />;
  // Without a column count each cell gets a row of its own.
  if (paymentHistory) return <PaymentHistory marks={paymentHistory} columns={props.columnSize ?? 1} styles={styles} />;
  if (!subcategory) return null;
  const { value, valuesToDisplay } = subcategory;
  // An empty value comes here from other pages too, so that its points are still drawn. Beside
  // HTML the points are left out.
  if (!value || isFromSupport) {
    return (
      <View enforceChildProperties viewStyle={styles.textBody}>
        {!!value && <SupportText title={item.categoryName} text={value} styles={styles} />}
        {valuesToDisplay?.map((point) => (
          <View key={point} enforceChildProperties viewStyle={styles.point}>
            <Text sectionTitle style={styles.bulletStyle}>
              {"•  "}
            </Text>
            <Text sectionTitle style={styles.bulletTextStyle}>
              {point}
            </Text>
          </View>
        ))}
      </View>
    );
  }
  // Line breaks and runs of spaces in the source shrink to one space each before it is drawn.
  return (
    // Read as one, unless it holds links, which have to be reached by themselves.
    <View accessible={!/<a\s/i.test(value)} enforceChildProperties viewStyle={styles.htmlBody}>
      <HtmlTheme
        source={value.replace(/\s+/g, " ")}
        style={props.isFromBreachFAQ ? styles.breachFAQDescriptionText : styles.htmlStyle}
      />
    </View>
  );
}

/**
 * The keys come from `Key`, so two pairs of one row mustn't share it. A pair with an empty `Value`
 * keeps its outer box but shows no title.
 */
function Summary({ pairs, styles }: { pairs: { Key: string; Value: string }[]; styles: AccordionStyles }) {
  return pairs.map(({ Key, Value }) => (
    <View key={Key} sectionBackground shadowPalette oppositePalette enforceChildProperties viewStyle={styles.container}>
      {!!Value && (
        <View accessible enforceChildProperties viewStyle={styles.cardContainer}>
          <Text semiBold style={styles.title}>
            {Key}
          </Text>
          <Text style={styles.subTitle}>{Value}</Text>
        </View>
      )}
    </View>
  ));
}

function SupportText({ title, text, styles }: { title: string; text: string; styles: AccordionStyles }) {
  const { breachSupportTab, incidentResponseTab } = MessageConstants.support;
  // Only the first step of either support tab is searched for a number; digits that end another
  // step stay plain text.
  const isFirstStep = title === breachSupportTab.stepOne || title === incidentResponseTab.stepOne;
  const { words, phone } = isFirstStep ? splitPhoneNumber(text) : { words: text };
  // Where the text is nothing but a number, no words are left, so the whole text stands above the
  // link.
  return (
    <>
      <Text style={styles.htmlStyle}>{words || text}</Text>
      {!!phone && (
        <TextLink
          title={phone}
          align="left"
          titleStyle={styles.phoneNumberText}
          accessibilityHint={AccessibilityConstants.login.contactSupportHint}
          onPress={() => contactViaPhone(phone)}
        />
      )}
    </>
  );
}
