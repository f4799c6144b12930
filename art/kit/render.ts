/*
 * Turns a picture into pixels, PNG or JPEG. Object references in its body are first swapped for
 * embedded PNGs, as the SVG renderer would otherwise have nothing to draw for them; then the whole
 * text is rendered once. Drawn objects are kept for the life of the process.
 */
import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';
import sharp, { type Sharp } from 'sharp';
import { objectSvg } from './objects';
import type { Picture } from './svg';

const font = {
  loadSystemFonts: false,
  defaultFontFamily: 'ZCOOL KuaiLe',
  fontFiles: [
    createRequire(import.meta.url).resolve(
      '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf',
    ),
  ],
};

/**
 * Holds promises, not results: stored before the first await, so pictures rendered at the same
 * time share one drawing. A failed one stays too.
 */
const objects = new Map<string, Promise<string>>();

/** Objects have hard edges where they're drawn, so they are drawn large and then shrunk. */
const drawObject = async (name: string, pixels: number, grey: boolean): Promise<string> => {
  // 150 pixels are drawn at 600, but 600 only at 1200.
  const large = new Resvg(objectSvg(name, pixels * (pixels > 500 ? 2 : 4))).render().asPng();
  const small = sharp(large).resize(pixels, pixels);
  const png = await (grey ? wash(small) : small).png().toBuffer();
  return `data:image/png;base64,${png.toString('base64')}`;
};

/**
 * Nearly colourless and flatter: black rises to 64, white sinks to 217.
 */
const wash = (image: Sharp): Sharp => image.modulate({ saturation: 0.06 }).linear(0.6, 64);

/** The picture as an SVG text in which nothing is missing. */
const complete = async ({ width, height, body, scale = 3 }: Picture): Promise<string> => {
  // Without objects the match is null, which gives an empty set.
  const calls = new Set(body.match(/object:[^"]+/g));
  let whole = body;
  for (const call of calls) {
    const [, name = '', size, grey] = call.split(':');
    const pixels = Math.max(8, Math.round(Number(size) * scale));
    const key = `${name}:${pixels}:${grey}`;
    let drawn = objects.get(key);
    if (!drawn) {
      drawn = drawObject(name, pixels, grey === 'grey');
      objects.set(key, drawn);
    }
    // The quotes matter: bare, "object:owl:50:" would also hit the start of "object:owl:50:grey".
    whole = whole.replaceAll(`"${call}"`, `"${await drawn}"`);
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.round(width * scale)}" height="${Math.round(height * scale)}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none">${whole}</svg>`;
};

const draw = async (of: Picture) => new Resvg(await complete(of), { font }).render();

/** Bare pixels: red, green, blue, alpha. */
export const renderPixels = async (of: Picture): Promise<Buffer> => (await draw(of)).pixels;

/** The picture as PNG or JPEG, whichever the file's name asks for. */
export const render = async (of: Picture, name: string): Promise<Buffer> => {
  const pixels = (await draw(of)).asPng();
  const image = of.grey ? wash(sharp(pixels)) : sharp(pixels);
  return /\.jpe?g$/.test(name)
    ? image.flatten({ background: '#fff' }).jpeg({ quality: 82, mozjpeg: true }).toBuffer()
    : image.png({ adaptiveFiltering: true, compressionLevel: 9 }).toBuffer();
};
