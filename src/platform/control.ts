import { clock } from './clock/Clock';
import { drawing } from './draw/drawing';
import { skip } from './draw/skip';
import { files } from './files/Files';
import { hitTest } from './input/hitTest';
import { pointer } from './input/Pointer';
import { Matrix, type Rectangle } from './node/geometry';
import type { StageNode } from './node/StageNode';
import { stage } from './stage/Stage';

/** A node that shows, with its place on the screen. */
export interface ShownNode extends Rectangle {
  name: string;
  /** The member of the screen that holds it. */
  member?: string;
  class: string;
  text?: string;
  skin?: string;
  /** Whether it and all around it take input. */
  enabled: boolean;
  children: ShownNode[];
}

const MOST_LINES = 1000;

const lines: string[] = [];
const matrix = new Matrix();

function screenBox(node: StageNode): Rectangle {
  const { width, height } = node;
  const corners = [0, width].flatMap((x) => [0, height].map((y) => node.toStage({ x, y })));
  stage.readMatrix(matrix);
  for (const corner of corners) matrix.apply(corner);
  const xs = corners.map((corner) => corner.x);
  const ys = corners.map((corner) => corner.y);
  const x = Math.min(...xs);
  const y = Math.min(...ys);
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}

function wordsOf(node: StageNode): unknown {
  const { text, label, innerHTML, masked } = node as unknown as Record<string, unknown>;
  // What a player types in secret stays secret.
  return masked ? '' : (text ?? label ?? innerHTML);
}

function describe(node: StageNode, around: boolean): ShownNode {
  const { skin } = node as { skin?: unknown };
  const enabled = around && !node.disabled && node.mouseEnabled !== false;
  const words = wordsOf(node);
  return {
    name: node.name,
    ...(node.member && { member: node.member }),
    class: node.constructor.name,
    ...(typeof words === 'string' && words && { text: words }),
    ...(typeof skin === 'string' && skin && { skin }),
    ...screenBox(node),
    enabled,
    children: node.children.filter((child) => child.visible).map((child) => describe(child, enabled)),
  };
}

const title = (node: StageNode): string => node.member || node.name || node.constructor.name;

function* shown(node: StageNode): Generator<StageNode> {
  if (!node.visible) return;
  yield node;
  for (const child of node.children) yield* shown(child);
}

function middle(node: StageNode): [x: number, y: number] {
  const { x, y, width, height } = screenBox(node);
  return [x + width / 2, y + height / 2];
}

/** Whether a tap on the middle of a node reaches it, something in it, or the control that it belongs to. */
function isOpen(node: StageNode): boolean {
  const { target } = hitTest(stage, ...middle(node));
  return target !== undefined && target !== stage && (node.contains(target) || target.contains(node));
}

/** Plays and watches the game from outside: the same in tests, in scripts and on the console of a page. */
export const control = {
  /** Everything that shows, from the stage down. */
  tree: (): ShownNode => describe(stage, true),

  press: (x: number, y: number): void => pointer.press(x, y),
  move: (x: number, y: number): void => pointer.move(x, y),
  release: (x: number, y: number): void => pointer.release(x, y),

  /** Taps a point of the screen and tells who was hit. */
  tap(x: number, y: number): string {
    const { target } = hitTest(stage, x, y);
    pointer.press(x, y);
    pointer.release(x, y);
    return title(target ?? stage);
  },

  /** Taps the middle of the node with this name or member, of several the first that can be reached. */
  tapNode(name: string): string {
    const found = [...shown(stage)].filter((node) => node.name === name || node.member === name);
    const node = found.find(isOpen) ?? found[0];
    if (!node) throw new Error(`nothing called "${name}" shows`);
    return control.tap(...middle(node));
  },

  /** Where in the window a click reaches a node with this name, member or text; nothing if none can be reached. */
  locate(name: string): [x: number, y: number] | undefined {
    const node = [...shown(stage)].find(
      (one) => (one.name === name || one.member === name || wordsOf(one) === name) && isOpen(one),
    );
    if (!node) return undefined;
    const [x, y] = middle(node);
    const { view } = stage;
    return [view.x + x * view.scale, view.y + y * view.scale];
  },

  /** The game's time. */
  now: (): number => clock.now,

  /** Lets time pass, in frames of the given length. */
  advance: (ms: number, frame?: number): void => clock.advance(ms, frame),

  /** Like `advance`, but much faster in a browser: only the end is drawn. */
  skip,

  /** The nodes of `tree` themselves, the stage first. */
  nodes: (): StageNode[] => [...shown(stage)],

  /** Draws what has changed, without letting time pass. */
  draw: (): void => drawing.flush(),

  /** Without a graphics card, drawing every frame takes several cores. 0 draws them all again. */
  drawEvery(ms: number): void {
    drawing.interval = ms;
  },

  /** Number of files that are still to come. */
  loading: (): number => files.loading,

  /** The pixels of each picture file that is in memory. */
  pictures: (): Record<string, number> =>
    Object.fromEntries(files.held.map(({ path, source }) => [path, source!.width * source!.height])),

  /** What went to the console since the control was started. */
  log: (): string[] => [...lines],
};

/** Makes the control global, with the flag `DEBUG`, and begins to keep what goes to the console. */
export function startControl(): void {
  if ('control' in globalThis) return;
  Object.assign(globalThis, { control, DEBUG: true });
  for (const kind of ['debug', 'log', 'info', 'warn', 'error'] as const) {
    const write = console[kind];
    console[kind] = (...words: unknown[]) => {
      lines.push(words.map(String).join(' '));
      if (lines.length > MOST_LINES) lines.shift();
      write.apply(console, words);
    };
  }
}
