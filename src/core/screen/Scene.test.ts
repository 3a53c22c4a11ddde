import { beforeEach, expect, test } from 'vitest';
import { scenes } from '../../platform/screen/scenes';
import { isRenewal } from '../base/renewal';
import { Game } from '../app/Game';
import { Scene } from './Scene';
import { View } from './View';

let asked: string[];

class Page extends View {
  override onRefresh(): void {
    asked.push(`${this.url}${isRenewal() ? '' : ', as if tapped for'}`);
  }
}

beforeEach(() => {
  asked = [];
  Game.instance = { checkOpen: () => undefined, emit: () => false } as never;
  Scene.viewList.length = 0;
  for (const url of ['hud', 'battle', 'shop', 'ware', 'price'])
    Scene.viewList.push(scenes.add(Object.assign(new Page(), { url })));
});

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
