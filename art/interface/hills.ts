/** The height of a hill by its place, from 0 at the left edge to 1 at the right one. */
export type Crest = (at: number) => number;

/** Waves of two lengths, so that no two hilltops are alike. */
export const hills = (middle: number, swell: number, waves: number, from: number): Crest => {
  const wave = (at: number, often: number) => Math.sin((at * often + from) * 2 * Math.PI);
  return (at) => middle + swell * (wave(at, waves) + 0.4 * wave(at, waves * 2.3));
};

/** The outline of the land from its crest down to the height of its foot. */
export function below(width: number, foot: number, crest: Crest): string {
  let line = `M0 ${foot}V${crest(0)}`;
  for (let x = 4; x < width + 4; x += 4) line += `L${x} ${crest(x / width)}`;
  return `${line}V${foot}Z`;
}
