import { RoleType } from '../../defs/enums/world';
import type { HurtRecord } from '../../defs/protocol/battleMessages';

const keyOf = ({ id, heroId }: HurtRecord['attack']): string => `${id}_${heroId ?? 'monster'}`;

/** Sends hits to the battle service. Those on monsters are gathered and go as one sum for each attacker. */
export class HurtReports {
  private readonly send: (records: readonly HurtRecord[]) => void;
  /** By attacker; all of a batch are on one target. */
  private readonly batches = new Map<string, HurtRecord[]>();
  private hasSentFirst = false;

  constructor(send: (records: readonly HurtRecord[]) => void) {
    this.send = send;
  }

  add(record: HurtRecord): void {
    const { attack, hurt } = record;
    // The first hit decides who owns the boss, so it does not wait. A heal before it is none.
    if (!this.hasSentFirst && attack.type === RoleType.player && hurt.hurt >= 0) {
      this.hasSentFirst = true;
      return this.send([record]);
    }
    if (hurt.hurt === 0) return;
    if (hurt.hurt < 0 || hurt.heroId) return this.send([record]);
    const attacker = keyOf(attack);
    const batch = this.batches.get(attacker);
    if (batch && keyOf(batch[0].hurt) === keyOf(hurt)) return void batch.push(record);
    if (batch) this.send(batch);
    this.batches.delete(attacker);
    this.batches.set(attacker, [record]);
  }

  flush(): void {
    if (this.batches.size === 0) return;
    const sums = [...this.batches.values()].map((batch) => ({
      attack: batch[0].attack,
      hurt: { ...batch[0].hurt, hurt: batch.reduce((sum, { hurt }) => sum + hurt.hurt, 0) },
    }));
    this.batches.clear();
    this.send(sums);
  }

  /** Drops what is waiting; the next hit counts as the first. */
  reset(): void {
    this.batches.clear();
    this.hasSentFirst = false;
  }
}
