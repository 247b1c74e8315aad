/*
 * Supplies the Canadian French texts for the breach pages, in the same shape as the English ones.
 * The English module is imported for its type alone, so the import is erased at compile time and
 * using French does not load the English texts through it. A text added to or removed from the
 * English object must be matched here before the code compiles. The type compares keys and string
 * types, not wording, so a changed English sentence raises no error here.
 */
import type { breach as English } from "@/i18n/en/breach";

/**
 * Edge spaces matter, since many strings are joined with values: fallInto, a category,
 * categoryWith, 95 and outOfHundred read "… avec une cote de 95 sur 100". notEnoughDetails opens
 * with a space because its subject comes before it, and protectionStepsContent1 and 2 leave a gap
 * between them for the plan's name. The range titles meet without overlap: 49 is minimale, 50 and
 * 89 are partielle, 90 is maximale. These bounds are plain text, so a change in scoring must be
 * repeated here. In breachFAQ, each question ends in Key and its answer in Value, under the same
 * stem.
 */
export const breach: typeof English = {
  breach: {
    exposureRadar: "ExposureRadar",
    exposures: "Données exposées",
    searchBreaches: "Rechercher des fuites",
    emptyBreaches: "Nous n’avons trouvé aucune fuite correspondant à la recherche.",
    safetyScore: "COTE DE SÉCURITÉ D’IDENTITÉ",
    idSafetyScore: "Cote de sécurité d’identité",
    poweredBy: "Propulsé par ExposureRadar",
    riskCategory: "Catégorie de risque",
    lowRiskCategory: "catégorie de risque faible",
    moderateRiskCategory: "catégorie de risque modéré",
    highRiskCategory: "catégorie de risque élevé",
    mostProtectedCategory: "Protection maximale",
    slightlyProtectedCategory: "Protection partielle",
    leastProtectedCategory: "Protection minimale",
    detectedBreachDescription:
      "La liste ci-dessous présente les fuites détectées qui ont exposé vos renseignements personnels.",
    saveSearchesDescription:
      "La liste ci-dessous comprend les fuites de données que vous avez enregistrées à partir de vos recherches de fuites.",
    detectedExposures: "FUITES DÉTECTÉES",
    savedSearches: "RECHERCHES ENREGISTRÉES",
    saveEmptyTitle: "Vous n’avez aucune recherche enregistrée.",
    detectedEmptyTitle: "Nous n’avons détecté aucune fuite ayant exposé vos renseignements.",
    detectedEmptySubTitle:
      "ExposureRadar surveille vos données en continu. Nous vous aviserons si nous détectons que vos données ont été exposées dans une fuite.",
    breachDetails: "Détails de la fuite",
    topRisksHeader: "QUELS SONT MES PRINCIPAUX RISQUES?",
    protectionStepsHeader: "COMMENT PUIS-JE ME PROTÉGER?",
    dataAffectedHeader: "Quelles données ont été touchées?",
    topRisksContent:
      "Si vos données ont été compromises dans cette fuite, voici les principales menaces qu’elle présente pour votre identité, par ordre de priorité.",
    protectionStepsContent1: "Consultez et suivez les recommandations en suspens de votre",
    protectionStepsContent2:
      "pour améliorer votre cote de sécurité d’identité et vous protéger contre les principaux risques de fraude que présente cette fuite.",
    emptyBreachesActionTitle: "Vous n’avez aucune mesure à prendre.",
    emptyBreachesAction:
      "ExposureRadar surveille vos données en continu. Revenez ici lorsque de nouvelles fuites seront trouvées pour consulter votre plan d’action personnel.",
    complete: "Terminé",
    actionTitle: "Détails de la mesure",
    actionSubText: "Prenez cette mesure pour améliorer votre cote de sécurité d’identité.",
    actionCompleteTitle: "Mesure terminée",
    actionCompleteText: "Bravo! Chaque mesure que vous prenez améliore votre cote de sécurité d’identité.",
    completeButtonText: "Marquer comme terminée",
    openActionsTitle: "Mesures à prendre",
    openActionSubText:
      "Les étapes clés pour protéger votre identité figurent ici, les plus importantes en haut de la liste.",
    actionsCompleteTitle: "Mesures terminées",
    remove: "Retirer",
    breach: "Fuite",
    fromSavedSearches: "des recherches enregistrées",
    removeBreach: "Retirer la fuite",
    saveBreach: "Enregistrer la fuite",
    saveBreachLinkDialogTitle: "Quand devrais-je enregistrer une fuite?",
    saveBreachLinkDialogDescription:
      "Vous devriez enregistrer une fuite dans votre historique si vous croyez que vos renseignements y ont été exposés. Vous avez peut-être appris l’existence de cet incident par une lettre d’avis que vous avez reçue ou par la couverture médiatique de la fuite.",
    removeFromSaveBreach: "Retirer des fuites enregistrées",
    removeBreachLinkDialogTitle: "Quand devrais-je retirer une fuite enregistrée?",
    removeBreachLinkDialogDescription:
      "Vous devriez retirer une fuite enregistrée si vous apprenez que vos renseignements n’y ont pas été exposés ou si vous avez enregistré par erreur une fuite qui ne vous a pas touché. Même si vous avez pris toutes les mesures recommandées pour une fuite, la conserver dans votre historique nous permet de vous aider à comprendre les risques futurs que cet incident pourrait présenter pour vous.",
    archive: "Archiver l’alerte",
    openACase: "Ouvrir un dossier",
    emptyBreachDetails: "Les détails de cette fuite ne sont pas disponibles pour le moment.",
    emptyActionDetails: "Les détails de cette mesure ne sont pas disponibles pour le moment.",
    dataAffectedHelpText:
      "Cette section comprend une liste des types de données probablement exposées pour les personnes touchées par la fuite en question.\n\nSi l’organisation vous a avisé que vos renseignements ont été exposés dans la fuite, ou si vous avez reçu une alerte indiquant que vos renseignements ont été trouvés sur le Web clandestin à la suite de cette fuite, vos données personnelles ont été touchées. Sinon, vos renseignements peuvent avoir été exposés ou non par la fuite.",
    emptyGraphScore: "N.D.",
    emptyGraphSubTitle: "Votre cote de sécurité d’identité n’est pas encore disponible.",
    emptyGraphDescription:
      "Nous afficherons votre cote de sécurité d’identité ici dès que nous aurons comparé vos renseignements aux fuites de données connues.",
    breachRiskRating: "Cote de risque de la fuite: ",
    outOfTen: " sur 10",
    lowRisk: "Risque faible",
    moderateRisk: "Risque modéré",
    highRisk: "Risque élevé",
    contributingFactors: "Facteurs contributifs",
    factor: "Facteur",
    factor1: "Le nombre de fuites de données qui ont exposé vos renseignements",
    factor2: "Les types de renseignements qui ont été exposés",
    factor3: "Le temps écoulé depuis l’exposition de vos renseignements",
    factor4: "Les risques que ces fuites présentent pour votre identité",
    factor5: "Les mesures recommandées que vous avez prises",
    aboutIdSafetyScoreTitle: "À propos de la cote de sécurité d’identité",
    aboutIdSafetyScoreDesc:
      "Votre cote de sécurité d’identité résume la sécurité de votre identité numérique, tout comme une cote de crédit résume votre santé financière. Elle est fondée sur toutes les fuites connues qui ont exposé vos renseignements. Pour améliorer votre cote et mieux vous protéger contre les crimes liés à l’identité, suivez nos recommandations personnalisées.",
    scoreRanges: "Plages de la cote:",
    leastProtectedRangeTitle: "Protection minimale (0-49)",
    slightlyProtectedRangeTitle: "Protection partielle (50 - 89)",
    mostProtectedRangeTitle: "Protection maximale (90-100)",
    leastProtectedRangeDesc: "Cette plage signifie que votre risque de crime lié à l’identité est élevé.",
    slightlyProtectedRangeDesc: "Cette plage signifie que votre risque de crime lié à l’identité est modéré.",
    mostProtectedRangeDesc:
      "Cette plage signifie que votre risque de crime lié à l’identité est faible. N’oubliez pas que cette plage ne signifie pas que vous êtes entièrement à l’abri des crimes liés à l’identité.",
    notEnoughDetails:
      " n’a pas divulgué assez de détails pour nous permettre de déterminer les risques pour l’identité et les comptes des victimes. Veuillez consulter cette fuite plus tard pour obtenir des mises à jour.",
    searchBarErrorText: "Veuillez saisir au moins trois caractères dans la barre de recherche.",
    archiveDialogButton: "Archiver les alertes",
    archiveDialogTitle: "Confirmation de l’archivage des alertes",
    archiveDialogDescription:
      "Veuillez confirmer que vous souhaitez archiver cette alerte. Nous serons là si cette alerte vous préoccupe un jour. Ouvrez votre dossier et communiquez avec votre spécialiste en résolution en tout temps.",
    openCaseDialogButton: "Ouvrir un dossier",
    openCaseDialogTitle: "Confirmation de l’ouverture du dossier",
    openCaseDialogDescription:
      "Veuillez confirmer que vous souhaitez ouvrir un dossier pour l’alerte choisie et votre spécialiste en résolution certifié communiquera avec vous sous peu.",
    resolveCaseDialogButton: "Résoudre le dossier",
    resolveCaseDialogTitle: "Confirmation de la résolution du dossier",
    resolveCaseDialogDescription:
      "Veuillez confirmer que vous souhaitez résoudre ce dossier. Nous serons là si ce dossier vous préoccupe un jour. Rouvrez votre dossier et communiquez avec votre spécialiste en résolution en tout temps.",
    deleteFailed: "Échec de la suppression de la fuite. Veuillez réessayer!",
    saveFailed: "Échec de l’enregistrement de la fuite. Veuillez réessayer!",
    fallInto: "Votre identité se situe dans la catégorie ",
    categoryWith: " avec une cote de ",
    outOfHundred: " sur 100",
    outOf: " sur ",
    notCurrentlyAvailable: "Actuellement non disponible",
    factorsImpact: "Facteurs qui influent sur votre cote de sécurité d’identité",
    topRisk: "Principaux risques",
    completedActions: "completed actions",
    totalActions: "Historique des mesures ",
    totalBreaches: "fuites au total",
    dataExposure: "Fuites de données",
    lastBreach: "Dernière fuite",
    notAvailable: "Non disponible",
    idSafetyScoreNotAvailable:
      "Nous éprouvons actuellement des difficultés à afficher votre cote de sécurité d’identité et les facteurs connexes. Veuillez réessayer plus tard.",
    exposureNotAvailable:
      "Nous éprouvons actuellement des difficultés à afficher les fuites qui ont exposé vos renseignements. Veuillez réessayer plus tard.",
    actionWhat: "Qu’est-ce que c’est?",
    actionHow: "Comment prendre cette mesure:",
    additionalResources: "Ressources supplémentaires:",
    exposureRadarFAQ: "FAQ",
    breachFAQ: {
      IDSafetyScore: {
        howImproveScoreKey: "Comment puis-je améliorer ma cote?",
        howImproveScoreValue:
          "Votre plan d’action personnel présente les mesures qui vous protègent le mieux contre les fuites qui ont exposé vos renseignements. Prenez ces mesures, en commençant par le haut de la liste, et marquez chacune comme terminée. Votre cote de sécurité d’identité augmentera au fur et à mesure.",
        whatFactorsAffectScoreKey: "Quels facteurs influent sur ma cote?",
        whatFactorsAffectScoreValue:
          "Votre cote de sécurité d’identité est fondée sur toutes les fuites de données connues qui ont exposé vos renseignements: leur nombre, leur date, les types de renseignements exposés et les risques qu’elles présentent pour votre identité. Elle tient aussi compte du nombre de mesures recommandées que vous avez prises.",
        ifIDSafetyScoreKey:
          "Si ma cote de sécurité d’identité est de 100, cela signifie-t-il que je suis parfaitement en sécurité?",
        ifIDSafetyScoreValue:
          "Non. Une cote de 100 signifie que nous ne connaissons aucune fuite qui met votre identité en danger, ou que vous avez pris toutes les mesures recommandées. De nouvelles fuites surviennent chaque jour, et certaines ne sont découvertes que des années plus tard. Continuez d’utiliser des mots de passe forts et surveillez vos comptes pour repérer toute activité que vous ne reconnaissez pas.",
      },
      actionPlan: {
        howOpenActionsGeneratedKey: "Comment les mesures à prendre sont-elles choisies?",
        howOpenActionsGeneratedValue:
          "Pour chaque fuite qui a exposé vos renseignements, nous examinons les types de renseignements en cause et ce que les voleurs d’identité peuvent en faire. Nous recommandons ensuite les mesures qui réduisent le mieux ces risques et nous les trions, afin que les plus importantes figurent en haut de votre liste.",
        whyShouldCompleteActionsKey: "Pourquoi devrais-je prendre ces mesures?",
        whyShouldCompleteActionsValue:
          "Chaque mesure ferme une porte qu’une fuite a pu ouvrir aux voleurs d’identité. En prenant ces mesures, vous compliquez la tâche de ceux qui voudraient ouvrir des comptes à votre nom, s’emparer de vos comptes existants ou présenter de fausses réclamations, et vous améliorez votre cote de sécurité d’identité.",
      },
      breachExposures: {
        title: "Fuites et données exposées",
        whatDarkWebKey: "Qu’est-ce que le Web clandestin?",
        whatDarkWebValue:
          "Le Web clandestin est une partie d’Internet que les moteurs de recherche n’affichent pas et à laquelle on ne peut accéder qu’au moyen d’un logiciel spécial. Comme il cache l’identité de ses utilisateurs, les criminels s’en servent pour acheter et vendre des renseignements volés, comme des mots de passe, des numéros de carte de crédit et des numéros d’assurance sociale.",
        whatIsBreachKey: "Qu’est-ce qu’une fuite?",
        whatIsBreachValue:
          "Une fuite se produit lorsqu’une personne voit, copie ou vole des renseignements qu’une organisation détient, sans la permission de celle-ci. Elle peut être causée par des pirates, par un appareil perdu ou volé ou par une simple erreur. Les renseignements exposés peuvent comprendre des noms, des mots de passe, des cartes de paiement et des numéros d’identité.",
        howExposureRadarDetectBreachesKey: "Comment ExposureRadar détecte-t-il les fuites?",
        howExposureRadarDetectBreachesValue:
          "ExposureRadar recueille les signalements de fuites de données dans les avis publics, les actualités et le Web clandestin. Il compare les renseignements que nous surveillons pour vous à ceux qui ont été exposés dans chaque fuite, et vous avise lorsqu’il trouve une correspondance.",
        areYouShowingBreachesExposedKey:
          "Affichez-vous toutes les fuites dans lesquelles mes renseignements ont été exposés?",
        areYouShowingBreachesExposedValue:
          "Pas nécessairement. Nous affichons les fuites dans lesquelles nous avons trouvé les renseignements que nous surveillons pour vous, ainsi que celles que vous avez enregistrées vous-même. Certaines fuites ne sont jamais signalées, et d’autres ne révèlent pas qui a été touché. Si vous recevez une lettre d’avis d’une organisation, veuillez rechercher la fuite en question et l’enregistrer.",
      },
      protectingMyData: {
        title: "Protection de mes données",
        whatPIIKey: "Que sont les renseignements permettant d’identifier une personne?",
        whatPIIValue:
          "Les renseignements permettant d’identifier une personne sont tous les renseignements qui peuvent servir à déterminer qui vous êtes, seuls ou combinés à d’autres. Il s’agit par exemple de votre nom, de votre adresse, de votre date de naissance, de votre numéro d’assurance sociale, de votre numéro de permis de conduire, de votre adresse courriel et de vos numéros de compte. Les voleurs d’identité s’en servent pour se faire passer pour vous.",
      },
    },
  },
};
