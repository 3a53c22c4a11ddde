/*
 * Looks at the neighbours of server 1 as other players see them. The first test traces the clothes
 * of their heroes back to rows of the hero table and compares jobs and portraits; the second puts
 * the neighbours in order of combat power and looks for equal portraits close together.
 */
import { expect, test } from 'vitest';
import { rowOf, rowsOf } from '../../content/data';
import { heroJobKey } from '../../src/defs/enums/heroes';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { serverTime } from '../services/serverDay';
import { Playground } from '../testing/Playground';
import { isNeighbour, neighbours } from './neighbours';
import { shownHeroes } from './shownHeroes';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { otherDataList } = dsConsts.ShowHeroData;
const CLOTHES = 3;

test('neighbours wear what others of their jobs wear, their first heroes as on their portraits', async () => {
  const ground = new Playground(serverTime('2027-01-05T10:00'));
  const usual = Object.values(heroJobKey).map((job) => rowOf('t_hero', job)!.displayID);
  for (const player of neighbours(ground.game.world.players, 1, ground.now).filter(isNeighbour)) {
    const looks = shownHeroes(player)[otherDataList] as number[][];
    // The comma ends the number, so that clothes 12 do not match a row that begins with 123.
    const worn = looks.map((look) =>
      rowsOf('t_hero').find((row) => row.displayID!.startsWith(`${look[CLOTHES]},`))!,
    );
    // A hero's template is compared with a job here, since the starting heroes have the ids of
    // their jobs.
    expect(worn.map(({ job }) => job)).toEqual(player.state.heroes.map((record) => record[hero.tempId]));
    expect(worn.filter(({ displayID }) => usual.includes(displayID))).toEqual([]);
    expect(worn[0].id).toBe(player.user[user.iconId]);
  }
  await ground.close();
});

test('rivals of like strength have different portraits', async () => {
  const ground = new Playground(serverTime('2027-01-05T10:00'));
  const portraits = neighbours(ground.game.world.players, 1, ground.now)
    .filter(isNeighbour)
    .sort((a, b) => b.user[user.combat] - a.user[user.combat])
    .map((player) => player.user[user.iconId]);
  await ground.close();
  // Each portrait is held against the next three, so the same one may return from the fourth place
  // on.
  const alike = portraits.filter((portrait, i) => portraits.slice(i + 1, i + 4).includes(portrait));
  expect(alike).toEqual([]);
});
