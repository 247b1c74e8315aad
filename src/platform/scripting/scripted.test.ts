/*
 * Shows on the biometrics fake how `scripted` behaves. The tests script `device.biometrics` and
 * call the imported `biometrics`, which works because both lead to the same fake.
 */
import { biometrics } from "@/platform/biometrics";

// Answers and calls outlive a test, so without this a replacement would leak into the next one.
beforeEach(() => device.reset());

test("a test replaces an answer, and the next test finds the old one", async () => {
  device.biometrics.isSensorAvailable = async () => "Touch ID";
  expect(await biometrics.isSensorAvailable()).toBe("Touch ID");
  device.reset();
  expect(await biometrics.isSensorAvailable()).not.toBe("Touch ID");
});

test("what the app called is recorded, replaced or not", async () => {
  const prompt = { cancelLabel: "", fallbackLabel: "" };
  await biometrics.authenticate({ description: "first", ...prompt });
  // The setter stores this function aside; the app still calls the recording wrapper, hence the
  // second entry in `calls`.
  device.biometrics.authenticate = () => Promise.reject(new Error("UserCancel"));
  await expect(biometrics.authenticate({ description: "second", ...prompt })).rejects.toThrow("UserCancel");
  expect(device.biometrics.calls).toEqual([
    { name: "authenticate", arguments: [{ description: "first", ...prompt }] },
    { name: "authenticate", arguments: [{ description: "second", ...prompt }] },
  ]);
});

test("a unit test may spy", () => {
  const release = jest.spyOn(biometrics, "release").mockImplementation();
  biometrics.release();
  expect(release).toHaveBeenCalledTimes(1);
  // The spy redefines the property itself, which `device.reset` doesn't undo.
  release.mockRestore();
});
