/**
 * Holds the texts of two pages, support and educationCenter, which en.pages picks out separately.
 * Several strings are pieces of a sentence: contactVia ends in a space, so "Contact Support via "
 * followed by contactViaEmail reads "Contact Support via Email", and stepOneText1 stops after
 * "Call the" so that a name can follow. Line breaks inside the strings are part of the layout. The
 * bullet points are separate numbered keys, not arrays, so a fifth systemCompromiseResponseArray
 * entry needs a new key and code that reads it. Each tab's texts sit in their own object, though
 * stepOne and similar keys repeat between tabs.
 */
export const support = {
  support: {
    topTitle: "Contact Specialist",
    bottomTitle: "IMPORTANT INFORMATION",
    copyToClipboard: "Copy to Clipboard >",
    contactVia: "Contact Support via ",
    contactViaEmail: "Email",
    contactViaPhone: "Phone",
    contactViaChat: "Text",
    memberID: "Member ID: ",
    smsPopupText:
      "A Resolution Specialist will call you back within 48 business hours at the phone number that you give in your text message.\n\n\n\nWARNING: Please do not send private information, such as account numbers, by text message.",
    addFeedback: "Add Feedback",
    invalidPhone: "Phone number not valid",
    generalSupport: "General Support",
    submitClaim: "Submit a Claim",
    breachSupport: "Breach Support",
    incidentResponse: "Forensics",
    breachSupportTab: {
      title: "Experiencing a Breach? We're Here to Help.",
      subtitle:
        "When your business has a data breach, a fast and focused response matters.\nPlease follow the steps below.",
      stepOne: "Step One:",
      stepOneText1: "Call the",
      stepOneText2: "claims department and let them know that you suspect data privacy breach.\n\n",
      stepOneText3: "Claims Department",
      stepTwo: "Step Two:",
      stepTwoText:
        "After your call, a Larkhaven Breach Coordinator will contact you to gather the details of the incident and outline an action plan for your business.",
      breachFulfillmentSolutionsTitle: "Breach Fulfillment Solutions",
      breachFulfillmentSolutionsText:
        "Larkhaven manages your breach response from start to finish, so that you can stay focused on your business. Our team plans, prepares and delivers the services that you and your affected contacts need.",
      notificationServicesTitle: "Notification Services",
      notificationServicesText:
        "We help you notify everyone whose information was exposed. We prepare, print and mail the notification letters and keep track of the ones that are returned.",
      expertCareTitle: "Expert Care & Support Call Line for Affected Contacts",
      expertCareText:
        "Your affected contacts can call a dedicated line, where certified Ironvale Resolution Specialists answer their questions and help them restore their identities.",
      monitoringTitle: "Monitoring & Identity Management Tools",
      monitoringText:
        "Corvane gives your affected contacts the tools to monitor their credit and personal information and to manage and protect their identities.",
    },
    incidentResponseTab: {
      title: "Incident Response Forensics Investigation Services",
      subtitle:
        "If you suspect that your systems or data have been compromised, Larkhaven’s forensic experts will find out what happened, contain the damage and help you recover.",
      stepOne: "Suspect a data compromise?",
      stepOneText1: "Call the",
      stepOneText2: "claims department:\n\n",
      stepOneText3: "Claims Department",
      systemCompromiseResponseTitle: "System Compromise Response",
      systemCompromiseResponseText:
        "Our investigators find out how your systems were compromised and what was affected. They will:",
      systemCompromiseResponseArray1: "Identify the source and the extent of the intrusion",
      systemCompromiseResponseArray2: "Contain the threat and remove malicious software",
      systemCompromiseResponseArray3: "Preserve the evidence for legal and insurance purposes",
      systemCompromiseResponseArray4: "Recommend steps to prevent another incident",
      ransomwareRecoveryTitle: "Ransomware Recovery",
      ransomwareRecoveryText:
        "We help you respond to a ransomware attack and get your business running again. Our experts will:",
      ransomwareRecoveryArray1: "Identify the type of ransomware",
      ransomwareRecoveryArray2: "Isolate the infected systems",
      ransomwareRecoveryArray3: "Determine whether any data was stolen",
      ransomwareRecoveryArray4: "Advise you on all contact with the attackers",
      ransomwareRecoveryArray5: "Restore your data and systems",
      ransomwareRecoveryArray6: "Strengthen your defenses against further attacks",
      businessEmailCompromiseTitle: "Business Email Compromise",
      businessEmailCompromiseText:
        "We investigate business email accounts that were taken over or used for fraud. Our experts will:",
      businessEmailCompromiseArray1: "Review the login and mailbox activity",
      businessEmailCompromiseArray2: "Find the mailbox rules and settings that the attacker changed",
      businessEmailCompromiseArray3: "Identify the messages and information that were exposed",
      businessEmailCompromiseArray4: "Secure the affected accounts",
      dataMiningTitle: "Data Mining",
      dataMiningText:
        "We search the compromised data for personal information, so that you know whom you need to notify. Our experts will:",
      dataMiningArray1: "Search files and mailboxes for personal information",
      dataMiningArray2: "Build a list of the people affected",
      dataMiningArray3: "Prepare the list for your notification letters",
    },
    claimSupport: {
      title: "Experiencing a Cyber Incident?",
      subtitle: "We're here to help. Contact",
      subtitle1:
        "for rapid assistance.\n\nWe will gather the details of the incident and work with you to build a response plan for your business.",
    },
  },
  educationCenter: {
    educationCenter: "Education Center",
    breachAndScam: "Breach & Scam News",
    personalProtection: "Personal Protection",
    businessProtection: "Business Protection",
    posted: "Posted on",
    by: "by",
  },
};
