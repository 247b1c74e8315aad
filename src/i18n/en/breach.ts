/**
 * Holds the English texts on data breaches, recommended actions and the ID Safety Score, as data
 * without logic. Several are fragments whose outer spaces count: `fallInto`, a category,
 * `categoryWith`, 72 and `outOfHundred` read "Your identity is in the Slightly Protected category
 * with a score of 72 out of 100". The range titles meet without a gap: 49 is least protected, 50
 * slightly, 90 most. In the FAQ, a question ending in `Key` goes with the answer ending in
 * `Value`. Canadian English replaces `slightlyProtectedRangeTitle` and `totalActions` by key, so
 * renaming either affects it too.
 */
export const breach = {
  breach: {
    exposureRadar: "ExposureRadar",
    exposures: "Exposures",
    searchBreaches: "Search Breaches",
    emptyBreaches: "We couldn't find any breaches matching the search.",
    safetyScore: "ID SAFETY SCORE",
    idSafetyScore: "ID Safety Score",
    poweredBy: "Powered By ExposureRadar",
    riskCategory: "Risk Category",
    lowRiskCategory: "low risk category",
    moderateRiskCategory: "moderate risk category",
    highRiskCategory: "high risk category",
    mostProtectedCategory: "Most Protected",
    slightlyProtectedCategory: "Slightly Protected",
    leastProtectedCategory: "Least Protected",
    detectedBreachDescription:
      "The list below includes data breaches we've detected to have exposed your personal information.",
    saveSearchesDescription: "The list below includes data breaches you have saved from your breach searches.",
    detectedExposures: "DETECTED EXPOSURES",
    savedSearches: "SAVED SEARCHES",
    saveEmptyTitle: "You do not have any saved searches.",
    detectedEmptyTitle: "You do not have any detected breach exposures.",
    detectedEmptySubTitle:
      "ExposureRadar is continuously monitoring your data. We will notify you if we detect your data has been exposed in a breach.",
    breachDetails: "Breach Details",
    topRisksHeader: "WHAT ARE MY TOP RISKS?",
    protectionStepsHeader: "HOW DO I PROTECT MYSELF?",
    dataAffectedHeader: "What data was affected?",
    topRisksContent:
      "If your data was compromised in this breach, we’ve listed the top threats to your identity in order of risk priority, specific to this breach.",
    protectionStepsContent1: "Review and complete any open recommendations in your",
    protectionStepsContent2:
      "to improve your ID Safety Score and protect yourself against top fraud risks presented by this breach.",
    emptyBreachesActionTitle: "You do not have any open actions.",
    emptyBreachesAction:
      "ExposureRadar is continuously monitoring your data. Check back here when new breaches are found to see your personal action plan.",
    complete: "Complete",
    actionTitle: "Action Details",
    actionSubText: "Complete this action to improve your ID Safety Score.",
    actionCompleteTitle: "Action Complete",
    actionCompleteText: "Great job! Completing actions improves your ID Safety score.",
    completeButtonText: "Mark as Complete",
    openActionsTitle: "Open Actions",
    openActionSubText:
      "Key steps to protect your identity are listed here, with the most important ones appearing at the top of the list.",
    actionsCompleteTitle: "Completed Actions",
    remove: "Remove",
    breach: "Breach",
    fromSavedSearches: "from Saved Searches",
    removeBreach: "Remove Breach",
    saveBreach: "Save Breach",
    saveBreachLinkDialogTitle: "When should I save a breach?",
    saveBreachLinkDialogDescription:
      "You should save a breach to your history if you believe that your information was exposed in the breach. You may have found out about this incident through a notification letter you received or through news coverage of the breach.",
    removeFromSaveBreach: "Remove from Saved Breaches",
    removeBreachLinkDialogTitle: "When should I remove a saved breach?",
    removeBreachLinkDialogDescription:
      "You should remove a saved breach if you learn that your information was not exposed in the breach or if you accidentally saved a breach you were not affected by. Even if you have completed all the recommended actions for a breach, keeping it in your history lets us help you understand any future risks you may face from this incident.",
    archive: "Archive in Alerts",
    openACase: "Open Case",
    emptyBreachDetails: "Details for this breach are not available at this time.",
    emptyActionDetails: "Details for this action are not available at this time.",
    dataAffectedHelpText:
      "This section includes a list of likely exposed record types for those affected by the associated breach.\n\nIf you have been notified by the organization that your information has been exposed in the breach, or have received an alert that your information was found on the dark web as result of this breach, then your personal data has been affected. Otherwise, your information may or may not have been exposed by the breach.",
    emptyGraphScore: "NA",
    emptyGraphSubTitle: "Your ID Safety Score is not available yet.",
    emptyGraphDescription:
      "We will show your ID Safety Score here as soon as we have checked your information against known data breaches.",
    breachRiskRating: "Breach Risk Rating: ",
    outOfTen: " out of 10",
    lowRisk: "Low Risk",
    moderateRisk: "Moderate Risk",
    highRisk: "High Risk",
    contributingFactors: "Contributing Factors",
    factor: "Factor",
    factor1: "The number of data breaches that exposed your information",
    factor2: "The types of information that were exposed",
    factor3: "How recently your information was exposed",
    factor4: "The identity risks that these breaches present",
    factor5: "The recommended actions that you have completed",
    aboutIdSafetyScoreTitle: "About the ID Safety Score",
    aboutIdSafetyScoreDesc:
      "Your ID Safety Score summarizes the safety of your digital identity, like how a credit score summarizes your financial health. It's based on all breaches known to have exposed your information. To improve your score and to further protect yourself from identity crime use our personalized action recommendations.",
    scoreRanges: "Score Ranges:",
    leastProtectedRangeTitle: "Least Protected (0-49)",
    slightlyProtectedRangeTitle: "Slightly Protected (50 - 89)",
    mostProtectedRangeTitle: "Most Protected (90-100)",
    leastProtectedRangeDesc: "This range means you have a high risk of identity crime.",
    slightlyProtectedRangeDesc: "This range means you have a moderate risk of identity crime.",
    mostProtectedRangeDesc:
      "This range means you have a low risk of identity crime. Please keep in mind that this range does not mean you're completely safe from identity crime.",
    notEnoughDetails:
      " has not disclosed enough details for us to determine the risks to victims’ identities and accounts. Please check this breach at a later time for updates.",
    searchBarErrorText: "Please enter at least three characters in search bar.",
    archiveDialogButton: "Archive Alerts",
    archiveDialogTitle: "Archive Alerts Confirmation",
    archiveDialogDescription:
      "Please confirm that you'd like to archive this alert. We'll be here if you're ever concerned about this alert in future. Open your case and connect with your Resolution Specialist at any time.",
    openCaseDialogButton: "Open Case",
    openCaseDialogTitle: "Open Case Confirmation",
    openCaseDialogDescription:
      "Please confirm that you'd like to open a case for the selected alert and your certified Resolution Specialist will contact you shortly.",
    resolveCaseDialogButton: "Resolve Case",
    resolveCaseDialogTitle: "Resolve Case Confirmation",
    resolveCaseDialogDescription:
      "Please confirm that you'd like to resolve this case. We'll be here if you're ever concerned about this case in future. Reopen your case and connect with your Resolution Specialist at any time.",
    deleteFailed: "Deleting breach failed. Please try again!",
    saveFailed: "Saving breach failed. Please try again!",
    fallInto: "Your identity is in the ",
    categoryWith: " category with a score of ",
    outOfHundred: " out of 100",
    outOf: " out of ",
    notCurrentlyAvailable: "Not Currently Available",
    factorsImpact: "Factors impacting your ID Safety Score",
    topRisk: "Top Risks",
    completedActions: "completed actions",
    totalActions: "Action History ",
    totalBreaches: "total breaches",
    dataExposure: "Data Breaches",
    lastBreach: "Last Breach",
    notAvailable: "Not Available",
    idSafetyScoreNotAvailable:
      "We are currently experiencing difficulties in displaying your ID Safety Score and related factors. Please try again at a later time.",
    exposureNotAvailable:
      "We are currently experiencing difficulties in displaying your breach exposures. Please try again at a later time.",
    actionWhat: "What is this?",
    actionHow: "How to take this action:",
    additionalResources: "Additional Resources:",
    exposureRadarFAQ: "FAQ",
    breachFAQ: {
      IDSafetyScore: {
        howImproveScoreKey: "How can I improve my score?",
        howImproveScoreValue:
          "Your personal action plan lists the steps that do the most to protect you from the breaches that exposed your information. Complete the open actions, starting at the top of the list, and mark each one as complete. Your ID Safety Score will rise as you complete them.",
        whatFactorsAffectScoreKey: "What factors affect my score?",
        whatFactorsAffectScoreValue:
          "Your ID Safety Score is based on all the data breaches that are known to have exposed your information: how many there are, how recent they are, which types of information were exposed and which identity risks they present. It also takes into account how many of your recommended actions you have completed.",
        ifIDSafetyScoreKey: "If my ID Safety Score is 100, does that mean I’m perfectly safe?",
        ifIDSafetyScoreValue:
          "No. A score of 100 means that we do not know of any breach that puts your identity at risk, or that you have completed all of your recommended actions. New breaches happen every day, and some are discovered only years later. Please keep using strong passwords and watch your accounts for activity that you do not recognize.",
      },
      actionPlan: {
        howOpenActionsGeneratedKey: "How are my open actions generated?",
        howOpenActionsGeneratedValue:
          "For each breach that exposed your information, we look at the types of information involved and at what identity thieves can do with them. We then recommend the actions that best reduce those risks and sort them, so that the most important ones appear at the top of your list.",
        whyShouldCompleteActionsKey: "Why should I complete my open actions?",
        whyShouldCompleteActionsValue:
          "Each action closes a door that a breach may have opened for identity thieves. By completing your open actions, you make it harder for them to open accounts in your name, take over your existing accounts or file false claims, and you improve your ID Safety Score.",
      },
      breachExposures: {
        title: "Breach Exposures",
        whatDarkWebKey: "What is the dark web?",
        whatDarkWebValue:
          "The dark web is a part of the internet that search engines do not show and that can only be reached with special software. Because it hides who its users are, criminals use it to buy and sell stolen information, such as passwords, credit card numbers and Social Security or Social Insurance numbers.",
        whatIsBreachKey: "What is a breach?",
        whatIsBreachValue:
          "A breach happens when someone sees, copies or steals information that an organization holds, without its permission. It can be caused by hackers, by a lost or stolen device or by a simple mistake. The exposed information may include names, passwords, payment cards and identity numbers.",
        howExposureRadarDetectBreachesKey: "How does ExposureRadar detect breaches?",
        howExposureRadarDetectBreachesValue:
          "ExposureRadar collects reports of data breaches from public notices, the news and the dark web. It compares the information that we monitor for you with the information that was exposed in each breach, and notifies you when it finds a match.",
        areYouShowingBreachesExposedKey: "Are you showing all the breaches I’ve ever been exposed in?",
        areYouShowingBreachesExposedValue:
          "Not necessarily. We show the breaches in which we found the information that we monitor for you, and the ones that you have saved yourself. Some breaches are never reported, and others do not disclose whom they affected. If you receive a notification letter from an organization, please search for the breach and save it.",
      },
      protectingMyData: {
        title: "Protecting My Data",
        whatPIIKey: "What is personally identifiable information (PII)?",
        whatPIIValue:
          "Personally identifiable information is any information that can be used to tell who you are, alone or together with other information. Examples are your name, address, date of birth, Social Security or Social Insurance number, driver’s license number, email address and account numbers. Identity thieves use it to pretend to be you.",
      },
    },
  },
};
