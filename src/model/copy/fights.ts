import type { PlainRecord } from '../../core/base/values';
import { Game } from '../../core/app/Game';
import { platform } from '../../core/bridge/platform';
import { type Feature, told } from '../../core/model/Feature';
import { Sound } from '../../defs/consts/sounds';
import { cmdID } from '../../defs/models/copyEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { CopyEntity as event } from '../../defs/screens/statics';
import type { Row } from '../../defs/tables/access';
import type { NamedRow } from '../../defs/tables/namedRows';
import type { Loot } from '../../rules/battle';
import { change_t_monster } from '../../rules/monsters';
import type { CopyEntity } from './CopyEntity';
import { refuseEntry } from './entering';

const FIRST_BOSS = 100_001;

const result = dsConsts.ExCopyProgress;

export interface CopyStart {
  copyId: number;
  manyNum?: number;
}

/** The answer with which a fight starts. */
export interface CopyOpening {
  copyId: number;
  /** One entry, which the boss carries, or none. */
  lootArr: Loot[];
  /** The boss as the server has made him. */
  bossCfg: Row<'t_monster'> | undefined;
}

/** Under the numbers of the protocol: whether the fight was won, and its stars. */
export type FightData = Readonly<Record<number, unknown>>;

/** Fights in copies, which the client decides between a start and an end. */
export const fights = {
  values: { cp_copy_change: told<object>() },

  commands: {
    [cmdID.start]: (copies: CopyEntity, { copyId, manyNum = 1 }: CopyStart): void => {
      if (copyId === FIRST_BOSS) {
        Game.instance.playSound(Sound.sound_22);
        platform.report('firstboss');
      }
      const errorId = refuseEntry(copies, copyId, manyNum);
      if (errorId !== undefined) return copies.notifyCmd(cmdID.start, { errorId });
      // What does not go out begins nothing, and the end of the last fight may still have to be told.
      if (!copies.tryAsk(cmdID.start, 'a_copy_start', { copyId, manyNum })) return;
      copies.enteredCopy = copyId;
      copies.owesEnd = true;
    },

    [cmdID.end]: (copies: CopyEntity, { isWin, fightData }: { isWin: boolean; fightData: FightData }) => {
      const { enteredCopy: copyId } = copies;
      copies.ask(cmdID.end, 'a_copy_end', { copyId, fightData, isWin });
      copies.emit(event.evt_fightEnd, [copyId, isWin]);
    },
  },

  answers: {
    [cmdID.start]: (copies: CopyEntity, answer: PlainRecord | undefined): CopyOpening => {
      const loots = Object.entries((answer?.[result.copyLoot] ?? {}) as Record<string, Loot[1]>);
      const boss = answer?.[result.bossCfg] as Partial<NamedRow<'t_monster'>> | undefined;
      return {
        copyId: copies.enteredCopy,
        lootArr: loots.slice(-1),
        bossCfg: boss && change_t_monster(boss),
      };
    },

    [cmdID.end]: (copies: CopyEntity, answer: PlainRecord = {}) => {
      // The next fight may have been asked for before this answer came.
      if (answer.errorId === undefined && !copies.client.isAwaited(cmdID.start)) copies.owesEnd = false;
      copies.updateCopyProgressEx(answer);
      copies.tell('cp_copy_change', {});
      return answer;
    },
  },
} satisfies Feature<'copyEntity'>;
