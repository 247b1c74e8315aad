/** Questions and their answers as the rows of an accordion. */
export const accordionEntries = (questions: [question: string, answer: string][]) =>
  questions.map(([categoryName, value], id) => ({
    categoryName,
    /** The page flips it here, so that an answer stays open until the language changes. */
    expanded: false,
    subcategory: { id, name: value, value },
  }));
