/*
 * Serves the pages and pictures that people open by address, outside the app's service calls. Each
 * handler reads what it needs from the rest of the path, looks it up among partners, articles or
 * the world's personal pages, and returns notFound if nothing matches. Other routes hand these
 * addresses out: the logos, the legal pages, and the personal pages whose handle must be
 * registered before they can be opened.
 */
import { bankLinkPage } from "../bankLinkPage";
import { creditReport } from "../creditReport";
import { escapeHtml, notFound, page, picture } from "../pages";
import { drawingOf, logoOf } from "../pictures";
import type { PageRoutes } from "../route";
import { articles } from "../seed/articles";
import { bureaus } from "../seed/credit";
import { privacyNoticeOf, termsOf } from "../seed/documents";
import { partners } from "../seed/partners";
import { type PersonalPage, slashed } from "../world";

/**
 * parseInt reads the leading digits and ignores what follows, so "12.png" and "12/terms" both give
 * 12. Text without leading digits gives NaN, which equals no id, and the result is undefined.
 */
const partnerFrom = (name = "") => partners.find(({ id }) => id === Number.parseInt(name, 10));

/**
 * Stores no finished report: it is worked out from the account and the day kept with the page each
 * time the page is opened.
 */
function creditReportPage({ account, day }: PersonalPage & { kind: "credit report" }) {
  const { summary, history, recentInquiries } = creditReport(account, bureaus, day);
  // Each object becomes a row and its keys' order becomes the order of the columns. There is no
  // heading row, and every cell is escaped.
  const table = (rows: object[]) =>
    `<table>${rows
      .map(
        (row) =>
          `<tr>${Object.values(row)
            .map((cell) => `<td>${escapeHtml(`${cell}`)}</td>`)
            .join("")}</tr>`,
      )
      .join("")}</table>`;
  // The two map calls pick the columns and write amounts such as "$12.50". The inquiries go in
  // whole, so a field added to them shows up as another column.
  return page(
    `Credit report of ${slashed(day)}`,
    `<h2>Accounts</h2>${table(history.map(({ creditorName, bureau, currentBalance }) => ({ creditorName, bureau, currentBalance: `$${currentBalance.toFixed(2)}` })))}
<h2>Balances</h2>${table(summary.map((row) => ({ bureau: row["credit-bureau"], balance: `$${row["total-balances"].toFixed(2)}` })))}
<h2>Inquiries</h2>${table(recentInquiries)}`,
  );
}

const readinessKit = "/Partner/_Default/SB_Documentation/Breach_Readiness_Kit";

/** What the addresses inside other answers lead to, and stand-ins for the sites that the app links to. */
export const webRoutes: PageRoutes = {
  "/__offline": () => page("All systems are up", "<p>No outage is announced.</p>"),

  "/logos/*": ({ rest }) => {
    // "darkMode/12.png" asks for the dark logo of partner 12, and the prefix has to go before the
    // number can be read.
    const isDark = rest.startsWith("darkMode/");
    const partner = partnerFrom(rest.replace("darkMode/", ""));
    // A partner without a dark logo gives notFound here and not the light one.
    return partner && (!isDark || partner.hasDarkLogo) ? picture(logoOf(partner.id, isDark)) : notFound;
  },

  "/pictures/*": ({ rest }) => {
    // The ending is cut off, so "bank-7.png" is looked up as "bank-7".
    const drawing = drawingOf(rest.replace(/\.png$/, ""));
    return drawing ? picture(drawing) : notFound;
  },

  "/articles/*": ({ rest, origin }) => {
    const article = articles.find(({ id }) => id === rest);
    if (!article) return notFound;
    return page(
      article.title,
      `<img src="${escapeHtml(origin)}/pictures/article-${article.id}.png" alt=""><p>${escapeHtml(article.text)}</p>`,
    );
  },

  "/personal/*": (call) => {
    const found = call.world.personalPages.get(call.rest);
    if (!found) return notFound;
    // Two kinds of page share these addresses. Whatever isn't a credit report goes to
    // bankLinkPage, so a third kind would need its own case here.
    return found.kind === "credit report" ? creditReportPage(found) : bankLinkPage(call, found);
  },

  "/bank-site": () => page("Harbor Bank", "<p>You are signed in. Please return to the app.</p>"),

  [`${readinessKit}/Five_Common_Breach_Plans.pdf`]: () =>
    page(
      "Five Common Breach Plans",
      `<ol><li>A lost laptop: lock it from afar and change its passwords.
<li>A mailbox taken over: end its sessions and look for forwarding rules.
<li>Ransomware: pull the network cable and restore from the offline copy.
<li>Stolen card data: call your payment processor first.
<li>A letter to the wrong address: ask for it back and note what it held.</ol>`,
    ),

  [`${readinessKit}/Rapid_Response.pdf`]: () =>
    page(
      "External Notification Guide",
      "<p>Call your insurer and your lawyer on the first day. They tell you which customers and authorities must hear of the breach, and by when.</p>",
    ),

  "/business-risk-suite": () =>
    page(
      "Business Risk Suite",
      "<p>Training, tools and advice that help a small business to lower its cyber risk.</p>",
    ),

  "/legal/*": ({ rest }) => {
    const partner = partnerFrom(rest);
    if (!partner) return notFound;
    // "12/terms" shows the terms of partner 12. Any other ending, such as "12/privacy", shows the
    // privacy notice.
    return rest.endsWith("/terms")
      ? page(`${partner.name} Terms of Use`, termsOf(partner))
      : page(`${partner.name} Privacy Notice`, privacyNoticeOf(partner));
  },
};
