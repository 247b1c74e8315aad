import { useEffect, useState } from "react";

/** Milliseconds. The loader covers the way back too, so a page that never ends must not keep it up. */
const longestCover = 10_000;

export function useEducationDetailLogic() {
  const [pageLoading, setPageLoading] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setPageLoading(false), longestCover);
    return () => clearTimeout(timer);
  }, []);
  return { pageLoading, stopPageLoading: () => setPageLoading(false) };
}
