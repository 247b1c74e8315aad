import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import type { Period } from "./boardRules";

export interface Block<Content> {
  /** Nothing while it loads, and after a failure. */
  content: Content | undefined;
  hasFailed: boolean;
}

/** A part of the board that loads and fails by itself. At a focus its content stays until the new one is there. */
export function useBoardBlock<Content>(
  label: string,
  period: Period,
  get: (...period: Period) => Promise<Content>,
): Block<Content> {
  const { state, load } = useScreenState<{ content?: Content }>({});
  const asked = useRef<Period>(undefined);

  const loadPeriod = useLatest((wanted: Period) => {
    const keepContent = wanted === asked.current;
    asked.current = wanted;
    return load(label, async (show) => show({ content: await get(...wanted) }), { keepContent });
  });
  useFocusEffect(useCallback(() => void loadPeriod(period), [period]));

  const { finishedLoading, hasError, content } = state;
  return { content: finishedLoading && !hasError ? content : undefined, hasFailed: finishedLoading && hasError };
}
