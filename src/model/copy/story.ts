import type { PlainRecord } from '../../core/base/values';
import { platform } from '../../core/bridge/platform';
import { getEntityInfo } from '../../core/model/commands';
import type { Feature, Later } from '../../core/model/Feature';
import { BattleType, PveBattleType } from '../../defs/enums/battle';
import { cmdID } from '../../defs/models/copyEntity';
import { CopyEntity as event } from '../../defs/screens/statics';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_copyLoot, cfg_t_monster, t_copyLoot_showItems } from '../../defs/tables/columns';
import { get_t_copy_bossID } from '../../defs/util/rowReaders';
import { battle } from '../../rules/battle';
import type { ItemData } from '../../rules/item/ItemData';
import { getBossFightResultItems } from '../../rules/item/lootLists';
import type { CopyEntity } from './CopyEntity';
import { player } from '../player';

/** Players who come this far are counted as active. */
const ACTIVE_STAGE = 41;
/** Stages on which somebody asks for help, and the one where she shows herself. */
const HELP = { from: [100_002, 100_004], shown: 100_004 };

export interface StageRecord {
  allPass: boolean;
  winProgress: [streak: number, needed: number];
  curCopyId: number | undefined;
  t_copy: Row<'t_copy'> | null;
  /** What the boss may drop. */
  copyLootArr: ItemData[];
  t_monster: Row<'t_monster'> | null;
}

function stageRecord(copies: CopyEntity): StageRecord {
  const copy = copies.getNormalCurCopy();
  const loot = copies.curCopyBossLoot && getItemById(cfg_t_copyLoot, copies.curCopyBossLoot);
  return {
    allPass: copies.isNormalCopyAllPass(),
    winProgress: copies.getWinningStreak(),
    curCopyId: copies.getNormalCurCopyId(),
    t_copy: copy,
    copyLootArr: loot ? getBossFightResultItems(loot[t_copyLoot_showItems]) : [],
    t_monster: copy && getItemById(cfg_t_monster, get_t_copy_bossID(copy)),
  };
}

/** Starts the boss fight when the player has switched on automatic fighting. */
function fightBossIfWished({ allPass, winProgress: [streak, needed], curCopyId }: StageRecord): void {
  if (allPass || streak < needed || !battle.running.isNormalBattle || !player().isAutoFight()) return;
  battle.startBattle(BattleType.pve, PveBattleType.normal, { copyId: curCopyId, manyNum: 1 });
}

/** The way through the stages of the main story. */
export const story = {
  commands: {
    [cmdID.updateWinningStreak]: (copies: CopyEntity, { isFull }: { isFull?: number }) => {
      const [streak, needed] = copies.getWinningStreak();
      if (streak >= needed) {
        // Another fight may have come between the last wave and the boss; automatic fighting goes on.
        if (player().isAutoFight()) getEntityInfo('copyEntity', 'cp_normal_process');
        return;
      }
      const copyId = copies.getNormalCurCopyId();
      copies.ask(cmdID.updateWinningStreak, 'a_copy_updateWinningStreak', { copyId, isFull });
    },
  },

  answers: {
    [cmdID.updateWinningStreak]: (copies: CopyEntity, record: PlainRecord) => {
      copies.updateCopyProgress(record);
      copies.emit(event.evt_winningStreak);
    },
  },

  values: {
    cp_normal_process: (copies: CopyEntity): Later<StageRecord> => {
      const record = stageRecord(copies);
      if (copies.getNormalCurCopyPass() === ACTIVE_STAGE) platform.report('af_active_player', {});
      copies.tell('cp_normal_process', record);
      fightBossIfWished(record);
    },

    cp_normal_alice: (copies: CopyEntity) => {
      const copyId = copies.getNormalCurCopyId() ?? 0;
      // Whoever has gone on before the lesson about her was over is still led to her.
      const isMissed = copyId > HELP.shown && player().isBeforeLastForceGuide();
      return { isShow: HELP.from.includes(copyId) || isMissed, showAlice: copyId === HELP.shown || isMissed };
    },
  },
} satisfies Feature<'copyEntity'>;
