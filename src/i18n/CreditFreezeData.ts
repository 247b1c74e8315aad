/*
 * Turns five pairs of credit freeze texts into closed accordion rows.
 */
import { accordionEntries } from "./accordionEntries";
import { localisedTable } from "./localisedTable";
import { MessageConstants } from "./MessageConstants";

/** What the freeze tab explains. The answers are HTML. */
export const CreditFreezeData = localisedTable(() => {
  const texts = MessageConstants.Credit.CreditFreeze;
  // Row ids come from the position: the first pair gets 0, the tips get 4. Moving a pair therefore
  // changes its id.
  return {
    creditFreezeAccordionArray: accordionEntries([
      [texts.whatFreezeTitle, texts.whatFreezeText],
      [texts.howFreezeTitle, texts.howFreezeText],
      [texts.doesFreezeTitle, texts.doesFreezeText],
      [texts.liftFreezeTitle, texts.liftFreezeText],
      [texts.tipsFreezeTitle, texts.tipsFreezeText],
    ]),
  };
});
