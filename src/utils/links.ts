import { MessageConstants } from "@/i18n/MessageConstants";
import { links } from "@/platform/links";
import { os } from "@/platform/os";
import { showAlertWithoutTitle } from "./dialogs";

/** An address from outside may be empty, or lead to a script or a file of the phone: none of these is for a web view. */
export const isWebAddress = (address: string) => /^https?:\/\/\w/i.test(address);

/** People write "arbor.example" or "arbor.example:8080", where a phone needs to hear that it is a web address. */
const withScheme = (address: string) =>
  /^[\p{L}\d]/u.test(address) && !/^([a-z][\w+.-]*:\/\/|(mailto|tel|sms):)/i.test(address)
    ? `https://${address}`
    : address;

/** Tries to open the address even when the system says that it can't: some apps don't announce what they open. */
export function openUrl(address: string) {
  const open = async () => {
    const url = withScheme(address.trim());
    if (!(await links.canOpen(url))) showAlertWithoutTitle(`${MessageConstants.Common.cannotOpenUrl} ${url}`);
    await links.open(url);
  };
  open().catch((error) => {
    const reason = error instanceof Error ? error.message : String(error);
    showAlertWithoutTitle(`${MessageConstants.Common.errorOccurred} ${reason}`);
  });
}

/** Mail, phone and message apps get the text as it is on Android. */
const encoded = (text: string) => (os === "ios" ? encodeURIComponent(text) : text);
const messageBody = (memberId: string) => encoded(`\n\n\n\n--MemberId: ${memberId}`);

/** A phone without the app for it stays silent. */
const compose = (url: string) => void links.open(url).catch(() => {});

export function contactViaEmail(address: string, memberId: string) {
  compose(`mailto:${address}?body=${messageBody(memberId)}`);
}

export function contactViaPhone(phoneNumber: string) {
  compose(`tel:${encoded(phoneNumber)}`);
}

export function contactViaSMS(phoneNumber: string | null | undefined, memberId: string) {
  if (!phoneNumber) {
    showAlertWithoutTitle(MessageConstants.support.invalidPhone);
    return;
  }
  compose(`sms:${phoneNumber}${os === "ios" ? "&" : "?"}body=${messageBody(memberId)}`);
}
