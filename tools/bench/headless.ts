/*
 * Times three parts of the platform, each against plain code that does comparable work: building a
 * layout, scrolling a list and stepping the clock. Each gives compare() the platform's way first
 * and the bare one second. They share one stage and one clock, so the list and the timers are
 * removed before the next part is timed.
 */
import { clock } from '../../src/platform/clock/Clock';
import { tween } from '../../src/platform/clock/Tween';
import { Box } from '../../src/platform/controls/Box';
import { Button } from '../../src/platform/controls/Button';
import { Label } from '../../src/platform/controls/Label';
import { List } from '../../src/platform/controls/List';
import { Picture } from '../../src/platform/controls/Picture';
import { buildLayout } from '../../src/platform/layout/buildLayout';
import type { LayoutNode } from '../../src/platform/layout/LayoutNode';
import { StageNode } from '../../src/platform/node/StageNode';
import { stage } from '../../src/platform/stage/Stage';
import { compare, type Figure } from '../../pages/bench/measure';

/**
 * Maps the type names of a layout to classes; an Image is made by Picture.
 */
const KINDS = { Box, Button, Image: Picture, Label };
/**
 * The sample goes through these in turn, and its i % 4 === 1 relies on Label being second.
 */
const TYPES = ['Image', 'Label', 'Button', 'Box'] as const;

/** 10 boxes with 19 controls each. */
function sampleLayout(): LayoutNode {
  const child = Array.from({ length: 10 }, (_box, row): LayoutNode => ({
    type: 'Box',
    props: { x: 0, y: row * 100, var: `m_grp_${row}` },
    child: Array.from({ length: 19 }, (_control, i): LayoutNode => ({
      type: TYPES[i % 4],
      props: {
        x: i * 20,
        y: 10,
        width: 60,
        height: 24,
        ...(i % 4 === 1 && { text: '战斗力', fontSize: 20 }),
      },
    })),
  }));
  return { type: 'View', props: { width: 640, height: 1136 }, child };
}

function layout(): Figure {
  const sample = sampleLayout();
  const byHand = (parent: StageNode, { type, props, child = [] }: LayoutNode): void => {
    const node = new KINDS[type as keyof typeof KINDS]();
    // The name for a member is no property of the node, so it is kept out of the assignment.
    const { var: _member, ...rest } = props;
    Object.assign(node, rest);
    for (const one of child) byHand(node, one);
    parent.add(node);
  };
  const times = compare(
    () => buildLayout(new StageNode(), sample, 'bench'),
    () => {
      const root = new StageNode();
      for (const one of sample.child ?? []) byHand(root, one);
    },
  );
  return { what: 'layout of 200 nodes; bare: the same by hand', ...times };
}

class Row extends StageNode {
  private readonly title = this.add(new Label());

  constructor() {
    super();
    this.setSize(600, 96);
  }

  show(index: number): void {
    this.title.text = `玩家${index}`;
  }
}

function scrolling(): Figure {
  // Counts the cells that the list asks for. Those made after the first filling show whether
  // scrolling reuses cells or makes new ones.
  let made = 0;
  const list = stage.add(new List());
  list.setSize(600, 960);
  list.vScrollBarSkin = 'bench.png';
  list.cellFactory = () => {
    made++;
    return new Row();
  };
  list.renderHandler = (cell, index) => {
    if (cell instanceof Row) cell.show(index);
  };
  list.array = Array.from({ length: 1000 }, (_, i) => i);
  const first = made;
  // 960 / 96 = 10 rows fill the height, and one more covers the rows cut at the edges.
  const rows = Array.from({ length: 11 }, () => new Row());
  let top = 0;
  const times = compare(
    () => {
      // Starts over at 900, so that a full view of rows still lies below the top one.
      top = (top + 1) % 900;
      list.scrollTo(top);
    },
    () => {
      for (const [i, row] of rows.entries()) row.moveTo(0, (i - 1) * 96);
      // One row changes its content with each step, so only one is written anew.
      rows[top % rows.length].show(top);
    },
  );
  list.destroy();
  return {
    what: 'list of 1,000 rows scrolls by one',
    ...times,
    note: `cells ${first}, later ${made - first}`,
  };
}

function stepping(): Figure {
  const count = 1000;
  let calls = 0;
  const owners = Array.from({ length: count }, () => ({ x: 0 }));
  for (const [i, owner] of owners.entries()) {
    // Intervals from 100 to 149 keep the timers from all falling due in the same frame.
    clock.timers.loop(100 + (i % 50), owner, () => calls++);
    // Lasts 3,750,000 steps of 16 ms, so that the tweens are still moving while they are timed.
    tween(owner, { x: 1000 }, { ms: 60_000_000 });
  }
  const plain = owners.map((_, i) => ({ x: 0, next: 100 + (i % 50), interval: 100 + (i % 50) }));
  let now = 0;
  const times = compare(
    () => clock.step(16),
    () => {
      now += 16;
      for (const one of plain) {
        one.x = (1000 * now) / 60_000_000;
        if (one.next > now) continue;
        // Counts from the due time, not from now: a timer due at 100 and met at 112 is next due at
        // 200, so lateness does not add up.
        one.next += one.interval;
        calls++;
      }
    },
  );
  for (const owner of owners) clock.timers.clearAll(owner);
  return { what: 'frame with 1,000 timers and 1,000 tweens', ...times };
}

/** What runs without a browser. */
export const headless = (): Figure[] => [layout(), scrolling(), stepping()];
