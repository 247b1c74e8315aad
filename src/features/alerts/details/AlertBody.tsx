import { View } from "react-native";
import type { AlertDetailEntry } from "@/api/useAlertsApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { isWebAddress } from "@/utils/links";
import {
  getAllKeyValues,
  getBreachKeyValues,
  getKeyValueArray,
  getKeyValueArrayForBwdAlert,
  getNegativeDataAlertValues,
  listOf,
} from "./alertDetailRows";
import { alertDetailStyles } from "./alertDetailStyles";
import { getVQAlertDataArray } from "./bureauAlertRecordParser";
import { CreditAlertReport } from "./CreditAlertReport";
import { KeyValueBoxes } from "./KeyValueBoxes";
import { SexOffenderCards } from "./SexOffenderCards";
import type { AlertDetail } from "./useAlertDetailLogic";

const { ServiceType, StatusToSave, Type } = AppConstants.Alerts;

/** What was found, in the form that the kind of alert has. Of many entries or offenders the first `offset` show. */
export function AlertBody({ detail, offset }: { detail: AlertDetail; offset: number }) {
  const { entry, isBWDUser } = detail;
  const found = entry.alertDetails;
  if (detail.isCreditAlert) return <CreditAlert {...detail} />;
  if (detail.isVQAlert) return <BureauRecord {...detail} />;
  if (detail.isMultipleSexOffenderAlert) {
    return <SexOffenderCards records={listOf(found?.sexOffenderAlertItemDetails).slice(0, offset)} />;
  }
  if (detail.isBWDAlertList && isBWDUser) return <ItemBoxes items={found?.alertItemDetailsList} />;

  const summary = <Summary entries={detail.entries.slice(0, offset)} />;
  if (detail.isBWDMultipleAlertList && isBWDUser) {
    const lists = found?.alertItemDetailsListList;
    if (!lists) return null;
    const { Alerts } = MessageConstants;
    return (
      <>
        {summary}
        <ItemBoxes items={lists.addresses} title={Alerts.address} />
        <ItemBoxes items={lists.loans} title={Alerts.loans} />
        <ItemBoxes items={lists.inquiries} title={Alerts.inquiry} />
      </>
    );
  }
  return entry.type === Type.negativeData ? <NegativeData entry={entry} /> : summary;
}

const Summary = ({ entries }: { entries: AlertDetailEntry[] }) => (
  <KeyValueBoxes lists={entries.map((entry) => getBreachKeyValues(entry, getKeyValueArray(entry.alertDetails)))} />
);

const ItemBoxes = ({ items, title }: { items?: object[]; title?: string }) => (
  <KeyValueBoxes lists={listOf(items).map(getKeyValueArrayForBwdAlert)} title={title} />
);

function CreditAlert({ entry: { alertDetails }, isBWDUser, isExpiredCreditAlert }: AlertDetail) {
  const styles = useStyles(alertDetailStyles);
  const pairs = getAllKeyValues(alertDetails?.alertItemDetails);
  const labelled = (label: string) => pairs.find(({ key }) => key === label)?.value ?? "";
  if (isExpiredCreditAlert) {
    return <KeyValueBoxes lists={[pairs.slice(0, 1).map(({ key }) => ({ key, value: labelled("Message") }))]} />;
  }
  const address = isBWDUser ? labelled("Alert Url") : `${alertDetails?.rawContentUrl ?? ""}`;
  if (isWebAddress(address)) return <CreditAlertReport address={address} />;
  return <Text style={styles.actionText}>{MessageConstants.Alerts.detailsFetchIssueErrorText}</Text>;
}

function BureauRecord({ entry, bundleComponent }: AlertDetail) {
  const styles = useStyles(alertDetailStyles);
  if (bundleComponent) return <KeyValueBoxes lists={[getVQAlertDataArray(bundleComponent)]} />;
  return (
    <>
      <KeyValueBoxes lists={[getAllKeyValues(entry.alertDetails?.alertItemDetails)]} />
      {entry.serviceType === ServiceType.creditActivityAlert && (
        <Text style={styles.actionText}>{MessageConstants.Alerts.creditActivityAlertSummary}</Text>
      )}
    </>
  );
}

function NegativeData({ entry }: { entry: AlertDetailEntry }) {
  const styles = useStyles(alertDetailStyles);
  if (entry.status === StatusToSave.mine) return null;
  const { rows, texts } = getNegativeDataAlertValues(getKeyValueArray(entry.alertDetails));
  return (
    <>
      <KeyValueBoxes lists={[rows]} title={texts?.message ?? ""} />
      {texts && (
        <View accessible>
          <Text bold style={styles.actionText}>
            {texts.term}
          </Text>
          <Text style={styles.actionText}>{texts.explanation.trim()}</Text>
        </View>
      )}
    </>
  );
}
