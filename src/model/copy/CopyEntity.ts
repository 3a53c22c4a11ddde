import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import { copyTypeKey, type CopyType } from '../../defs/enums/fights';
import { cmdID, prop_CopyEntity } from '../../defs/models/copyEntity';
import type { ValueName } from '../../defs/models/tables';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { CopyEntity as event } from '../../defs/screens/statics';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_copy, t_copy_monsterCount } from '../../defs/tables/columns';
import { getCopyType } from '../../defs/util/rowReaders';
import { KEPT_COPY_TYPES, STAGE_BASE } from '../../rules/copies';
import { CopyProgress } from './CopyProgress';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    copyEntity: CopyEntity;
  }
}

const USUAL_STREAK = 3;

/** The values to publish again when the progress of a kind changes. */
const SHOWN: { readonly [T in CopyType]?: readonly ValueName<'copyEntity'>[] } = {
  [copyTypeKey.normal]: ['cp_normal_process', 'cp_normal_reward', 'cp_normal_alice'],
  [copyTypeKey.abyss]: ['cp_abyssCopyList'],
  [copyTypeKey.hell]: ['cp_goldCopyList'],
  [copyTypeKey.state]: ['cp_expCopyList'],
};

/** The copies of all kinds: how far the player is, and the fights in them. */
export class CopyEntity extends FeatureModel('copyEntity', prop_CopyEntity, features) {
  static readonly evt_winningStreak = event.evt_winningStreak;
  /** With the copy and whether it was won. */
  static readonly evt_fightEnd = event.evt_fightEnd;

  private readonly progress = new Map<CopyType, CopyProgress>();
  /** The copy that was entered last. */
  enteredCopy = 0;
  /** The server has not confirmed yet that the fight there is over. */
  owesEnd = false;

  /** Of the present wave: its monsters, and the rows of its loot and of the boss's. */
  curCopyRandMonsters: readonly number[] = [1, 1, 1];
  curCopyLoot0 = 310_133;
  curCopyBossLoot = 0;

  override init(...[records = []]: readonly (readonly PlainRecord[])[]): void {
    for (const record of records) this.keep(new CopyProgress(record));
    const missing = KEPT_COPY_TYPES.filter((type) => !this.progress.has(type));
    for (const type of missing) this.keep(new CopyProgress({ [dsConsts.CopyProgressEntity.copyType]: type }));
    if (missing.length > 0) this.ask(cmdID.initData, 'a_copy_initData', { types: missing });
  }

  private keep(progress: CopyProgress): void {
    this.progress.set(progress.type, progress);
  }

  // ---- progress

  updateCopyProgress(record: PlainRecord | null | undefined): void {
    const type = record?.[dsConsts.CopyProgressEntity.copyType] as CopyType;
    const progress = this.progress.get(type);
    if (!record || !progress) return;
    progress.set(record);
    this.setCopyInfo(type);
    this.publish('cp_copyProfit');
  }
  updateCopyProgressEx(result: PlainRecord | null | undefined): void {
    this.updateCopyProgress(result?.[dsConsts.ExCopyProgress.copyProgress] as PlainRecord | undefined);
  }
  setCopyInfo(type: CopyType): void {
    for (const value of SHOWN[type] ?? []) this.publish(value);
  }

  getCopyProgress(type: CopyType): CopyProgress | undefined {
    return this.progress.get(type);
  }
  getCopyProgressById(copyId: number): CopyProgress | undefined {
    return this.progress.get(getCopyType(copyId) as CopyType);
  }

  /** A lost link may have taken along how a fight ended, or the answer with which it was to begin. */
  giveUpLostFight(): void {
    const { owesEnd } = this;
    // Told once: a server that knows of no such fight may answer with a refusal.
    this.owesEnd = false;
    if (!owesEnd || this.client.isAwaited(cmdID.end)) return;
    this.ask(cmdID.end, 'a_copy_end', { copyId: this.enteredCopy, fightData: {}, isWin: false });
  }

  // ---- the main story

  get normalCopy(): CopyProgress | undefined {
    return this.getCopyProgress(copyTypeKey.normal);
  }
  getNormalCurCopyId(): number | undefined {
    return this.normalCopy?.curCopyId;
  }
  getNormalCurCopy(): Row<'t_copy'> | null {
    return getItemById(cfg_t_copy, this.getNormalCurCopyId() ?? 0);
  }
  /** The number of the stage. */
  getNormalCurCopyPass(): number {
    return (this.getNormalCurCopyId() ?? STAGE_BASE) - STAGE_BASE;
  }
  isNormalCopyAllPass(): boolean {
    return this.normalCopy?.isPassAll ?? false;
  }
  /** Waves won in a row, and how many bring the boss. */
  getWinningStreak(): [streak: number, needed: number] {
    const needed = Number(this.getNormalCurCopy()?.[t_copy_monsterCount] ?? 0) || USUAL_STREAK;
    return [this.normalCopy?.winningStreak ?? 0, needed];
  }
}
