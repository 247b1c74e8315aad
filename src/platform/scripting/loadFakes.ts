/// <reference types="expo/types/metro-require" />

/** A fake joins `device` when its module is evaluated, and a test scripts it before the app first uses it. */
export function loadFakes() {
  const adapters = require.context("..", true, /\.web\.ts$/);
  for (const path of adapters.keys()) adapters(path);
}
