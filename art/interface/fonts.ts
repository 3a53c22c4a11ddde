import sharp from 'sharp';
import { DENSITY, type Kind } from '../kind';
import { toWebp } from './family';
import { lettering } from './letters';
import { group, path, shaded, svg } from './svg';

interface Look {
  size: number;
  /** From top to bottom of a letter. White fonts take any colour that a label gives them. */
  fill: readonly string[];
  edge: string;
  /** Width of the dark rim. */
  rim: number;
}

const GOLD = ['#fffbe0', '#ffd257', '#ff9a2e'];
const FIRE = ['#fffbe0', '#ffc23a', '#ff7a1c'];

/** Numbers that jump out of fights, ranks and results. */
const FONTS: Readonly<Record<string, Look>> = {
  num_1: { size: 26, fill: ['#ffffff', '#ffffff', '#e3ddf7'], edge: '#3a2140', rim: 2.5 },
  num_2: { size: 26, fill: GOLD, edge: '#4a1608', rim: 2.5 },
  num_3: { size: 38, fill: FIRE, edge: '#4a1608', rim: 3.5 },
  num_4: { size: 26, fill: GOLD, edge: '#4a1608', rim: 2.5 },
  num_5: { size: 26, fill: ['#f4ffe8', '#c9ffae', '#7de07a'], edge: '#14402a', rim: 2.5 },
  num_6: { size: 34, fill: GOLD, edge: '#4a1608', rim: 3 },
  num_7: { size: 40, fill: ['#ffffff'], edge: '#2b1206', rim: 3.5 },
  num_8: { size: 44, fill: GOLD, edge: '#4a1608', rim: 4 },
  num_9: { size: 60, fill: FIRE, edge: '#4a1608', rim: 5 },
  num_20: { size: 32, fill: ['#ffffff', '#d9ceff', '#9f8fe8'], edge: '#2a1445', rim: 3 },
};

const LETTERS = '0123456789+-%.,:/x×()Lv万亿级 ';

interface Cell {
  letter: string;
  x: number;
  width: number;
  advance: number;
}

/** All letters stand in one row, each in a cell that holds its rim. */
function row({ size, rim }: Look): { cells: Cell[]; width: number; height: number; line: number } {
  let x = 0;
  const cells = [...LETTERS].map((letter) => {
    const advance = lettering(letter, size).width;
    const width = Math.ceil(advance + rim * 2 + 1);
    const cell = { letter, x, width, advance };
    x += width + 1;
    return cell;
  });
  const line = Math.round(size * 1.2);
  return { cells, width: x, height: Math.ceil(line + rim * 2), line };
}

function draw(look: Look): Promise<Buffer> {
  const { cells, width, height, line } = row(look);
  const { size, rim, fill, edge } = look;
  const foot = rim + line / 2 + size * 0.355;
  const picture = svg(width, height, () =>
    cells
      .map(({ letter, x }) => {
        const { shape } = lettering(letter, size);
        const outline = `stroke="${edge}" stroke-width="${rim * 2}" stroke-linejoin="round"`;
        return shape && group(x + rim, foot, 1, path(shape, edge, outline) + path(shape, shaded([...fill])));
      })
      .join(''),
  );
  return toWebp(sharp(Buffer.from(picture), { density: 72 * DENSITY }));
}

function describe(name: string, look: Look): string {
  const { cells, height, line } = row(look);
  const { size, rim } = look;
  const chars = cells.map(({ letter, x, width, advance }) => [
    letter,
    {
      frame: [x, 0, width, height].map((length) => length * DENSITY),
      advance: +(advance + rim * 0.5).toFixed(2),
      offset: [-rim, -rim],
    },
  ]);
  const font = {
    picture: `${name}.webp`,
    density: DENSITY,
    size,
    lineHeight: line,
    chars: Object.fromEntries(chars),
  };
  return JSON.stringify(font);
}

const nameOf = (path: string) => /^font\/(num_\d+)\.(?:fnt|webp)$/.exec(path)?.[1];

/** A font that nobody planned looks like the plain one. */
const lookOf = (path: string) => FONTS[nameOf(path) ?? ''] ?? FONTS.num_1;

export const FONT_KIND: Kind = {
  name: 'numbers',
  owns: (path) => nameOf(path) !== undefined,
  paths: () => Object.keys(FONTS).flatMap((name) => [`font/${name}.fnt`, `font/${name}.webp`]),
  make: async (path) =>
    path.endsWith('.fnt') ? Buffer.from(describe(nameOf(path)!, lookOf(path))) : draw(lookOf(path)),
};
