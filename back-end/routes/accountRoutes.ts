import { type GatewayRoutes, given, list, optional, record, text } from "../route";

export const accountRoutes: GatewayRoutes = {
  "{edition}:api/security-question/save-security-questions": given(
    { securityQuestionAnswer: list(record({ question: text, answer: text })) },
    ({ account }, { securityQuestionAnswer }) => {
      const isComplete =
        securityQuestionAnswer.length === 3 && securityQuestionAnswer.every(({ answer }) => answer.trim());
      if (!isComplete) {
        const Message = "Please answer three questions.";
        return { Message, hasError: true, errors: [Message] };
      }
      account.securityQuestions = securityQuestionAnswer;
      return { Message: "", hasError: false, errors: [] };
    },
  ),

  "corvane:api/accountInfo/ChangePassword": given(
    { currentPassword: text, newPassword: text, confirmPassword: text, email: optional(text) },
    ({ account }, { currentPassword, newPassword, confirmPassword }) => {
      const fault =
        currentPassword !== account.password
          ? "The current password is wrong."
          : newPassword === "" || newPassword !== confirmPassword
            ? "The new passwords differ."
            : newPassword === currentPassword && "The new password must differ from the current one.";
      if (fault) return { isSuccess: false, hasError: true, errors: [fault] };
      account.password = newPassword;
      account.passwordExpired = false;
      return { isSuccess: true, hasError: false, errors: [] };
    },
  ),
};
