/*
 * Serves the home screen from the account handed to each handler: message banners, getting-started
 * steps and, in a separate public table, articles by category. Handlers that change the account
 * are wrapped in writes and assign a new array or null to it, and the next read builds its answer
 * from that.
 */
import {
  emptyText,
  type GatewayRoutes,
  given,
  languageId,
  noBody,
  number,
  oneOf,
  type PublicRoutes,
  text,
  textOrNumber,
  writes,
} from "../route";
import { articles } from "../seed/articles";
import { stepTexts } from "../seed/steps";

export const homeRoutes: GatewayRoutes = {
  "corvane:api/messageBanner/getAlertMessageBanner": emptyText(({ account: { banners } }) => ({
    messageBanner: {
      alertMessageBanners: banners.map(({ id, title, message, dismissible, level }) => ({
        alertid: id,
        title,
        message,
        allowDismiss: dismissible,
        messageLevel: level,
      })),
    },
  })),

  "corvane:api/messageBanner/DismissAlertMessage": writes(
    given({ alertId: textOrNumber }, ({ account }, { alertId }) => {
      // Both ids are compared as text, because the request may carry a number or a text: 7 and "7"
      // name the same banner.
      const left = account.banners.filter(({ id }) => `${id}` !== `${alertId}`);
      // An unknown id, or a banner dismissed before, removes nothing: isUpdated is then false
      // while isSuccess stays true.
      const isUpdated = left.length < account.banners.length;
      account.banners = left;
      return { isSuccess: true, isUpdated };
    }),
  ),

  "{edition}:api/nextSteps/GetUserLetsgetStartedFlows": given(
    { languageIdForMobile: languageId },
    ({ account }, { languageIdForMobile }) => ({
      hasError: false,
      flows:
        account.steps?.map(({ id, code, done }) => {
          // "2" picks the second text and other values the first; a code with no text is shown as
          // the code itself.
          const description = stepTexts[code]?.[languageIdForMobile === "2" ? 1 : 0] ?? code;
          return {
            flowId: id,
            flowStepId: id,
            flowName: code,
            flowDescription: description,
            flowStepName: description,
            flowStepStatus: done ? "COMPLETED" : "",
          };
        }) ?? null,
    }),
  ),

  "api/nextSteps/updateUserStepItem": writes(
    given({ id: number, name: text, status: oneOf("COMPLETED") }, ({ account }, { id }) => {
      // The id alone decides which step is done. An unknown id changes nothing, and null stays
      // null, so dismissed steps don't come back.
      account.steps = account.steps?.map((step) => (step.id === id ? { ...step, done: true } : step)) ?? null;
    }),
  ),

  "api/nextSteps/DismissAllItemsByFlowType": writes(
    noBody(({ account }) => {
      // Null, unlike an empty array, makes the flows answer null too.
      account.steps = null;
    }),
  ),
};

export const homeServices: PublicRoutes = {
  "RSSService/GetRSSFeedDetails": given({ feedUrl: text }, ({ origin }, { feedUrl }) => {
    // The address isn't fetched, its query is just read: "x?category_name=home" gives "home".
    // Without a question mark the category is null.
    const category = new URLSearchParams(feedUrl.split("?")[1]).get("category_name");
    return articles
      .filter((article) => article.category === category)
      .map(({ id, title }) => ({
        title,
        imageUrl: `${origin}/pictures/article-${id}.png`,
        link: `${origin}/articles/${id}`,
      }));
  }),
};
