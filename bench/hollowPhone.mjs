/*
 * Builds a global object on which an app's bundle can start without a device. Native modules are
 * looked up by name in two registries: some are given with the few answers the start needs, and
 * others are made on first use as hollow objects that accept any call. What the app draws comes
 * back through the callbacks: each created node passes its props to `onView`, a completed tree
 * calls `onShown`, and a fatal exception calls `onError`.
 */
import { readBuildSettings } from "../build-settings.js";

/** Takes any call and has any member, but for those given. */
function hollow(members = {}, name = "") {
  // The two symbols let a hollow value be turned into text, giving "", and be looped over, giving
  // nothing. Given members come last, so they win over these.
  const known = { [Symbol.toPrimitive]: () => "", [Symbol.iterator]: function* () {}, ...members };
  // biome-ignore lint/complexity/useArrowFunction: it has to serve as a class, too
  return new Proxy(function () {}, {
    get(target, key) {
      if (key === "prototype") return target.prototype;
      // With a made-up `then`, an `await` on a hollow value would call it and never settle.
      if (key === "then") return undefined; // it is no promise
      // Made members are kept, so reading `a.b` twice gives the same object. Each gets its key as
      // name, which `apply` looks at later.
      if (!(key in known) && typeof key === "string") known[key] = hollow({}, key);
      return known[key];
    },
    set: (_target, key, value) => Reflect.set(known, key, value),
    // The name decides the answer: calling `getItemAsync` gives a promise of null, calling
    // `getItem` gives a new hollow value at once.
    apply: () => (name.endsWith("Async") ? Promise.resolve(null) : hollow()),
    // Uses the prototype of the class that `new` was called on, so an instance of a subclass of a
    // hollow class has the subclass's methods.
    construct: (_target, _given, made) => Object.create(made.prototype),
  });
}

const withConstants = (constants, members) => hollow({ getConstants: () => constants, ...members });
const unlinked =
  /^(PlatformLocalStorage|RNC_AsyncSQLiteDBStorage.*|VAZIdariz|VPNModule|TokenModule|RNTasLib|ExpoGo|ExpoUpdates|EXDevLauncher|ExpoDevLauncher)$/;
/**
 * Looks a module up by name: null for those in `unlinked`, the given one if there is one, and
 * otherwise one from `makeOther`, which is stored so that later lookups get the same object.
 */
const registryOf = (modules, makeOther) =>
  new Proxy(modules, {
    get(_modules, name) {
      if (unlinked.test(String(name))) return null;
      modules[name] ??= makeOther();
      return modules[name];
    },
  });

class EventEmitter {
  addListener = () => ({ remove() {} });
  removeAllListeners() {}
  emit() {}
}

/** The globals of a freshly installed app on Android, whose native side does nothing. */
export function hollowPhone({ onView, onShown, onError }) {
  const window = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 480 };
  const insets = { top: 24, left: 0, right: 0, bottom: 24 };
  const nativeModules = registryOf(
    {
      DeviceInfo: withConstants({ Dimensions: { window, screen: window } }),
      PlatformConstants: withConstants({ Version: 35, reactNativeVersion: { major: 0, minor: 85, patch: 3 } }),
      SourceCode: withConstants({ scriptURL: "assets://index.android.bundle" }),
      I18nManager: withConstants({ isRTL: false }),
      AppState: withConstants({ initialAppState: "active" }),
      Appearance: hollow({ getColorScheme: () => "light" }),
      RNCSafeAreaContext: withConstants({ initialWindowMetrics: { frame: { x: 0, y: 0, ...window }, insets } }),
      RNCAsyncStorage: hollow({
        // Answers as an empty store would, after the call has returned: for keys "a" and "b" the
        // callback gets null as the error, then [["a", null], ["b", null]].
        multiGet: (keys, answer) =>
          setTimeout(
            answer,
            0,
            null,
            keys.map((key) => [key, null]),
          ),
        multiSet: (_entries, answer) => setTimeout(answer, 0, null),
        multiRemove: (_keys, answer) => setTimeout(answer, 0, null),
      }),
      NativeMicrotasksCxx: { queueMicrotask },
      NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => undefined }),
      ExceptionsManager: hollow({ reportException: ({ message, isFatal }) => isFatal && onError(message) }),
    },
    () => withConstants({}),
  );
  // With a key, as in a release: the analytics library counts if the start uses it.
  const extra = { ...readBuildSettings({}, {}), ANALYTICS_KEY: "benchmark" };
  const expoModules = registryOf(
    {
      ExponentConstants: { manifest: JSON.stringify({ extra }), executionEnvironment: "bare" },
      ExpoCrypto: hollow({ getRandomValues: (bytes) => bytes }),
      ExpoLocalization: hollow({ getLocales: () => [{ languageTag: "en-US" }] }),
      ExpoFontLoader: hollow({ getLoadedFonts: () => [] }),
    },
    hollow,
  );
  return {
    setTimeout,
    clearTimeout,
    // Intervals never fire, so repeated work doesn't run during the start.
    setInterval: () => 0,
    clearInterval() {},
    // Frames come from a 16 ms timer, and `draw` is given 0 as its time, not the current one.
    requestAnimationFrame: (draw) => setTimeout(draw, 16, 0),
    cancelAnimationFrame: clearTimeout,
    queueMicrotask,
    TextEncoder,
    btoa,
    atob,
    performance: { now: () => performance.now() },
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook() {},
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule() {},
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    __turboModuleProxy: (name) => (name === "NativePerformanceCxx" ? null : nativeModules[name]),
    nativeModuleProxy: nativeModules,
    __nativeComponentRegistry__hasComponent: () => true,
    __reanimatedModuleProxy: hollow({ getStaticFeatureFlag: () => false }),
    __workletsModuleProxy: hollow({ getStaticFeatureFlag: () => false }),
    nativeFabricUIManager: hollow({
      // Only the props matter here; the node itself is an empty object, since nothing is laid out
      // or drawn.
      createNode(_tag, _name, _root, props) {
        onView(props ?? {});
        return {};
      },
      completeRoot: onShown,
    }),
    expo: {
      EventEmitter,
      NativeModule: class extends EventEmitter {},
      SharedObject: class extends EventEmitter {},
      SharedRef: class extends EventEmitter {},
      uuidv4: () => "0",
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      modules: expoModules,
    },
  };
}
