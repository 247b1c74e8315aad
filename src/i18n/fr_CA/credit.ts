/*
 * Supplies the Canadian French wording for credit reports, scores, freezes and locks, business
 * credit, and the identity checks that come before them. The English module is imported for its
 * type alone, so it sets the shape this object must have and adds nothing at run time. Nearly all
 * entries are fixed strings, ready as soon as the module loads. The exceptions are two getters
 * under creditLock, which build their text on each read because they place page addresses from
 * buildSettings inside links. That makes buildSettings the one runtime dependency here.
 */
import type { credit as English } from "@/i18n/en/credit";
import { buildSettings } from "@/platform/buildSettings";

export const credit: typeof English = {
  credit: {
    quarterly3BReport: "Rapport trimestriel 3B",
    quarterly3BScore: "Cote trimestrielle 3B",
    daily1BReport: "Rapport quotidien 1B",
    daily1BScore: "Cote quotidienne 1B",
    monthly3BReport: "Rapport mensuel 3B",
    monthly3BScore: "Cote mensuelle 3B",
    annual3BReport: "Rapport annuel 3B",
    annual3BScore: "Cote annuelle 3B",
    credit: "Crédit",
    lenderView: "Avis des prêteurs: ",
    lastUpdated: "Dernière mise à jour: ",
    ranking: "Classement: ",
    percentOfPopulation: "% de la population",
    nextUpdateAvailable: "Prochaine mise à jour disponible: ",
    scoreFactors: "Facteurs de la cote",
    noScore: "Impossible d’obtenir les détails.",
    noScoreFound: "Aucune cote de crédit trouvée",
    noReport: "Vous n’avez aucun rapport!",
    noScoreTracker: "Vous n’avez aucune donnée de suivi de la cote!",
    impactScore: "Ce qui influe sur votre cote:",
    noPastReports: "Aucun rapport antérieur pour le moment.",
    reportDate: "Date du rapport: ",
    creditScore: "Cote de crédit",
    creditScoreTracker: "Suivi de la cote",
    creditReport: "Rapport de crédit",
    pastReports: "Rapports antérieurs",
    creditFreeze: "Geler mon crédit",
    verifyIdentity: "Vérifier mon identité",
    poor: "Mauvais",
    veryPoor: "Très mauvais",
    fair: "Passable",
    good: "Bon",
    excellent: "Excellent",
    dateFormatFromAPI: "MM/DD/YYYY",
    dateFormatISO: "YYYY-MM-DD",
    summary: "Résumé",
    paymentHistory: "Historique des paiements sur deux ans",
    noPaymentHistory: "Vous n’avez aucun historique des paiements!",
    total: "Total",
    merge: "Fusionner",
    creditSummary: "Résumé du crédit",
    creditHistory: "Historique du crédit",
    personalInformation: "Renseignements personnels",
    addressInformation: "Renseignements sur l’adresse",
    recentInquiries: "Demandes de renseignements récentes",
    contactInformation: "Coordonnées des créanciers",
    totalAccounts: "Total des comptes",
    openAccounts: "Comptes ouverts",
    closedAccounts: "Comptes fermés",
    totalBalances: "Total des soldes",
    totalMonthlyPayments: "Total des paiements mensuels",
    delinquentAccounts: "Comptes en souffrance",
    inquiries: "Demandes au cours des 2 dernières années",
    publicRecords: "Nombre de dossiers publics",
    address: "Adresse",
    borrowerName: "Nom",
    birth: "Date de naissance",
    accountNumber: "Numéro de compte",
    creditorName: "Nom du créancier",
    dateOpened: "Date d’ouverture",
    dateClosed: "Date de fermeture",
    highBalance: "Limite de crédit",
    monthlyPayment: "Paiement mensuel",
    currentBalance: "Solde du compte",
    dateReported: "Dernière déclaration",
    accountStatus: "État du compte",
    amountPastDue: "Montant en souffrance",
    phoneNumber: "Numéro de téléphone",
    type: "Type",
    dateRequested: "Date de la demande",
    requestor: "Auteur de la demande",
    vqCreditL3Header: "Vérifiez votre identité pour votre service Veltrum.",
    vqCreditL3: "Pour activer votre service, veuillez effectuer les étapes suivantes.",
    authenticate: "M’authentifier",
    halvorixAndCreditL3:
      "Pour activer votre service de crédit, nous devons vérifier votre identité.\n\n Vous devrez répondre à une liste de questions personnalisées, créées à partir des renseignements de votre profil de crédit. Vous n’aurez à effectuer cette vérification qu’une seule fois.\n\n Vous n’aurez que 2 minutes pour répondre aux questions.",
    l3TermsTitle: "Divulgation / Consentement",
    l3TermsText:
      "En appuyant sur «\u00A0J’accepte\u00A0», vous donnez à Corvane vos instructions écrites en vertu de la loi américaine Fair Credit Reporting Act. Ces instructions autorisent Corvane, ses sous-traitants et ses fournisseurs de données à obtenir les renseignements de votre profil de crédit personnel auprès de toutes les agences d’évaluation du crédit, y compris Veltrum, et à les surveiller, uniquement pour vous fournir votre service de protection de l’identité.",
    l3SINTermsText:
      "En appuyant sur «\u00A0J’accepte\u00A0», vous donnez à Corvane et à ses marques Ironvale et Larkhaven vos instructions écrites. Ces instructions les autorisent, ainsi que leurs sous-traitants et leurs fournisseurs de données, à obtenir les renseignements de votre profil de crédit personnel auprès de la division des consommateurs de Veltrum, et à les surveiller, uniquement pour vous fournir votre service de protection de l’identité.",
    veltrum: "veltrum",
    l3LockedTitle: "Nous n’avons pas pu vérifier votre identité",
    l3LockedCallNow: "Appeler maintenant",
    l3LockedCallLater: "Appeler plus tard",
    l3Locked:
      "Certaines de vos réponses ne correspondaient pas à nos dossiers. Les questions proviennent de votre rapport de crédit.\n\nPour votre protection, nous devons vérifier votre identité avant d’examiner avec vous les détails d’une alerte.\n\nVeuillez appeler les Services aux membres pour vérifier votre identité dès maintenant, ou reprendre la vérification lors de votre prochaine connexion.",
    l3LockedNotEnoughInfo: "Il n’y a pas assez de renseignements disponibles pour terminer la vérification.",
    l3LockedFailedAttempts:
      "Trop de tentatives ont échoué. La vérification de votre identité pour le service de crédit a été bloquée.",
    l3LockedCallToVerify:
      "\n\nVeuillez nous appeler pour vérifier votre identité par téléphone et continuer à utiliser votre service.",
    l3LockedCallNowDesc: " pour parler à un spécialiste en résolution, qui vérifiera votre identité par téléphone.",
    l3LockedCallLaterDesc:
      "Vous n’avez pas le temps de parler à un spécialiste en résolution en ce moment? Pas de problème!",
    l3ErrorText1:
      "Les renseignements que vous avez fournis sont incorrects. Veuillez réessayer. Si vous avez des questions ou avez besoin d’aide supplémentaire, veuillez appeler notre centre d’assistance au ",
    l3ErrorText2: " et nous serons heureux de vous aider.",
    l3ErrorTextLocked:
      "Les renseignements que vous avez fournis sont incorrects. Si vous avez des questions ou avez besoin d’aide supplémentaire, veuillez appeler notre centre d’assistance au ",
    preThinErrorMessage:
      "Votre dossier de crédit ne contient pas assez de renseignements pour traiter votre demande. Veuillez réessayer à une date ultérieure. Si vous avez des questions ou avez besoin d’aide supplémentaire, veuillez appeler notre centre d’assistance au ",
    postThinErrorMessage: " et nous serons heureux de vous aider.",
    preVQDownErrorMessage:
      "Une erreur s’est produite et nous ne pouvons pas traiter votre demande pour le moment. Veuillez réessayer plus tard. Si vous avez des questions ou avez besoin d’aide supplémentaire, veuillez appeler notre centre d’assistance au ",
    refreshScore: "Actualiser la cote",
    refreshReport: "Actualiser le rapport",
    refreshDailyReport: "Actualiser le rapport quotidien Veltrum",
    manage: "Gérer le gel",
    creditFreezeTitle:
      "Communiquez avec chacune des trois principales agences d’évaluation du crédit pour gérer le gel de votre crédit.",
    creditFreezeDetail:
      "Pour geler votre crédit, chaque agence vous demandera votre nom, votre adresse, votre date de naissance et votre numéro de sécurité sociale (ou, au Canada, votre numéro d’assurance sociale). Chaque agence vous donnera ensuite un NIP ou un mot de passe, dont vous aurez besoin pour lever ou retirer le gel.",
    whatFreezeTitle: "QU’EST-CE QU’UN GEL DU CRÉDIT?",
    whatFreezeText:
      "Un gel du crédit, aussi appelé gel de sécurité, limite l’accès à votre rapport de crédit. La plupart des prêteurs doivent consulter votre rapport avant d’approuver un nouveau compte. Un gel rend donc plus difficile l’ouverture de comptes à votre nom par des voleurs d’identité.<br><br>Un gel du crédit est gratuit et reste en vigueur jusqu’à ce que vous le leviez ou le retiriez.",
    howFreezeTitle: "EN QUOI UN GEL DU CRÉDIT DIFFÈRE-T-IL D’UNE ALERTE DE FRAUDE?",
    howFreezeText:
      "Un gel du crédit limite l’accès à votre rapport de crédit jusqu’à ce que vous le leviez. Vous devez le demander à chaque agence.<br><br>Une alerte de fraude laisse votre rapport accessible, mais demande aux prêteurs de vérifier votre identité avant d’ouvrir un nouveau compte à votre nom. Aux États-Unis, il suffit de la demander à une seule agence, qui informe les autres. Au Canada, vous devez la demander à chaque agence.",
    doesFreezeTitle: "UN GEL DU CRÉDIT A-T-IL UNE INCIDENCE SUR MA COTE DE CRÉDIT?",
    doesFreezeText:
      "Non, un gel du crédit n’a aucune incidence sur votre cote de crédit, et vous pouvez toujours obtenir vos rapports de crédit pendant qu’il est en vigueur.",
    liftFreezeTitle: "COMMENT PUIS-JE LEVER UN GEL?",
    liftFreezeText:
      "Communiquez avec chaque agence en ligne ou par téléphone et utilisez le NIP ou le mot de passe que vous avez reçu lorsque vous avez demandé le gel. Vous pouvez lever le gel pour une période déterminée ou le retirer définitivement. Si vous savez à quelle agence votre prêteur s’adresse, il suffit de lever le gel auprès de celle-ci.",
    tipsFreezeTitle: "CONSEILS POUR LE GEL DU CRÉDIT",
    tipsFreezeText:
      "<ul><li>Gelez votre crédit auprès des trois agences.</li><li>Conservez vos NIP et vos mots de passe en lieu sûr.</li><li>Planifiez d’avance et levez le gel avant de demander du crédit, un logement ou un emploi.</li><li>Continuez de vérifier vos relevés, car un gel ne protège pas les comptes que vous avez déjà.</li></ul>",
    pastVQNote:
      "Vous pouvez consulter vos rapports de crédit Veltrum antérieurs pendant un an à compter de la date initiale du rapport.",
    pastDueZero: "0 jour de retard",
    pastDue3060: "30-60 jours de retard",
    negative: "Négatif",
    unknown: "Inconnu",
    pointsIn: " points en ",
    daysPastDues: "Jours de retard 0",
    thirtySixtyText: "30-60",
    creditLock: {
      tabTitle: "Verrouillage du crédit",
      tabDescription:
        "Verrouillez votre rapport de crédit Veltrum pour aider à empêcher les voleurs d’identité d’ouvrir de nouveaux comptes à votre nom. Vous pouvez le verrouiller et le déverrouiller en tout temps.",
      whatCreditLockTitle: "Qu’est-ce que le verrouillage du crédit?",
      whatCreditLockText:
        '<ul><li style="margin-bottom: 10px">Le verrouillage du crédit vous permet de décider qui peut accéder à votre rapport de crédit Veltrum.</li><li style="margin-bottom: 10px">Lorsque votre rapport est verrouillé, la plupart des prêteurs ne peuvent pas le voir, ce qui rend plus difficile l’ouverture de nouveaux comptes à votre nom.</li><li style="margin-bottom: 10px">Vous pouvez verrouiller et déverrouiller votre rapport instantanément à partir de cette application.</li></ul>',
      whatDifferenceTitle:
        "Quelle est la différence entre le verrouillage du crédit, le gel du crédit et une alerte de fraude?",
      // A getter rather than a string, so both addresses are read from buildSettings whenever the
      // text is requested; a plain template literal would fix them when this module is first
      // evaluated. With CREDIT_FREEZE_PAGE set to "/gel", the first link becomes href="/gel". An
      // undefined setting would put the word "undefined" in the link without raising an error. The
      // values go in unescaped between double quotes, so they must not contain one. Spreading or
      // copying creditLock runs the getter once and keeps the resulting string, which then no
      // longer follows the settings. The text is HTML and needs a view that renders markup.
      get whatDifferenceText() {
        return `<ul><li style="margin-bottom: 10px"><b>Le verrouillage du crédit</b> limite l’accès à votre rapport de crédit Veltrum. Vous pouvez l’activer et le désactiver instantanément, et nous vous avisons lorsque quelqu’un tente d’accéder à votre rapport.</li><li style="margin-bottom: 10px"><b>Le gel du crédit</b> limite aussi l’accès à votre rapport de crédit, mais vous devez le demander et le lever auprès de chaque agence. <a href="${buildSettings.CREDIT_FREEZE_PAGE}">En savoir plus sur le gel du crédit</a></li><li style="margin-bottom: 10px"><b>L’alerte de fraude</b> demande aux prêteurs de vérifier votre identité avant d’ouvrir un nouveau compte à votre nom. <a href="${buildSettings.FRAUD_ALERT_PAGE}">En savoir plus sur les alertes de fraude</a></li></ul>`;
      },
      whatAlertsReceiveTitle: "Quels types d’alertes recevrai-je lorsque mon crédit est verrouillé?",
      whatAlertsReceiveText:
        "Nous vous aviserons lorsqu’une entreprise tentera d’accéder à votre rapport de crédit Veltrum pendant qu’il est verrouillé. Vous continuerez aussi de recevoir vos autres alertes de surveillance du crédit.",
      howCreditHelpTitle:
        "Comment le verrouillage de mon crédit peut-il aider à prévenir le vol d’identité et la fraude?",
      howCreditHelpText:
        "La plupart des entreprises consultent un rapport de crédit avant d’ouvrir un nouveau compte. Lorsqu’elles ne peuvent pas voir le vôtre, elles sont moins susceptibles d’approuver une demande présentée à votre nom par un voleur d’identité.",
      canInformationAddTitle:
        "Des renseignements peuvent-ils être ajoutés à mon dossier de crédit lorsqu’il est verrouillé?",
      canInformationAddText:
        "Oui. Vos créanciers actuels peuvent toujours déclarer vos soldes et vos paiements, et l’agence tiendra votre dossier de crédit à jour.",
      lockDescriptionTitle: "Lorsque votre crédit est verrouillé:",
      lockDescriptionText:
        '<ul><li style="margin-bottom: 10px">La plupart des prêteurs ne peuvent pas accéder à votre rapport de crédit Veltrum.</li><li style="margin-bottom: 10px">Nous vous aviserons lorsque quelqu’un tentera d’y accéder.</li></ul>',
      unLockDescriptionTitle: "Lorsque votre crédit est déverrouillé:",
      unLockDescriptionText:
        '<ul><li style="margin-bottom: 10px">Les prêteurs peuvent accéder à votre rapport de crédit Veltrum lorsque vous demandez du crédit.</li><li style="margin-bottom: 10px">Des voleurs d’identité pourraient tenter d’ouvrir de nouveaux comptes à votre nom.</li></ul>',
      whenShouldUnLockTitle: "Déverrouillez votre crédit lorsque:",
      whenShouldUnLockText:
        "Vous êtes sur le point de demander un prêt, une carte de crédit, un logement ou un autre service qui exige une vérification de crédit.",
      whenShouldLockTitle: "Verrouillez votre crédit lorsque",
      whenShouldLockText:
        "Vous ne prévoyez pas demander de crédit, ou vous croyez que vos renseignements personnels ont pu être exposés.",
      locked: "Verrouillé",
      unlocked: "Déverrouillé",
      status: "État:",
      creditFreezeDialogTitle: "Votre rapport est gelé",
      // Built on each read for the same reason as whatDifferenceText, and from the same
      // CREDIT_FREEZE_PAGE setting, so changing that one value moves the freeze link in both
      // texts. The getter does not use "this", so it gives the same result whatever object it is
      // read through. The message contains an anchor and <br> tags, so a dialog that shows plain
      // text would display the tags themselves; the two failure messages that follow have no
      // markup and suit either kind of view. Keep the tags and the placeholder in place when
      // rewording the sentence around them.
      get creditFreezeDialogMessage() {
        return `Avant de pouvoir verrouiller votre rapport, veuillez le dégeler sur la <a href="${buildSettings.CREDIT_FREEZE_PAGE}">page de gel du crédit de Veltrum</a>.<br><br>Un verrouillage protège votre dossier de crédit comme un gel, mais vous pouvez l’activer et le désactiver instantanément, et nous vous aviserons lorsque quelqu’un tentera d’accéder à votre rapport.`;
      },
      updateLockStatusFailureMessage: "Nous n’avons pas pu verrouiller votre rapport de crédit. Veuillez réessayer.",
      updateUnLockStatusFailureMessage:
        "Nous n’avons pas pu déverrouiller votre rapport de crédit. Veuillez réessayer.",
    },
  },
  creditBusiness: {
    creditReportDetail: "Détails du rapport de crédit",
    creditRating: "Cote de crédit de l’entreprise",
    businessCredit: "Crédit d’entreprise",
    submitForm: "Soumettre le formulaire\r\n\r\n",
    submitFormText:
      "Nous vérifions actuellement les renseignements sur votre entreprise. Nous vous enverrons un courriel lorsque nous aurons entamé les prochaines étapes!",
    businessVerification: "Vérification de l’entreprise\r\n\r\n",
    businessVerificationText:
      "La vérification de votre profil de crédit d’entreprise prend habituellement de 5 à 10 jours ouvrables.",
    creditVerification: "Vérification par l’agence d’évaluation du crédit\r\n\r\n",
    creditVerificationText:
      "Répondez à une liste de questions personnalisées, créées directement à partir des renseignements de votre profil de crédit aux fins de vérification.",
    creditProfile: "Profil de crédit terminé\r\n\r\n",
    creditProfileText: "Recherchez et ajoutez votre entreprise pour lier votre rapport de crédit d’entreprise.",
    creditLastRefreshed: "Dernière actualisation de Creditsafe: ",
    dunLastRefreshed: "Dernière actualisation de Dun & Bradstreet: ",
    creditSafeBusinessError:
      "Échec de la récupération du rapport de crédit de l’entreprise: Aucune entreprise n’est surveillée pour l’abonné.",
    dnbBusinessError:
      "Échec de la récupération du rapport de crédit de l’entreprise: Aucun numéro DUNS trouvé pour l’abonné suivant.",
    businessCreditRatingHistory: "Historique de la cote de crédit de l’entreprise",
    businessCreditRatingNoData:
      "Le graphique montre l’évolution de la cote de crédit de votre entreprise au fil du temps. Une ligne horizontale indique qu’il n’y a pas de changement ou qu’aucune donnée n’est disponible.",
    last6Scores: "Six derniers scores",
    last12Scores: "Douze derniers scores",
    allScores: "Tous les scores",
    paydexScoreTitle: "Score PAYDEX®",
    paydexScoreSubTitle:
      "Votre score PAYDEX® attribue à votre entreprise une cote de 0 à 100 fondée sur ses paiements antérieurs déclarés à Dun & Bradstreet.",
    paydexScoreDescriptionLow: "Risque faible de retard de paiement",
    paydexScoreDescriptionMedium: "Risque moyen de retard de paiement",
    paydexScoreDescriptionHigh: "Risque élevé de retard de paiement",
    creditScoreOutOf: "SUR",
    creditScoreRatingChanged: "La cote a varié de",
    scoreRating: "Cote du score:",
    creditLimit: "Limite de crédit:",
    addBusiness: "Ajouter une entreprise",
    addBusinessConfirmation: "Voulez-vous vraiment ajouter l’entreprise?",
  },
  creditReports: {
    landing: {
      gettingStarted: "Commencer",
      gettingStartedMessage:
        "Trouvez et liez votre profil de crédit d’entreprise en cliquant sur le bouton «\u00A0Commencer\u00A0». Nous surveillerons ensuite votre profil et vous aviserons des changements importants à votre crédit.",
      submittedDNBBusinessMessage:
        "La vérification de votre profil de crédit d’entreprise Dun & Bradstreet peut prendre jusqu’à 30 jours ouvrables et nous pourrions faire un suivi par courriel ou par téléphone au besoin. Nous vous enverrons régulièrement des mises à jour par courriel.",
      submittedCreditReportBusinessMessage:
        "La vérification de votre profil de crédit d’entreprise Creditsafe peut prendre jusqu’à 10 jours ouvrables et nous pourrions faire un suivi par courriel ou par téléphone au besoin. Nous vous enverrons régulièrement des mises à jour par courriel.",
    },
    view: {},
  },
  l3: {
    verifyIdentity: "Vérifiez votre identité pour votre service de crédit",
    verifyIdentitySubHeading: "Avant de pouvoir activer votre service de crédit, nous devons vérifier votre identité.",
    answerQuestion:
      "Pour vérifier votre identité, veuillez répondre à chaque question. Vous n’aurez à effectuer cette vérification qu’une seule fois. Vous aurez 2 minutes pour terminer cette étape.",
    verifyMyIdentity: "Vérifier mon identité",
    verificationFailed: "Échec de la vérification",
    answerQuestionAgain: "Veuillez essayer de répondre aux questions de nouveau.",
    failedText:
      "Les réponses que vous avez fournies ne nous ont pas permis de vérifier votre identité. Vous aurez 2 minutes pour terminer cette étape.",
    tryAgain: "Réessayer",
    exceededTrials: "Nombre de tentatives dépassé",
    callSupport: "Appeler l’assistance",
    identityVerified: "Identité vérifiée",
    thankyouText: "Merci d’avoir vérifié votre identité. Vous pouvez maintenant utiliser votre service de crédit.",
    timeout: "Temps écoulé",
    getQuestionsFailed: "Impossible d’obtenir les questions. Veuillez réessayer.",
    verifyIdentitySubHeadingForAlert:
      "Avant que vous puissiez consulter votre rapport, nous devons vérifier que vous êtes bien",
    verifyYourIdentity: "Vérifiez votre identité",
    sendMeATextMessage: "Envoyez-moi un message texte",
    sendANewCode: "Envoyer un nouveau code",
    enterOTP: "Saisissez le code à 5 chiffres",
    callMyPhone: "Appelez-moi",
    ratesApply: "Les tarifs habituels des messages texte et des appels s’appliquent.",
    protectingPrivacy:
      "La protection de la confidentialité de vos renseignements est notre plus grande priorité. Pour vérifier votre identité, vous devrez demander l’envoi d’un code numérique à usage unique à votre appareil mobile, par message texte ou par appel vocal.",
    enterPasscode:
      "Veuillez saisir le code numérique à 5 chiffres envoyé au numéro de cellulaire que vous avez fourni.",
    validFor: "Le code est valide pendant 15 minutes. Vous avez 3 tentatives pour le saisir correctement.",
    deliverViaText: "Envoyer le code numérique par message texte",
    deliverViaCall: "Envoyer le code numérique par communication vocale",
    reenterPasscode: "Le code numérique ne correspond pas. Veuillez le saisir de nouveau.",
    otpRule: "Le code numérique à usage unique ne peut contenir que des chiffres et doit comporter 5 chiffres.",
    checkYourPhone: "Un nouveau code numérique a été envoyé à votre téléphone. Le code précédent n’est plus valide. ",
    attempt: "\nTentative ",
    totalAttempts: " sur 3.",
    pleaseTryAgain: "Veuillez réessayer.",
    timeLeft: "Temps restant",
  },
  ssn: {
    socialSecurityNumber: "Numéro de sécurité sociale",
    confirmSocialSecurityNumber: "Confirmez le numéro de sécurité sociale",
    date: "Date de naissance",
    title: "Fournissez des renseignements supplémentaires",
    subTitle:
      "Veuillez saisir votre numéro de sécurité sociale complet et votre date de naissance pour activer votre nouveau service de crédit.",
    ssnSubTitle:
      "Veuillez saisir votre numéro de sécurité sociale complet pour activer votre nouveau service de crédit.",
    sinSubTitle:
      "Veuillez saisir votre numéro d’assurance sociale complet pour activer votre nouveau service de crédit.",
    ssnPlaceholder: "Saisissez le numéro de sécurité sociale",
    invalidDobText: "La date de naissance fournie fait moins de 18 ans",
  },
};
