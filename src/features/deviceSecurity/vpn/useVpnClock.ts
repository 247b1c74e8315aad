import { observable } from "mobx";
import { useEffect, useState } from "react";
import { clock } from "@/platform/clock";
import type { VpnSession } from "./VpnScreen";

/** The seconds lie in a box, so that a tick redraws only the row that watches it. */
export function useVpnClock(session?: VpnSession) {
  const [vpnClock] = useState(() => observable({ seconds: 0 }));
  const [hasTicked, setHasTicked] = useState(false);

  useEffect(() => {
    if (!session) return setHasTicked(false);
    const shownAt = clock.now();
    let isFirstTick = true;
    const ticking = setInterval(() => {
      // Not by counting: no timer runs while the app is in the background.
      vpnClock.seconds = session.duration + Math.round((clock.now() - shownAt) / 1000);
      if (isFirstTick) setHasTicked(true);
      isFirstTick = false;
    }, 1000);
    return () => clearInterval(ticking);
  }, [session, vpnClock]);

  return { vpnClock, hasTicked };
}
