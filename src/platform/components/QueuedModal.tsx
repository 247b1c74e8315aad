import { createContext, type PropsWithChildren, useContext, useLayoutEffect, useRef, useState } from "react";
import { Modal, type ModalProps } from "react-native";
import { os } from "@/platform/os";

/** The first holds the screen, be it only to leave it; the others wait. Each is known by what shows it. */
type Queue = (() => void)[];

const QueueContext = createContext<Queue | undefined>(undefined);

/** The modals in it take turns. One stands around the app, and one in each modal for those that lie over it. */
export function ModalQueue({ children }: PropsWithChildren) {
  const [queue] = useState<Queue>([]);
  return <QueueContext value={queue}>{children}</QueueContext>;
}

/** Milliseconds. A modal that is unmounted can't report that it has gone. */
const longestClosing = { still: 100, animated: 700 };

/** iOS shows one modal at a time and never tries a second one again: there it waits until the last one is gone. */
export function QueuedModal({ visible, children, ...props }: Omit<ModalProps, "onDismiss">) {
  const queue = useContext(QueueContext);
  const takesTurns = os === "ios" && !!queue;
  const closingTime = (props.animationType ?? "none") === "none" ? longestClosing.still : longestClosing.animated;
  const [hasTurn, setHasTurn] = useState(false);
  const endTurn = useRef<() => void>(undefined);

  useLayoutEffect(() => {
    if (!takesTurns || !visible) return;
    const show = () => setHasTurn(true);
    if (queue.push(show) === 1) show();
    const leave = () => {
      const place = queue.indexOf(show);
      if (place >= 0) queue.splice(place, 1);
      if (place === 0) queue[0]?.();
    };
    return () => {
      if (queue[0] !== show) return leave();
      setHasTurn(false);
      endTurn.current = leave;
      setTimeout(leave, closingTime);
    };
  }, [takesTurns, visible, queue, closingTime]);

  return (
    <Modal {...props} visible={visible && (hasTurn || !takesTurns)} onDismiss={() => endTurn.current?.()}>
      <ModalQueue>{children}</ModalQueue>
    </Modal>
  );
}
