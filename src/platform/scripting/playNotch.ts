import { pageOptions } from "./pageOptions";

/** The safe-area library reads the edges from the padding of this hidden box. */
const probe = 'body > div[style*="safe-area-inset"]';

/** As iOS the page has a phone's notch and home bar, so that whatever clashes with them shows. */
export function playNotch() {
  const { os, tablet } = pageOptions();
  if (os !== "ios") return;
  const [upright, sideways] = tablet ? ["24px 0 20px", "24px 0 20px"] : ["47px 0 34px", "0 47px 21px"];
  const rules = document.createElement("style");
  rules.textContent = `${probe} { padding: ${upright} !important }
@media (orientation: landscape) { ${probe} { padding: ${sideways} !important } }`;
  document.head.append(rules);
}
