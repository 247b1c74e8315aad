import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { useScreenState } from "@/screen/useScreenState";
import type { RadioItem } from "@/ui/form/RadioButton";
import { withQuestions } from "./SecurityToolsApi";

export interface QuestionaryProps {
  questions: { id: number; text: string; options: RadioItem[] }[];
  /** Under which a failed `submit` is recorded. */
  label: string;
  /** `value`: that of the chosen option. */
  submit: (answers: { id: number; value: string }[]) => Promise<{ questions: unknown[] }>;
}

export function useQuestionaryLogic({ questions, label, submit }: QuestionaryProps) {
  const navigation = useNavigation();
  const { state, update, run } = useScreenState({ position: 0, chosen: {} as Record<number, string> });
  const isSubmitted = useRef(false);
  const { position, chosen } = state;
  const answer = chosen[position];
  const isLast = position === questions.length - 1;

  const finish = async () => {
    if (isSubmitted.current) return; // the page still takes taps while it slides away
    const send = async () => {
      withQuestions(await submit(questions.map(({ id }, at) => ({ id, value: chosen[at] ?? "" }))));
      isSubmitted.current = true;
    };
    if (await run(label, send)) navigation.goBack();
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
