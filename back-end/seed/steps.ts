/*
 * Turns the codes of the get-started steps into an account's list. The account's app picks one of
 * two ordered code lists, and stepsFor makes a Step of each code. The wording stays apart in
 * stepTexts, under the same codes.
 */
import type { Account, Step } from "../world";

/** The steps of the get-started list, in the languages of the accounts. */
export const stepTexts: Record<string, [english: string, french: string]> = {
  "CREATE-YOUR-PROFILE": ["Create your profile", "Créez votre profil"],
  "ADD-YOUR-ADDITIONAL-INFORMATION": [
    "Add more information to be monitored",
    "Ajoutez d'autres renseignements à surveiller",
  ],
  "REVIEW-YOUR-CREDIT-SCORE": ["Review your credit score", "Consultez votre pointage de crédit"],
  "REVIEW-YOUR-CREDIT-REPORT": ["Review your credit report", "Consultez votre dossier de crédit"],
  "CHECK-OUT-YOUR-PASSWORD-MANAGER": [
    "Check out your password manager",
    "Découvrez votre gestionnaire de mots de passe",
  ],
  "LOST-WALLET-ASSISTANCE": ["Add the contents of your wallet", "Ajoutez le contenu de votre portefeuille"],
  "DISCOVER-ADDITIONAL-RESOURCES": ["Discover additional resources", "Découvrez d'autres ressources"],
  "BUSINESS-PROFILE-STATUS": ["Complete your business profile", "Complétez le profil de votre entreprise"],
  "ADD-YOUR-ADDITIONAL-BUSINESS-INFORMATION": [
    "Add more business information to be monitored",
    "Ajoutez d'autres renseignements sur l'entreprise",
  ],
  "TAKE-YOUR-SECURITY-ASSESSMENT": ["Take your security assessment", "Faites votre évaluation de sécurité"],
};

/**
 * The order counts: a step's id comes from its place. The codes are plain strings, so the compiler
 * doesn't notice one without texts.
 */
const consumerSteps = [
  "CREATE-YOUR-PROFILE",
  "ADD-YOUR-ADDITIONAL-INFORMATION",
  "REVIEW-YOUR-CREDIT-SCORE",
  "CHECK-OUT-YOUR-PASSWORD-MANAGER",
  "LOST-WALLET-ASSISTANCE",
];
const businessSteps = [
  "CREATE-YOUR-PROFILE",
  "BUSINESS-PROFILE-STATUS",
  "ADD-YOUR-ADDITIONAL-BUSINESS-INFORMATION",
  "TAKE-YOUR-SECURITY-ASSESSMENT",
];

/**
 * Any app but CorvaneBusiness gets the consumer list. The first step is done whatever `done`
 * holds, and codes that the list lacks are ignored: CorvaneBusiness with
 * TAKE-YOUR-SECURITY-ASSESSMENT gives steps 1 and 4 as done.
 */
export const stepsFor = (app: Account["app"], done: string[] = []): Step[] =>
  (app === "CorvaneBusiness" ? businessSteps : consumerSteps).map((code, index) => ({
    id: 1 + index,
    code,
    done: index === 0 || done.includes(code),
  }));
