/*
 * Checks the gallery page by its pixels. The page reports where its nodes stand, a screenshot is
 * decoded here, and the colours at fixed points are compared with the expected ones. As pictures
 * come late, this is repeated with game time skipped in between, until a round finds no fault or
 * the tries run out; the error then lists the faults of the last round.
 */
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import type { control, ShownNode } from '../../src/platform/control';
import { waitFor, waitForFiles } from './page';

interface Debugged {
  control: typeof control;
}

type Colour = readonly [red: number, green: number, blue: number];

const GROUND: Colour = [0x28, 0x20, 0x52];
const PAPER: Colour = [0xfa, 0xee, 0xd7];

/** Points of the gallery's nodes, from each node's upper left corner, and what shows there. */
const POINTS: readonly [node: string, x: number, y: number, colour: Colour][] = [
  ['shape2', 42, 35, [0xe8, 0x60, 0x2a]],
  ['shape2', 4, 4, GROUND],
  ['shape3', 60, 20, [0x37, 0xbd, 0xbb]],
  ['shape3', 24, 20, GROUND],
  ['shape5', 42, 35, GROUND],
  ['shape5', 4, 35, [0x16, 0x12, 0x2d]],
  ['picture', 50, 76, PAPER],
  ['picture', 5, 5, GROUND],
  ['stretched', 50, 76, PAPER],
  ['stretched', 50, 10, GROUND],
  ['stretched', 2, 20, GROUND],
  ['pie', 84, 76, PAPER],
  ['pie', 20, 20, GROUND],
  ['rectangle', 50, 78, PAPER],
  ['rectangle', 6, 76, GROUND],
  ['clipped', 96, 76, PAPER],
  ['clipped', 104, 76, GROUND],
  ['clipped', 96, 99, GROUND],
];

/** Browsers round colours a little differently, and paper is lighter at its top. */
const SLACK = 12;

/** Pictures are asked for by one drawing, arrive for the next, and fade in. */
const TRIES = 20;
/** Game time between two of them. */
const PAUSE = 1000;

/** Masks, shapes and looks, by the colours that they leave on the screen. */
export async function drawing(page: Page, address: string): Promise<void> {
  await page.goto(`${address}gallery.html?debug=1#6`);
  await waitFor(page, 'skewed');
  let wrong: string[] = [];
  for (let tries = 0; tries < TRIES; tries++) {
    await waitForFiles(page);
    // The function runs in the page and cannot see this module's constants, so the pause is handed
    // over as an argument.
    await page.evaluate((ms) => (globalThis as unknown as Debugged).control.skip(ms), PAUSE);
    wrong = await findFaults(page);
    if (wrong.length === 0) return;
  }
  throw new Error(`wrong colours:\n${wrong.join('\n')}`);
}

async function findFaults(page: Page): Promise<string[]> {
  const root = await page.evaluate(() => (globalThis as unknown as Debugged).control.tree());
  // Without alpha each pixel takes three bytes, which colourAt counts on.
  const { data, info } = await sharp(await page.screenshot())
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const colourAt = (name: string, x: number, y: number): Colour => {
    const node = find(root, name)!;
    // Rounds before multiplying, so that the offset meets the start of a pixel. A node at 10.4, 20
    // with the point 42, 35 in a picture 800 wide gives (55 * 800 + 52) * 3 = 132156.
    const at = (Math.round(node.y + y) * info.width + Math.round(node.x + x)) * 3;
    return [data[at], data[at + 1], data[at + 2]];
  };

  // One channel more than SLACK away is enough for a fault: a red of 40 passes from 28 to 52.
  const wrong = POINTS.filter(([name, x, y, colour]) =>
    colourAt(name, x, y).some((value, i) => Math.abs(value - colour[i]) > SLACK),
  ).map(([name, x, y]) => `${name} at ${x}, ${y}: ${colourAt(name, x, y).join()}`);
  const spread = (colour: Colour): number => Math.max(...colour) - Math.min(...colour);
  const light = (colour: Colour): number => colour[0] + colour[1] + colour[2];
  const plain = colourAt('plain', 36, 30);
  // The plain picture must be colourful itself, or a grey copy of it would prove nothing.
  if (spread(plain) < 60 || spread(colourAt('gray', 36, 30)) > 4) wrong.push('grey is coloured');
  if (light(colourAt('lighter', 36, 30)) < light(plain) + 60) wrong.push('light is not added');
  return wrong;
}

/**
 * Looks at a node before its children, so the first of several with the same name wins.
 */
function find(node: ShownNode, name: string): ShownNode | undefined {
  if (node.name === name) return node;
  for (const child of node.children) {
    const found = find(child, name);
    if (found) return found;
  }
  return undefined;
}
