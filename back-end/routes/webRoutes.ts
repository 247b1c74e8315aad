import { escapeHtml, notFound, page, picture } from "../pages";
import { drawLogo, drawScene } from "../pictures";
import type { PageRoutes } from "../route";
import { articles } from "../seed/articles";
import { privacyNoticeOf, termsOf } from "../seed/documents";
import { partners } from "../seed/partners";

const partnerFrom = (name = "") => partners.find(({ id }) => id === Number.parseInt(name, 10));

/** What the addresses inside other answers lead to. */
export const webRoutes: PageRoutes = {
  "/__offline": () => page("All systems are up", "<p>No outage is announced.</p>"),

  "/logos/*": ({ rest }) => {
    const isDark = rest.startsWith("darkMode/");
    const partner = partnerFrom(rest.replace("darkMode/", ""));
    return partner && (!isDark || partner.hasDarkLogo) ? picture(drawLogo(partner.logoColour, isDark)) : notFound;
  },

  "/pictures/*": ({ rest }) => picture(drawScene(rest)),

  "/articles/*": ({ rest, origin }) => {
    const article = articles.find(({ id }) => id === rest);
    if (!article) return notFound;
    return page(
      article.title,
      `<img src="${escapeHtml(origin)}/pictures/article-${article.id}.png" alt=""><p>${escapeHtml(article.text)}</p>`,
    );
  },

  "/legal/*": ({ rest }) => {
    const partner = partnerFrom(rest);
    if (!partner) return notFound;
    return rest.endsWith("/terms")
      ? page(`${partner.name} Terms of Use`, termsOf(partner))
      : page(`${partner.name} Privacy Notice`, privacyNoticeOf(partner));
  },
};
