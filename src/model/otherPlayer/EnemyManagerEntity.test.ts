/*
 * Pushes an answer about another player into the model and checks what the published values and
 * the getters make of it. Each test begins with meet, since the heroes and their equipment come
 * from that one answer, and then publishes a value or calls a getter.
 */
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { doCmd } from '../../core/model/commands';
import { cmdID, prop_EnemyManagerEntity as key } from '../../defs/models/enemyManagerEntity';
import { useTables } from '../../rules/testing/useTables';
import type { EnemyManagerEntity } from './EnemyManagerEntity';
import { type ModelGame, useGame } from '../testing/useGame';

const SWORD = 12;

let game: ModelGame;
let enemies: EnemyManagerEntity;

beforeEach(() => {
  useTables({
    c_game: { 134: [950, '5001:1,5002:1'] },
    t_hero: { 1: { job: 1, skillIds: [11, 12, 13] }, 2: { job: 2, skillIds: [] } },
    t_item: { 701: { itemLvl: 6 }, 702: { itemLvl: 6 }, 5001: {}, 5002: {} },
  });
  game = useGame();
  enemies = Game.getEntity('enemyManagerEntity');
});

const meet = (...heroes: object[]): void =>
  game.push(cmdID.getShowHeroData, { 1: heroes, 2: [], 3: [30, 0, 'Mo'], 4: { 1: [701], 2: [702] } });

test('heroes stand by their ids, the other places are closed', () => {
  meet({ 1: 12, 3: 1 }, { 1: 9, 3: 2 });
  enemies.publish('cp_heroList');
  const { heroList } = enemies.get<{ heroList: { state: number }[] }>(key.cp_heroList)!;
  // The heroes came as 12 and 9 and stand sorted. The list has four places, so two heroes leave
  // two with the locked state, 2.
  expect([enemies.heroList.map(({ id }) => id), heroList.map(({ state }) => state)]).toEqual([
    [9, 12],
    [0, 0, 2, 2],
  ]);
});

test('of a hero who is not there nothing is told', () => {
  meet({ 1: 9, 3: 1 });
  // One hero fills index 0, so index 1 points at an empty place.
  doCmd(cmdID.heroChange, { index: 1 });
  enemies.publish('cp_roleHeroInfo');
  expect(enemies.get(key.cp_roleHeroInfo)).toBeUndefined();
});

test('skills stand by their levels', () => {
  meet({ 1: 9, 3: 1, 12: [3, 250, 1] });
  enemies.publish('cp_heroSkill');
  const { skList } = enemies.get<{ skList: { skillLv: number }[] }>(key.cp_heroSkill)!;
  // The order is by number: sorted as text, 3 would come before 250.
  expect(skList.map(({ skillLv }) => skillLv)).toEqual([250, 3, 1]);
});

test.each([
  [{ [SWORD]: 1, [SWORD + 1]: 2 }, 5, true],
  [{ [SWORD]: 1, [SWORD + 1]: 2 }, 6, false],
  [{ [SWORD]: 1 }, 0, false],
  [{}, 0, false],
])('pieces of the abyss %o above resonance %i call for the next one: %s', (worn, resonance, calls) => {
  meet({ 1: 9, 3: 1, 11: worn, 35: { 2: resonance } });
  const { eqList, activeResonate } = enemies.getAbyssEquipList();
  // There are six places however few pieces are worn. Two pieces of item level 6 call at resonance
  // 5 but not at 6, and a single piece does not call even at 0.
  expect([eqList.length, activeResonate]).toEqual([6, calls]);
});
