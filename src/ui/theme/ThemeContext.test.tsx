/*
 * Checks that the shown mode follows the system alone, while a system change is also written to
 * the store.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useContext } from "react";
import { ThemeStore } from "@/stores/ThemeStore";
import { ThemeContext, ThemeProvider } from "./ThemeContext";

test("the mode is the system's, whatever was stored", async () => {
  await ThemeStore.mode.set("dark");
  const { result } = renderHook(() => useContext(ThemeContext), { wrapper: ThemeProvider });
  expect(result.current.mode).toBe("light");

  // This stores the mode without showing it.
  await act(() => result.current.setMode("dark"));
  expect(result.current.mode).toBe("light");

  // Storing the opposite first proves that the final "dark" came from the system change.
  await ThemeStore.mode.set("light");
  await act(async () => device.appearance.change("dark"));
  expect(result.current.mode).toBe("dark");
  expect(ThemeStore.currentMode).toBe("dark");
  expect(await ThemeStore.mode.get()).toBe("dark");
});
