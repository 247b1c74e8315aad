import { RegisterApi } from "./RegisterApi";

/** Screens share the one client of the registration service: it has no state. */
export const useEnrollmentApi = () => RegisterApi;
