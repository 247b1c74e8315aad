import { act } from "@testing-library/react-native";
import { ConfigService } from "@/config/ConfigService";
import { buildSettings } from "@/platform/buildSettings";
import { type HttpResponse, http } from "@/platform/http";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { endOfRequests, network } from "@/test/network";
import { openAccount } from "@/test/openAccount";

/** One change that the user can make, and the screens that show its data. */
export interface Write {
  /** The end of its route's name. */
  route: string;
  /** Tells apart two ways to one route. */
  by?: string;
  /** Who makes it, by first name. */
  as?: string;
  /** Nobody is signed in to the app of this `brand`. */
  isSignedOut?: boolean;
  brand?: "myCorvane" | "corvaneBusiness" | "bwd";
  /** Opens the screens, with everything typed and chosen, up to the last tap. */
  open(): Promise<{
    /** Before each tap: opens and fills in what closes with a try. */
    prepare?(): Promise<unknown>;
    /** The last tap, as in `() => details.logic.save()`. It comes twice where the first one was told as a failure. */
    tap(): unknown;
    /** Comes back to the screen that shows the data, without pulling it down, and reads there what `held` gives. */
    shown(): Promise<unknown>;
    /** What tells the user of a failure, where that isn't any alert. `alerts`: their messages. */
    told?(alerts: string[]): unknown;
  }>;
  /** What the back end holds of it, without ids and times of its own. */
  held(account: ReturnType<typeof localBackEnd.account>): unknown;
  /** What follows needs its answer: a lost one is told as a failure, and a second try finds what the first one did. */
  needsAnswer?: boolean;
  /**
   * A second one would cost the user something: it is also tried without a connection right after the first, and behind a
   * gateway that gives it up.
   */
  isCostly?: boolean;
  /** Nobody hears of its failure: what shows the data tells what became of it. */
  isSilent?: boolean;
  /** Not even a no in its answer is read. */
  isUnread?: boolean;
}

/** Their answers say at most no, so that an empty one is a yes. */
const wordlessRoutes = [
  "acceptTermsConditions",
  "CreateSalesForceBusinessProfileCase",
  "deletePassword",
  "DismissAllItemsByFlowType",
  "lock",
  "manageMonitoredAssets",
  "RegisterBusinessForCreditMonitoring",
  "save-billing-info",
  "save-security-questions",
  "SaveMobileScanData",
  "secureUploadFiles",
  "setNewPassword",
  "unlock",
  "UpdateNumberOfEmployees",
  "updatePassword",
  "UpdateSecureFiles",
  "UpgradeDowngradePackages",
  "ValidateAndProcesSSOEnrollment",
];

const refusal = {
  hasError: true,
  HasError: true,
  isSuccess: false,
  IsSuccess: false,
  errors: ["No."],
  Errors: ["No."],
  Status: false,
  "status-code": 400,
};
const reply = (answer: unknown): HttpResponse => ({
  status: 200,
  statusText: "OK",
  url: "",
  json: async () => answer,
  text: async () => JSON.stringify(answer),
  blob: async () => new Blob([JSON.stringify(answer)]),
});
const cut = () => {
  throw new TypeError("Network request failed");
};

let isGivenUp = false;
/** The back end is sound and gives signs of life, but carries the request out only then. */
const after = (seconds: number) => (send: () => Promise<HttpResponse>) => {
  const { fetch } = globalThis;
  isGivenUp = false;
  jest.spyOn(globalThis, "fetch").mockImplementationOnce(async (url, { signal, ...request } = {}) => {
    signal?.addEventListener("abort", () => {
      isGivenUp = true;
    });
    await new Promise((end) => setTimeout(end, seconds * 1000));
    return fetch(url, request);
  });
  return send();
};

/** What becomes of the request, and whether the back end has carried it out. */
const faults = {
  "is answered": (send: () => Promise<HttpResponse>) => send(),
  "is answered after 50 seconds": after(50),
  "loses its answer": (send) => send().then(cut),
  "is carried out and answered {}": (send) => send().then(() => reply({})),
  "doesn't arrive": async () => cut(),
  "is answered {} alone": async () => reply({}),
  "is refused": async () => reply(refusal),
} satisfies Record<string, (send: () => Promise<HttpResponse>) => Promise<HttpResponse>>;

const alerts = async () => {
  await act(() => jest.advanceTimersByTimeAsync(200));
  return device.alert.open.splice(0).map(({ message = "" }) => message);
};

/** Doesn't wait for the end of what the tap begins, only for the requests that are under way. */
export async function press(tap: () => unknown) {
  await act(async () => void tap());
  await endOfRequests(act);
}

/** In steps so short that a sign of life, which has four seconds, is there in time. */
async function passSeconds(seconds: number) {
  for (let passed = 0; passed < seconds; passed += 3) {
    await act(() => jest.advanceTimersByTimeAsync(3000));
    await endOfRequests(act);
  }
}

/** Meets the next request to the route; all others go through. */
function meetNext(route: string, fault: (send: () => Promise<HttpResponse>) => Promise<HttpResponse>) {
  const request = http.request.bind(http);
  let isMet = false;
  return jest.spyOn(http, "request").mockImplementation((url, options) => {
    const name = url.endsWith("ProcessRequest/") ? JSON.parse(options?.body ?? "{}").endpoint : url;
    const send = () => request(url, options);
    if (isMet || !name.endsWith(`/${route}`)) return send();
    isMet = true;
    return fault(send);
  });
}

/** Carries out the next request to the route. Then the connection breaks, until the result is restored. */
function breakAfter(route: string) {
  const wire = meetNext(route, async (send) => {
    await send();
    wire.mockImplementation(async () => cut());
    return cut();
  });
  return wire;
}

/** Holds back the next request to the route, or its answer. Gives what lets it through. */
export function holdNext(route: string, held: "request" | "answer" = "answer") {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  meetNext(route, async (send) => {
    if (held === "request") await isReleased;
    const response = await send();
    await isReleased;
    return response;
  });
  return async () => {
    release();
    await endOfRequests(act);
  };
}

/** Tests a change with each thing that can become of its request: in the end it is there once, and the screens say so. */
export function testWrite({ route, by, as = "nora", brand = "myCorvane", open, held, ...write }: Write) {
  describe(by ? `${route}, ${by}` : route, () => {
    const stored = () => structuredClone(held(localBackEnd.account(as)));
    let changed: unknown;

    beforeEach(async () => {
      device.reset();
      if (write.isSignedOut) {
        buildSettings.FLAVOR = brand;
        ConfigService.get();
      } else await openAccount(as);
    });
    afterEach(async () => {
      network.isSwallowing = false;
      await alerts(); // one that is on its way would open in the next test
      jest.restoreAllMocks();
    });

    test.each(Object.keys(faults) as (keyof typeof faults)[])("%s", async (fate) => {
      const isSlow = fate === "is answered after 50 seconds";
      const screen = await open();
      const before = stored();
      await screen.prepare?.();
      const wire = meetNext(route, faults[fate]);
      await press(screen.tap);
      if (isSlow) {
        await passSeconds(54);
        expect(isGivenUp).toBe(false);
      }
      const messages = await alerts();
      const isTold = screen.told ? !!screen.told(messages) : messages.length > 0;
      const after = stored();
      if (fate === "is answered") {
        changed = after;
        expect(after).not.toEqual(before);
      }
      const isDone = JSON.stringify(after) !== JSON.stringify(before);
      const isBelieved: Record<string, boolean | undefined> = {
        "is answered {} alone": wordlessRoutes.includes(route),
        "is refused": write.isUnread,
      };
      if (isBelieved[fate]) return expect({ isDone, isTold }).toEqual({ isDone: false, isTold: false });
      const needsSecondTap = !isDone || (write.needsAnswer === true && fate !== "is answered" && !isSlow);
      if (write.isSilent) expect(await screen.shown()).toEqual(after);
      else expect({ isDone, isTold }).toEqual({ isDone, isTold: needsSecondTap });
      if (needsSecondTap) {
        await screen.prepare?.();
        await press(screen.tap);
      }
      expect(stored()).toEqual(changed);
      expect(await screen.shown()).toEqual(changed);
      wire.mockRestore();
    });

    if (write.isCostly)
      test("is carried out before the connection breaks", async () => {
        const screen = await open();
        await screen.prepare?.();
        const wire = breakAfter(route);
        await press(screen.tap);
        expect(await alerts()).toEqual(["No Internet Connection"]);
        await press(screen.tap);
        expect(await alerts()).toHaveLength(1);
        wire.mockRestore();
        await press(screen.tap);
        expect(stored()).toEqual(changed);
        expect(await screen.shown()).toEqual(changed);
      });

    const delays: Record<string, ReturnType<typeof after>> = {
      "is answered after 65 seconds": after(65),
      async "is carried out 20 seconds after a gateway has given it up"(send) {
        setTimeout(send, 20_000);
        return { ...reply({}), status: 504, json: async () => JSON.parse("<html>") };
      },
    };
    if (write.isCostly)
      test.each(Object.entries(delays))("%s", async (_delay, fault) => {
        const screen = await open();
        await screen.prepare?.();
        meetNext(route, fault);
        await press(screen.tap);
        await passSeconds(99);
        expect(await alerts()).toEqual([]);
        expect(stored()).toEqual(changed);
        expect(await screen.shown()).toEqual(changed);
      });

    // Without an account there is nothing to come back to.
    if (!write.isSignedOut)
      test("is found at the next visit after a break of the connection", async () => {
        const screen = await open();
        await screen.prepare?.();
        const wire = breakAfter(route);
        await press(screen.tap);
        await alerts();
        wire.mockRestore();
        expect(await screen.shown()).toEqual(changed);
      });

    // What nobody hears of, nobody tries again.
    test.each(write.isSilent ? ["after"] : ["before", "after"])(
      "meets a silent network %s it is made",
      async (moment) => {
        const screen = await open();
        await screen.prepare?.();
        const wire = meetNext(route, async (send) => {
          await send();
          network.isSwallowing = true;
          return send();
        });
        if (moment === "before") {
          network.isSwallowing = true;
          await AuthenticationStore.expiry.set(new Date(0)); // it needs a new token first
        }
        await press(screen.tap);
        await act(() => jest.advanceTimersByTimeAsync(9750));
        const messages = await alerts();
        network.isSwallowing = false;
        wire.mockRestore();
        if (!write.isSilent) {
          expect(screen.told ? !!screen.told(messages) : messages.length > 0).toBe(true);
          await screen.prepare?.();
          await press(screen.tap);
          expect(stored()).toEqual(changed);
        }
        expect(await screen.shown()).toEqual(stored());
      },
    );

    test("is answered late, after a visit to what shows the data", async () => {
      const screen = await open();
      await screen.prepare?.();
      const release = holdNext(route);
      await press(screen.tap);
      await screen.shown();
      await release();
      expect(await screen.shown()).toEqual(changed);
    });
  });
}
