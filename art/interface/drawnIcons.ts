/** What a part is painted with: the icon's material, its light or shadow, the colour of its outline, or horn. */
type Paint = 'body' | 'light' | 'shadow' | 'line' | 'horn';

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
type Piles = readonly (readonly [x: number, y: number, count: number])[];

const HEAP: Piles = [
  [262, 246, 4],
  [120, 322, 4],
  [392, 330, 3],
  [248, 398, 2],
];

const STACKS: Piles = [
  [152, 330, 6],
  [372, 390, 3],
];

const piles = (all: Piles): Part[] =>
  all.flatMap(([x, y, count]) => Array.from({ length: count }, (_, i) => coin(x, y - i * COIN.thick)).flat());

/** Places of a shape that is turned, in degrees, around its own zero point. */
const turned = (turn: number, left: number, top: number) => {
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  return (x: number, y: number) =>
    `${(left + x * cos - y * sin).toFixed(1)} ${(top + x * sin + y * cos).toFixed(1)}`;
};

/** A leaf of a clover that points up from its middle. */
const leaf = (turn: number): string => {
  const at = turned(turn, 256, 256);
  return `M${at(0, -6)}C${at(-124, -78)} ${at(-52, -158)} ${at(0, -108)}C${at(52, -158)} ${at(124, -78)} ${at(0, -6)}Z`;
};

/** The mouth of the horn, across its end. */
const bell = (half: number, depth: number): string => {
  const [x, y, cos, sin] = [382, 160, 0.774, 0.633];
  const [dx, dy] = [half * cos, half * sin];
  const arc = `A${half} ${depth} 39.3 0 1 `;
  return `M${x - dx} ${y - dy}${arc}${x + dx} ${y + dy}${arc}${x - dx} ${y - dy}Z`;
};

/** A scaly toe of a paw that reaches down, and its talon, which bends inwards. */
function toe(turn: number): Part[] {
  const at = turned(turn, 256, 144);
  const bend = Math.sign(turn) * 56;
  return [
    [
      'horn',
      `M${at(-46, 160)}C${at(-50, 240)} ${at(bend - 30, 290)} ${at(bend, 360)}C${at(bend + 30, 290)} ${at(50, 240)} ${at(46, 160)}Z`,
    ],
    ['body', `M${at(-50, 0)}L${at(-56, 150)}C${at(-56, 226)} ${at(56, 226)} ${at(56, 150)}L${at(50, 0)}Z`],
  ];
}

/** Icons that the set lacks, from back to front, in its units: 512 wide. */
export const DRAWN_ICONS: Readonly<Record<string, readonly Part[]>> = {
  'lucky-ticket': [
    ['body', 'M10 96H502V200A56 56 0 0 0 502 312V416H10V312A56 56 0 0 0 10 200Z'],
    ['line', 'M94 122h18v44h-18Zm0 74h18v44h-18Zm0 74h18v44h-18Zm0 74h18v44h-18Z'],
    ['line', 'M400 122h18v44h-18Zm0 74h18v44h-18Zm0 74h18v44h-18Zm0 74h18v44h-18Z'],
    ...[45, 135, 225, 315].map((turn): Part => ['light', leaf(turn)]),
  ],
  'coin-heap': [...piles(HEAP), ['light', sparkle(440, 108, 66)]],
  'coin-stacks': piles(STACKS),
  'coin-sack': [
    ['shadow', 'M128 56C176 4 212 60 256 14C300 60 336 4 384 56L316 168H196Z'],
    [
      'body',
      'M196 166H316C436 236 500 380 452 458C432 490 400 500 360 500H152C112 500 80 490 60 458C12 380 76 236 196 166Z',
    ],
    ['light', 'M186 144H326A26 26 0 0 1 326 196H186A26 26 0 0 1 186 144Z'],
    ['light', oval(256, 350, 104, 104)],
    ['line', moon(250, 356, 70)],
  ],
  'signal-horn': [
    ['body', 'M22 196C40 420 300 560 502 258L262 62C262 206 160 250 104 168Z'],
    ['light', 'M8 186L104 130L128 214L32 262Z'],
    ['light', 'M150 236L208 216L270 414L204 398Z'],
    ['light', bell(152, 74)],
    ['line', bell(108, 44)],
  ],
  'dragon-claw': [
    ...[54, -54, 0].flatMap(toe),
    ['body', 'M176 4H336L352 120C392 190 320 236 256 236C192 236 120 190 160 120Z'],
  ],
  'essence-phial': [
    ['shadow', oval(256, 322, 186, 182)],
    ['shadow', 'M196 70H316V170H196Z'],
    ['light', 'M182 8H330L314 84H198Z'],
    ['body', 'M86 300C150 262 200 336 262 304C322 274 372 268 426 300A170 170 0 1 1 86 300Z'],
    [
      'light',
      'M262 168C276 236 346 268 346 356A90 90 0 0 1 166 356C166 314 192 292 206 262C214 284 226 292 236 296C228 246 238 204 262 168Z',
    ],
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
