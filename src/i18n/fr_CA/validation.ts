/*
 * Holds the Canadian French messages for form fields, grouped by field. Within a group, `required`
 * is worded for an empty field and `valid` for a value of the wrong form, while a few groups add
 * variants, such as `validAmex` for cards with other lengths. Nothing here checks input: the
 * limits are only words, so a limit changed in a check has to be changed in its message too. As in
 * `support.ts`, the English table gives the type and is not needed at run time.
 */
import type { validation as English } from "@/i18n/en/validation";

/**
 * A group can only have the members that its English twin has. Where `valid` stands alone it may
 * also have to speak for an empty field, as `accountNumber` does. A leading `^` belongs to the
 * string, so keep it when rewording a message. Examples must fit their own rule: for
 * `employeeIdNumber`, 012345678 has 9 digits, and 01-2345678 has 2 digits, a dash and 7 digits,
 * which makes 10 characters with the dash third. `dateFormat.format` is no message but a pattern
 * with the day first: the 5th of March begins 05/03.
 */
export const validation: typeof English = {
  default: { required: "^est requis." },
  email: { required: "^Veuillez saisir une adresse courriel", valid: "^Veuillez saisir une adresse courriel valide" },
  emailUsername: {
    required: "^Veuillez saisir une adresse courriel ou un nom d’utilisateur",
    valid: "Veuillez saisir une adresse courriel ou un nom d’utilisateur valide",
  },
  password: { required: "^Veuillez saisir un mot de passe", valid: "^Le format n’est pas valide" },
  accessCode: { required: "^Le code d’accès est requis" },
  firstName: {
    required: "^Le prénom est requis",
    valid: "^Ne peut contenir que des lettres, des espaces et les caractères spéciaux: -'",
  },
  lastName: {
    required: "^Le nom est requis",
    valid: "^Ne peut contenir que des lettres, des espaces et les caractères spéciaux: -'",
  },
  middleInitial: { required: "^L’initiale du deuxième prénom est requise", valid: "^Ne peut contenir que 1 lettre." },
  ssn: { required: "^Le NSS est requis", valid: "^Veuillez saisir correctement les 4 derniers chiffres du NSS." },
  fullSsn: { valid: "^Ne peut contenir que des chiffres et doit comporter 9 caractères." },
  fullSin: { required: "^Le numéro d’assurance sociale est requis" },
  fullNid: {
    required: "^Le numéro d’identification national est requis",
    valid: "^Ne peut contenir que des lettres et des chiffres, jusqu’à 19 caractères.",
  },
  license: {
    required: "^Le permis est requis",
    valid: "^Ne peut contenir que des lettres et des chiffres, jusqu’à 30 caractères.",
  },
  driverLicense: { valid: "^Format non valide. Veuillez saisir un permis de conduire valide." },
  passport: { valid: "^Doit comporter au moins 4 caractères et ne peut contenir que des chiffres et des lettres" },
  businessName: {
    required: "^Le nom de l’entreprise est requis",
    valid: "^Ne peut contenir que des lettres, des chiffres, des espaces et les caractères spéciaux: ' . , -()&.'",
  },
  passwordCheck: { required: "^Le mot de passe est requis" },
  streetNumber: {
    required: "^La rue et le numéro sont requis",
    valid: "^Ne peut contenir que des lettres, des chiffres, des espaces et les caractères spéciaux: ' . , -()&.'",
  },
  country: { required: "^Veuillez choisir un pays" },
  city: {
    required: "^La ville est requise",
    valid: "^Ne peut contenir que des lettres, des espaces et les caractères spéciaux: . - '",
  },
  state: { required: "^Veuillez choisir une province" },
  zipCode: {
    required: "^Le code ZIP est requis",
    valid: "^Veuillez saisir un code ZIP valide, à 5 chiffres ou au format 5-4",
  },
  postalCode: {
    required: "^Le code postal est requis",
    valid: "^Veuillez saisir un code postal valide d’au plus 9 chiffres",
  },
  phoneNumber: {
    required: "^Le numéro de téléphone est requis",
    valid: "^Ne peut contenir que des chiffres",
    messageForLength: "Saisissez un numéro valide à 10 chiffres",
    otherMessageForLength: "Saisissez un numéro valide de 7 à 15 chiffres",
  },
  companyDomainName: { valid: "^Veuillez saisir un nom de domaine d’entreprise valide" },
  employeeIdNumber: {
    valid:
      "^Saisissez 9 chiffres sans tiret, p. ex. 012345678, ou 10 caractères avec un seul tiret comme 3e caractère, p. ex. 01-2345678.",
  },
  stateRegistryNumber: {
    valid: "^Saisissez jusqu’à 16 caractères pour le registre d’État, p. ex. 123456789012345 ou 123456789012345",
  },
  accountNumber: { valid: "^Le numéro de compte est requis et doit comporter de 4 à 36 chiffres" },
  cardNumber: {
    valid: "^Veuillez saisir un numéro de carte valide de 16 chiffres",
    validAmex: "^Veuillez saisir un numéro de carte valide de 15 chiffres",
    validOther: "^Veuillez saisir un numéro de carte valide de 10 à 19 chiffres",
  },
  creditCard: { valid: "^Format non valide. Le numéro de carte de crédit ne peut comporter que 15 ou 16 chiffres." },
  customerCardNumber: { required: "^Le numéro de carte est requis", valid: "^Jusqu’à 20 caractères" },
  cardType: { required: "^Le type de carte est requis" },
  cardBankName: { required: "^Le nom de la carte ou de la banque est requis" },
  pin: { required: "^Veuillez saisir un NIP à 4 chiffres" },
  customerServicePhoneNumber: { valid: "^Veuillez saisir un numéro valide à 10 chiffres" },
  institutionName: {
    required: "^Le nom de l’institution est requis",
    valid: "^Ne peut contenir que des lettres, des chiffres, des espaces et les caractères spéciaux: ' . , -()&.",
  },
  cardHolderName: {
    valid: "^Ce champ est requis et ne peut contenir que des lettres, des espaces et le caractère spécial: -",
  },
  itemName: { required: "^Le nom de l’élément est requis" },
  combination: { required: "^La combinaison est requise" },
  passwordName: { valid: "^Jusqu’à 64 caractères." },
  passwordEmail: { valid: "^Ce champ est requis. Jusqu’à 100 caractères." },
  passwordURL: { valid: "^Jusqu’à 150 caractères." },
  passwordNotes: { valid: "^Jusqu’à 500 caractères." },
  fax: { valid: "^Veuillez saisir un numéro de télécopieur d’entreprise à 10 chiffres" },
  contactEmployeeIdNumber: {
    valid:
      "^Saisissez 9 chiffres sans tiret, p. ex. 012345678, ou 10 caractères avec un seul tiret comme 3e caractère, p. ex. 01-2345678",
  },
  dunsNumber: {
    valid:
      "^Saisissez au moins 9 caractères pour le numéro D&B. Il ne peut contenir que des lettres, des chiffres et le caractère spécial: -",
  },
  firstLastBank: {
    valid: "^Le nom au compte est requis et ne peut contenir que des lettres, des espaces et le caractère spécial: - ",
  },
  bankAccountNumber: { valid: "^Le numéro de compte doit comporter au moins 4 et au plus 17 caractères" },
  bankAccount: { valid: "^Doit comporter de 4 à 36 chiffres" },
  accountType: { required: "^Veuillez choisir un type de compte" },
  medicalId: { valid: "^Doit comporter au moins 4 caractères et ne peut contenir que des chiffres et des lettres." },
  maidenName: { valid: "^Veuillez saisir un nom de jeune fille valide." },
  expirationDate: {
    required: "^La date d’expiration est requise",
    valid: "^Saisissez un mois valide à 2 chiffres et une année à 2 chiffres",
  },
  securityCode: {
    valid: "^Doit être un nombre valide à 3 chiffres",
    validAmex: "^Doit être un nombre valide à 4 chiffres",
  },
  routingNumber: { valid: "^Doit comporter exactement 9 chiffres" },
  nameOnAccount: {
    valid: "^Ce champ est requis et ne peut contenir que des lettres, des espaces et le caractère spécial: - ",
  },
  bankName: { valid: "^Ce champ est requis et ne peut\n contenir que des lettres et\n le caractère spécial: - " },
  dateFormat: { format: "DD/MM/YYYY" },
  delivery: { required: "^Veuillez choisir un mode d’envoi" },
  code: { required: "^Veuillez saisir le code" },
  mfa: { required: "^Le code est requis", valid: "^Saisissez un code valide" },
  walletCardHolderName: { valid: "^Ne peut contenir que des lettres, des espaces et les caractères spéciaux: -'." },
  memberName: {
    required: "^Ce champ est requis.",
    valid: "^Ne peut contenir que des lettres, des espaces et les caractères spéciaux: -'.",
  },
  providerAddress: { valid: "^Ne peut contenir que des lettres, des espaces et les caractères spéciaux: #-/,." },
  onlyNumber: { valid: "^Saisissez un nombre valide" },
};
