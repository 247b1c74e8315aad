/*
 * Holds the Canadian French texts for getting help: the ways to contact support, the advice on
 * data breaches, incident response and claims, and the headings of the education centre. It is
 * plain data with two top-level groups, `support` and `educationCenter`, which `fr_CA.ts` spreads
 * into its `pages`, so both names must stay unlike those of other pages there. The English table
 * is imported for its type alone and adds nothing at run time; it sets which members must be
 * present here.
 */
import type { support as English } from "@/i18n/en/support";

/**
 * The type makes the compiler refuse a member that is missing or that English lacks, so a new text
 * goes into the English table first. It can't see a text left untranslated. Some texts are pieces
 * of one sentence: `claimSupport.subtitle` ends in "Communiquez avec" and `subtitle1` goes on with
 * "pour obtenir", so reword them together and leave room for what comes between. Keep the space
 * that ends `contactVia` and `memberID`, and the line breaks inside texts, which are part of the
 * value. The numbered lists differ in length: six entries for ransomware, three for data mining.
 */
export const support: typeof English = {
  support: {
    topTitle: "Contacter un spécialiste",
    bottomTitle: "INFORMATION IMPORTANTE",
    copyToClipboard: "Copier dans le Presse-papiers >",
    contactVia: "Contacter l’assistance par ",
    contactViaEmail: "Courriel",
    contactViaPhone: "Téléphone",
    contactViaChat: "Texto",
    memberID: "Identifiant du membre: ",
    smsPopupText:
      "Un spécialiste en résolution vous rappellera dans les 48 heures ouvrables au numéro de téléphone que vous indiquerez dans votre message texte.\n\n\n\nAVERTISSEMENT: Veuillez ne pas envoyer de renseignements privés, comme des numéros de compte, par message texte.",
    addFeedback: "Ajouter un commentaire",
    invalidPhone: "Numéro de téléphone non valide",
    generalSupport: "Assistance générale",
    submitClaim: "Réclamation",
    breachSupport: "Fuite de données",
    incidentResponse: "Enquête informatique",
    breachSupportTab: {
      title: "Vous êtes victime d’une fuite de données? Nous sommes là pour vous aider.",
      subtitle:
        "Lorsque votre entreprise est victime d’une fuite de données, une intervention rapide et ciblée est importante. Veuillez suivre les étapes ci-dessous.",
      stepOne: "Première étape:",
      stepOneText1: "Appelez",
      stepOneText2: "(service des réclamations) et signalez que vous soupçonnez une fuite de données.\n\n",
      stepOneText3: "Service des réclamations",
      stepTwo: "Deuxième étape:",
      stepTwoText:
        "Après votre appel, un coordonnateur de Larkhaven, spécialiste des fuites de données, communiquera avec vous pour recueillir les détails de l’incident et établir un plan d’action pour votre entreprise.",
      breachFulfillmentSolutionsTitle: "Solutions d’intervention en cas de fuite",
      breachFulfillmentSolutionsText:
        "Larkhaven gère votre intervention du début à la fin, afin que vous puissiez vous concentrer sur votre entreprise. Notre équipe planifie, prépare et fournit les services dont vous et les personnes touchées avez besoin.",
      notificationServicesTitle: "Services de notification",
      notificationServicesText:
        "Nous vous aidons à aviser toutes les personnes dont les renseignements ont été exposés. Nous préparons, imprimons et postons les lettres d’avis et faisons le suivi de celles qui sont retournées.",
      expertCareTitle: "Ligne d’aide spécialisée pour les personnes touchées",
      expertCareText:
        "Les personnes touchées peuvent appeler une ligne réservée, où des spécialistes en résolution certifiés d’Ironvale répondent à leurs questions et les aident à rétablir leur identité.",
      monitoringTitle: "Outils de surveillance et de gestion de l’identité",
      monitoringText:
        "Corvane offre aux personnes touchées les outils nécessaires pour surveiller leur crédit et leurs renseignements personnels ainsi que pour gérer et protéger leur identité.",
    },
    incidentResponseTab: {
      title: "Services d’enquête informatique et d’intervention en cas d’incident",
      subtitle:
        "Si vous soupçonnez que vos systèmes ou vos données ont été compromis, les experts en informatique judiciaire de Larkhaven découvriront ce qui s’est passé, limiteront les dommages et vous aideront à reprendre vos activités.",
      stepOne: "Vous soupçonnez une compromission de données?",
      stepOneText1: "Appelez",
      stepOneText2: "(service des réclamations):\n\n",
      stepOneText3: "Service des réclamations",
      systemCompromiseResponseTitle: "Intervention en cas de compromission de système",
      systemCompromiseResponseText:
        "Nos enquêteurs déterminent comment vos systèmes ont été compromis et ce qui a été touché. Ils vont:",
      systemCompromiseResponseArray1: "Déterminer la source et l’étendue de l’intrusion",
      systemCompromiseResponseArray2: "Contenir la menace et retirer les logiciels malveillants",
      systemCompromiseResponseArray3: "Conserver les preuves à des fins juridiques et d’assurance",
      systemCompromiseResponseArray4: "Recommander des mesures pour prévenir un autre incident",
      ransomwareRecoveryTitle: "Reprise après une attaque par rançongiciel",
      ransomwareRecoveryText:
        "Nous vous aidons à intervenir en cas d’attaque par rançongiciel et à reprendre vos activités. Nos experts vont:",
      ransomwareRecoveryArray1: "Déterminer le type de rançongiciel",
      ransomwareRecoveryArray2: "Isoler les systèmes infectés",
      ransomwareRecoveryArray3: "Déterminer si des données ont été volées",
      ransomwareRecoveryArray4: "Vous conseiller lors de tout échange avec les pirates",
      ransomwareRecoveryArray5: "Restaurer vos données et vos systèmes",
      ransomwareRecoveryArray6: "Renforcer vos défenses contre d’autres attaques",
      businessEmailCompromiseTitle: "Compromission du courriel d’entreprise",
      businessEmailCompromiseText:
        "Nous enquêtons sur les comptes de courriel d’entreprise qui ont été piratés ou utilisés pour frauder. Nos experts vont:",
      businessEmailCompromiseArray1: "Examiner les connexions et l’activité de la boîte de réception",
      businessEmailCompromiseArray2: "Trouver les règles et les paramètres de messagerie que le pirate a modifiés",
      businessEmailCompromiseArray3: "Repérer les messages et les renseignements qui ont été exposés",
      businessEmailCompromiseArray4: "Sécuriser les comptes touchés",
      dataMiningTitle: "Exploration de données",
      dataMiningText:
        "Nous cherchons des renseignements personnels dans les données compromises, afin que vous sachiez qui aviser. Nos experts vont:",
      dataMiningArray1: "Chercher des renseignements personnels dans les fichiers et les boîtes de courriel",
      dataMiningArray2: "Dresser la liste des personnes touchées",
      dataMiningArray3: "Préparer la liste pour vos lettres d’avis",
    },
    claimSupport: {
      title: "Vous êtes victime d’un cyberincident?",
      subtitle: "Nous sommes là pour vous aider. Communiquez avec",
      subtitle1:
        "pour obtenir une assistance rapide. Nous recueillerons les détails de l’incident et travaillerons avec vous pour établir un plan d’intervention pour votre entreprise.",
    },
  },
  educationCenter: {
    educationCenter: "Centre de formation",
    breachAndScam: "Fuites et fraudes",
    personalProtection: "Protection personnelle",
    businessProtection: "Protection de l’entreprise",
    posted: "Publié le",
    by: "par",
  },
};
