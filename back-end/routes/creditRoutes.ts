/*
 * Answers the credit requests of a signed-in account: scores, reports, the identity check and the
 * credit lock. A score request is first resolved to one of the account's report services, and that
 * code then decides which day the answer carries and whether a new report is due. The identity
 * check runs over several calls that share `identityCheck`: the question route fills in the number
 * and hands out questions, and the submit routes pass each answer through `judge`, which counts
 * failed tries and moves the state. Knowledge questions are rebuilt from the account on each call,
 * so nothing about them is stored between asking and checking.
 */
import { randomBytes } from "node:crypto";
import { creditAnswer } from "../creditReport";
import {
  flag,
  type GatewayCall,
  type GatewayRoutes,
  given,
  list,
  noBody,
  notes,
  oneOf,
  optional,
  record,
  text,
  textOrNumber,
  writes,
} from "../route";
import { codes } from "../seed/accounts";
import { coversThreeBureaus, daysBetweenReports, reportServicesIn } from "../seed/credit";
import { packageOf, sectionsOf } from "../seed/packages";
import { type Account, addDays, type Day, masked, slashed } from "../world";

const isSecondBrand = ({ app }: Account) => app === "Bwd";

/** Which of the account's report services a request means: a daily one, if it names that or one bureau. */
function serviceMeant(account: Account, body: { "service-code"?: string; "bureau-opt"?: string }) {
  // An account without a known package holds no services, so the search below finds nothing and
  // the result is the empty string.
  const held = reportServicesIn(packageOf(account)?.services ?? []);
  const wantsOne = body["bureau-opt"] === "VeltrumCreditScore" || body["service-code"] !== undefined;
  // An exact code wins. Failing that, the first service with the wanted coverage is taken: with
  // `wantsOne` true that is one not covering three bureaus, with it false one that does. If the
  // account holds only the other kind, its first service is used. So a code the account doesn't
  // hold still leads to a one-bureau service where there is one.
  return (
    held.find((code) => code === body["service-code"]) ??
    held.find((code) => coversThreeBureaus(code) !== wantsOne) ??
    held[0] ??
    ""
  );
}

/**
 * Relies on both lists running oldest first, which `refresh` keeps by appending. A service without
 * a report of its own borrows the day of the latest score, and an account without scores the day
 * it was created.
 */
const lastDay = ({ created, credit: { reports, scores } }: Account, serviceCode: string): Day =>
  reports.findLast((report) => report.serviceCode === serviceCode)?.day ?? scores.at(-1)?.day ?? created;

/** Makes today's report, once its day has come. */
function refresh({ account, world }: GatewayCall, serviceCode: string) {
  const { today } = world;
  const { scores, reports } = account.credit;
  // A report last made on 1 March with an interval of 30 days is due on 31 March: on the 30th this
  // returns without a change, on the 31st it goes on. Once a report is made, `lastDay` gives
  // today, so a repeated call waits for the next interval.
  if (addDays(lastDay(account, serviceCode), daysBetweenReports(serviceCode)) > today) return;
  // Each new score is 4 above the last one, and an empty history starts at 704.
  const value = (scores.at(-1)?.value ?? 700) + 4;
  // Scores are shared by all services of the account, so a second service refreshed on the same
  // day adds a report but no second score.
  if (scores.at(-1)?.day !== today) scores.push({ day: today, value });
  // The id follows from the count: the first report is 8001, the third 8003. Ids stay unique only
  // as long as no report is taken out of the list.
  reports.push({ id: `${8001 + reports.length}`, day: today, serviceCode });
}

/**
 * Shared by the score request and `refreshVQCreditReport`; `refreshCreditData` borrows its bureau
 * field, so a change here reaches three routes.
 */
const scoreRequest = {
  IsVQUser: flag,
  IsBWDUser: flag,
  "service-code": optional(text),
  "bureau-opt": optional(oneOf("ThreeBureauCreditScore", "VeltrumCreditScore")),
};

/**
 * `right` must be the exact text of one of the options, because the answer is checked by comparing
 * texts. It stays on the server side of the reply: `getAuthQuestion` copies the other fields only.
 */
interface Question {
  id: string;
  text: string;
  options: string[];
  right: string;
}

/**
 * Serves both as the right answer when the file lacks the fact and as the closing option of each
 * question. Both uses must share this one text, or the list would show it twice.
 */
const none = "None of these";

/** What only the owner of the credit file should know. */
function questionsFor({ credit, person }: Account): Question[] {
  // Goes by position: the first tradeline is taken as the credit card and the third as the car
  // loan, so reordering the list changes the right answers.
  const [card, , car] = credit.tradelines;
  const street = credit.formerAddresses[0]?.split(",")[0] ?? none;
  // Puts the right answer second, after one wrong option, and drops repeats. With "Tidewater Card"
  // right, the list is Tidewater Card, Northgate Bank, None of these. With nothing on file it is
  // Tidewater Card, None of these, Northgate Bank.
  const ask = (id: string, question: string, right: string, others: string[]): Question => ({
    id,
    text: question,
    right,
    options: [...others.slice(0, 1), right, ...others.slice(1), none].filter((one, at, all) => all.indexOf(one) === at),
  });
  return [
    ask("creditor", "Which of these companies gave you a credit card?", card?.creditor ?? none, [
      "Tidewater Card",
      "Northgate Bank",
    ]),
    ask("address", "At which of these addresses have you lived?", street, ["300 Orchard Way", "9 Harbor Steps"]),
    ask("payment", "What do you pay for your car each month?", car ? `$${car.payment}` : none, ["$212", "$640"]),
    ask("city", "In which of these cities do you live?", person.address.city, ["Elmira", "Saratoga"]),
  ];
}

const option = (id: string, label: string) => ({ "option-id": id, "option-choiceid": id, "option-text": label });

const deliveryTexts = {
  en: ["Deliver passcode via Text Message", "Deliver passcode via Voice Call"],
  fr: ["Envoyer le code numérique par message texte", "Envoyer le code numérique par communication vocale"],
};

/**
 * The option ids, `delivery-1` and `delivery-2`, come from the position and not the language, so
 * both lists of texts must keep the same order.
 */
const deliveryQuestion = (language: "en" | "fr") => ({
  "question-id": "delivery",
  "question-text": "How would you like to receive your passcode?",
  "question-number": "1",
  options: deliveryTexts[language].map((label, index) => option(`delivery-${index + 1}`, label)),
});
/**
 * Has a single option because the code itself comes back in `user-input-answer`, not as a choice.
 */
const passcodeQuestion = {
  "question-id": "passcode",
  "question-text": "Enter the passcode",
  "question-number": "1",
  options: [option("passcode-1", "Passcode")],
};

/**
 * The third wrong answer locks the check, as the count is raised before it is compared.
 */
const mostTries = 3;
const answers = record({
  "postpone-activation": oneOf(false),
  answers: list(
    record({
      "question-id": textOrNumber,
      "option-id": textOrNumber,
      "question-number": optional(textOrNumber),
      "option-choiceid": optional(textOrNumber),
      "user-input-answer": optional(text),
    }),
  ),
});

/** Takes a try and answers where the check stands after it. */
function judge({ identityCheck }: Account, isRight: boolean) {
  // A right answer leaves the count of failed tries as it is; nothing here sets it back to zero.
  if (isRight) identityCheck.state = "AUTHENTICATED";
  else if (++identityCheck.tries >= mostTries) identityCheck.state = "locked";
  // After a wrong answer that doesn't lock, the reply says "in progress" while the stored state
  // stays what it was. From zero tries, three wrong answers give "in progress", "in progress",
  // "locked".
  return identityCheck.state === "locked" || isRight ? identityCheck.state : "in progress";
}

export const creditRoutes: GatewayRoutes = {
  "corvane:api/credit-monitoring/validateAuthentication": given({ IsVQUser: flag, IsBWDUser: flag }, ({ account }) => {
    // The two `REQUIRED` fields appear only while the number or birth date is lacking; otherwise
    // the keys are absent, not false or empty.
    const { number: idNumber, birthDateKnown, state } = account.identityCheck;
    return {
      "status-code": isSecondBrand(account) && idNumber === "" ? "404" : "200",
      "auth-status": state,
      ...(idNumber === "" && { "ssn-status": "REQUIRED" }),
      ...(!birthDateKnown && { "dob-status": "REQUIRED" }),
      isBWDUser: isSecondBrand(account),
      l3AuthProvider: {
        isBWD: isSecondBrand(account),
        isVQ: !isSecondBrand(account) && sectionsOf(account).credit.isVQ,
        isHalvorix: false,
      },
    };
  }),

  "corvane:api/credit-monitoring/EnrollUserInCSID": writes(
    given({ SSN: text, DOB: text, IsVQUser: flag }, ({ account: { identityCheck } }, { SSN, DOB }) => {
      // Digits only: "123-45-6789" is turned down, and the account keeps what it had.
      if (!/^\d{9}$/.test(SSN)) return { message: "The number has nine digits.", "status-code": "400" };
      identityCheck.number = SSN;
      // Can only turn the flag on. An empty date leaves a birth date that is already known as
      // known.
      identityCheck.birthDateKnown ||= DOB !== "";
      return { message: "OK", "status-code": "200" };
    }),
  ),

  "corvane:api/credit-monitoring/getCreditScoreData": given(scoreRequest, ({ account }, body) => {
    const serviceCode = serviceMeant(account, body);
    return creditAnswer(account, serviceCode, lastDay(account, serviceCode));
  }),

  "corvane:api/credit-monitoring/refreshVQCreditReport": writes(
    given(scoreRequest, (call, body) => {
      const serviceCode = serviceMeant(call.account, body);
      refresh(call, serviceCode);
      // The day has to be read after `refresh`, or the answer would carry the previous report's
      // day. When no report was due, this equals the plain score request.
      return creditAnswer(call.account, serviceCode, lastDay(call.account, serviceCode));
    }),
  ),

  "corvane:api/credit-monitoring/refreshCreditData": writes(
    given({ "bureau-opt": scoreRequest["bureau-opt"] }, (call, body) => {
      refresh(call, serviceMeant(call.account, body));
      return { message: "OK", "status-code": 200 };
    }),
  ),

  "corvane:api/credit-monitoring/getCreditReportData": given(
    { isVQUser: flag, "alert-id": optional(text), "service-code": optional(text) },
    ({ account, world, origin }, body) => {
      const { reports } = account.credit;
      // A missing or empty `alert-id` means the newest report, which is last in the list. An id
      // that matches no report gives an empty object.
      const report = body["alert-id"] ? reports.find(({ id }) => id === body["alert-id"]) : reports.at(-1);
      if (!report) return {};
      if (body.isVQUser) return { creditMonitorScoreDTO: creditAnswer(account, report.serviceCode, report.day) };
      // Twelve random bytes make a handle of 24 hex digits. The page is stored under it before the
      // address goes out, and the entry fixes the day of the chosen report, so a later report
      // doesn't change it.
      const handle = randomBytes(12).toString("hex");
      world.personalPages.set(handle, { account, kind: "credit report", day: report.day });
      return { creditReportIframeUrl: `${origin}/personal/${handle}` };
    },
  ),

  "corvane:api/credit-monitoring/GetCreditHistory": given({ IsVQUser: flag }, ({ account: { credit } }) =>
    credit.reports
      .toReversed()
      .map(({ id, day, serviceCode }) => ({ alertID: id, alertDate: slashed(day), serviceCode })),
  ),

  "corvane:api/credit-monitoring/GetCreditScoreTracker": given({ IsVQUser: flag }, ({ account: { credit } }) => ({
    hasError: credit.trouble !== null,
    creditScoreHistory: credit.scores.map(({ day, value }) => ({
      score: `${value}`,
      scoreDate: slashed(day),
      createdDate: slashed(day),
    })),
  })),

  "corvane:api/credit-monitoring/getScoreMonitoringData": given(
    { "score-type": oneOf("VANTAGE+3") },
    ({ account: { credit } }) => credit.scores.map(({ day, value }) => ({ attributeValue: value, attributeDate: day })),
  ),

  "corvane:api/credit-monitoring/GetVQSessionIDForMobile": given(
    { BlackBox: text, Details: list(record({ ClientIp: text })), SessionType: oneOf("1") },
    () => ({ sessionId: randomBytes(12).toString("hex") }),
  ),

  "corvane:api/credit-monitoring/getAuthQuestion": notes(
    given(
      {
        Language: oneOf("en", "fr"),
        IsBWDUser: flag,
        IsVQUser: flag,
        ssn: text,
        "postpone-activation": oneOf(false),
        vqTrustedSessionId: optional(text),
        phoneNumber: optional(text),
        dob: optional(text),
      },
      ({ account, tell }, { Language, ssn, dob }) => {
        const check = account.identityCheck;
        // Anything but nine digits, such as an empty string, leaves the stored number alone.
        if (/^\d{9}$/.test(ssn)) check.number = ssn;
        check.birthDateKnown ||= Boolean(dob);
        // Matches by prefix, so each state whose name begins with "locked" counts, not just the
        // one `judge` sets.
        const isLocked = check.state.startsWith("locked");
        const questions = check.by === "passcode" ? [] : questionsFor(account);
        if (!isLocked && questions.length > 0)
          tell(`Right answers for the credit bureau: ${questions.map(({ right }) => right).join("; ")}`);
        // A locked check gets no questions, a passcode check gets the choice of delivery, and the
        // rest get the four questions about the file. Two failed tries add a list of two "FAILED"
        // entries; with none, that key is left out.
        return {
          isValidSsn: check.number !== "",
          providerResponse: {
            hasError: false,
            errors: [],
            questions: isLocked
              ? []
              : check.by === "passcode"
                ? [deliveryQuestion(Language)]
                : questions.map(({ id, text: question, options }, index) => ({
                    "question-id": id,
                    "question-text": question,
                    "question-number": `${index + 1}`,
                    options: options.map((label) => option(label, label)),
                  })),
            ...(check.tries > 0 && { numberOfTriesAttemptedStatus: Array(check.tries).fill("FAILED") }),
            "auth-status": check.state,
          },
        };
      },
    ),
  ),

  "corvane:api/credit-monitoring/submitAuthQuestionAnswer": writes(
    given(
      {
        IsBWDUser: flag,
        IsVQUser: flag,
        "authentication-question-answer": answers,
        ssn: text,
        vqTrustedSessionId: optional(text),
        dob: optional(text),
      },
      ({ account }, body) => {
        // This local `given` hides the imported route helper inside the handler.
        const given = body["authentication-question-answer"].answers;
        // All four questions must be answered right in one request; their order doesn't matter.
        // The comparison is strict, so an `option-id` sent as a number never matches.
        const isRight = questionsFor(account).every(({ id, right }) =>
          given.some((one) => one["question-id"] === id && one["option-id"] === right),
        );
        const state = judge(account, isRight);
        return { providerResponse: { ...(isRight && { status: "SUCCESS" }), "auth-status": state } };
      },
    ),
  ),

  "corvane:api/credit-monitoring/verifyOTPAuthentication": writes(
    given(
      { IsVQUser: flag, "authentication-question-answer": answers, ssn: text, vqTrustedSessionId: text, dob: text },
      ({ account, tell }, body) => {
        const [answer] = body["authentication-question-answer"].answers;
        // Only the first answer counts. Without typed text it is a choice of delivery and uses up
        // no try; an empty text counts as typed and is judged.
        const typed = answer?.["user-input-answer"];
        const state = account.identityCheck.state.startsWith("locked")
          ? "locked"
          : typed === undefined
            ? "in progress"
            : judge(account, typed === codes.passcode);
        if (typed === undefined && answer) tellPasscode(account, tell);
        // Built after `judge` has run, so the attempt number includes this answer: after the first
        // wrong passcode it is 2.
        return {
          providerResponse: {
            "auth-status": state,
            questions: [passcodeQuestion],
            "number-of-attempts": account.identityCheck.tries + 1,
          },
        };
      },
    ),
  ),

  "corvane:api/credit-monitoring/SendNewVQOTPCode": given(
    {
      IsVQUser: flag,
      ssn: text,
      vqTrustedSessionId: text,
      phoneNumber: text,
      dob: oneOf(""),
      selectedOTPOptionText: text,
      "postpone-activation": oneOf(false),
    },
    ({ account, tell }) => {
      // Asking again neither raises nor clears the failed tries, and the stored state isn't
      // touched; "in progress" is only part of the reply.
      const isLocked = account.identityCheck.state.startsWith("locked");
      if (!isLocked) tellPasscode(account, tell);
      return {
        providerResponse: { "auth-status": isLocked ? "locked" : "in progress", questions: [passcodeQuestion] },
      };
    },
  ),

  "corvane:api/credit-lock/GetLockStatus": noBody(({ account: { credit } }) => ({
    hasError: false,
    getStatusResponse: { actionData: { statusCode: credit.lock } },
  })),

  "corvane:api/credit-lock/lock": writes(
    noBody(({ account: { credit } }) => {
      // The text is what `GetLockStatus` later returns as its status code, so the spelling is part
      // of the answer. Locking twice changes nothing.
      credit.lock = "LOCKED";
      return { hasError: false, status: credit.lock };
    }),
  ),

  "corvane:api/credit-lock/unlock": writes(
    noBody(({ account: { credit } }) => {
      credit.lock = "UN_LOCKED";
      return { hasError: false, status: credit.lock };
    }),
  ),
};

/**
 * Makes and stores no code: it announces the same `codes.passcode` that `verifyOTPAuthentication`
 * compares with, so a passcode sent earlier stays valid after a new request.
 */
function tellPasscode({ person }: Account, tell: (line: string) => void) {
  tell(`Passcode ${codes.passcode} for ${masked(person.phone)}`);
}
