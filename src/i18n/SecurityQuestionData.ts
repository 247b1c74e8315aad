/*
 * Lays out three security questions and their answers as one flat list of six rows. The question
 * rows carry just a key and a title, while answer makes the input rows.
 */
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import type { FieldDescriptor } from "./FieldDescriptor";
import { localisedTable } from "./localisedTable";
import { MessageConstants } from "./MessageConstants";

/**
 * An answer needs at least 4 characters. The placeholder is read at the call, which happens inside
 * the builder below.
 */
const answer = (key: string, returnType: "next" | "done", testID: string): FieldDescriptor => ({
  key,
  type: "text",
  placeholder: MessageConstants.SecurityQuestion.answer,
  keyboardType: "default",
  returnType,
  required: true,
  minLength: 4,
  testID,
});

/** Each question is followed by its answer; forms count on that order. */
export const SecurityQuestionData = localisedTable(() => {
  const { question1, question2, question3 } = MessageConstants.SecurityQuestion;
  const { firstAnsTextField, secondAnsTextField, thirdAnsTextField } = AutomationTestIds.registration;
  // Counting from 0, answer n sits at index 2n + 1, so the third answer is at 5. It alone has
  // "done" as its return key.
  const textFieldsData: FieldDescriptor[] = [
    { key: "firstQues01", title: question1 },
    answer("firstAns01", "next", firstAnsTextField),
    { key: "secondQues02", title: question2 },
    answer("secondAns02", "next", secondAnsTextField),
    { key: "thirdQues03", title: question3 },
    answer("thirdAns03", "done", thirdAnsTextField),
  ];
  return { textFieldsData };
});
