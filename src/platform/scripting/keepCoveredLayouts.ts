const isLaidOut = ({ target }: ResizeObserverEntry) => target.getClientRects().length > 0;

/**
 * On a phone a covered page keeps its sizes. A browser tells `onLayout` a width of 0, and whatever draws by its width,
 * as tabs, swipers and charts do, would throw its content away.
 */
export function keepCoveredLayouts() {
  window.ResizeObserver = class extends window.ResizeObserver {
    constructor(report: ResizeObserverCallback) {
      super((entries, observer) => {
        const laidOut = entries.filter(isLaidOut);
        if (laidOut.length > 0) report(laidOut, observer);
      });
    }
  };
}
