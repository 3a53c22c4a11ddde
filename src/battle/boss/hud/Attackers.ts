import type { BattleNews } from '../../../defs/protocol/battleMessages';
import { BattleMgr } from '../../BattleMgr';
import { bossInfo } from '../roles';
import type { GrpBeAttacked } from './GrpBeAttacked';

export interface AttackerRules {
  most?: number;
  listsBoss?: boolean;
}

/** Keeps the list of those who attack the player, in the order in which they turned to him. */
export class Attackers {
  private ids: number[] = [];
  private readonly group: GrpBeAttacked;
  private readonly rules: AttackerRules;

  constructor(group: GrpBeAttacked, rules: AttackerRules = {}) {
    this.group = group;
    this.rules = rules;
    this.clear();
  }

  /** Somebody other than the player has a new target. */
  follow({ id, target }: BattleNews['syncTarget']): void {
    const { most = 3, listsBoss = false } = this.rules;
    if (target?.id !== BattleMgr.userId) return this.remove([id]);
    if (this.ids.includes(id) || this.ids.length >= most || (!listsBoss && id === bossInfo()?.id)) return;
    this.show([...this.ids, id]);
  }

  remove(ids: readonly number[]): void {
    if (this.ids.some((id) => ids.includes(id))) this.show(this.ids.filter((id) => !ids.includes(id)));
  }

  clear(): void {
    this.show([]);
  }

  private show(ids: number[]): void {
    this.ids = ids;
    this.group.updateAttackedList(ids);
  }
}
