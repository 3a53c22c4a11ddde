import { ani, img, type Options } from './controls';
import { box } from './groups';
import type { Piece } from './Piece';

const PLACES = Array.from({ length: 10 }, (_, place) => place);

interface StarOptions extends Options {
  /** Width of a star, and from one star to the next. */
  size?: number;
  step?: number;
}

/** Ten stars, which the screen lights by their place. */
export function stars(member: string, options: StarOptions = {}): Piece {
  const { size = 32, step = size, ...rest } = options;
  return box(
    member,
    { w: step * 9 + size, h: size, ...rest },
    ...PLACES.map((place) =>
      img('', 'ui_comm2/star_dark.png', {
        x: place * step,
        y: 0,
        w: size,
        h: size,
        sample: `ui_comm2/star_${place < 6 ? 'light' : 'dark'}.png`,
      }),
    ),
  );
}

/** The twinkling of ten stars; lies upon them. */
export function twinkles(member: string, options: StarOptions = {}): Piece {
  const { size = 32, step = size, ...rest } = options;
  return box(
    member,
    { w: step * 9 + size, h: size, ...rest, props: { mouseThrough: true, ...rest.props } },
    ...PLACES.map((place) => twinkle({ x: place * step + size / 2, y: size / 2 }, place)),
  );
}

/** Each star begins at another moment. */
export const twinkle = (options: Options, place: number): Piece =>
  ani('', 'ue/ue28.atlas', {
    plays: true,
    light: true,
    hidden: true,
    ...options,
    props: { anchorX: 0.5, anchorY: 0.5, index: place },
  });
