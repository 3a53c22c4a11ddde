/** What a part is painted with: the icon's material, its light or shadow, white, horn, the colour of its outline, or a glint. */
type Paint = 'body' | 'light' | 'shadow' | 'white' | 'horn' | 'line' | 'glint';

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

/** The same shape at the other side; its numbers are pairs of x and y. */
const mirrored = (shape: string): string =>
  shape.replaceAll(/(-?[\d.]+) ([\d.]+)/g, (_, x: string, y: string) => `${512 - Number(x)} ${y}`);

const onBothSides = (...parts: Part[]): Part[] =>
  parts.flatMap(([paint, shape]): Part[] => [
    [paint, shape],
    [paint, mirrored(shape)],
  ]);

/** An eye that looks ahead, with its light at the upper left. */
const eyeball = (x: number, y: number, size: number): Part[] => [
  ['white', oval(x, y, size, size * 1.1)],
  ['line', oval(x, y, size * 0.5, size * 0.62)],
  ['glint', oval(x - size * 0.2, y - size * 0.26, size * 0.24, size * 0.24)],
];

const CRAB_LEGS = [
  'M150 330L66 300L14 354L34 372L74 340L150 370Z',
  'M150 350L70 350L26 418L50 430L88 384L160 396Z',
  'M170 380L104 400L82 470L108 474L128 432L196 420Z',
] as const;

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
    ['body', 'M26 214C76 420 330 520 502 258L262 62C286 214 190 280 96 168Z'],
    ['light', 'M4 186L92 118L128 180L36 250Z'],
    ['light', bell(152, 84)],
    ['line', bell(104, 46)],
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
  'striped-fish': [
    ['body', 'M120 262C76 176 30 150 8 166C26 230 26 296 8 358C30 374 76 350 120 262Z'],
    ['shadow', 'M176 168C196 74 330 58 394 162Z'],
    ['shadow', 'M196 356C206 446 290 454 336 362Z'],
    ['body', 'M84 262C140 116 366 78 500 248C508 258 508 270 500 280C366 446 140 408 84 262Z'],
    [
      'white',
      'M328 140C362 148 380 156 396 164C372 226 372 300 396 362C380 372 362 378 328 386C300 300 300 226 328 140Z',
    ],
    [
      'white',
      'M186 170C204 160 220 154 240 148C216 226 216 300 240 378C220 374 204 368 186 358C168 300 168 226 186 170Z',
    ],
    ['shadow', 'M300 270C270 236 232 240 216 268C236 304 274 306 300 270Z'],
    ...eyeball(436, 234, 26),
    ['line', 'M498 284C476 304 456 308 440 302L442 292C458 296 474 292 492 276Z'],
  ],
  'king-crab': [
    ...CRAB_LEGS.flatMap((leg) => onBothSides(['shadow', leg])),
    ...onBothSides(
      ['shadow', 'M150 290C84 280 50 232 62 170L104 176C100 214 124 236 170 240Z'],
      ['body', 'M78 204C6 180 -2 84 58 28C62 62 72 84 96 102C108 76 118 56 116 18C186 64 172 190 78 204Z'],
      ['shadow', 'M190 220L178 150L206 146L220 214Z'],
    ),
    [
      'body',
      'M92 306C92 214 176 188 256 188C336 188 420 214 420 306C420 384 344 436 256 436C168 436 92 384 92 306Z',
    ],
    [
      'light',
      'M136 262C146 236 170 222 200 218C212 218 212 232 202 236C180 242 166 254 158 272C150 284 132 278 136 262Z',
    ],
    ...[190, 322].flatMap((x) => eyeball(x, 140, 36)),
    ['line', 'M206 300C226 336 286 336 306 300L318 306C296 352 216 352 194 306Z'],
  ],
  'round-jellyfish': [
    ...onBothSides(
      ['shadow', 'M120 280C84 340 148 380 108 446C100 462 120 472 130 456C182 384 118 344 160 290Z'],
      ['shadow', 'M190 290C160 350 214 400 184 474C178 490 198 498 208 482C250 400 196 350 232 296Z'],
    ),
    [
      'body',
      'M60 262C60 110 160 36 256 36C352 36 452 110 452 262C452 312 400 322 372 286C344 322 286 322 256 286C226 322 168 322 140 286C112 322 60 312 60 262Z',
    ],
    [
      'light',
      'M118 170C134 118 176 84 214 78C232 78 232 96 218 104C186 118 164 142 150 178C142 194 114 190 118 170Z',
    ],
    ...onBothSides(['line', 'M176 206C176 176 212 176 212 206C212 236 176 236 176 206Z']),
    ['line', 'M222 232C236 252 276 252 290 232L300 238C280 268 232 268 212 238Z'],
  ],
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
