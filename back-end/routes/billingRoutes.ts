/*
 * Answers the calls about services, plans, family, payment method and payment history. A plan
 * change reads the requested package, checks it against the account's seats and payment method,
 * then updates the account and adds a payment that the history route later shows. A payment method
 * must therefore be saved before a plan can be bought. Prices shown, charged and quoted in the
 * billing text come from the package data through priceOf or its price fields, and the loosely
 * typed bodies of the two largest writes are read through small helpers that turn absent values
 * into empty text.
 */
import {
  flag,
  type GatewayRoutes,
  given,
  languageId,
  number,
  oneOf,
  Refused,
  record,
  routeText,
  taking,
  text,
  writes,
} from "../route";
import { takesSeat } from "../seed/employees";
import { type Package, packageOf, packages, servicesIn, servicesOf } from "../seed/packages";
import { partnerWith } from "../seed/partners";
import { type Account, addDays, type Day, type PaymentMethod, slashed } from "../world";

const taxRate = 0.08;
/**
 * Rounds to whole cents, which also removes floating-point residue: a tax of 1.5992 becomes 1.6.
 */
const cents = (amount: number) => Math.round(amount * 100) / 100;

/** What a package costs per month or year, before tax. */
function priceOf({ monthly, yearly, bySeats }: Package, isYearly: boolean, seats: number) {
  // Packages sold by seats cost ten monthly prices per year, so 49.99 a month becomes 499.9. A
  // seat count without its own price falls back to the package's monthly price.
  if (bySeats) return cents((bySeats[seats] ?? monthly) * (isYearly ? 10 : 1));
  return isYearly ? yearly : monthly;
}

/**
 * Counts just the employees that takesSeat accepts, not the whole list.
 */
const seatsInUse = ({ employees }: Account) => employees.filter(takesSeat).length;

/**
 * Reads the package, term and seats from the account, so a plan change must be stored before this
 * is called. Without a package the text is empty. The due day is 340 days ahead for yearly plans
 * and 26 for monthly ones.
 */
function billingText(account: Account, today: Day) {
  const held = packageOf(account);
  if (!held) return "";
  const price = priceOf(held, account.yearly, account.seats).toFixed(2);
  return `Your next payment of $${price} is due on ${slashed(addDays(today, account.yearly ? 340 : 26))}`;
}

/** Three screens send the same fields in three spellings. */
function readsAnyCase(body: Record<string, unknown>) {
  // Keys are lowered once here and names are lowered at each read, so licenseLimit and
  // LicenseLimit find the same value. If two keys differ only in case, the later one wins.
  const values = new Map(Object.entries(body).map(([key, value]) => [key.toLowerCase(), value]));
  return (name: string) => {
    const value = values.get(name.toLowerCase());
    // Absent and null fields become empty text, and numbers become their digits, so callers can
    // slice and compare without checking types.
    return value === undefined || value === null ? "" : `${value}`;
  };
}

/**
 * Gives texts such as "Visa ending in 1234" or "Checking account ending in 6789", which are stored
 * with a payment and so don't change when the method is replaced later.
 */
const methodName = ({ kind, type, lastFour }: PaymentMethod) =>
  `${kind === "CC" ? type : `${type} account`} ending in ${lastFour}`;

const selection = (selected: string, options: string[] = []) => ({ options, selection: selected, readOnly: false });
const cardTypes = ["Visa", "Mastercard", "Discover", "AMEX"];
const accountTypes = ["Checking", "Savings"];

type Fields = Record<string, unknown>;
/**
 * Anything that is not an object, null included, becomes an empty record, so reading a field of it
 * gives undefined and does not throw.
 */
const fieldsOf = (value: unknown): Fields => (typeof value === "object" && value !== null ? (value as Fields) : {});
/**
 * Unwraps the shape that selection builds, with either capital or small first letter, and gives
 * empty text if neither is there.
 */
const selected = (value: unknown) => `${fieldsOf(value).Selection ?? fieldsOf(value).selection ?? ""}`;
const textOf = (value: unknown) => (typeof value === "string" ? value : "");

/**
 * Only the last four characters of the card number are kept on the account. A shorter number gives
 * a shorter lastFour, which the save route then refuses.
 */
function readCard(card: Fields, address: PaymentMethod["address"], phone: string): PaymentMethod {
  const read = readsAnyCase(card);
  return {
    kind: "CC",
    type: selected(card.CardType ?? card.cardType),
    holder: read("NameOnCard"),
    lastFour: read("CardNumber").slice(-4),
    expires: [read("ExpDateMo"), read("ExpDateYr")],
    bank: null,
    address,
    phone,
  };
}

/**
 * Unlike readCard, this reads field names in one exact spelling. A card has expires and no bank; a
 * bank account has the reverse, and the payment method route relies on those nulls.
 */
function readBankAccount(bank: Fields, address: PaymentMethod["address"], phone: string): PaymentMethod {
  return {
    kind: "EFT",
    type: selected(bank.accountType),
    holder: textOf(bank.nameOnAccount),
    lastFour: textOf(bank.accountNumber).slice(-4),
    expires: null,
    bank: { name: selected(bank.bankName), routingNumber: selected(bank.routingNumber) },
    address,
    phone,
  };
}

export const billingRoutes: GatewayRoutes = {
  "{edition}:api/userServices/GetUserService": given(
    { isBWDUser: flag, languageIdForMobile: languageId },
    ({ account }) => {
      // Categories appear in the order in which the held services first name them, since a Set
      // keeps insertion order. An account without services gets hasError true and an empty list.
      const held = servicesOf(account);
      return {
        hasError: held.length === 0,
        serviceCategories: [...new Set(held.map(({ category }) => category))].map((categoryName) => ({
          categoryName,
          services: held.filter(({ category }) => category === categoryName).map(({ name }) => ({ displayName: name })),
        })),
      };
    },
  ),

  "corvane:api/userServices/get-packages-upgrade-downgrade": given(
    { isBWDUser: flag, languageIdForMobile: languageId },
    ({ account, world }) => {
      const held = packageOf(account);
      // The shelf of the held package decides what is offered; an account without one gets the
      // shelf that suits its app.
      const shelf = held?.shelf ?? (account.app === "CorvaneBusiness" ? "business" : "consumer");
      // The held package is marked by object identity further down, so IsActive and BillingText
      // depend on packageOf returning the very object that is in packages.
      const offered = packages.filter((one) => one.shelf === shelf);
      const isPaidByPartner = shelf === "partner bank";
      // Seat limits are listed from the first package of the shelf, while the pricing list below
      // goes through the seat prices of each package.
      const seatCounts = Object.keys(offered[0]?.bySeats ?? {});
      return {
        PackageInformation: offered.map((one) => ({
          PackagId: `${one.id}`,
          PackageCode: one.code,
          PackageName: one.name,
          CatalogPackageID: `catalog-${one.id}`,
          SubcriptionType: account.yearly ? "YEARLY" : "MONTHLY",
          PackagePrice: one.monthly.toFixed(2),
          PackagePriceYearly: one.yearly.toFixed(2),
          BasePackagePrice: one.monthly.toFixed(2),
          BasePackagePriceYearly: one.yearly.toFixed(2),
          PartnerName: isPaidByPartner ? partnerWith(account.partnerId).name : "",
          BillingText: one === held ? billingText(account, world.today) : "",
          ShowCrossOut: false,
          IsRTP: false,
          IsVSK: false,
          IsActive: one === held,
          IsPackageCancel: one === held && !isPaidByPartner,
          Products: servicesIn(one.services).map(({ code, name }) => ({ Name: code, DisplayName: name })),
          ProductFeatures: [],
        })),
        PartnerId: account.partnerId,
        DisplayPrice: !isPaidByPartner,
        smbLicenseLimits:
          shelf === "business" ? Object.fromEntries(seatCounts.map((seats) => [seats, `${seats} Employees`])) : null,
        LicenseLimit: shelf === "business" && held ? `${account.seats}` : "",
        ActiveAndPendingLicenseLimit: seatsInUse(account),
        PackagePricringInformation: offered.flatMap((one) =>
          Object.keys(one.bySeats ?? {}).map((seats) => ({
            CatalogPackageID: `catalog-${one.id}`,
            FeatureID: `seats-${one.id}-${seats}`,
            Featurevalue: seats,
            Price: priceOf(one, account.yearly, Number(seats)),
          })),
        ),
      };
    },
  ),

  "corvane:api/userServices/GetUpgradePackageAmountDetails": given(
    {
      street1: text,
      street2: text,
      city: text,
      country: text,
      region: text,
      postalCode: text,
      packageCode: text,
      packagePrice: number,
      subscriptionType: text,
      EnrollmentType: oneOf("PROVISIONAL", "WALKUP"),
    },
    (_, { packagePrice }) => ({ tax: cents(packagePrice * taxRate), newCharge: packagePrice }),
  ),

  "corvane:api/userServices/UpgradeDowngradePackages": writes(
    taking(record({}, true), ({ account, world }, body) => {
      // The order of checks matters: all refusals come before the account is touched, so a refused
      // change leaves package, term, seats and payments as they were.
      const read = readsAnyCase(body);
      const change = read("changeType");
      const refuse = (reason: string) => ({ hasError: true, errors: [reason], billingText: "" });
      // This lookup also applies to cancellations, so even they must name a package that exists.
      const wanted = packages.find(({ code }) => code === read("packageCode"));
      if (!wanted) return refuse("This plan is no longer offered.");
      if (read("ironvaleId") !== account.memberId) return refuse("The plan belongs to another account.");

      // Cancelling needs neither seats nor a payment method. It clears the package and any
      // contract change but leaves the term, the seats and past payments.
      if (change === "CANCEL" || change === "PARTNERCANCEL") {
        account.packageCode = null;
        account.contractChange = null;
        return { hasError: false, errors: [], billingText: "" };
      }
      // An unknown change type is thrown as a 400, whereas the refusals a member can act on are
      // returned as an ordinary answer with hasError.
      if (!["CHANGE", "PURCHASE", "PARTNERCANCELPURCHASE"].includes(change))
        throw new Refused(400, "body.changeType isn't known");

      // Packages without seat prices count as zero seats. A missing or unreadable limit gives 0 or
      // NaN, and either is refused below unless a price exists for it.
      const seats = wanted.bySeats ? Number(read("licenseLimit")) : 0;
      if (wanted.bySeats && !wanted.bySeats[seats]) return refuse("This number of employees isn't offered.");
      // With a package that has no seats this compares 0 with the seats in use, so a single
      // enrolled employee who takes a seat blocks the change.
      if (seats < seatsInUse(account)) return refuse("More employees are enrolled than the plan covers.");
      if (!account.paymentMethod) return refuse("Please add a payment method first.");
      account.packageCode = wanted.code;
      // Anything other than MONTHLY, in whatever case, counts as yearly, empty text included. It
      // must be set before billingText reads it.
      account.yearly = read("subscriptionType").toUpperCase() !== "MONTHLY";
      account.seats = seats;
      account.contractChange = null;
      const price = priceOf(wanted, account.yearly, seats);
      // New payments go to the front because the history route shows the first twelve. The amount
      // includes the tax sent along: 19.99 plus 1.6 is stored as 21.59, and an empty tax adds
      // nothing.
      account.payments.unshift({
        method: methodName(account.paymentMethod),
        at: `${world.today}T12:00:00`,
        amount: cents(price + Number(read("salesTax"))),
      });
      return { hasError: false, errors: [], billingText: billingText(account, world.today) };
    }),
  ),

  "corvane:api/userServices/UpdateNumberOfEmployees": writes(
    given(
      { numberOfEmployees: oneOf("1-99", "100-249", "250-499", "500-999") },
      ({ account }, { numberOfEmployees }) => {
        // Accounts without a business are left unchanged, and no error is reported.
        if (account.business) account.business.numberOfEmployees = numberOfEmployees;
      },
    ),
  ),

  "corvane:api/family/get-user-family": given({ isBWDUser: flag }, ({ account }) => ({
    hasFamilyService: servicesOf(account).some(({ code }) => code === "SVC-FAMILY-SERVICE"),
    familyMembers: account.family,
  })),

  "corvane:api/paymentInfo/getPaymentMethodDetails": given({ isBWDUser: flag }, ({ account: { paymentMethod } }) => {
    // Without a payment method every field falls back to empty text or undefined, so the answer
    // keeps its shape: an empty selection, no card, blank EFT fields and no address.
    const { kind, type = "", holder = "", lastFour = "", expires, bank, address, phone = "" } = paymentMethod ?? {};
    const [expDateMo, expDateYr] = expires ?? ["", ""];
    return {
      paymentMethod: {
        selection: kind ?? "",
        name: kind === "CC" ? "Credit Card" : kind === "EFT" ? "EFT" : "",
        options: ["CC", "EFT"],
      },
      creditCard:
        kind === "CC"
          ? {
              cardType: selection(type, cardTypes),
              nameOnCard: holder,
              cardNumber: `************${lastFour}`,
              expDateMo,
              expDateYr,
              securityCode: "123",
            }
          : null,
      eft: {
        accountType: selection(kind === "EFT" ? type : "", accountTypes),
        nameOnAccount: kind === "EFT" ? holder : "",
        accountNumber: kind === "EFT" ? `******${lastFour}` : "",
        routingNumber: bank ? selection(bank.routingNumber) : null,
        bankName: bank ? selection(bank.name) : null,
      },
      billingAddress: address
        ? {
            address1: address.street,
            address2: address.street2,
            city: address.city,
            state: selection(address.state),
            zipCode: address.zip,
            phone,
          }
        : null,
    };
  }),

  "corvane:api/billing-info/save-billing-info": writes(
    taking(record({}, true), ({ account }, body: Fields) => {
      const address = fieldsOf(body.BillingAddress);
      const read = readsAnyCase(address);
      // Starts from the current billing address, or the person's own if there is no payment
      // method. A sent address overwrites its parts; otherwise just the zip changes, taken from
      // the card details.
      const known = account.paymentMethod?.address ?? account.person.address;
      const place = body.BillingAddress
        ? {
            ...known,
            street: read("Address1"),
            street2: read("Address2"),
            city: read("City"),
            state: selected(address.State),
            zip: read("ZipCode"),
          }
        : { ...known, zip: textOf(fieldsOf(body.creditCardDetails).billingZip) };
      // When no billing address or no phone is sent, the phone of the previous method is kept.
      const phone = read("Phone") || (account.paymentMethod?.phone ?? "");
      // Card details in either spelling win over eftDetails, which are read only when no card is
      // there.
      const card = body.CreditCardDetails ?? body.creditCardDetails;
      const method = card
        ? readCard(fieldsOf(card), place, phone)
        : readBankAccount(fieldsOf(body.eftDetails), place, phone);
      // Checked before the assignment, so a number that doesn't end in four digits leaves the old
      // method in place.
      if (!/^\d{4}$/.test(method.lastFour)) return { hasError: true, errors: ["The number isn't valid."] };
      account.paymentMethod = method;
      return { hasError: false, errors: [] };
    }),
  ),

  "corvane:api/paymentInfo/getPaymentHistoryDetails": routeText(({ account: { payments } }) => ({
    paymentHistory:
      payments.length > 0
        ? payments.slice(0, 12).map(({ method, at, amount }) => ({
            paymentMethod: method,
            date: at.replace("T", " "),
            amount: amount.toFixed(2),
          }))
        : null,
  })),
};
