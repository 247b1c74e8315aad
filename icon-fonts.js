const { existsSync, mkdirSync, readFileSync, renameSync, watchFile, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const subsetFont = require("subset-font");

/** The icon fonts hold 11,000 glyphs. The bundler gets them cut down to those that the table `Icons` names. */

const sets = ["MaterialIcons", "Entypo", "MaterialCommunityIcons", "FontAwesome"];
const table = join(__dirname, "src/ui/icons/Icons.ts");
const vendor = "./vendor/react-native-vector-icons";
const library = join(__dirname, "node_modules/@expo/vector-icons/build", vendor);
const folder = join(__dirname, ".expo/icon-fonts");

/** Each font keeps every name of the table that it knows: a name may be drawn from another font than its group's. */
async function cut() {
  const names = [...readFileSync(table, "utf8").matchAll(/: "([\w-]+)"/g)].map(([, name]) => name);
  mkdirSync(folder, { recursive: true });
  for (const set of sets) {
    const all = require(join(library, `glyphmaps/${set}.json`));
    const kept = Object.fromEntries(names.filter((name) => name in all).map((name) => [name, all[name]]));
    const letters = String.fromCodePoint(...Object.values(kept));
    const font = readFileSync(join(library, `Fonts/${set}.ttf`));
    save(`${set}.ttf`, await subsetFont(font, letters, { targetFormat: "sfnt", noLayoutClosure: true }));
    save(`${set}.json`, Buffer.from(JSON.stringify(kept)));
  }
}

/** Another build may be reading the file. */
function save(name, content) {
  const path = join(folder, name);
  if (existsSync(path) && content.equals(readFileSync(path))) return;
  writeFileSync(`${path}.${process.pid}`, content);
  renameSync(`${path}.${process.pid}`, path);
}

/** Cuts the fonts, now and when the table changes. Answers a function that finds the cut file for an import. */
async function cutIconFonts() {
  await cut();
  watchFile(table, { persistent: false }, () => cut().catch(console.error));
  const files = new Map(
    sets.flatMap((set) => [
      [`${vendor}/Fonts/${set}.ttf`, join(folder, `${set}.ttf`)],
      [`${vendor}/glyphmaps/${set}.json`, join(folder, `${set}.json`)],
    ]),
  );
  return (imported) => files.get(imported);
}

module.exports = { cutIconFonts };
