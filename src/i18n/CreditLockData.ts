/*
 * Supplies the texts about locking a credit file in two shapes: five accordion rows of question
 * and answer, and four separate blocks of title and description. The blocks are named members
 * rather than a list, so a page can pick the one that suits the state of the lock.
 */
import { accordionEntries } from "./accordionEntries";
import { localisedTable } from "./localisedTable";
import { MessageConstants } from "./MessageConstants";

/** What the lock tab explains. Answers and descriptions are HTML. */
export const CreditLockData = localisedTable(() => {
  const texts = MessageConstants.Credit.creditLock;
  const block = (key: string, title: string, description: string) => ({ key, title, description });
  // The accordion ids run from 0 to 4 by position, while a block carries a key that is written out
  // and doesn't depend on order.
  return {
    creditLockAccordionArray: accordionEntries([
      [texts.whatCreditLockTitle, texts.whatCreditLockText],
      [texts.whatDifferenceTitle, texts.whatDifferenceText],
      [texts.whatAlertsReceiveTitle, texts.whatAlertsReceiveText],
      [texts.howCreditHelpTitle, texts.howCreditHelpText],
      [texts.canInformationAddTitle, texts.canInformationAddText],
    ]),
    lockDescription: block("Lock_Description_Data", texts.lockDescriptionTitle, texts.lockDescriptionText),
    unLockDescription: block("UnLock_Description_Data", texts.unLockDescriptionTitle, texts.unLockDescriptionText),
    whenShouldUnLock: block(" When_Should_UnLock_Data", texts.whenShouldUnLockTitle, texts.whenShouldUnLockText),
    whenShouldLock: block(" When_Should_Lock_Data", texts.whenShouldLockTitle, texts.whenShouldLockText),
  };
});
