/**
 * Maps each form field to its error messages, usually required for empty input and valid for a bad
 * format. Many entries have just one of the two, such as pin and fullSsn. The leading caret is
 * part of the string; validate.js takes it as a sign not to put the field name in front. Limits
 * are only worded here, so a changed rule needs its text changed too: cardNumber has separate
 * texts for 16, 15 and 10 to 19 digits. dateFormat.format is a pattern, not a message: 5 March
 * 2024 is 05/03/2024 under DD/MM/YYYY.
 */
export const validation = {
  default: {
    required: "^is required",
  },
  email: {
    required: "^Please enter an email address",
    valid: "^Please enter a valid email address",
  },
  emailUsername: {
    required: "^Please enter an email address or username",
    valid: "Please enter valid email address or username",
  },
  password: {
    required: "^Please enter a password",
    valid: "^is in invalid format",
  },
  accessCode: {
    required: "^Access Code is required",
  },
  firstName: {
    required: "^First Name is required",
    valid: "^can only contain letters, space, and the special characters: -'",
  },
  lastName: {
    required: "^Last Name is required",
    valid: "^can only include letters, spaces, and the special characters: -'",
  },
  middleInitial: {
    required: "^Middle Initial is required",
    valid: "^Can only contain 1 letter.",
  },
  ssn: {
    required: "^SSN is required",
    valid: "^Please enter valid last 4 SSN.",
  },
  fullSsn: {
    valid: "^Can only contain numbers and must be 9 characters in length.",
  },
  fullSin: {
    required: "^SIN is required",
  },
  fullNid: {
    required: "^NID is required",
    valid: "^Can only contain letters and numbers, up to 19 characters in length.",
  },
  license: {
    required: "^License is required",
    valid: "^Can only contain letters and numbers, up to 30 characters.",
  },
  driverLicense: {
    valid: "^Invalid format. Please enter a valid driver's license.",
  },
  passport: {
    valid: "^must be a minimum of 4 characters in length and can only include numbers and letters",
  },
  businessName: {
    required: "^Business Name is required",
    valid: "^can only contain letters, numbers, space, and the special characters: ' . , -()&.'",
  },
  passwordCheck: {
    required: "^Password is required",
  },
  streetNumber: {
    required: "^Street & Number is required",
    valid: "^can only contain letters, numbers, space, and the special characters: ' . , -()&.'",
  },
  country: {
    required: "^Please select a country",
  },
  city: {
    required: "^City is required",
    valid: "^may only contain letters, space and the special character: .",
  },
  state: {
    required: "^Please select a state",
  },
  zipCode: {
    required: "^Zip Code is required",
    valid: "^Please enter a valid 5-digit or 5-4 format ZIP code",
  },
  postalCode: {
    required: "^Postal Code is required",
    valid: "^Please enter a valid Postal code up to 9-digits",
  },
  phoneNumber: {
    required: "^Phone Number is required",
    valid: "^may only contain digits",
    messageForLength: "Required in a valid 10 digit format",
    otherMessageForLength: "Required in a valid 7 to 15 digit format",
  },
  companyDomainName: {
    valid: "^Please enter a valid Company Domain Name",
  },
  employeeIdNumber: {
    valid:
      "^Enter 9-digits without dash Ex: 012345678 or 10 digits including a single dash as 3rd character Ex: 01-2345678.",
  },
  stateRegistryNumber: {
    valid: "^Enter up to 16 characters for SoS Ex: 123456789012345 or 123456789012345",
  },
  accountNumber: {
    valid: "^Account Number is required and must be between 4-36 digits in length",
  },
  cardNumber: {
    valid: "^Please enter a valid card number of 16 numbers in length",
    validAmex: "^Please enter a valid card number of 15 numbers in length",
    validOther: "^Please enter a valid card number of 10 to 19 numbers in length",
  },
  creditCard: {
    valid: "^Invalid format. Credit card number can only be 15 or 16 digit.",
  },
  customerCardNumber: {
    required: "^Card Number is required",
    valid: "^Up to 20 characters",
  },
  cardType: {
    required: "^Card Type is required",
  },
  cardBankName: {
    required: "^Card Name / Bank Name is required",
  },
  pin: {
    required: "^Please enter a 4 digit PIN number",
  },
  customerServicePhoneNumber: {
    valid: "^Please enter a valid 10 digit number",
  },
  institutionName: {
    required: "^Institution Name is required",
    valid: "^can only include letters, numbers, spaces, and the special characters: ' . , -()&.",
  },
  cardHolderName: {
    valid: "^is required only letters, spaces and special characters: -",
  },
  itemName: {
    required: "^Item Name is required",
  },
  combination: {
    required: "^Combination is required",
  },
  passwordName: {
    valid: "^Up to 64 characters.",
  },
  passwordEmail: {
    valid: "^Up to 100 characters. is required",
  },
  passwordURL: {
    valid: "^Up to 150 characters.",
  },
  passwordNotes: {
    valid: "^Up to 500 characters.",
  },
  fax: {
    valid: "^Please enter a 10 digit business Fax number",
  },
  contactEmployeeIdNumber: {
    valid:
      "^Enter 9-digits without dash Ex: 012345678 or 10 digits including a single dash as 3rd character Ex: 01-2345678",
  },
  dunsNumber: {
    valid:
      "^Enter at least 9 characters for 'D&B Number'. It can only contain letters, numbers and special character: -",
  },
  firstLastBank: {
    valid: "^Name on account is required and may only contain letters, space and the special characters: - ",
  },
  bankAccountNumber: {
    valid: "^Account number should be a minimum of 4 and maximum of 17 characters",
  },
  bankAccount: {
    valid: "^must be between 4-36 digits in length",
  },
  accountType: {
    required: "^Please select an account Type",
  },
  medicalId: {
    valid: "^must be a minimum of 4 characters in length and can only include numbers and letters.",
  },
  maidenName: {
    valid: "^Please enter valid maiden name.",
  },
  expirationDate: {
    required: "^Expiration Date is required",
    valid: "^must contain a valid 2-digit\n month and 2-digit year",
  },
  securityCode: {
    valid: "^must contain a valid 3-digit number",
    validAmex: "^must contain a valid 4-digit number",
  },
  routingNumber: {
    valid: "^must be 9 digits and only include numbers",
  },
  nameOnAccount: {
    valid: "^is required and may only contain letters, space and the special characters: - ",
  },
  bankName: {
    valid: "^is required and may only\n contain letters and\n the special characters: - ",
  },
  dateFormat: {
    format: "DD/MM/YYYY",
  },
  delivery: {
    required: "^Please select a delivery method",
  },
  code: {
    required: "^Please enter code",
  },
  mfa: {
    required: "^Code is required",
    valid: "^Enter valid code",
  },
  walletCardHolderName: {
    valid: "^can only include letters, spaces, and the special characters: -'.",
  },
  memberName: {
    required: "^is required",
    valid: "^It can only include letters, spaces, and the special characters: -'.",
  },
  providerAddress: {
    valid: "^can only include letters, spaces, and the special characters: #-/,.",
  },
  onlyNumber: {
    valid: "^Enter valid number",
  },
};
