import { MessageConstants } from "@/i18n/MessageConstants";
import { type AlertPreferenceItem, type NamedSetting, yes } from "./alertPreferencesDataSet";

/** A copy of a setting, for the page that edits it. */
export interface LimitRow extends NamedSetting {
  /** Its place among the settings of single accounts. */
  index: number;
  isSpecificAccount: boolean;
}

export interface LimitCard {
  isAllAccounts: boolean;
  isSelected: boolean;
  title: string;
  description: string;
  accountsList: LimitRow[];
}

export const limitLabel = (row: LimitRow) => row["monitor-nickname"] || row["monitor-name"];

/** Puts the name of a type of alert into a text. */
export const withTypeName = (text: string, name: string) => text.replace("%@", () => name);

/** The choice between one limit for all accounts and one for each. */
export function limitCards({ specificAccountsData, ...global }: AlertPreferenceItem): LimitCard[] {
  const texts = MessageConstants.transactions;
  const allAccountsRow = {
    ...global,
    index: 0,
    isSpecificAccount: false,
    "monitor-id": "",
    "monitor-name": `${global["setting-name"]} ${texts.limit}`,
    "monitor-nickname": null,
  };
  return [
    {
      isAllAccounts: true,
      isSelected: global.active === yes,
      title: texts.allAccount,
      description: texts.allAccountDescription,
      accountsList: [allAccountsRow],
    },
    {
      isAllAccounts: false,
      isSelected: global.active !== yes,
      title: texts.specificAccount,
      description: texts.specificAccountDescription,
      accountsList: specificAccountsData.map((setting, index) => ({
        ...setting,
        index,
        isSpecificAccount: true,
        "setting-name": global["setting-name"],
      })),
    },
  ];
}
