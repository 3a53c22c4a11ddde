/*
 * Searches the game's texts and the activity plans for words that the glossary replaces by others.
 */
import { expect, test } from 'vitest';
import { plans } from '../activities/calendar';
import { languageTable } from '.';
import { own } from './own';
import { wordsOf } from './text';

/** The last column of the glossary's list of words. */
const OTHER_WORDS =
  /首领|弓手(?<!骷髅弓手)|玩家等级|团队|队伍评级|战队|公会(?<!佣兵公会)|主线|探险塔|试炼塔|冒险宝库|野外切磋|秘宝(?!藏)|女神券|深渊门票|魔晶|晶石(?<!紫晶石)|宠物召唤|召唤宠物|魔王武装|商城|咖啡馆|信箱|魔防|强化石/;

test('every thing goes by its one word', () => {
  // Cutting the JSON at its quotes yields the strings inside, along with keys and punctuation.
  const activities = JSON.stringify(plans).split('"');
  // `own` is added by hand because `languageTable` does not include it.
  const all = [...Object.values({ ...languageTable(), ...wordsOf(own) }), ...activities];
  // Comparing the matches with an empty list makes a failure print the offending texts.
  expect(all.filter((text) => OTHER_WORDS.test(text))).toEqual([]);
});
