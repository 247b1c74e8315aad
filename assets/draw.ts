// Draws the app icons and launch screens of the three brands: npx tsx assets/draw.ts
import { mkdirSync } from "node:fs";
import { chromium } from "@playwright/test";
import { Colors } from "../src/tables/Colors";
import { brightwardMark, corvaneMark } from "../src/tables/images/brandLogos";

const { white, gray700, vqBlue, vqDarkBlue, transparent } = Colors;
type Mark = (main: string, accent?: string) => string[];
/**
 * The default for `wing` lets `mark(main)` draw in two colours, while `mark(white, white)` gives
 * the single-coloured shape for the monochrome and notification icons.
 */
const raven: Mark = (ring, wing = vqBlue) => corvaneMark(ring, wing);

/**
 * Each key becomes a folder name beside this script, and app.config.js looks there by its flavor.
 */
const brands: Record<string, { mark: Mark; main: string; ground: string }> = {
  myCorvane: { mark: raven, main: white, ground: vqDarkBlue },
  bwd: { mark: brightwardMark, main: vqDarkBlue, ground: white },
  corvaneBusiness: { mark: raven, main: white, ground: gray700 },
};

/** The mark, drawn 56 by 56, takes up `share` of the picture. */
function svg(mark: string[], size: number, share: number, ground: string = transparent) {
  // The view box is made larger than the mark: a share of 0.62 gives an edge of about 90.3 and an
  // inset of about 17.2 on each side, which keeps the mark centred.
  const edge = 56 / share;
  const inset = (edge - 56) / 2;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="${-inset} ${-inset} ${edge} ${edge}"
    style="display:block;background:${ground}">${mark.join("")}</svg>`;
}

async function draw() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" });
  const page = await browser.newPage();

  // One page serves all pictures, each replacing the last, so they have to be drawn one after
  // another.
  for (const [brand, { mark, main, ground }] of Object.entries(brands)) {
    mkdirSync(`${__dirname}/${brand}`, { recursive: true });
    const pictures = {
      icon: svg(mark(main), 1024, 0.62, ground),
      // Android cuts a shape out of the middle: two thirds are sure to show.
      foreground: svg(mark(main), 1024, 0.44),
      monochrome: svg(mark(white, white), 1024, 0.44),
      notification: svg(mark(white, white), 96, 0.9),
      launch: svg(mark(vqDarkBlue), 768, 0.55),
      launchDark: svg(mark(brand === "bwd" ? vqBlue : white), 768, 0.55),
    };
    for (const [name, picture] of Object.entries(pictures)) {
      await page.setContent(`<body style="margin:0">${picture}</body>`);
      const path = `${__dirname}/${brand}/${name}.png`;
      // Leaving out the page's own white keeps the ground transparent where `svg` got no colour.
      await page.locator("svg").screenshot({ path, omitBackground: true });
    }
  }
  await browser.close();
}

void draw();
