/*
 * Gives one speaker two lines of speech on a plain map and follows both bubbles while he moves and
 * then falls. Time moves only when a test advances the clock, and the bubbles are read back from
 * the children of the map root.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Action } from '../../defs/enums/world';
import { clock } from '../../platform/clock/Clock';
import { useTables } from '../../rules/testing/useTables';
import { WordBubble } from '../../widgets/banner/WordBubble';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { battlefield } from '../world/battlefield';
import { part } from '../world/part';
import { CAnimRender } from '../world/render/CAnimRender';
import type { RoleSprite } from '../world/render/RoleSprite';
import { PlainMap } from '../world/testing/PlainMap';
import { World } from '../world/World';
import { addWordAnime } from './speech';

const world = World.create();
let map: PlainMap;

beforeEach(() => {
  useLayouts();
  useTables({});
  world.clearMap(false);
  battlefield.map = map = new PlainMap();
});

test('words go along with who is drawn elsewhere, and leave with him when he falls, unless something waits for them', () => {
  const speaker = world.createEntity(
    part(CAnimRender, { prefix: '', id: 1, action: Action.idle, noPlay: true, parent: map, x: 300, y: 600 }),
  );
  const heard = vi.fn();
  addWordAnime('快跑！', speaker);
  addWordAnime('等等我！', speaker, { labelShowTime: 1000 }, heard);
  // Neither line has a delayTime, so both are said 200 ms after the call, and 250 ms puts both
  // bubbles on the map.
  clock.advance(250);
  const bubbles = map.root.children.filter((node) => node instanceof WordBubble);
  const before = bubbles.map(({ x, y }) => [x, y]);
  (speaker.transform as RoleSprite).moveAside(40, -60, 100);
  speaker.transform!.moveTo(310, 590);
  clock.step(16);
  // Both shifts add up: 40 aside and 10 walked give 50, and -60 and -10 give -70.
  expect(bubbles.map(({ x, y }) => [x, y])).toEqual(before.map(([x, y]) => [x + 50, y - 70]));
  speaker.actived = false;
  clock.advance(300);
  expect(bubbles.filter(({ destroyed }) => !destroyed).map(({ m_txt_Word: words }) => words.text)).toEqual([
    '等等我！',
  ]);
  clock.advance(1700);
  expect(heard).not.toHaveBeenCalled();
  clock.advance(400);
  expect(heard).toHaveBeenCalledOnce();
});
