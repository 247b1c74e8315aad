import { onShow } from "./controls";
import { openFromDrawer, passDisclosure, tabs } from "./steps";
import { takePictures } from "./takePictures";

takePictures("the second brand's tabs", { account: "otis" }, async ({ page, shoot }) => {
  const names = ["home", "alerts", "vault", "credit", "support"];
  await passDisclosure(page);
  for (const [index, name] of names.entries()) {
    await tabs(page).nth(index).click();
    await shoot(`second-brand-${name}`);
    const sections = onShow(page.getByRole("tab"));
    for (let section = 1; section < (await sections.count()); section += 1) {
      await sections.nth(section).click();
      await shoot(`second-brand-${name}-${section + 1}`);
    }
  }
  await openFromDrawer(page, /^Services/);
  await shoot("second-brand-services");
});
