/*
 * Answers the gateway's calls about an account's employees, the phone scans of those employees and
 * two security assessments. Each route pairs the fields of a call with a handler that reads the
 * account or the shared world. The scan figures start from scansIn and are worked out anew for
 * each call, so there are no stored totals to keep in step. Handlers wrapped in writes change the
 * account: a save replaces the whole employee list, while submitted answers are merged into those
 * already held.
 */
import { randomUUID } from "node:crypto";
import {
  type GatewayRoutes,
  given,
  languageId,
  list,
  number,
  oneOf,
  optional,
  type PublicCall,
  record,
  text,
  type ValueOf,
  writes,
} from "../route";
import { outsideQuestions, ownQuestions } from "../seed/assessments";
import { takesSeat } from "../seed/employees";
import { type Account, type Employee, type PhoneScan, slashed } from "../world";

/** The filter's texts, in the languages of the accounts. */
const filters: Record<string, Employee["status"] | "All"> = {
  All: "All",
  Tous: "All",
  Pending: "Pending",
  "En attente": "Pending",
  Incomplete: "Incomplete",
  Incomplète: "Incomplete",
  Cancelled: "Cancelled",
  Annulé: "Cancelled",
  Active: "Active",
  Actif: "Active",
};

/**
 * Only Action may be left out, which means a change of details alone. A status changes through
 * Action, not through the Status field.
 */
const employeeFields = {
  EmployeeId: text,
  FirstName: text,
  LastName: text,
  Email: text,
  PhoneNumber: text,
  Status: text,
  Action: optional(oneOf("REACTIVATE", "CANCEL", "RESEND-INVITE")),
};

/** The employees as they would be after the change. */
function withEmployee(employees: Employee[], given: ValueOf<typeof employeeFields>): Employee[] {
  // An id that isn't in the list leads to a new employee, not to an error.
  const held = employees.find(({ id }) => id === given.EmployeeId);
  const data = { firstName: given.FirstName, lastName: given.LastName, email: given.Email, phone: given.PhoneNumber };
  if (!held) {
    // The fresh id takes the place of the one sent, and the status begins as Pending whatever
    // Action says.
    const id = randomUUID();
    return [...employees, { id, memberId: `member-${id}`, status: "Pending", ...data }];
  }
  // The fallback only gives the lookup a valid key: without an Action the result is ignored below.
  const status = ({ REACTIVATE: "Pending", CANCEL: "Cancelled", "RESEND-INVITE": "Pending" } as const)[
    given.Action ?? "RESEND-INVITE"
  ];
  // A copy, because the caller may still refuse the outcome: writing to the held employee would
  // change the account before the seats are counted. The id and member id survive, as the new data
  // doesn't contain them.
  const changed = { ...held, ...data, status: given.Action ? status : held.status };
  return employees.map((one) => (one === held ? changed : one));
}

/**
 * Both dates have to be written like 2024-03-15, since scansIn compares them as text.
 */
const period = { StartDate: text, EndDate: text };

/** The phone scans of the account's employees in a period. */
function scansIn(
  { account, world }: PublicCall & { account: Account },
  { StartDate, EndDate }: ValueOf<typeof period>,
) {
  const members = account.employees.map(({ memberId }) => memberId);
  // Both ends belong to the period: from 2024-03-15 to 2024-03-15 still finds a scan at 23:59 of
  // that day, because the time is cut off first. The scans keep the order of the world's list, on
  // which ChildList relies.
  return world.scans.filter(
    ({ memberId, at }) => members.includes(memberId) && at.slice(0, 10) >= StartDate && at.slice(0, 10) <= EndDate,
  );
}

/**
 * Counts records, not scans: one scan with two values above zero gives two risks.
 */
const risksIn = (scans: PhoneScan[]) =>
  scans.flatMap(({ records }) => records.filter(({ scanValue }) => scanValue > 0));
/**
 * Keeps the order of first appearance. Objects would be compared by identity, so callers pass ids,
 * days and other plain texts.
 */
const unique = <T>(values: T[]) => [...new Set(values)];
/**
 * Gives an empty text for a member who isn't an employee of this account.
 */
const nameOf = ({ employees }: Account, member: string) => {
  const employee = employees.find(({ memberId }) => memberId === member);
  return employee ? `${employee.firstName} ${employee.lastName}` : "";
};
/** "03/15/2024 09:05 AM" */
const scanTime = ({ at }: PhoneScan) => {
  // The hour is read from the text itself, so no time zone shifts it. Hour 0 becomes 12 AM, 12
  // stays 12 PM, and 13 becomes 01 PM.
  const hour = Number(at.slice(11, 13));
  return `${slashed(at)} ${`${hour % 12 || 12}`.padStart(2, "0")}${at.slice(13, 16)} ${hour < 12 ? "AM" : "PM"}`;
};

function ownAssessment({ assessments: { own } }: Account) {
  const answers = Object.values(own);
  // Divides by the number of questions, not of answers, so an open question weighs as much as a
  // No. Five times Yes out of eight is 62.5, rounded to 63.
  const score = Math.round((answers.filter((answer) => answer === "Yes").length / ownQuestions.length) * 100);
  // From worst to best, one for each 20 points: 63 gives index 3, Industry Standard. A full 100
  // would give index 5, hence the cap at 4.
  const ratings = ["At Risk", "Initial", "Below Standard", "Industry Standard", "Above Standard"];
  // Before the first answer the rating and score are left out altogether, so that nobody is rated
  // At Risk for not having begun. The action plan lists the advice for each No, but not for open
  // questions.
  return {
    questions: ownQuestions.map((question) => ({
      id: question.id,
      text: question.text,
      hasUnsure: false,
      ...(own[question.id] && { answer: own[question.id] }),
    })),
    ...(answers.length > 0 && { rating: ratings[Math.min(4, Math.floor(score / 20))], score }),
    actionPlan: ownQuestions
      .filter(({ id }) => own[id] === "No")
      .map((question) => ({ title: question.text, text: question.advice })),
  };
}

function outsideAssessment({ assessments: { outside } }: Account, origin: string) {
  // Finds a question by its position, which works because ids count up from 1 in list order. An
  // open question gives an empty text.
  const chosen = (id: number) =>
    outsideQuestions[id - 1]?.options.find((option) => option.id === outside[id])?.text ?? "";
  // Already true after one answer; the parts of the profile that are still open are then empty
  // texts.
  const isComplete = Object.keys(outside).length > 0;
  return {
    questions: outsideQuestions.map((question) => ({
      ...question,
      ...(outside[question.id] && { answer: outside[question.id] }),
    })),
    ...(isComplete && {
      profile: { industry: chosen(1), location: chosen(2), employees: chosen(3), interactions: chosen(4) },
    }),
    link: `${origin}/articles/10`,
  };
}

const employees = "{edition}:api/SmallBusinessEmployee";
const board = "corvaneBusiness:api/HandsetThreatBoard";
const tools = "corvaneBusiness:api/SecurityTools";

export const workforceRoutes: GatewayRoutes = {
  [`${employees}/GetEmployeeDetails`]: given({ status: oneOf(...Object.keys(filters)) }, ({ account }, { status }) => {
    // The accepted texts are the keys of this very table, so a new language needs only new entries
    // there.
    const wanted = filters[status];
    // Seats are counted over the whole list, whichever filter was chosen, and so are the
    // StatusCounts below. A status that nobody has is missing there instead of being zero.
    const taken = account.employees.filter(takesSeat).length;
    return {
      EmployeeList: account.employees
        .filter((employee) => wanted === "All" || employee.status === wanted)
        .map((employee) => ({
          EmployeeId: employee.id,
          FirstName: employee.firstName,
          LastName: employee.lastName,
          Email: employee.email,
          PhoneNumber: employee.phone,
          Status: employee.status,
        })),
      LicenseCount: account.seats,
      LicenseAvailable: account.seats - taken,
      StatusCounts: Object.fromEntries(
        unique(account.employees.map((employee) => employee.status)).map((one) => [
          one,
          account.employees.filter((employee) => employee.status === one).length,
        ]),
      ),
    };
  }),

  [`${employees}/SaveEmployeeDetails`]: writes(
    given(
      { EmployeeList: list(record(employeeFields)), Source: oneOf("Mobile") },
      ({ account, tell }, { EmployeeList }) => {
        // Each entry works on the outcome of the one before, and only the final list is measured.
        // Cancelling one employee and adding another can therefore go in a single call.
        const changed = EmployeeList.reduce(withEmployee, account.employees);
        // Filling the last seat is allowed. One too many refuses the whole list, and the account
        // stays as it was.
        if (changed.filter(takesSeat).length > account.seats)
          return { IsSuccess: false, HasError: true, Errors: ["Your plan covers no more employees."] };
        // Counts everybody who is pending after the save, including those invited earlier.
        const invited = changed.filter(({ status }) => status === "Pending").length;
        account.employees = changed;
        tell(`${invited} employees have an invitation`);
        return { IsSuccess: true, HasError: false, Errors: [] };
      },
    ),
  ),

  [`${board}/ChildHandsetThreatBoardSummary`]: given(period, (call, body) => {
    const scans = scansIn(call, body);
    return {
      devices: { value: unique(scans.map(({ device }) => device.id)).length },
      scans: { value: scans.length },
      risks: { value: risksIn(scans).length },
    };
  }),

  [`${board}/ChildDailyScans`]: given(period, (call, body) => {
    const scans = scansIn(call, body);
    // Days without scans get no entry. Sorting as text is sorting by date, because the year comes
    // first.
    return unique(scans.map(({ at }) => at.slice(0, 10)))
      .sort()
      .map((scanDate) => {
        const ofDay = scans.filter(({ at }) => at.startsWith(scanDate));
        return { scanDate, scans: ofDay.length, risks: risksIn(ofDay).length };
      });
  }),

  [`${board}/ChildTopRisks`]: given(period, (call, body) => {
    const scans = scansIn(call, body);
    // Ranks by the number of scans in which an element was found, so a scan that lists it twice
    // counts once. Elements with equal counts stay in order of first appearance.
    return unique(risksIn(scans).map(({ scanElement }) => scanElement))
      .map((scanElement) => {
        // Has to apply the same limit as risksIn: that way each element listed has at least one
        // affected scan to take its name from.
        const isRisk = (one: PhoneScan["records"][number]) => one.scanElement === scanElement && one.scanValue > 0;
        const affected = scans.filter(({ records }) => records.some(isRisk));
        return {
          scanElement,
          scanName: affected[0]?.records.find(isRisk)?.scanName ?? "",
          count: affected.length,
          employees: unique(affected.map(({ memberId }) => memberId)).length,
        };
      })
      .sort((one, other) => other.count - one.count);
  }),

  [`${board}/ChildList`]: given(period, (call, body) => {
    const scans = scansIn(call, body);
    return unique(scans.map(({ device }) => device.id)).flatMap((id) => {
      const ofDevice = scans.filter(({ device }) => device.id === id);
      // Takes the first scan as the latest, which holds as long as the world lists new scans
      // before old ones.
      const [latest] = ofDevice;
      // The empty list satisfies the type checker and would vanish in flatMap; each id comes from
      // a scan, so a first one exists.
      return latest
        ? {
            DeviceId: id,
            DeviceName: latest.device.name,
            DeviceUser: nameOf(call.account, latest.memberId),
            ChildIronvaleID: latest.memberId,
            lastScan: scanTime(latest),
            totalScans: ofDevice.length,
            risks: risksIn(ofDevice).length,
          }
        : [];
    });
  }),

  [`${board}/GetDeviceDetails`]: given({ ...period, DeviceId: text, ChildIronvaleID: text }, (call, body) => {
    // Device and member must both match. If nothing does, the answer has empty names and no scans,
    // not an error.
    const scans = scansIn(call, body).filter(
      ({ device, memberId }) => device.id === body.DeviceId && memberId === body.ChildIronvaleID,
    );
    return {
      DeviceId: body.DeviceId,
      DeviceName: scans[0]?.device.name ?? "",
      DeviceType: scans[0]?.device.type ?? "",
      DeviceUser: nameOf(call.account, body.ChildIronvaleID),
      recentScans: scans.map((scan) => ({
        scanDate: scanTime(scan),
        ipAddress: scan.ipAddress,
        mobileScanResultResponse: scan.records,
      })),
    };
  }),

  [`${tools}/GetSelfAssessmentQuestionary`]: given({ languageIdForMobile: languageId }, ({ account }) =>
    ownAssessment(account),
  ),

  [`${tools}/SubmitSelfAssessmentAnswers`]: writes(
    given({ answers: list(record({ id: number, answer: oneOf("Yes", "No") })) }, ({ account }, { answers }) => {
      // Answers to other questions stay, so a questionnaire can be sent in portions. If an id
      // comes twice, the last answer holds.
      for (const { id, answer } of answers) account.assessments.own[id] = answer;
      return ownAssessment(account);
    }),
  ),

  [`${tools}/GetWhiteHawkAssessmentQuestionary`]: given({}, ({ account, origin }) =>
    outsideAssessment(account, origin),
  ),

  [`${tools}/SubmitWhiteHawkAssessmentAnswers`]: writes(
    given({ answers: list(record({ id: number, option: number })) }, ({ account, origin }, { answers }) => {
      // Keeps the option's id, not its text; outsideAssessment looks the text up when it builds
      // the profile.
      for (const { id, option } of answers) account.assessments.outside[id] = option;
      return outsideAssessment(account, origin);
    }),
  ),
};
