/** What a part is painted with: the icon's material, its light or shadow, or the colour of its outline. */
type Paint = 'body' | 'light' | 'shadow' | 'line';

export type Part = readonly [paint: Paint, path: string];

const oval = (x: number, y: number, rx: number, ry: number): string =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${rx * 2} 0a${rx} ${ry} 0 1 0 ${-rx * 2} 0Z`;

const moon = (x: number, y: number, size: number): string =>
  `M${x + size * 0.35} ${y - size * 0.94}A${size} ${size} 0 1 0 ${x + size * 0.94} ${y + size * 0.35}` +
  `A${size * 0.8} ${size * 0.8} 0 1 1 ${x + size * 0.35} ${y - size * 0.94}Z`;

const sparkle = (x: number, y: number, size: number): string => {
  const waist = size * 0.24;
  return (
    `M${x} ${y - size}L${x + waist} ${y - waist}L${x + size} ${y}L${x + waist} ${y + waist}` +
    `L${x} ${y + size}L${x - waist} ${y + waist}L${x - size} ${y}L${x - waist} ${y - waist}Z`
  );
};

const COIN = { rx: 102, ry: 50, thick: 40 };

/** Seen from above at a slant, with the middle of its face at x and y. */
function coin(x: number, y: number): Part[] {
  const { rx, ry, thick } = COIN;
  const edge = `M${x - rx} ${y}v${thick}a${rx} ${ry} 0 0 0 ${rx * 2} 0v${-thick}Z`;
  return [
    ['shadow', edge],
    ['light', oval(x, y, rx, ry)],
  ];
}

/** Piles of coins, the far ones first: where they stand, and how many lie on each other. */
const PILES = [
  [262, 246, 4],
  [120, 322, 4],
  [392, 330, 3],
  [248, 398, 2],
] as const;

/** A leaf of a clover that points up from x and y. */
const leaf = (turn: number): string => {
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  const at = (x: number, y: number) => `${256 + x * cos - y * sin} ${256 + x * sin + y * cos}`;
  return `M${at(0, -6)}C${at(-124, -78)} ${at(-52, -158)} ${at(0, -108)}C${at(52, -158)} ${at(124, -78)} ${at(0, -6)}Z`;
};

/** Icons that the set lacks, from back to front, in its units: 512 wide. */
export const DRAWN_ICONS: Readonly<Record<string, readonly Part[]>> = {
  'lucky-ticket': [
    ['body', 'M10 96H502V200A56 56 0 0 0 502 312V416H10V312A56 56 0 0 0 10 200Z'],
    ['line', 'M94 122h18v44h-18Zm0 74h18v44h-18Zm0 74h18v44h-18Zm0 74h18v44h-18Z'],
    ['line', 'M400 122h18v44h-18Zm0 74h18v44h-18Zm0 74h18v44h-18Zm0 74h18v44h-18Z'],
    ...[45, 135, 225, 315].map((turn): Part => ['light', leaf(turn)]),
  ],
  'coin-heap': [
    ...PILES.flatMap(([x, y, count]) =>
      Array.from({ length: count }, (_, i) => coin(x, y - i * COIN.thick)).flat(),
    ),
    ['light', sparkle(440, 108, 66)],
  ],
  'signal-horn': [
    ['body', 'M30 236C44 400 250 500 474 232L318 76C290 210 170 290 72 212Z'],
    ['light', 'M20 214L84 176L110 250L44 294Z'],
    ['light', 'M160 254L206 248L250 398L196 396Z'],
    ['light', 'M292 58C350 40 510 190 496 254C440 274 280 120 292 58Z'],
    ['line', 'M326 92C366 92 456 180 462 220C420 216 330 130 326 92Z'],
  ],
  lightning: [['body', 'M316 8L84 296H232L172 504L428 204H276L372 8Z']],
  tunic: [
    ['shadow', 'M150 62L20 236L108 300L180 214Z'],
    ['shadow', 'M362 62L492 236L404 300L332 214Z'],
    ['body', 'M150 62C200 40 312 40 362 62L350 290L424 476L336 448L256 496L176 448L88 476L162 290Z'],
    ['line', 'M206 48L256 190L306 48Z'],
    ['light', 'M154 268H358L366 322H146Z'],
    ['line', oval(256, 295, 20, 20)],
  ],
  'moon-badge': [
    ['shadow', 'M256 4L346 166L508 256L346 346L256 508L166 346L4 256L166 166Z'],
    ['body', oval(256, 256, 196, 196)],
    ['line', oval(256, 256, 152, 152)],
    ['light', moon(242, 270, 120)],
    ['light', sparkle(306, 206, 54)],
  ],
};
