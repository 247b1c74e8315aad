/** The security questions on offer, in the languages of the accounts. */
export const questionsOnOffer: [english: string, french: string][] = [
  ["What was the name of your first pet?", "Quel était le nom de votre premier animal de compagnie?"],
  ["In what city were you born?", "Dans quelle ville êtes-vous né?"],
  ["What was the make of your first car?", "Quelle était la marque de votre première voiture?"],
  ["What is your favorite book?", "Quel est votre livre préféré?"],
  ["What was the name of your first school?", "Quel était le nom de votre première école?"],
  ["What was your childhood nickname?", "Quel était votre surnom d'enfance?"],
  ["What is the middle name of your oldest sibling?", "Quel est le deuxième prénom de l'aîné de votre fratrie?"],
  ["What street did you grow up on?", "Dans quelle rue avez-vous grandi?"],
];

/** A question in the language asked for. One that is not on offer stays as it is. */
export const questionIn = (languageId: string, question: string) =>
  questionsOnOffer.find((inLanguages) => inLanguages.includes(question))?.[languageId === "2" ? 1 : 0] ?? question;
