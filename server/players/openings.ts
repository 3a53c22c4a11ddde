import { rowOf } from '../../content/data';
import { openRequireTypeKey as need } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../src/defs/tables/cells';
import { id_c_open } from '../../src/defs/tables/rowIds';
import { refuse } from '../services/refuse';
import type { Player } from './Player';
import type { HeroRecord } from './records';
import { stageOf } from './story';

const user = dsConsts.UserEntity;

const hero = dsConsts.HeroEntity;

export const highestRuneStage = ({ state }: Player): number =>
  Math.max(...state.heroes.map((record) => record[hero.realmLvl]));

const energyOf = (record: HeroRecord): number =>
  Object.values(record[hero.magicKingData])
    .flatMap(([, , affixes]) => affixes)
    .reduce((sum, id) => sum + (rowOf('t_affix', id)?.energy ?? 0), 0);

/** How far the player is in what an opening can ask for; stages have to be passed. */
const REACHED: Readonly<Record<number, ((player: Player) => number) | undefined>> = {
  [need.lvl]: ({ user: record }) => record[user.lvl],
  [need.magicLvl]: ({ user: record }) => record[user.magicLvl],
  [need.rebirthLvl]: ({ user: record }) => record[user.rebirthLvl],
  [need.runeLvl]: highestRuneStage,
  [need.magicKingPoint]: ({ state }) => Math.max(...state.heroes.map(energyOf)),
  [need.passCopy]: (player) => stageOf(player).copyId - 1,
};

/** Whether the player meets all conditions of a list. */
export const meets = (player: Player, conditions: Pairs = []): boolean =>
  conditions.every(([kind, value]) => (REACHED[kind]?.(player) ?? 0) >= value);

export const isOpen = (player: Player, opening: keyof typeof id_c_open): boolean =>
  meets(player, rowOf('c_open', id_c_open[opening])?.openRequired);

/** Refuses what the player has not unlocked yet. */
export function mustBeOpen(player: Player, opening: keyof typeof id_c_open): void {
  if (!isOpen(player, opening)) refuse('noOpenNow');
}
