import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";

/** The addresses of the news feeds in this build's environment. */
export const educationFeeds = () => AppConstants.EducationCategory[ConfigService.isProdSettings() ? "prod" : "qaStage"];
