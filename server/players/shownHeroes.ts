import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { wornArtifactOf } from '../../src/rules/partner';
import { rowOf } from '../../content/data';
import { costumeOf } from './costumes';
import { isNeighbour } from './neighbours';
import type { Player } from './Player';
import type { HeroRecord, PlayerState } from './records';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const show = dsConsts.ShowHeroData;

const WORN = 3;

/** The companion in the third place, and what dresses the hero in the fourth; 0 for his usual clothes. */
export const dressed = (clothes = 0, fairy = 0): readonly number[] => [0, 0, fairy, clothes];

function looksOf(owner: Player, record: HeroRecord): readonly number[] {
  const { user: player } = owner;
  const [wing, wingLevel] = record[hero.wingArr];
  const fairy = (wingLevel > 0 && rowOf('t_wing', wing)?.displayID) || 0;
  const job = record[hero.tempId];
  const clothes = isNeighbour(owner) ? costumeOf(player, job) : wornArtifactOf(player[user.heroData][job]);
  return dressed(clothes, Number(fairy));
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
export function shownHeroes(player: Player): Readonly<Record<number, unknown>> {
  const { state } = player;
  const worn = Object.entries(state.user[user.equipBag]).filter(([, piece]) => piece[WORN]);
  return {
    [show.heroList]: state.heroes,
    [show.otherDataList]: state.heroes.map((record) => looksOf(player, record)),
    [show.fightData]: playerBehind(state),
    [show.equipBag]: Object.fromEntries(worn),
  };
}
