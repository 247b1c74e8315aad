import { useRef } from "react";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import type { Period } from "./boardRules";

export interface Block<Content> {
  /** Nothing while it loads, and after a failure. */
  content: Content | undefined;
  hasFailed: boolean;
  retry: () => unknown;
}

/** A part of the board that loads and fails by itself. At a focus its content stays until the new one is there. */
export function useBoardBlock<Content>(
  label: string,
  period: Period,
  get: (...period: Period) => Promise<Content>,
): Block<Content> {
  const { state, load } = useScreenState<{ content?: Content }>({});
  const asked = useRef<Period>(undefined);

  const loadPeriod = (wanted: Period) => {
    const keepContent = wanted === asked.current;
    asked.current = wanted;
    return load(label, async (show) => show({ content: await get(...wanted) }), { keepContent });
  };
  useFocus(() => loadPeriod(period), period);

  const { finishedLoading, hasError, content } = state;
  return {
    content: finishedLoading && !hasError ? content : undefined,
    hasFailed: finishedLoading && hasError,
    retry: () => loadPeriod(period),
  };
}
