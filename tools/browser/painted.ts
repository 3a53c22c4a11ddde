import type { Page } from 'playwright-core';
import type { RoleSprite } from '../../src/battle/world/render/RoleSprite';
import type { control } from '../../src/platform/control';
import type { StageNode } from '../../src/platform/node/StageNode';
import { logIn, NOVICE } from './logIn';
import { waitForFiles } from './page';
import { bePatient } from './tutorial';

interface Debugged {
  control: typeof control;
}

/** A node that the tree calls shown, and how many pixels change when it is left out. */
interface Measure {
  kind: 'figure' | 'ground' | 'picture';
  name: string;
  pixels: number;
}

const LEAST = { figure: 300, ground: 50_000, picture: 1 };
const MINUTES = 10;
/** Game time between two rounds of fetches. */
const STEP = 10_000;
const FRAME = 50;

/**
 * Runs in the page. Holds one frame and draws it with and without each node. Answers nothing while files are
 * on their way.
 */
function measure(): Measure[] | undefined {
  const game = (globalThis as unknown as Debugged).control;
  if (game.loading() > 0) return undefined;
  // Large pictures fade in.
  game.draw();
  game.skip(150, 50);
  const nodes = game.nodes();
  const figures = nodes.filter((node): node is RoleSprite => 'needsBody' in node);
  const isCovered = nodes.some(({ name }) => name === 'loadingCover');
  if (game.loading() > 0 || isCovered || figures.some(({ animation }) => !animation?.count)) return undefined;

  const canvas = document.querySelector('canvas')!;
  const copy = new OffscreenCanvas(canvas.width, canvas.height).getContext('2d', {
    willReadFrequently: true,
  })!;
  const shoot = (without: readonly StageNode[]): Uint32Array => {
    const alphas = without.map(({ alpha }) => alpha);
    for (const node of without) node.alpha = 0;
    game.draw();
    copy.drawImage(canvas, 0, 0);
    for (const [i, node] of without.entries()) node.alpha = alphas[i];
    return new Uint32Array(copy.getImageData(0, 0, canvas.width, canvas.height).data.buffer);
  };
  const boxOf = (node: StageNode) => {
    // All four corners, since a node may be turned.
    const corners = [0, node.width].flatMap((x) => [0, node.height].map((y) => node.toStage({ x, y })));
    const [xs, ys] = [corners.map(({ x }) => x), corners.map(({ y }) => y)];
    return {
      left: Math.max(0, Math.floor(Math.min(...xs))),
      top: Math.max(0, Math.floor(Math.min(...ys))),
      right: Math.min(canvas.width, Math.max(...xs)),
      bottom: Math.min(canvas.height, Math.max(...ys)),
    };
  };
  const touch = (one: StageNode, other: StageNode): boolean => {
    const [a, b] = [boxOf(one), boxOf(other)];
    return a.left < b.right + 2 && b.left < a.right + 2 && a.top < b.bottom + 2 && b.top < a.bottom + 2;
  };
  const changed = (a: Uint32Array, b: Uint32Array, within: StageNode): number => {
    const { left, top, right, bottom } = boxOf(within);
    let count = 0;
    for (let y = top; y < bottom; y++)
      for (let x = left; x < right; x++) if (a[y * canvas.width + x] !== b[y * canvas.width + x]) count++;
    return count;
  };
  const lineOf = (node: StageNode): StageNode[] => (node.parent ? [node, ...lineOf(node.parent)] : []);
  /** What stands around a node is drawn with it: a button covers a coin although its red dot does not. */
  const mayCover = (one: StageNode, other: StageNode): boolean =>
    lineOf(one).some(
      (node) => (node === one || node.pieces.length > 0) && !node.contains(other) && touch(node, other),
    );
  /**
   * One may rightly stand behind another, so all that is not on the way to them is left out. Drawing is slow
   * without a graphics card: those that do not touch share their two drawings.
   */
  const pixelsOf = (all: readonly StageNode[]): Map<StageNode, number> => {
    const groups: StageNode[][] = [];
    for (const node of all) {
      const free = groups.find(
        (group) => !group.some((other) => mayCover(node, other) || mayCover(other, node)),
      );
      if (free) free.push(node);
      else groups.push([node]);
    }
    const pixels = new Map<StageNode, number>();
    for (const group of groups) {
      const kept = new Set(group.flatMap(lineOf));
      const others = nodes.filter((node) => node.parent && !kept.has(node));
      const [shown, hidden] = [shoot(others), shoot([...others, ...group])];
      for (const node of group) pixels.set(node, changed(shown, hidden, node));
    }
    return pixels;
  };
  const isInSight = (
    node: StageNode,
    drawn = { x: 0, y: 0, width: node.width, height: node.height },
  ): boolean => {
    const middle = node.toStage({ x: drawn.x + drawn.width / 2, y: drawn.y + drawn.height / 2 });
    const holds = (frame: StageNode) => {
      const { x, y } = frame.fromStage(middle);
      return x > 0 && y > 0 && x < frame.width && y < frame.height;
    };
    const line = lineOf(node);
    const isFaint = line.some(
      ({ alpha, scaleY, mask, isCovered }) => alpha < 0.5 || Math.abs(scaleY) < 0.4 || mask || isCovered,
    );
    const frames = [nodes[0], ...line.filter(({ clips }) => clips)];
    return node.width > 0 && node.height > 0 && !isFaint && frames.every(holds);
  };

  // The stand-in is drawn by the sprite itself, so only the animation counts as a figure.
  // A small figure fills only the foot of its frame, and may be off the screen while the frame's middle is on it.
  const bodies = figures.map(({ animation }) => animation!).filter((body) => isInSight(body, body.pieces[0]));
  const pictures = nodes.filter(
    (node): node is StageNode & { skin: string } =>
      'skin' in node && Boolean(node.skin) && node.children.length === 0 && isInSight(node),
  );
  const tiles = nodes.filter((node) => 'isLoaded' in node);
  const pixels = pixelsOf([...bodies, ...pictures]);
  return [
    { kind: 'ground', name: 'of the map', pixels: changed(shoot([]), shoot(tiles), nodes[0]) },
    ...bodies.map((one): Measure => ({ kind: 'figure', name: one.url, pixels: pixels.get(one)! })),
    ...pictures.map((one): Measure => ({ kind: 'picture', name: one.skin, pixels: pixels.get(one)! })),
  ];
}

export async function expectPainted(page: Page, when: string): Promise<void> {
  const found = await page.waitForFunction(measure, undefined, { polling: 50 });
  const measures = (await found.jsonValue())!;
  const faults = [
    ...Object.keys(LEAST)
      .filter((kind) => !measures.some((one) => one.kind === kind))
      .map((kind) => `no ${kind} shows`),
    ...measures
      .filter(({ kind, pixels }) => pixels < LEAST[kind])
      .map(({ kind, name, pixels }) => `the ${kind} ${name} paints ${pixels} pixels`),
  ];
  if (faults.length > 0) throw new Error(`${when}:\n    ${faults.join('\n    ')}`);
}

/** Phones take the card's memory away while the page is hidden. */
async function loseCard(page: Page): Promise<void> {
  await page.evaluate(async () => {
    const canvas = document.querySelector('canvas')!;
    const card = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
    const happens = (event: string) =>
      new Promise((done) => canvas.addEventListener(event, () => setTimeout(done), { once: true }));
    const isLost = happens('webglcontextlost');
    card.loseContext();
    await isLost;
    const isBack = happens('webglcontextrestored');
    card.restoreContext();
    await isBack;
  });
}

/**
 * What the tree calls shown is on the screen: on entering the field, and after the sweeps have run and the card has
 * lost everything.
 */
export async function painted(page: Page, address: string): Promise<void> {
  await logIn(page, address, NOVICE);
  await bePatient(page);
  await expectPainted(page, 'on entering the field');
  for (let passed = 0; passed < MINUTES * 60_000; passed += STEP) {
    await page.evaluate(
      ([ms, frame]) => (globalThis as unknown as Debugged).control.skip(ms, frame),
      [STEP, FRAME],
    );
    await waitForFiles(page);
  }
  await loseCard(page);
  await expectPainted(page, `after ${MINUTES} minutes and a lost card`);
}
