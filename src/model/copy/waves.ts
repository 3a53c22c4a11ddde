import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { cmdID, prop_CopyEntity } from '../../defs/models/copyEntity';
import type { Row } from '../../defs/tables/access';
import { t_copy_randMonsters } from '../../defs/tables/columns';
import type { Loot } from '../../rules/battle';
import type { CopyEntity } from './CopyEntity';

/** Items by the key under which the server knows a loot. */
type LootMap = Record<string, Loot[1]>;

/** The loot of a stage: what waits for its monsters, and what the present ones carry. */
export interface StageLoot {
  copyId: number;
  unUseLootDic: LootMap;
  useLootDic: LootMap;
  unUseBossLootDic: LootMap;
  useBossLootDic: LootMap;
}

/** A wave for the field battle: the stage with its monsters, and a loot for each of them. */
export interface Wave {
  info: Row<'t_copy'> | null;
  loots: Loot[];
}

type WaveAnswer = readonly [
  loots?: LootMap,
  monsters?: readonly number[],
  waveLoot?: number,
  bossLoot?: number,
];

/** The loots of each stage. Those of bosses have the same maps, though no flow of the client fills them. */
export class StageLoots {
  getCopyLootDic(this: CopyEntity, copyId: number): StageLoot {
    const key = prop_CopyEntity.copyLootDic;
    const stages = this.get<Record<string, StageLoot>>(key) ?? {};
    let stage = stages[copyId];
    if (!stage) {
      stage = { copyId, unUseLootDic: {}, useLootDic: {}, unUseBossLootDic: {}, useBossLootDic: {} };
      this.setOne(key, { ...stages, [copyId]: stage });
    }
    return stage;
  }

  getUnUseLootDic(this: CopyEntity, copyId: number, isBoss = false): LootMap {
    return this.getCopyLootDic(copyId)[isBoss ? 'unUseBossLootDic' : 'unUseLootDic'];
  }
  getUseLootDic(this: CopyEntity, copyId: number, isBoss = false): LootMap {
    return this.getCopyLootDic(copyId)[isBoss ? 'useBossLootDic' : 'useLootDic'];
  }
  setUnUseCopyLootByUid(
    this: CopyEntity,
    copyId: number,
    isBoss: boolean,
    uid: string,
    items: Loot[1],
  ): void {
    this.getUnUseLootDic(copyId, isBoss)[uid] = items;
  }

  /** Hands out all that waits. What was handed out before is forgotten. */
  getAllUnUseCopyLoot(this: CopyEntity, copyId: number, isBoss = false): Loot[] {
    const stage = this.getCopyLootDic(copyId);
    const waiting = this.getUnUseLootDic(copyId, isBoss);
    Object.assign(
      stage,
      isBoss ? { useBossLootDic: waiting, unUseBossLootDic: {} } : { useLootDic: waiting, unUseLootDic: {} },
    );
    return Object.entries(waiting);
  }
}

/** The waves of the endless field battle. */
export const waves = {
  commands: {
    [cmdID.getAndInitNextLoot]: (copies: CopyEntity) =>
      copies.ask(cmdID.getAndInitNextLoot, 'a_fight_getAndInitNextLoot', {
        copyId: copies.getNormalCurCopyId(),
      }),

    [cmdID.pickLoot]: (copies: CopyEntity, uidArr: readonly string[]) =>
      copies.ask(cmdID.pickLoot, 'a_fight_pickLoot', { copyId: copies.getNormalCurCopyId(), uidArr }),
  },

  answers: {
    [cmdID.getAndInitNextLoot]: (copies: CopyEntity, answer: WaveAnswer | undefined): Wave => {
      const [loots = {}, monsters = [], waveLoot = 0, bossLoot = 0] = answer ?? [];
      const copyId = copies.getNormalCurCopyId() ?? 0;
      for (const [uid, items] of Object.entries(loots))
        copies.setUnUseCopyLootByUid(copyId, false, uid, items);
      const info = copies.getNormalCurCopy();
      // Writes the wave's monsters into the stage's record, where later readers look for them.
      if (info) (info as { [t_copy_randMonsters]?: readonly number[] })[t_copy_randMonsters] = monsters;
      const isNew = waveLoot !== copies.curCopyLoot0 || monsters[0] !== copies.curCopyRandMonsters[0];
      copies.curCopyRandMonsters = monsters;
      if (isNew) {
        copies.curCopyLoot0 = waveLoot;
        copies.curCopyBossLoot = bossLoot;
        copies.publish('cp_copyProfit');
      }
      return { info, loots: copies.getAllUnUseCopyLoot(copyId) };
    },

    [cmdID.pickLoot]: () => Game.getEntity('pointEntity').askAgain(),
  },
} satisfies Feature<'copyEntity'>;
