import { appearance } from "@/platform/appearance";
import { onBackButton } from "@/platform/backButton";
import type { AlertButton, AlertRequest } from "./alert";
import { expose } from "./scripting/scripted";

/** Alerts that come together show one after another. */
export const alerts = {
  /** The first one shows. */
  open: [] as AlertRequest[],

  /** Presses a button of the alert that shows. */
  press(text: string) {
    const button = buttonsOf(alerts.open[0]).find((other) => other.text === text);
    if (!button) throw new Error(`No alert shows a button "${text}"`);
    answer(button.onPress);
  },

  /** A tap beside the alert. */
  dismiss() {
    if (alerts.open[0]?.cancelable) answer(alerts.open[0].onDismiss);
  },
};

export function alert(request: AlertRequest) {
  alerts.open.push(request);
  if (alerts.open.length === 1) show(request);
}

const buttonsOf = (request?: AlertRequest): AlertButton[] =>
  request ? (request.buttons?.length ? request.buttons : [{ text: "OK" }]) : [];

let hide = () => {};

function answer(next?: () => void) {
  hide();
  alerts.open.shift();
  try {
    next?.();
  } finally {
    if (alerts.open[0]) show(alerts.open[0]);
  }
}

function show(request: AlertRequest) {
  const leaveBackButton = onBackButton(() => {
    alerts.dismiss();
    return true;
  });
  const erase = typeof document === "undefined" ? undefined : draw(request);
  hide = () => {
    hide = () => {};
    leaveBackButton();
    erase?.();
  };
}

const light = { text: "#1c1c1e", card: "#ffffff", line: "#d8d8dc", action: "#0a60c8", danger: "#c62828" };
const dark = { text: "#f2f2f7", card: "#2c2c2e", line: "#48484a", action: "#7ab7ff", danger: "#ff8a80" };

function part<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: Partial<CSSStyleDeclaration>, text = "") {
  const element = document.createElement(tag);
  Object.assign(element.style, style);
  element.textContent = text;
  return element;
}

/** Answers how to take the alert away. */
function draw(request: AlertRequest) {
  const { title, message } = request;
  const colors = appearance.colorScheme() === "dark" ? dark : light;
  const dialog = part("dialog", {
    boxSizing: "border-box",
    width: "min(300px, 90vw)",
    padding: "0",
    border: "0",
    borderRadius: "14px",
    color: colors.text,
    background: colors.card,
    boxShadow: "0 8px 40px #00000055",
    font: "15px/1.4 system-ui, sans-serif",
    textAlign: "center",
  });
  dialog.setAttribute("role", "alertdialog");
  dialog.setAttribute("aria-label", title || message || "");

  const words = part("div", { padding: "20px 18px", overflowWrap: "anywhere", whiteSpace: "pre-line" });
  if (title) words.append(part("div", { fontWeight: "600", fontSize: "17px" }, title));
  if (message) words.append(part("div", { marginTop: title ? "6px" : "0" }, message));

  const row = part("div", { display: "flex", flexWrap: "wrap", borderTop: `1px solid ${colors.line}` });
  for (const { text, style } of buttonsOf(request)) {
    const button = part("button", {
      flex: "1 0 40%",
      padding: "13px 8px",
      border: "0",
      background: "none",
      font: "inherit",
      fontWeight: style === "cancel" ? "600" : "400",
      color: style === "destructive" ? colors.danger : colors.action,
      cursor: "pointer",
    });
    button.type = "button";
    button.textContent = text;
    button.onclick = () => alerts.press(text);
    row.append(button);
  }
  dialog.append(words, row);

  dialog.onclick = ({ target }) => {
    if (target === dialog) alerts.dismiss();
  };
  const hearEscape = (event: KeyboardEvent) => {
    if (event.key !== "Escape") return;
    event.preventDefault(); // else the browser closes the alert by itself
    event.stopPropagation(); // a dialog under the alert stays
    if (event.type === "keyup") alerts.dismiss();
  };
  const events = ["keydown", "keyup"] as const;
  for (const name of events) window.addEventListener(name, hearEscape, true);
  document.body.append(dialog);
  dialog.showModal();
  return () => {
    for (const name of events) window.removeEventListener(name, hearEscape, true);
    dialog.close(); // gives the focus back
    dialog.remove();
    restoreCaret();
  };
}

/** Chromium gives a field its focus back but not its caret, and takes no key until it has one. */
function restoreCaret() {
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) return;
  if (field.selectionStart !== null) field.setSelectionRange(field.selectionStart, field.selectionEnd);
}

expose("alert", alerts, () => {
  hide();
  alerts.open = [];
});
