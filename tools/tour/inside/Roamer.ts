import { Scene } from '../../../src/core/screen/Scene';
import { Random } from '../../../src/platform/clock/random';
import { TextInput } from '../../../src/platform/controls/TextInput';
import type { Point } from '../../../src/platform/node/geometry';
import type { StageNode } from '../../../src/platform/node/StageNode';
import { stage } from '../../../src/platform/stage/Stage';
import { keyOf, middleOf, shownIn, spotOf, tappable } from './nodes';
import type { Visitor } from './Visitor';

/** Longer than any cover or lost link may block the screen. */
const LONGEST_BLOCK = 30_000;
/** Taps after which a player has tried everything on his way back to the field. */
const MOST_AWAY = 500;
/** After so many taps away, every second one goes to a way back if one shows: chance alone may never get there. */
const HOMESICK = 150;
const WAY_BACK = /^(Back|close|Fight)$|Quit/;
const TEXTS = ['', '你好', '0', '-1', '99999999999', '<b>&', '长'.repeat(200)];
/** So many nodes are drawn, and the least tried of them is tapped. */
const CANDIDATES = 3;
/** The share of taps that go to one of the topmost nodes instead. */
const STRAY = 0.1;
const TOPMOST = 12;

/** The middle of something that lies on top, whether it takes taps or only points at them. */
const strayTap = (random: Random): Point => middleOf(random.pick(shownIn(stage).slice(-TOPMOST))!);

/** Taps whatever shows, and knows no screen by its name. */
export class Roamer {
  private readonly tried = new Map<string, number>();
  private away = 0;

  constructor(private readonly visitor: Visitor) {}

  async roam(taps: number, seed: number): Promise<number> {
    const { visitor } = this;
    const random = new Random(seed);
    let made = 0;
    for (; made < taps && !visitor.hasReloaded; made++) {
      const nodes = await visitor.until(() => {
        const found = tappable();
        return found.length > 0 && found;
      }, LONGEST_BLOCK);
      if (!nodes) throw new Error('no way out: nothing takes a tap');
      await visitor.tapAt(random.next() < STRAY ? strayTap(random) : this.aim(nodes, random));
      this.away = Scene.isRootView && Scene.isNoDialog ? 0 : this.away + 1;
      if (this.away > MOST_AWAY)
        throw new Error(`no way out: ${MOST_AWAY} taps did not lead back to the field`);
    }
    return made;
  }

  private aim(nodes: StageNode[], random: Random): Point {
    const triesOf = (node: StageNode): number => this.tried.get(keyOf(node)) ?? 0;
    const back =
      this.away > HOMESICK && this.away % 2 === 0 ? nodes.filter(({ name }) => WAY_BACK.test(name)) : [];
    const choice = back.length > 0 ? back : nodes;
    const drawn = Array.from({ length: this.away > HOMESICK ? 1 : CANDIDATES }, () => random.pick(choice)!);
    const node = drawn.reduce((best, one) => (triesOf(one) < triesOf(best) ? one : best));
    this.tried.set(keyOf(node), triesOf(node) + 1);
    if (node instanceof TextInput) node.type(random.pick(TEXTS)!);
    return spotOf(node) ?? middleOf(node);
  }
}
