import { AccountApi, type MessageBanner } from "@/api/AccountApi";

/** A banner without a level is as urgent as any other. */
const byLevel = (one: MessageBanner, other: MessageBanner) =>
  one.messageLevel && other.messageLevel ? one.messageLevel - other.messageLevel : 0;

const canBeShown = ({ title, message }: MessageBanner) =>
  [title, message].every((text) => typeof (text ?? "") === "string");

/** The back end's messages that are meant for the app, the most urgent first. */
export async function getBanners() {
  const banners = (await AccountApi.getAlertMessageBanner()).messageBanner?.alertMessageBanners ?? [];
  return banners
    .filter(canBeShown)
    .sort(byLevel)
    .filter(({ displayScope }) => displayScope !== null && displayScope !== "None");
}
