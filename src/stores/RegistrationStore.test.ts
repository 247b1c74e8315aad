import { RegistrationStore } from "./RegistrationStore";

test("a new access code starts without the last person's data, but keeps the plan", () => {
  Object.assign(RegistrationStore, { mfaSmsNumber: "8005550101", ssn: "900-00-0001", stateArray: ["OH"] });
  Object.assign(RegistrationStore, {
    accessCode: "HOME",
    partnerId: 428,
    isBrightwardBrand: true,
    isCorvaneBrand: true,
  });
  RegistrationStore.countryCallingCode = "+44";
  RegistrationStore.clear();
  expect(RegistrationStore).toMatchObject({ accessCode: "", partnerId: 428, isBrightwardBrand: true });
  expect(RegistrationStore).toMatchObject({ isCorvaneBrand: false, mfaSmsNumber: "8005550101" });
  RegistrationStore.clearPersonalData();
  expect(RegistrationStore).toMatchObject({ mfaSmsNumber: "", ssn: "", stateArray: [], countryCallingCode: "+1" });
  expect(RegistrationStore.partnerId).toBe(428);
});
