/*
 * Holds sign-up behind a busy, empty step while useSignUpLandingLogic is processing, then mounts
 * the access code page with the code from the route.
 */
import { StepPage } from "@/features/signUp/step/StepPage";
import type { PageProps } from "@/tables/routes";
import { AccessCodePage } from "./AccessCodePage";
import { useSignUpLandingLogic } from "./useSignUpLandingLogic";

export function SignUpLandingPage(props: PageProps<"SignUpLanding">) {
  const { accessCode, processing } = useSignUpLandingLogic(props);
  return processing ? (
    <StepPage processing />
  ) : (
    <AccessCodePage navigation={props.navigation} accessCode={accessCode} />
  );
}
