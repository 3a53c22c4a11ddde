/*
 * Runs one page through a series of takes, inside and outside renewals, and checks which setters
 * run and which details are asked for. The steps build on each other: they share `values` and the
 * `items` array, which grows in place, so their order matters. `heard` is read after each step and
 * tells only what that step caused.
 */
import { expect, test } from 'vitest';
import { inRenewal, renewing } from '../base/renewal';
import { cmdDispather } from '../model/CmdDispatcher';
import type { CmdImpl } from '../model/CmdImpl';
import { getEntityInfo } from '../model/commands';
import { LastValues } from './LastValues';
import { Scene } from './Scene';
import { View } from './View';

const askDetail = (itemId: number): void => getEntityInfo('bagEntity', 'cp_itemComp', { itemId });

test('a renewal takes from a screen only what is new, and asks for the details that the player sees', () => {
  const asked: unknown[] = [];
  cmdDispather.on('cmd_get_entity_info', ({ params }: CmdImpl) => asked.push((params as unknown[])[2]));
  const taken: string[] = [];
  const page = new (class extends View {
    set list(items: number[]) {
      taken.push(`list ${items.join()}`);
      askDetail(items[0]);
    }
    set title(_title: object | undefined) {
      taken.push('title');
    }
    set cp_shopDataByType({ shopType }: { shopType: number }) {
      taken.push(`shop ${shopType}`);
    }
    set dots(dots: boolean[]) {
      taken.push(`dots ${dots.join()}`);
    }
  })();
  Scene.viewList.push(page);
  const values = new LastValues(page);
  const items = [1, 2];
  const takeAll = (): void => {
    values.take('list', items);
    values.take('dots', [true]);
  };
  const heard = (): unknown[] => {
    // Questions go through the dispatcher's queue, so it is drained before the lists are read and
    // emptied.
    while (cmdDispather.length > 0) cmdDispather.update();
    return [...taken.splice(0), ...asked.splice(0)];
  };

  takeAll();
  expect(heard()).toEqual(['list 1,2', 'dots true', { itemId: 1 }]);
  // Item 2 is now the detail in view, so the renewal must ask for it again and not for item 1,
  // which the list's setter asked for.
  askDetail(2);
  heard();
  renewing(takeAll);
  expect(heard()).toEqual([{ itemId: 2 }]);

  // Models change their values in place. A list that is filled anew has lost its dots.
  items.push(3);
  // The longer list puts this renewal's number in `changedIn`; the dots, though still `[true]`,
  // then fail `renewal > changedIn` and are set again.
  renewing(takeAll);
  expect(heard()).toEqual(['list 1,2,3', 'dots true', { itemId: 1 }]);
  // Not even a push in between keeps them from it.
  items.push(4);
  renewing(() => {
    values.take('list', items);
    inRenewal(0, () => values.take('title', {}));
    values.take('dots', [true]);
  });
  expect(heard()).toEqual(['list 1,2,3,4', 'title', 'dots true', { itemId: 1 }]);
  // Outside a renewal equal values are set too: two setters and one question make three.
  takeAll();
  expect(heard()).toHaveLength(3);

  // The first value is new even if it is none, and so is what cannot be compared.
  const first = new LastValues(page);
  const endless: { self?: object } = {};
  endless.self = endless;
  for (const title of [undefined, endless, endless]) renewing(() => first.take('title', title));
  expect(heard()).toEqual(['title', 'title', 'title']);

  // One shop says nothing about another.
  for (const shopType of [1, 2]) values.take('cp_shopDataByType', { shopType });
  expect(heard()).toEqual(['shop 1', 'shop 2']);
  // Each shop's value is kept under its own name, so shop 2 has not replaced shop 1 and both count
  // as repeats.
  for (const shopType of [1, 2]) renewing(() => values.take('cp_shopDataByType', { shopType }));
  expect(heard()).toEqual([]);
  Scene.viewList.length = 0;
  cmdDispather.off();
});
