import { useNavigation } from "@react-navigation/native";
import { useScreenState } from "@/screen/useScreenState";
import type { RadioItem } from "@/ui/form/RadioButton";

export interface QuestionaryProps {
  questions: { id: number; text: string; options: RadioItem[] }[];
  /** Under which a failed `submit` is recorded. */
  label: string;
  /** `value`: that of the chosen option. */
  submit: (answers: { id: number; value: string }[]) => Promise<unknown>;
}

export function useQuestionaryLogic({ questions, label, submit }: QuestionaryProps) {
  const navigation = useNavigation();
  const { state, update, runLast } = useScreenState({ position: 0, chosen: {} as Record<number, string> });
  const { position, chosen } = state;
  const answer = chosen[position];
  const isLast = position === questions.length - 1;

  const finish = async () => {
    const answers = questions.map(({ id }, at) => ({ id, value: chosen[at] ?? "" }));
    if (await runLast(label, () => submit(answers))) navigation.goBack();
  };

  return {
    questionaryState: state,
    question: questions[position],
    answer,
    isLast,
    handleChoice: (value: string) => update({ chosen: { ...chosen, [position]: value } }),
    handleNextTap: () => (isLast ? finish() : update({ position: position + 1 })),
  };
}
