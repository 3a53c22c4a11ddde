/*
 * Checks the stack of full screens: which page asks anew when those above it go, what is drawn
 * while a page opens, and which of two pages opened together stays in view. The list is static, so
 * it is refilled before each test. The tests of opening move the clock by hand, since a page
 * arrives some steps after it was asked for.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { drawing } from '../../platform/draw/drawing';
import { files } from '../../platform/files/Files';
import { classes } from '../../platform/layout/ClassRegistry';
import { scenes } from '../../platform/screen/scenes';
import { stage } from '../../platform/stage/Stage';
import { MemoryFiles, settle } from '../../platform/testing/MemoryFiles';
import { isRenewal } from '../base/renewal';
import { Game } from '../app/Game';
import { Scene } from './Scene';
import { View } from './View';

let asked: string[];

class Page extends View {
  override onRefresh(): void {
    // A refresh outside `renewing` adds the suffix, and the comparison with the plain addresses
    // fails.
    asked.push(`${this.url}${isRenewal() ? '' : ', as if tapped for'}`);
  }
}

beforeEach(() => {
  asked = [];
  Game.instance = { checkOpen: () => undefined, emit: () => false, showWaiting: () => {} } as never;
  Scene.viewList.length = 0;
  // The first two stand for the top views, so three pages lie above them with `price` on top.
  for (const url of ['hud', 'battle', 'shop', 'ware', 'price'])
    Scene.viewList.push(scenes.add(Object.assign(new Page(), { url })));
});

// Returning to `shop` closes `price` and `ware`, yet `ware` does not ask on the way, because the
// renewal comes once, after the closing.
test.each([
  ['back', () => Scene.backView(), ['ware']],
  ['closed with what lies above it', () => Scene.closeView('ware'), ['shop']],
  ['opened anew', () => Scene.loadView('shop'), ['shop']],
  ['opened while it is on top', () => Scene.loadView('price'), []],
  ['to the field', () => Scene.closeView('shop'), []],
])('the page that comes back asks anew, and no other: %s', (_way, go, pages) => {
  go();
  expect(asked).toEqual(pages);
});

classes.add('runtime.Bag', Page);
files.source = new MemoryFiles({ 'bag.webp': '' });
files.put('bag.json', { type: 'View', props: { runtime: 'runtime.Bag' }, loadList: ['bag.webp'] });
const render = vi.fn();
drawing.attach({ create: () => ({ update: vi.fn(), destroy: vi.fn() }), show: vi.fn(), render }, stage);
clock.onDraw(() => drawing.endFrame());

// The order of the rows matters: the first loads `bag.webp`, and the second finds it in memory.
test.each([
  { pictures: 'missing', drawings: ['price', 'the sign', 'bag'] },
  { pictures: 'there', drawings: ['price', 'bag', 'bag'] },
])('a page whose pictures are $pictures opens: $drawings', async ({ drawings }) => {
  let waits = false;
  Game.instance.showWaiting = (show) => (waits = show);
  const drawn: string[] = [];
  render.mockImplementation(() => drawn.push(waits ? 'the sign' : Scene.curView!.url));
  clock.step(1);
  clock.post(() => Scene.loadView('bag'));
  clock.advance(2, 1);
  await settle(1);
  expect(drawn).toEqual(drawings);
});

test('of two pages that are asked for at once only the later shows', () => {
  clock.post(() => ['bag', 'bag'].forEach((url) => Scene.loadView(url)));
  clock.advance(2, 1);
  // Both stay in the list, but the earlier one is detached and so has no parent.
  expect(Scene.viewList.slice(-2).map(({ parent }) => parent)).toEqual([null, scenes]);
});
