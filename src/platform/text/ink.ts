import { colourNumber } from './colour';
import type { TextStyle } from './TextStyle';

/** What lies under a text: light paper, paper that only tells what something is like, or a dark violet card. */
export type Surface = 'paper' | 'facts' | 'night';

const PAPER = 0xe8d3a6;
/** The least favourable tone of each surface. */
const TONES: Record<Surface, number> = { paper: PAPER, facts: PAPER, night: 0x3a2f78 };

/**
 * Red on paper says that something is missing. Ember, which would darken to it, becomes brown, and among facts so
 * does red itself.
 */
const EMBER = { 0xff643a: 0xd9701a };
const BROWN: Record<Surface, Readonly<Record<number, number | undefined>>> = {
  paper: EMBER,
  facts: { ...EMBER, 0xff0000: 0xd38716 },
  night: {},
};
/** Outlines are dark: on paper one of this width makes any colour readable. */
const OUTLINE = 4;
/** Least contrast at which a text is easy to read. */
const LEAST = 4.5;
/** What is changed at all gets this much. */
const GOOD = 6;

type Rgb = readonly [number, number, number];

const parts = (colour: number): Rgb => [(colour >> 16) & 255, (colour >> 8) & 255, colour & 255];

function brightness(colour: Rgb): number {
  const [red, green, blue] = colour.map((part) => {
    const share = part / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

export function contrast(one: number, other: number): number {
  const [dark, light] = [brightness(parts(one)), brightness(parts(other))].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/** The same hue and strength of colour at another lightness, 0 to 1. */
function relight(colour: Rgb, lightness: number): number {
  const most = Math.max(...colour);
  const least = Math.min(...colour);
  const old = (most + least) / 510;
  const strength = most === least ? 0 : (most - least) / 255 / (1 - Math.abs(2 * old - 1));
  const range = strength * (1 - Math.abs(2 * lightness - 1));
  return colour.reduce((sum, part) => {
    const place = most === least ? 0.5 : (part - least) / (most - least);
    return sum * 256 + Math.round((lightness + (place - 0.5) * range) * 255);
  }, 0);
}

const known = new Map<string, string>();

/** The colour itself where it is readable, else the nearest one of its hue that is. */
export function inkOn(surface: Surface, colour: string): string {
  const key = surface + colour;
  let ink = known.get(key);
  if (!ink) known.set(key, (ink = findInk(surface, colour)));
  return ink;
}

/** The style with a colour that can be read on the surface. */
export function styleOn(surface: Surface | '', style: TextStyle): TextStyle {
  if (!surface || (surface !== 'night' && style.stroke >= OUTLINE)) return style;
  const colour = inkOn(surface, style.colour);
  if (colour === style.colour) return style;
  // A line in the text's own colour stays that.
  const underlineColour = style.underlineColour === style.colour ? colour : style.underlineColour;
  return { ...style, colour, underlineColour };
}

function findInk(surface: Surface, colour: string): string {
  const tone = TONES[surface];
  const asked = colourNumber(colour);
  if (contrast(asked, tone) >= LEAST) return colour;
  const written = BROWN[surface][asked] ?? asked;
  const way = surface === 'night' ? 1 : -1;
  const from = parts(written);
  let lightness = (Math.max(...from) + Math.min(...from)) / 510;
  let ink = written;
  while (contrast(ink, tone) < GOOD) {
    lightness += way / 255;
    ink = relight(from, lightness);
  }
  return `#${ink.toString(16).padStart(6, '0')}`;
}
