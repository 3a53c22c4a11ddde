import { rowOf } from '../../../content/data';
import { isPlainObject } from '../../../src/core/base/values';
import { copyTypeKey, type CopyType } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import { giveFinds } from '../../players/finds';
import type { Player } from '../../players/Player';
import type { CopyRecord } from '../../players/records';
import { copiesOf } from '../../players/story';
import { flag, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { dungeons } from './dungeons';
import { type Call, type Feature, keepsake } from '../Feature';
import { stageBoss } from './stageBoss';
import { towerFloor } from './tower';

const result = dsConsts.ExCopyProgress;
const { star } = dsConsts.FightData;

const MOST_STARS = 3;
const LOOT = 1;

/** Who waits in a copy, and what a win brings. */
export interface Opening {
  boss: NamedRow<'t_monster'>;
  loot: [id: number, count: number][];
}

/** How one kind of copies is entered and won. */
export interface CopyRules {
  /** Refuses, or takes the price. */
  enter(call: Call, copyId: number, many: number): Opening;
  win(progress: CopyRecord, copyId: number, stars: number, player: Player): void;
}

const RULES: { readonly [T in CopyType]?: CopyRules } = {
  [copyTypeKey.normal]: stageBoss,
  [copyTypeKey.state]: dungeons,
  [copyTypeKey.vip7]: dungeons,
  [copyTypeKey.vip10]: dungeons,
  [copyTypeKey.vip14]: dungeons,
  [copyTypeKey.vip17]: dungeons,
  [copyTypeKey.vip19]: dungeons,
  [copyTypeKey.vip21]: dungeons,
  [copyTypeKey.paTa]: towerFloor,
};

interface Fight {
  /** 0 when there is none. */
  copyId: number;
  loot: Opening['loot'];
}

const fightOf = keepsake<Fight>('copyFight', () => ({ copyId: 0, loot: [] }));

const typeOf = (copyId: number): CopyType => rowOf('t_copy', copyId)?.type as CopyType;

/** Fights in copies are decided by the client; here they begin and end. */
export const copyFights: Feature = {
  answers: {
    a_copy_start(call, { copyId, manyNum }) {
      const id = whole(copyId);
      const rules = RULES[typeOf(id)] ?? refuse('noOpenNow');
      const { boss, loot } = rules.enter(call, id, whole(manyNum ?? 1, 1));
      Object.assign(fightOf(call.player), { copyId: id, loot: [...loot, [item.exp, boss.userExp ?? 0]] });
      return { [result.copyLoot]: { [LOOT]: loot }, [result.bossCfg]: boss };
    },

    /** The client has seen what fell, and shows it once more at the end. */
    a_copy_end({ player, quiet }, { copyId, fightData, isWin }) {
      quiet();
      const fight = fightOf(player);
      const { copyId: id, loot } = fight;
      if (id === 0 || id !== copyId) refuse('abnormalData');
      const progress = copiesOf(player, typeOf(id));
      const stars = isPlainObject(fightData) ? whole(fightData[star] ?? 0, 0, MOST_STARS) : 0;
      if (flag(isWin)) {
        giveFinds(player, loot);
        RULES[typeOf(id)]!.win(progress, id, stars, player);
      }
      Object.assign(fight, { copyId: 0, loot: [] });
      return { [result.copyProgress]: progress, [result.isWin]: flag(isWin) };
    },
  },
};
