import { KEPT_DRAWINGS, type Kind } from '../kind';
import { type Animation, type Packed, pack, webp } from './atlas';

/** A kind of animation: "role/r1011_s/4" names both the atlas and its picture. */
export interface Series {
  name: string;
  /** Fits names without their ending; its groups are handed to `draw`. */
  pattern: RegExp;
  names(): string[];
  draw(...parts: string[]): Animation;
  /** Another animation that shows the same. */
  sameAs?(name: string): string | undefined;
}

const ENDINGS = /\.(atlas|webp)$/;

const drawn = new Map<string, Packed>();

function packed(series: Series, name: string): Packed {
  const known = drawn.get(name);
  if (known) return known;
  const fresh = pack(
    series.draw(...(series.pattern.exec(name) ?? []).slice(1)),
    `${name.split('/').at(-1)}.webp`,
  );
  drawn.set(name, fresh);
  if (drawn.size > KEPT_DRAWINGS) drawn.delete(drawn.keys().next().value!);
  return fresh;
}

/** The way from the folder of one file to another file. */
const between = (from: string, to: string) => '../'.repeat(from.split('/').length - 1) + to;

export function toKind(series: Series): Kind {
  const { name, pattern, names, sameAs } = series;
  const shownBy = (own: string): string => sameAs?.(own) ?? own;
  return {
    name,
    owns: (path) => ENDINGS.test(path) && pattern.test(path.replace(ENDINGS, '')),
    paths: () => [
      ...names().map((one) => `${one}.atlas`),
      ...names()
        .filter((one) => !sameAs?.(one))
        .map((one) => `${one}.webp`),
    ],
    pictureOf: (atlas) => `${shownBy(atlas.replace(ENDINGS, ''))}.webp`,
    async make(path) {
      const own = path.replace(ENDINGS, '');
      const shown = shownBy(own);
      const { atlas, picture, soft } = packed(series, shown);
      if (path.endsWith('.webp')) return webp(picture, soft);
      return Buffer.from(
        JSON.stringify(shown === own ? atlas : { ...atlas, picture: between(own, `${shown}.webp`) }),
      );
    },
  };
}
