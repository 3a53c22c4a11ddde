/*
 * Has a master spend magic points until none suffice, and checks that a reset costs diamonds once
 * and returns every point.
 */
import { expect, test } from 'vitest';
import { parameters } from '../../../content/data';
import { magicBookTypeKey as book } from '../../../src/defs/enums/heroes';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game, id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { MASTER } from '../../players/guests';
import { Playground } from '../../testing/Playground';

const { id, combat } = dsConsts.HeroEntity;

test('points run out, and a reset that is paid once gives them all back', () => {
  const guest = new Playground(Date.UTC(2027, 0, 4)).join(MASTER);
  const { player } = guest;
  const hero = () => player.state.heroes[0];
  const heroId = hero()[id];
  const reset = () => guest.ask('a_hero_resetMagicPoint', { heroId });
  // The loop has no exit of its own: it turns pages until the server's refusal is thrown.
  const studyOn = (): void => {
    for (;;) guest.ask('a_hero_addMagicPoint', { heroId, bookType: book.power });
  };
  player.user[dsConsts.UserEntity.magicLvl] = 3;
  const diamonds = player.count(item.diamond);
  // The master joins with books already read, so this reset succeeds; the next finds no used
  // points and must cost nothing.
  reset();
  expect(reset).toThrow(`refused with ${code.conditionMiss}`);
  expect(diamonds - player.count(item.diamond)).toBe(parameters[id_c_game.resetMagicbookCost]![1]);
  const unread = hero()[combat];
  expect(studyOn).toThrow(`refused with ${code.magicPointUnenough}`);
  const learned = hero()[combat];
  expect(learned).toBeGreaterThan(unread);
  reset();
  expect(studyOn).toThrow(`refused with ${code.magicPointUnenough}`);
  // The same points spent in the same order lead to the same combat value.
  expect(hero()[combat]).toBe(learned);
});
