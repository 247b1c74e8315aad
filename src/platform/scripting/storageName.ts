import { pageOptions } from "./pageOptions";

/** On a phone each brand is an app with storage of its own; in a browser they share one address. */
export const storageName = (name: string, brand = pageOptions().brand) =>
  !brand || brand === "myCorvane" ? name : `${brand}/${name}`;
