import { readFileSync } from "node:fs";
import { join } from "node:path";
import { deflateSync } from "node:zlib";

type Colour = [red: number, green: number, blue: number, alpha: number];

const crcTable = Array.from({ length: 256 }, (_, byte) => {
  let value = byte;
  for (let bit = 0; bit < 8; bit++) value = value & 1 ? 0xedb88320 ^ (value >>> 1) : value >>> 1;
  return value;
});
const crc = (data: Buffer) => ~data.reduce((sum, byte) => (crcTable[(sum ^ byte) & 255] ?? 0) ^ (sum >>> 8), -1) >>> 0;

function chunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type), data]);
  const framed = Buffer.alloc(content.length + 8);
  framed.writeUInt32BE(data.length);
  content.copy(framed, 4);
  framed.writeUInt32BE(crc(content), content.length + 4);
  return framed;
}

/** A PNG file: phones draw no SVG from an address. */
function png(width: number, height: number, colourAt: (x: number, y: number) => Colour) {
  const rows = Buffer.alloc(height * (1 + width * 4));
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) rows.set(colourAt(x, y), y * (1 + width * 4) + 1 + x * 4);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width);
  header.writeUInt32BE(height, 4);
  header.set([8, 6], 8); // eight bits for each of red, green, blue and alpha
  const signature = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);
  return Buffer.concat([
    signature,
    chunk("IHDR", header),
    chunk("IDAT", deflateSync(rows)),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}

/** A partner's logo, for a light or a dark background. */
export const logoOf = (partnerId: number, dark: boolean) =>
  readFileSync(join(__dirname, "logos", dark ? "darkMode" : "", `${partnerId}.png`));

/** A soft landscape in a colour that depends on the name. */
export function drawScene(name: string) {
  const hue = [...name].reduce((sum, letter) => ((sum + letter.charCodeAt(0)) * 37) % 161, 7);
  return png(320, 180, (x, y) => {
    const hill = 110 + 22 * Math.sin((x + hue) / 40);
    return y > hill ? [40 + hue / 3, 110 + hue / 4, 90, 255] : [120 + hue / 2, 190 - y / 3, 235 - y / 2, 255];
  });
}
