import { sequence } from '../landscape';

/** Blends two colours written as #rrggbb. */
export const blend = (from: string, to: string, share: number): string =>
  '#' +
  [1, 3, 5]
    .map((at) => {
      const [a, b] = [from, to].map((color) => Number.parseInt(color.slice(at, at + 2), 16));
      return Math.round(a + (b - a) * share)
        .toString(16)
        .padStart(2, '0');
    })
    .join('');

/** The colours of a ground from far to near. */
export interface Tones {
  haze: string;
  far: string;
  mid: string;
  near: string;
  glow: string;
}

/** A closed range with its crest at about `top`: peaks when `sharp`, else hills. */
export function range(
  width: number,
  height: number,
  top: number,
  swell: number,
  step: number,
  seed: number,
  sharp = false,
) {
  const next = sequence(seed);
  const crest: [x: number, y: number][] = [];
  const place = (x: number) =>
    crest.push([x, top + swell * (crest.length % 2 ? 0.5 + next() * 0.5 : -0.5 - next() * 0.5)]);
  let x = -step * next();
  for (; x < width; x += step * (0.7 + next() * 0.6)) place(x);
  place(x);
  const [first, ...rest] = crest;
  let line = `M${first[0]} ${first[1]}`;
  let [px, py] = first;
  for (const [x, y] of rest) {
    line += sharp ? `L${x} ${y}` : `C${(px + x) / 2} ${py} ${(px + x) / 2} ${y} ${x} ${y}`;
    [px, py] = [x, y];
  }
  return { line, body: `${line}V${height}H${first[0]}Z`, crest };
}

/** `people` is where somebody stands. */
export type Ground = (width: number, height: number, tones: Tones, people: number) => string;

/** Where a ground has what one knows it by. */
export const besides = (people: number, width: number, height: number): number =>
  people + height * (people > width / 2 ? -0.5 : 0.5);
