import { rowOf } from '../../../content/data';
import { isPlainObject } from '../../../src/core/base/values';
import { copyTypeKey, type CopyType } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import { giveFinds } from '../../players/finds';
import type { Goods, Player } from '../../players/Player';
import type { CopyRecord } from '../../players/records';
import { copiesOf } from '../../players/story';
import { flag, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { type Call, type Feature, keepsake } from '../Feature';
import { abyssFight } from './abyss';
import { dungeons, readmit } from './dungeons';
import { stageBoss } from './stageBoss';
import { towerFloor } from './tower';
import { expTrial, goldTrial } from './trials';

const result = dsConsts.ExCopyProgress;
const { star } = dsConsts.FightData;

const MOST_STARS = 3;
const LOOT = 1;

/** Who waits in a copy, and what a win brings. */
export interface Opening {
  boss: NamedRow<'t_monster'>;
  loot: Goods;
  /** What `admit` has taken from the bag, if the copy has entries. */
  ticket?: Goods | undefined;
}

/** How one kind of copies is entered and won. */
export interface CopyRules {
  /** Refuses, or takes the price. */
  enter(call: Call, copyId: number, many: number): Opening;
  win(progress: CopyRecord, copyId: number, stars: number, player: Player): void;
  /** What else the end brings, won or lost, as fields of the answer. Runs before `win`. */
  end?(
    call: Call,
    outcome: { copyId: number; many: number; isWin: boolean; stars: number; loot: Goods },
  ): object;
  /** Where stars count something else than the usual three. */
  mostStars?(copyId: number): number;
  /** What is fought for is the experience, so it is shown among the loot. */
  readonly tellsExperience?: boolean;
}

const RULES: { readonly [T in CopyType]?: CopyRules } = {
  [copyTypeKey.normal]: stageBoss,
  [copyTypeKey.state]: expTrial,
  [copyTypeKey.hell]: goldTrial,
  [copyTypeKey.abyss]: abyssFight,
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
  loot: Goods;
  /** The multiple for which it was entered. */
  many?: number;
  ticket: Goods;
  /** When an entry was taken for it; 0 when it needs none. */
  at: number;
  /** The player has entered the game anew since it began. */
  wasCut: boolean;
}

const none = (): Fight => ({ copyId: 0, loot: [], ticket: [], at: 0, wasCut: false });
const fightOf = keepsake<Fight>('copyFight', none);

const typeOf = (copyId: number): CopyType => rowOf('t_copy', copyId)?.type as CopyType;

/** Fights in copies are decided by the client; here they begin and end. */
export const copyFights: Feature = {
  /** A client that has only lost its link still reports the end. One that was started anew has lost the fight. */
  entered(call, isNewClient) {
    const fight = fightOf(call.player);
    const { copyId, loot, many = 1 } = fight;
    if (copyId === 0) return;
    fight.wasCut = true;
    if (!isNewClient) return;
    call.quiet();
    RULES[typeOf(copyId)]!.end?.(call, { copyId, many, isWin: false, stars: 0, loot });
    Object.assign(fight, none());
  },

  answers: {
    a_copy_start(call, { copyId, manyNum }) {
      const id = whole(copyId);
      const rules = RULES[typeOf(id)] ?? refuse('noOpenNow');
      const many = whole(manyNum ?? 1, 1);
      const { boss, loot, ticket } = rules.enter(call, id, many);
      const experience = [item.exp, boss.userExp ?? 0] as const;
      Object.assign(fightOf(call.player), {
        copyId: id,
        many,
        loot: [...loot, experience],
        ticket: ticket ?? [],
        at: ticket ? call.now : 0,
        wasCut: false,
      });
      return {
        [result.copyLoot]: { [LOOT]: rules.tellsExperience && boss.userExp ? [...loot, experience] : loot },
        [result.bossCfg]: boss,
      };
    },

    /** The client has seen what fell, and shows it once more at the end. */
    a_copy_end(call, { copyId, fightData, isWin: won }) {
      const { player, quiet } = call;
      quiet();
      const isWin = Boolean(won);
      const fight = fightOf(player);
      const { copyId: id, loot, many = 1, ticket, at, wasCut } = fight;
      // Clients that come back cannot know what a lost link has still delivered.
      if (id === 0 || id !== copyId) return isWin ? refuse('abnormalData') : { [result.isWin]: 0 };
      const progress = copiesOf(player, typeOf(id));
      const rules = RULES[typeOf(id)]!;
      const stars = isPlainObject(fightData)
        ? whole(fightData[star] ?? 0, 0, rules.mostStars?.(id) ?? MOST_STARS)
        : 0;
      const more = rules.end?.(call, { copyId: id, many, isWin, stars, loot });
      if (isWin) {
        giveFinds(player, loot, call.now);
        rules.win(progress, id, stars, player);
      } else if (wasCut && at > 0) readmit(call, id, ticket, at);
      Object.assign(fight, none());
      return { [result.copyProgress]: progress, [result.isWin]: flag(isWin), ...more };
    },
  },
};
