/*
 * Takes one picture, of the opened drawer, in nora's account.
 */
import { openDrawer } from "./steps";
import { takePictures } from "./takePictures";

takePictures("the frame", { account: "nora" }, async ({ page, shoot }) => {
  await openDrawer(page);
  await shoot("drawer");
});
