/** The bureaus name the factors of a score in English only: their sentences, letter for letter, and ours in French. */
const creditFactors: Record<string, string> = {
  "This verbiage is blank": "Ce verbiage est laissé en blanc",
  "Balance increase on credit card account": "Hausse du solde d'un compte de carte de crédit",
  "Balance increase on non-mortgage account": "Hausse du solde d'un compte non hypothécaire",
  "Balance increase on revolving account": "Hausse du solde d'un compte de crédit renouvelable",
  "Balance on account": "Solde au compte",
  "Balance on bank installment account": "Solde d'un prêt bancaire à tempérament",
  "Balance on credit card account": "Solde d'un compte de carte de crédit",
  "Balance on mortgage accounts": "Solde des comptes hypothécaires",
  "Balance on non-mortgage account": "Solde d'un compte non hypothécaire",
  "Balance on open credit card account": "Solde d'un compte de carte de crédit ouvert",
  "Balance on open mortgage account": "Solde d'un compte hypothécaire ouvert",
  "Balance on open retail account": "Solde d'un compte ouvert chez un détaillant",
  "Balance on revolving account": "Solde d'un compte de crédit renouvelable",
  "Insufficient credit experience": "Expérience de crédit insuffisante",
  "Insufficient mortgage experience": "Expérience hypothécaire insuffisante",
  "Mortgage account opened in last 12 months": "Compte hypothécaire ouvert au cours des 12 derniers mois",
  "No account updated in past 12 months": "Aucun compte mis à jour au cours des 12 derniers mois",
  "No account updated in past 24 months": "Aucun compte mis à jour au cours des 24 derniers mois",
  "No account updated in past 3 months": "Aucun compte mis à jour au cours des 3 derniers mois",
  "No bank installment account": "Aucun prêt bancaire à tempérament",
  "No bank installment account updated in past 12 months":
    "Aucun prêt bancaire à tempérament mis à jour au cours des 12 derniers mois",
  "No bank revolving account": "Aucun compte bancaire de crédit renouvelable",
  "No credit card account": "Aucun compte de carte de crédit",
  "No credit card account updated in past 12 months":
    "Aucun compte de carte de crédit mis à jour au cours des 12 derniers mois",
  "No credit card or no activity on credit card in past 6 months":
    "Aucune carte de crédit ou aucune opération par carte de crédit au cours des 6 derniers mois",
  "No mortgage account updated in past 12 months": "Aucun compte hypothécaire mis à jour au cours des 12 derniers mois",
  "No non-mortgage account": "Aucun compte non hypothécaire",
  "No open account": "Aucun compte ouvert",
  "No open bank installment account": "Aucun prêt bancaire à tempérament en cours",
  "No open credit card account": "Aucun compte de carte de crédit ouvert",
  "No open mortgage account": "Aucun compte hypothécaire ouvert",
  "No open retail account": "Aucun compte ouvert chez un détaillant",
  "No open revolving account": "Aucun compte de crédit renouvelable ouvert",
  "No retail account": "Aucun compte chez un détaillant",
  "No retail account updated in past 12 months":
    "Aucun compte chez un détaillant mis à jour au cours des 12 derniers mois",
  "No revolving account": "Aucun compte de crédit renouvelable",
  "No revolving account recently updated": "Aucun compte de crédit renouvelable mis à jour récemment",
  "Presence of balance on credit card account in past 12 months":
    "Présence d'un solde à un compte de carte de crédit au cours des 12 derniers mois",
  "Presence of balance on credit card account in past 3 months":
    "Présence d'un solde à un compte de carte de crédit au cours des 3 derniers mois",
  "Presence of balance on credit card accounts": "Présence d'un solde à des comptes de carte de crédit",
  "Presence of balance on open revolving accounts": "Présence d'un solde à des comptes de crédit renouvelable ouverts",
  "Presence of balance on retail account": "Présence d'un solde à un compte chez un détaillant",
  "Presence of bankruptcy": "Présence d'une faillite",
  "Presence of bankruptcy delinquency or derogatory item":
    "Présence d'une faillite, d'un défaut de paiement ou d'un renseignement défavorable",
  "Presence of collection record": "Présence d'un dossier de recouvrement",
  "Presence of delinquency or derogatory item": "Présence d'un défaut de paiement ou d'un renseignement défavorable",
  "Presence of inquiry": "Présence d'une enquête de crédit",
  "Presence of judgement": "Présence d'un jugement",
  "Presence of non-discharged bankruptcy or consumer proposal":
    "Présence d'une faillite ou d'une proposition de consommateur non libérée",
  "Presence of consumer proposal": "Présence d'une proposition de consommateur",
  "Presence of public record": "Présence d'un document public",
  "Presence of recently opened account": "Présence d'un compte ouvert récemment",
  "Presence of unsatisfactory open accounts": "Présence de comptes ouverts qui ne sont pas en règle",
  "Recently opened account": "Compte ouvert récemment",
  "Recently opened credit card account": "Compte de carte de crédit ouvert récemment",
  "Overlimit on credit card account": "Dépassement de la limite d'un compte de carte de crédit",
  "Using your credit accounts regularly is an important part of building healthy credit. Lenders will be able to better evaluate your creditworthiness if there is more data about your payment and spending behaviour on your credit report. Using a credit card to make a few purchases each month may help improve your credit score.":
    "Pour bâtir un bon dossier de crédit, il est important d'utiliser régulièrement vos comptes. Les prêteurs pourront mieux évaluer votre solvabilité si votre dossier contient plus de données sur vos habitudes de paiement et de dépenses. Faire quelques achats par carte de crédit chaque mois peut aider à améliorer votre cote de crédit.",
  "Time is one of the most important factors for a healthy credit score. The longer your accounts have been opened, the better they are perceived by lenders. Opening new accounts can cause your credit to appear unstable, because a record of responsible use has not yet been established for the account. Your credit score will improve as you keep your new accounts open, active and paid on-time.":
    "Le temps est l'un des facteurs les plus importants d'une bonne cote de crédit. Plus vos comptes sont ouverts depuis longtemps, mieux ils sont perçus par les prêteurs. L'ouverture de nouveaux comptes peut faire paraître votre crédit instable, car ces comptes n'ont pas encore d'historique d'utilisation responsable. Votre cote de crédit s'améliorera si vous gardez vos nouveaux comptes ouverts et actifs et si vous les payez à temps.",
  "A healthy balance of credit and loan accounts key to achieving a high credit score. It is important to build a record of responsible credit use over time with different types of accounts. Consider opening a new account to strengthen your credit report and improve your score.":
    "Un juste équilibre entre les comptes de crédit et les prêts est essentiel à l'obtention d'une cote de crédit élevée. Il est important d'établir, au fil du temps, un historique d'utilisation responsable du crédit avec différents types de comptes. Songez à ouvrir un nouveau compte pour renforcer votre dossier de crédit et améliorer votre cote.",
  "No Valid Factors": "Aucun facteur valide",
  "We're sorry, but the adverse factors affecting your Credit Score are currently unavailable. Factors that may affect your score include: payment history, outstanding debt, credit account history, recent inquiries, types of credit and other features such as bankruptcies and collection accounts.":
    "Nous sommes désolés, mais les facteurs qui nuisent à votre cote de crédit ne sont pas disponibles pour le moment. Votre cote peut dépendre notamment de votre historique de paiement, de vos dettes impayées, de l'historique de vos comptes de crédit, des enquêtes récentes, des types de crédit et d'autres éléments, comme les faillites et les comptes en recouvrement.",
};

const inFrench = new Map(Object.entries(creditFactors).map(([key, value]) => [key.toLowerCase(), value]));

/** A sentence that the table doesn't hold stays as it is. */
export const translateCreditScoreFactors = (factor: string) => inFrench.get(factor.toLowerCase()) ?? factor;
