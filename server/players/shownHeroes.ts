import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { wornArtifactOf } from '../../src/rules/partner';
import { rowOf } from '../../content/data';
import type { Player } from './Player';
import type { HeroRecord, PlayerState, UserRecord } from './records';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const show = dsConsts.ShowHeroData;

const WORN = 3;

/** The companion in the third place, and what dresses the hero in the fourth; 0 for his usual clothes. */
function looksOf(player: UserRecord, record: HeroRecord): readonly number[] {
  const [wing, wingLevel] = record[hero.wingArr];
  const fairy = player[user.elfWakingAppear] || (wingLevel > 0 && rowOf('t_wing', wing)?.displayID) || 0;
  const artifact = wornArtifactOf(player[user.heroData][record[hero.tempId]]) ?? 0;
  return [0, 0, Number(fairy), artifact];
}

/** The player behind the heroes, by the places of the protocol. */
function playerBehind({ user: player }: PlayerState): unknown[] {
  return [
    player[user.lvl],
    player[user.angelDemonId],
    player[user.nickName],
    0,
    0,
    player[user.rebirthLvl],
    player[user.medalTitle],
    player[user.propertyData],
    player[user.cup],
    player[user.achieveLvl],
    player[user.noble],
    player[user.iconId],
    player[user.buff],
    player[user.magicLvl],
  ];
}

/** What others may see of a player's heroes, and what they fight against. */
export function shownHeroes({ state }: Player): Readonly<Record<number, unknown>> {
  const worn = Object.entries(state.user[user.equipBag]).filter(([, piece]) => piece[WORN]);
  return {
    [show.heroList]: state.heroes,
    [show.otherDataList]: state.heroes.map((record) => looksOf(state.user, record)),
    [show.fightData]: playerBehind(state),
    [show.equipBag]: Object.fromEntries(worn),
  };
}
