/*
 * Plays an endless scene on a tile map: in five pairs one figure strikes the other again and
 * again, while one more figure walks a closed round. Nothing starts before the map has loaded;
 * then all figures go into one node, so they share coordinates and are layered by zOrder. A
 * figure's zOrder is its y, while effects and damage numbers use fixed values far above that.
 * Timers drive the strikes, and each finished tween starts the next stretch of the walk.
 */
import { clock } from '../../../src/platform/clock/Clock';
import { random } from '../../../src/platform/clock/random';
import { tween } from '../../../src/platform/clock/Tween';
import { FrameAnimation } from '../../../src/platform/controls/FrameAnimation';
import { Label } from '../../../src/platform/controls/Label';
import { ProgressBar } from '../../../src/platform/controls/ProgressBar';
import { TileMap } from '../../../src/platform/map/TileMap';
import { StageNode } from '../../../src/platform/node/StageNode';
import { put, type Section, wear } from '../parts';

/** A frame of a figure is placed by its middle; the feet stand this far below it. */
const FEET = 50;

/** Somebody on the field, with a name and a life bar. */
class Figure extends StageNode {
  private readonly body = this.add(new FrameAnimation());
  private readonly bar: ProgressBar;

  constructor(
    private readonly look: string,
    title: string,
    foe: boolean,
    private readonly size = 1,
  ) {
    super();
    Object.assign(this.body, { anchorX: 0.5, anchorY: 0.5, scale: size, interval: 90 });
    // A larger figure pushes the bar higher: size 1 gives -82, with the name at -104. Both start
    // at minus half their width, which centres them over the figure.
    const top = -62 * size - 20;
    this.bar = put(this, new ProgressBar(), -32, top, wear(foe ? 'progressFoe' : 'progressLife'));
    this.bar.setSize(64, 9);
    this.bar.value = 1;
    const style = { fontSize: 16, stroke: 4, align: 'center', width: 120 } as const;
    put(this, new Label(title), -60, top - 22, style);
  }

  /** Acts towards a point: "s" stands, "r" runs, "a" attacks. */
  act(action: string, x: number, y: number, loop = true): void {
    // Up is 0, right is 2, down is 4 and left is -2, because y grows downwards. The rounded amount
    // picks one of the atlases 0 to 4, and a negative turn mirrors the body. From (210, 500)
    // towards (300, 470) the turn is about 1.59, so atlas 2 is shown unmirrored.
    const turn = (Math.atan2(x - this.x, this.y - y) / Math.PI) * 4;
    this.body.scaleX = turn < 0 ? -this.size : this.size;
    this.body.load(`${this.look}_${action}/${Math.abs(Math.round(turn))}.atlas`);
    this.body.play(0, loop);
  }

  stand(x: number, y: number): void {
    this.moveTo(x, y);
    this.zOrder = y;
  }

  hurt(damage: number): void {
    // A full bar stands for 3000 damage, so a hit of 600 takes 0.2. A hit on a bar at 0.2 or less
    // fills it again, which lets the fight go on.
    this.bar.value = this.bar.value > 0.2 ? this.bar.value - damage / 3000 : 1;
  }
}

/** Shows one run of an effect and then takes it away. */
function flash(field: StageNode, path: string, x: number, y: number): void {
  const effect = put(field, new FrameAnimation(), x, y, { anchorX: 0.5, anchorY: 0.5, zOrder: 10_000 });
  effect.interval = 60;
  // The listener is set before loading begins, and play waits for the load callback, so the single
  // run cannot end unheard.
  effect.once('complete', effect, effect.destroy);
  effect.load(path, () => effect.play(0, false));
}

function showDamage(field: StageNode, damage: number, x: number, y: number): void {
  const font = damage > 600 ? 'num_3' : 'num_1';
  const label = put(field, new Label(damage), x, y, { font, anchorX: 0.5, anchorY: 0.5, zOrder: 20_000 });
  tween(label, { y: y - 60, alpha: 0 }, { ms: 900, done: () => label.destroy() });
}

interface Pair {
  hero: readonly [look: string, title: string, x: number, y: number];
  foe: readonly [look: string, title: string, x: number, y: number, size?: number];
  effect: number;
}

const PAIRS: readonly Pair[] = [
  { hero: ['role/r1011', '艾登', 210, 500], foe: ['monster/m121', '夜蝠', 300, 470], effect: 201 },
  { hero: ['role/r2011', '露薇', 330, 660], foe: ['monster/m101', '青泥', 100, 560], effect: 212 },
  { hero: ['role/r3011', '希琳', 190, 780], foe: ['monster/m131', '灰狼', 330, 850], effect: 213 },
  { hero: ['role/r4011', '雷奥', 420, 560], foe: ['monster/m111', '红菇', 510, 560], effect: 211 },
  { hero: ['role/r1111', '绯音', 460, 380], foe: ['monster/m151', '林蛛', 550, 330], effect: 218 },
];

function fight(field: StageNode, { hero, foe, effect }: Pair, turn: number): void {
  const [look, title, x, y] = hero;
  const [foeLook, foeTitle, foeX, foeY, size] = foe;
  const left = field.add(new Figure(look, title, false));
  const right = field.add(new Figure(foeLook, foeTitle, true, size));
  left.stand(x, y);
  right.stand(foeX, foeY);
  left.act('s', foeX, foeY);
  right.act('s', x, y);
  const strike = (): void => {
    const damage = random.whole(40, 900);
    left.act('a', foeX, foeY, false);
    flash(field, `effect/e${effect}A.atlas`, foeX, foeY);
    showDamage(field, damage, foeX, foeY - 70);
    right.hurt(damage);
  };
  // The turn staggers the pairs: pair 0 starts its loop after 0 ms and pair 4 after 1200 ms, and
  // each keeps its own beat of 1500 ms.
  clock.timers.once(turn * 300, left, () => clock.timers.loop(1500, left, strike));
}

/** Walks round between some points for ever. */
function wander(
  field: StageNode,
  look: string,
  title: string,
  way: readonly (readonly [number, number])[],
): void {
  const figure = field.add(new Figure(look, title, false));
  figure.stand(...way[0]);
  const walk = (step: number): void => {
    const [x, y] = way[step % way.length];
    figure.act('r', x, y);
    // Time grows with distance, which keeps the pace even: (120, 260) to (420, 240) is about 301
    // units and takes 2.7 seconds. The step callback renews zOrder on the way, since y changes
    // without a call to stand.
    const ms = Math.hypot(x - figure.x, y - figure.y) * 9;
    tween(figure, { x, y }, { ms, step: () => (figure.zOrder = figure.y), done: () => walk(step + 1) });
  };
  walk(1);
}

/** A tile map with heroes, monsters and effects. */
export const field: Section = {
  name: '战场',
  build(page) {
    const map = new TileMap();
    page.add(map.sprite);
    page.clips = true;
    map.setViewSize(page.width, page.height);
    map.load('map/100.json', (loaded) => {
      const root = map.object('obj', 'root');
      if (!loaded || !root) return;
      map.moveViewPort(100, 900);
      const ground = map.container(root);
      const shown = ground.add(new StageNode());
      // Raising the node by FEET makes the listed coordinates say where feet stand: y 500 puts a
      // figure's middle at 1350 and its feet at 1400, which is 900 + 500.
      shown.moveTo(100, 900 - FEET);
      for (const [turn, pair] of PAIRS.entries()) fight(shown, pair, turn);
      wander(shown, 'role/r2111', '文森', [
        [120, 260],
        [420, 240],
        [560, 720],
        [300, 960],
        [80, 700],
      ]);
    });
  },
};
