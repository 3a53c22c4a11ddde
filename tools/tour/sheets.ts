/*
 * Lays photos side by side on PNG sheets, each under a numbered caption, and also writes each
 * photo to a file of its own. The numbers run on across sheets and match the file names: six
 * photos give 1.png to 6.png, a first sheet with 1 to 4 and a second with 5 and 6.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import type { Photo } from './Visit';

/** As many as can be read on a sheet that fits a monitor. */
const PER_SHEET = 4;
/**
 * Pixels, like the two below. Four columns make a sheet 4 * 488 - 8 = 1944 wide.
 */
const WIDTH = 480;
const GAP = 8;
const CAPTION = 32;

async function sheetOf(photos: readonly Photo[], first: number): Promise<Buffer> {
  const images = await Promise.all(photos.map(({ picture }) => loadImage(picture)));
  // The first photo sets the height for the whole sheet: 640 by 1136 gives 852. Another with
  // different proportions would be stretched to it.
  const height = Math.round((images[0].height * WIDTH) / images[0].width);
  const canvas = createCanvas(photos.length * (WIDTH + GAP) - GAP, CAPTION + height);
  const pen = canvas.getContext('2d');
  // Paints the ground in the canvas's default black, so it has to come before the fill turns white
  // for the captions.
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.font = '18px "Noto Sans CJK SC", sans-serif';
  pen.fillStyle = '#ffffff';
  pen.imageSmoothingQuality = 'high';
  for (const [i, image] of images.entries()) {
    const x = i * (WIDTH + GAP);
    // The last argument squeezes a caption wider than 464 pixels, which would otherwise run into
    // the next column.
    pen.fillText(`${first + i}  ${photos[i].caption}`, x + GAP, CAPTION - 10, WIDTH - 2 * GAP);
    pen.drawImage(image, x, CAPTION, WIDTH, height);
  }
  return canvas.encode('png');
}

/** Writes every picture under its number, and sheets of a few each. Gives the paths of the sheets. */
export async function writeSheets(folder: string, photos: readonly Photo[]): Promise<string[]> {
  mkdirSync(folder, { recursive: true });
  for (const [i, { picture }] of photos.entries()) writeFileSync(join(folder, `${i + 1}.png`), picture);
  const paths: string[] = [];
  for (let from = 0; from < photos.length; from += PER_SHEET) {
    const path = join(folder, `sheet-${paths.length + 1}.png`);
    // The slice ends early on the last sheet, and `from + 1` turns the index into the photo's
    // number.
    writeFileSync(path, await sheetOf(photos.slice(from, from + PER_SHEET), from + 1));
    paths.push(path);
  }
  return paths;
}
