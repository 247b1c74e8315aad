/*
 * Holds the Canadian French wording for two device protection features: the VPN with its list of
 * trusted networks, and the scan that reports risks found on the phone. Every value is a fixed
 * string, so the object is complete once the module loads and depends on no settings or other
 * runtime module. The English import is a type only and is erased when compiled; its job is to
 * hold this object to the same nested keys. Scan results are worded in pairs, one text for a
 * detected risk and one for a good result, and the calling code has to pick between them.
 */
import type { deviceSecurity as English } from "@/i18n/en/deviceSecurity";

/**
 * Entries in riskData do not all share one shape, so code that loops over them cannot assume the
 * same fields. Most have displayName plus detected and good texts; malwareScan and
 * operatingSystemCurrent split texts by an Android or IOS suffix, with operatingSystemCurrent
 * keeping a single displayName; assistance has its own two fields, and appVulnerabilities is a
 * bare string. Keys such as device_limit_message must keep their spelling to match the English
 * type. The VPN answers ending in Content are HTML, whereas other messages break lines with \n. In
 * dateFormat, h with A means a 12-hour clock: 15:05:09 shows as 3:05:09 PM.
 */
export const deviceSecurity: typeof English = {
  vpn: {
    title: "Sécuriser mon réseau",
    manageVPN: {
      vpn: "VPN",
      myTrustedNetwork: "Mes réseaux de confiance",
      vpnNetworkIsOn: "Le réseau privé est activé",
      vpnNetworkIsOff: "Le réseau privé est désactivé",
      currentSessionAnalysis: "Données de la session en cours",
      sessionDuration: "Durée de la session",
      virtualLocation: "Emplacement virtuel",
      virtualIpAddress: "Adresse IP virtuelle",
      addCurrentNwToMyNW: "Ajouter le réseau actuel à mes réseaux de confiance",
      vpnSecureNWFaq: "FAQ sur le réseau sécurisé VPN",
      whatIsVpn: "Qu’est-ce qu’un VPN?",
      whatIsVpnContent:
        "<div><p>Un réseau privé virtuel (VPN) chiffre les données que votre téléphone envoie et reçoit par Wi-Fi, afin que les autres utilisateurs du même réseau ne puissent pas les lire.</p></div>",
      whenShouldIUseTheVpn: "Quand devrais-je utiliser un VPN?",
      whenShouldIUseTheVpnContent:
        "<div><p>Utilisez le VPN chaque fois que vous vous connectez à un réseau Wi-Fi public ou non sécurisé, comme ceux des cafés, des hôtels et des aéroports.</p><p>N’importe qui peut se joindre à ces réseaux. Un pirate pourrait donc voir ce que vous faites en ligne ou voler vos mots de passe et d’autres renseignements personnels.</p></div>",
      whenShouldTrustNetwork: "Quand devrais-je faire confiance à un réseau?",
      whenShouldTrustNetworkContent:
        '<div class="trustedNetwork"><p class="trustedNetworkTitle">Vous pouvez faire confiance à un réseau Wi-Fi qui est:</p><ol><li>Privé: vous savez à qui il appartient et qui peut l’utiliser, comme votre réseau à la maison.</li><li>Chiffré et protégé par un mot de passe fort, c’est-à-dire long et difficile à deviner.</li></ol><br>Sur tout autre réseau, nous vous recommandons d’activer le VPN.</div>',
      removeTitle: "Retirer le réseau",
      networkAlreadyExists: "Le réseau existe déjà",
      removeNetworkMessage: "Voulez-vous vraiment retirer ce réseau de vos réseaux de confiance?",
      device_limit_message:
        "Le service VPN est limité à un maximum de cinq appareils.\n\nPour accéder au VPN sur cet appareil, déconnectez-vous d’un autre appareil sur lequel le VPN est actif.",
      authentication_error: "Échec de l’authentification auprès du VPN",
      permission_error:
        "Veuillez activer les autorisations dans les paramètres pour utiliser correctement le VPN sur votre appareil.",
      sameInstance: "Nous n’avons pas pu configurer le VPN. Veuillez fermer complètement l’application et réessayer.",
      configMessage:
        "Des configurations VPN sont nécessaires pour installer et utiliser le VPN MyCorvane. Veuillez choisir «\u00A0Autoriser\u00A0» dans le message d’ajout de configurations VPN.",
      disclosureTitle: "Avis de collecte de renseignements",
      disclosureMessage:
        "Nous ne recueillons aucun renseignement permettant de vous identifier, à l’exception d’une adresse courriel, de l’identifiant de l’appareil et de renseignements de base sur la session (temps en ligne, quantité de données transférées, adresse IP de la session). Ces renseignements ne sont recueillis que pour nous permettre de fournir le service, de gérer notre réseau de serveurs et de détecter la fraude. Nous ne vendons pas ces renseignements et ne les utilisons à aucune autre fin.",
      notAllow: "Ne pas autoriser",
      allow: "Autoriser",
      connectOnDemand: "Connexion sur demande",
      connectOnDemandMessage:
        "Souhaitez-vous que le VPN se connecte automatiquement au moyen de la «\u00A0Connexion sur demande\u00A0»?\n\nVous pourrez modifier ce choix en tout temps dans les paramètres VPN de votre appareil.",
      error: "Une erreur s’est produite",
      connectionIssue: "Problème de connexion du VPN",
      networkError: "Problème avec le réseau utilisé par le VPN",
      incorrectCred: "Identifiants incorrects",
      networkAlreadyListed: "Ce réseau figure déjà sur votre liste de réseaux de confiance.",
    },
  },
  htgScan: {
    message: "La protection contre les menaces mobiles a balayé votre appareil",
    successStatus: "Aucun risque détecté",
    failStatus: "Risques détectés",
    viewDetails: "Voir les détails",
    scanDate: "Date du balayage: ",
    detailSubTitle: "Besoin d’aide?",
    detailSubText: "Touchez l’un des liens ci-dessous pour communiquer dès maintenant avec un spécialiste.",
    detailContactEmail: "Contacter un spécialiste par courriel >",
    detailContactPhone: "Contacter un spécialiste par téléphone >",
    detailContactSMS: "Contacter un spécialiste par texto >",
    noScan: "Aucun balayage pour le moment.",
    noPastScans: "Aucun balayage antérieur pour le moment.",
    locationEnableMsg:
      "Pour continuer, activez la localisation de l’appareil, qui utilise le service de localisation de Google.",
    latestScan: "Dernier balayage",
    pastScans: "Balayages antérieurs",
    dateFormat: "MM/DD/YYYY h:mm:ss A",
    disclosureTitle: "Avis de collecte de renseignements",
    disclosureMessage:
      "Pour balayer votre appareil et le protéger contre les menaces inconnues, nous avons besoin de votre autorisation pour accéder à votre position. \n\n Nous utilisons votre position en arrière-plan pour vérifier la sécurité de votre réseau et vous aviser si un réseau n’est pas sécurisé.",
    notifications: "Notifications",
    enableNotifications: "Activer les notifications",
    notificationMessage:
      "Souhaitez-vous recevoir une notification dans l’application si ce type de risque est découvert?",
    riskData: {
      passcodeDetected: {
        displayName: "Code d’accès de l’appareil détecté",
        riskDetectedHeader: "Aucune protection de l’appareil détectée",
        riskDetectedDescription:
          "Votre appareil n’est pas protégé par un code d’accès ou par l’authentification biométrique. Toute personne qui le prend peut voir vos renseignements personnels. Veuillez configurer un code d’accès dans les paramètres de votre appareil.",
        riskGoodHeader: "Protégé par un code d’accès ou par l’authentification biométrique",
        riskGoodDescription:
          "Votre appareil est protégé par un code d’accès ou par l’authentification biométrique, ce qui empêche les autres d’accéder à vos renseignements personnels.",
      },
      nonRootedDevice: {
        displayName: "Appareil non débridé",
        riskDetectedHeader: "Appareil débridé trouvé",
        riskDetectedDescription:
          "Votre appareil a été débridé. Les protections de son système d’exploitation ont donc été retirées et des applications nuisibles peuvent en prendre le contrôle. Veuillez rétablir l’état d’origine de votre appareil.",
        riskGoodHeader: "Votre appareil n’est pas débridé",
        riskGoodDescription: "Les protections du système d’exploitation de votre appareil sont en place.",
      },
      malwareScan: {
        displayNameAndroid: "Balayage des logiciels malveillants",
        displayNameIOS: "Balayage des logiciels malveillants financiers",
        riskDetectedHeaderAndroid: "Logiciel malveillant trouvé sur l’appareil",
        riskDetectedHeaderIOS: "Logiciel malveillant financier trouvé",
        riskDetectedDescriptionAndroid:
          "Nous avons trouvé sur votre appareil une application qui pourrait voler vos renseignements ou endommager votre appareil. Veuillez la supprimer dès que possible.",
        riskDetectedDescriptionIOS:
          "Nous avons trouvé sur votre appareil un logiciel malveillant qui pourrait voler vos renseignements bancaires. Veuillez supprimer les applications que vous ne reconnaissez pas et changer vos mots de passe bancaires à partir d’un autre appareil.",
        riskGoodHeaderAndroid: "Aucun logiciel malveillant trouvé sur l’appareil",
        riskGoodHeaderIOS: "Aucun logiciel malveillant financier trouvé",
        riskGoodDescriptionAndroid: "Nous n’avons trouvé aucune application nuisible sur votre appareil.",
        riskGoodDescriptionIOS:
          "Nous n’avons trouvé sur votre appareil aucun logiciel malveillant qui cible vos renseignements bancaires.",
      },
      operatingSystemCurrent: {
        displayName: "Système d’exploitation à jour",
        riskDetectedHeaderAndroid: "Android n’est pas à jour",
        riskDetectedHeaderIOS: "Mise à jour d’iOS trouvée",
        riskDetectedDescriptionAndroid:
          "Votre appareil n’a pas la dernière version d’Android. Les mises à jour corrigent des problèmes de sécurité que les pirates connaissent. Veuillez mettre à jour votre appareil dans ses paramètres.",
        riskDetectedDescriptionIOS:
          "Une nouvelle version d’iOS est disponible pour votre appareil. Les mises à jour corrigent des problèmes de sécurité que les pirates connaissent. Veuillez mettre à jour votre appareil dans ses paramètres.",
        riskGoodHeaderAndroid: "Android est à jour",
        riskGoodHeaderIOS: "iOS est à jour",
        riskGoodDescriptionAndroid:
          "Votre appareil a la dernière version d’Android, avec ses derniers correctifs de sécurité.",
        riskGoodDescriptionIOS: "Votre appareil a la dernière version d’iOS, avec ses derniers correctifs de sécurité.",
      },
      secureWiFi: {
        displayName: "Wi-Fi sécurisé",
        riskDetectedHeader: "Wi-Fi non sécurisé trouvé",
        riskDetectedDescription:
          "Vous êtes connecté à un réseau Wi-Fi qui n’est pas sécurisé. D’autres personnes pourraient voir ce que vous faites en ligne. Veuillez vous déconnecter de ce réseau ou utiliser un VPN.",
        riskGoodHeader: "Aucun problème de Wi-Fi trouvé",
        riskGoodDescription: "Nous n’avons trouvé aucun problème avec le réseau Wi-Fi que vous utilisez.",
      },
      playStoreVerified: {
        displayName: "Vérifié par Play Store",
        riskDetectedHeader: "Installation à partir de sources inconnues",
        riskDetectedDescription:
          "Votre appareil permet l’installation d’applications provenant de sources inconnues. Ces applications n’ont pas été vérifiées et pourraient être nuisibles. Veuillez désactiver cette option dans les paramètres de votre appareil.",
        riskGoodHeader: "Installation à partir de sources inconnues",
        riskGoodDescription:
          "Votre appareil ne permet pas l’installation d’applications provenant de sources inconnues.",
      },
      smsSecure: {
        displayName: "Messages texte sécurisés",
        riskDetectedHeader: "Logiciel voleur de messages texte trouvé",
        riskDetectedDescription:
          "Nous avons trouvé sur votre appareil une application qui peut lire vos messages texte, y compris vos codes de vérification. Veuillez la supprimer dès que possible.",
        riskGoodHeader: "Aucun logiciel voleur de messages texte trouvé",
        riskGoodDescription: "Nous n’avons trouvé sur votre appareil aucune application qui vole vos messages texte.",
      },
      deviceEmulatorFree: {
        displayName: "Appareil sans émulateur",
        riskDetectedHeader: "Émulateur d’appareil trouvé",
        riskDetectedDescription:
          "Cette application s’exécute sur un émulateur d’appareil, où vos renseignements pourraient ne pas être en sécurité. Veuillez utiliser l’application sur votre propre téléphone.",
        riskGoodHeader: "Aucun émulateur d’appareil trouvé",
        riskGoodDescription: "Cette application s’exécute sur un appareil réel et non sur un émulateur.",
      },
      deviceVirtualFree: {
        displayName: "Appareil en environnement virtuel",
        riskDetectedHeader: "Appareil virtuel trouvé",
        riskDetectedDescription:
          "Cette application s’exécute dans un environnement virtuel, où d’autres applications pourraient voir vos renseignements. Veuillez installer l’application directement sur votre téléphone.",
        riskGoodHeader: "Aucun appareil virtuel trouvé",
        riskGoodDescription: "Cette application ne s’exécute pas dans un environnement virtuel.",
      },
      assistance: {
        riskAssistanceHeader: "Besoin d’aide au sujet de ce risque?",
        riskAssistanceDescription: "Communiquez avec un spécialiste, qui vous aidera à l’éliminer.",
      },
      appVulnerabilities: "Vulnérabilités des applications",
    },
  },
};
