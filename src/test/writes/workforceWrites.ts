import { useAddEmployeeLogic } from "@/features/workforce/employees/useAddEmployeeLogic";
import { useEmployeeListLogic } from "@/features/workforce/employees/useEmployeeListLogic";
import { selfAssessment, whiteHawkAssessment } from "@/features/workforce/securityTools/questionaries";
import { useQuestionaryLogic } from "@/features/workforce/securityTools/useQuestionaryLogic";
import { useSecurityToolsLogic } from "@/features/workforce/securityTools/useSecurityToolsLogic";
import type { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import type { Write } from "./playWrite";

type Account = ReturnType<typeof localBackEnd.account>;

const heldEmployees = ({ employees }: Account) =>
  employees.map(({ firstName, lastName, phone, status }) => `${firstName} ${lastName} ${phone} ${status}`).sort();

export async function openEmployees() {
  const list = await renderLogic(useEmployeeListLogic);
  const employeeNamed = (name: string) => {
    const found = list.logic.employeeListState.employees.find(({ FirstName }) => FirstName === name);
    if (!found) throw new Error(`There is no employee "${name}"`);
    return found;
  };
  const shown = async () => {
    const { employees } = list.logic.employeeListState;
    return employees.map((one) => `${one.FirstName} ${one.LastName} ${one.PhoneNumber} ${one.Status}`).sort();
  };
  return { list, employeeNamed, shown };
}

/** The list, left for the form. */
async function openForm(typed: string[], name?: string) {
  const { list, employeeNamed, shown } = await openEmployees();
  const params = name ? { employee: employeeNamed(name) } : undefined;
  await list.navigation.blur();
  const form = await renderLogic(useAddEmployeeLogic, { route: { params } });
  for (const [row, text] of typed.entries()) {
    const { ref, valueToShow = "" } = form.logic.rowProps(row);
    ref(typedField(text || valueToShow));
  }
  return {
    tap: () => form.logic.handleSaveTap(),
    async shown() {
      await list.navigation.focus();
      const seen = await shown();
      await list.navigation.blur();
      return seen;
    },
  };
}

/** By their places in the sheet that a tap on the employee opens. */
const actions = [
  ["an invitation sent again", "Etta", 2],
  ["a cancellation", "Ada", 1],
  ["a reactivation", "Finn", 1],
] as const;

type Questions = { id: number; answer?: string | number }[];
const answersIn = (questions: Questions) =>
  Object.fromEntries(questions.flatMap(({ id, answer }) => (answer === undefined ? [] : [[id, answer]])));

/** The security tools, left for the last question of one of the two questionnaires. */
async function openQuestions(isOwn: boolean) {
  const tools = await renderLogic(useSecurityToolsLogic);
  await tools.act((logic) => (isOwn ? logic.handleSelfAssessmentTap() : logic.handleWhiteHawkTap()));
  const params = tools.navigation.navigate.mock.lastCall?.[1];
  await tools.navigation.blur();
  const form = await renderLogic(useQuestionaryLogic, isOwn ? selfAssessment(params) : whiteHawkAssessment(params));
  for (const { options } of params.questions as { options?: unknown[] }[]) {
    await form.act((logic) => logic.handleChoice(options ? "2" : "No"));
    if (!form.logic.isLast) await form.act((logic) => logic.handleNextTap());
  }
  return {
    tap: () => form.logic.handleNextTap(),
    async shown() {
      await tools.navigation.focus();
      const { selfAssessment, whiteHawk } = tools.logic.securityToolsState;
      await tools.navigation.blur();
      return answersIn(isOwn ? selfAssessment.questions : whiteHawk.questions);
    },
  };
}

export const workforceWrites: Write[] = [
  {
    route: "SaveEmployeeDetails",
    by: "a new employee",
    as: "bruno",
    isCostly: true,
    held: heldEmployees,
    open: () => openForm(["Gus", "Rye", "gus@quarrylane.example", "5855550188"]),
  },
  {
    route: "SaveEmployeeDetails",
    by: "an edit",
    as: "bruno",
    held: heldEmployees,
    open: () => openForm(["", "Levain", "", ""], "Dov"),
  },
  {
    route: "SubmitSelfAssessmentAnswers",
    as: "bruno",
    held: ({ assessments }) => assessments.own,
    open: () => openQuestions(true),
  },
  {
    route: "SubmitWhiteHawkAssessmentAnswers",
    as: "bruno",
    held: ({ assessments }) => assessments.outside,
    open: () => openQuestions(false),
  },
  ...actions.map(
    ([by, name, place]): Write => ({
      route: "SaveEmployeeDetails",
      by,
      as: "bruno",
      held: heldEmployees,
      async open() {
        const { list, employeeNamed, shown } = await openEmployees();
        return {
          async shown() {
            await list.navigation.focus();
            return shown();
          },
          prepare: () => list.act((logic) => logic.handleEmployeeTap(employeeNamed(name))),
          tap: () => list.logic.sheet.onPress(place),
        };
      },
    }),
  ),
];
