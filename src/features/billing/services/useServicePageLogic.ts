/*
 * Loads the service categories for the services page. Checks on the stored account come first, and
 * the API is asked only if they don't settle the matter. handleUserService comes from useReload,
 * tied to the store's updateServicesTab, and also serves as the page's retry.
 */
import type { ServiceCategory } from "@/api/AccountApi";
import { AccountApi } from "@/api/AccountApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { NothingToShow } from "@/screen/Refusal";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { AccountUtils } from "@/utils/AccountUtils";
import { listOrNone } from "@/utils/requiredList";

const noCategories: ServiceCategory[] = [];

export function useServicePageLogic() {
  const { state, load } = useScreenState({ isBWDCancelFlow: false, serviceCategories: noCategories });

  const loadServices = () =>
    load(CrashContexts.sideMenu.servicePage.userServiceDetails, async (show) => {
      // One refusal serves three cases: an account marked as having no service, a failed answer,
      // and no category left.
      const noActiveServices = new NothingToShow(MessageConstants.Services.noActiveServices);
      if (await AccountStore.isNoActiveServiceAccount.get()) throw noActiveServices;
      // The second check runs only if the first is true.
      const isBWDCancelFlow = (await AccountStore.isBwdUserLoggedIn()) && (await AccountUtils.checkIsBWDCancelFlow());
      if (isBWDCancelFlow) return show({ isBWDCancelFlow });

      const answer = await AccountApi.getUserService();
      if (!answer || answer.hasError) throw noActiveServices;
      // A category without services would leave a bare heading, so it is dropped.
      const serviceCategories = listOrNone(answer.serviceCategories).filter(({ services }) => services?.length);
      if (serviceCategories.length === 0) throw noActiveServices;
      return show({ isBWDCancelFlow, serviceCategories });
    });
  const handleUserService = useReload(DashboardStore, "updateServicesTab", loadServices);

  return { serviceState: state, handleUserService };
}
