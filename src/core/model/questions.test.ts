/*
 * Notes questions for one page in front, then checks that upToDate swaps an old question for the
 * latest of its kind.
 */
import { expect, test } from 'vitest';
import { type Asked, GET_INFO, note, questions, upToDate } from './questions';

test('the latest question of a kind takes the place of the one before it', () => {
  const page = {};
  questions.front = () => page;
  const ask = (id: string, params: unknown): Asked => {
    const question = { id, params, target: undefined };
    note(question);
    return question;
  };
  const detail = ask(GET_INFO, ['bagEntity', 'cp_itemComp', { itemId: 1 }]);
  const list = ask(GET_INFO, ['bagEntity', 'cp_bagList']);
  const loots = ask('cmd_fight_pickLoot', ['1', '2']);
  const later = [
    ask(GET_INFO, ['bagEntity', 'cp_itemComp', { itemId: 2 }]),
    ask('cmd_fight_pickLoot', ['3', '4']),
  ];
  // The argument is no part of the kind, so itemId 2 replaces itemId 1; the list has no successor
  // and stays.
  expect(upToDate(page, [detail, list, loots])).toEqual([later[0], list, later[1]]);
});
