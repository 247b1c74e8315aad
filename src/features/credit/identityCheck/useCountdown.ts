/*
 * Counts whole seconds down from a limit while the run is on, and calls back once when they are
 * used up. The ticking loop and the return to the foreground both feed a start time into the same
 * count, which either shows what is left or stops the run.
 */
import { useEffect, useState } from "react";
import { appState } from "@/platform/appState";
import { clock } from "@/platform/clock";
import { inBackground } from "@/screen/inBackground";
import { useLatest } from "@/screen/useLatest";
import { CreditStore } from "@/stores/CreditStore";

const limitInSeconds = 120;

/** The seconds left for the questions. They are read off the clock, since timers rest while the app is away. */
export function useCountdown(isRunning: boolean, onTimeOut: () => void) {
  const [secondsLeft, setSecondsLeft] = useState(limitInSeconds);
  const handleTimeOut = useLatest(onTimeOut);

  useEffect(() => {
    if (!isRunning) return;
    let isStopped = false;
    const startedAt = clock.now();
    inBackground(CreditStore.l3AuthStartDate.set(new Date(startedAt)));

    const count = (start: number) => {
      if (isStopped) return;
      // After 119.5 seconds the floor gives 119, so 1 is left; at 120 the result is 0 and the time
      // is out.
      const left = limitInSeconds - Math.floor((clock.now() - start) / 1000);
      if (left > 0) return setSecondsLeft(left);
      isStopped = true;
      handleTimeOut();
    };
    const startTimer = async () => {
      while (!isStopped) {
        // Waits for the next full second since the start, so delays don't add up: 3400 ms in, the
        // pause is 600 ms.
        await clock.pause(1000 - ((clock.now() - startedAt) % 1000));
        count(startedAt);
      }
    };
    const getAuthDuration = async () => count(new Date(await CreditStore.l3AuthStartDate.get()).getTime());

    inBackground(startTimer());
    const unsubscribe = appState.onChange((state) => {
      if (state === "active") getAuthDuration().catch(() => {}); // the next tick tells the same
    });
    return () => {
      isStopped = true;
      unsubscribe();
    };
  }, [isRunning]);

  return secondsLeft;
}
