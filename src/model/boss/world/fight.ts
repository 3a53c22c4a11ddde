/*
 * Looks up the table rows that the world boss screens show and tells whether the fight is open.
 * One settings row names the current boss, and the boss and monster rows are found by that id.
 */
import { Game } from '../../../core/app/Game';
import type { Feature } from '../../../core/model/Feature';
import { TimeActiveType } from '../../../defs/enums/app';
import { copyTypeKey } from '../../../defs/enums/fights';
import { getItemById, type Row } from '../../../defs/tables/access';
import {
  cfg_c_bossCSWorld,
  cfg_c_game,
  cfg_c_help,
  cfg_t_item,
  cfg_t_monster,
} from '../../../defs/tables/columns';
import { id_c_game } from '../../../defs/tables/rowIds';
import type { WorldBossEntity } from './WorldBossEntity';

const HELP = 58;
/** What the announcement promises. */
const SHOWN_ITEMS = [6001, 39, 52, 1400003, 5000];

/**
 * Read at each call, so importing this module does not need the tables to be filled yet. The
 * exclamation marks check nothing at run time.
 */
export const worldBossId = (): number => getItemById(cfg_c_game, id_c_game.newBossCfg)![3]!;
export const worldBossRow = (): Row<'c_bossCSWorld'> => getItemById(cfg_c_bossCSWorld, worldBossId())!;

export const fight = {
  values: {
    // The same id picks the boss row and the monster row, so both tables need an entry for it.
    cp_bossInfo: (_boss: WorldBossEntity) => ({
      bossCfg: worldBossRow(),
      monsterCfg: getItemById(cfg_t_monster, worldBossId())!,
      helpCfg: getItemById(cfg_c_help, HELP)!,
    }),
    cp_worldBossBill: (_boss: WorldBossEntity) => ({
      openServerDay: Game.getEntity('timeEntity').openServerDay,
      bossCfg: worldBossRow(),
      showItemCfg: SHOWN_ITEMS.map((id) => getItemById(cfg_t_item, id)),
    }),
  },
} satisfies Feature<'worldBossEntity'>;

export class Fight {
  /** Whether the player can join the fight now. */
  checkBossFight(): boolean {
    // Both checks must report open; the time is not asked when the copy is closed.
    return (
      Game.getEntity('copyEntity').checkCopyOpen(copyTypeKey.worldBoss).isOpen &&
      Game.getEntity('timeEntity').checkTimeLimitOpen(TimeActiveType.worldBoss).isOpen
    );
  }
}
