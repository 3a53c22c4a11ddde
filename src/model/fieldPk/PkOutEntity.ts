import { newDate, type Time } from '../../core/base/serverClock';
import { FeatureModel } from '../../core/model/FeatureModel';
import { prop_PkOutEntity as key } from '../../defs/models/pkOutEntity';
import { cmdID } from '../../defs/models/pkOutEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import type { GameRows } from '../../defs/tables/gameRows';
import { id_c_game } from '../../defs/tables/rowIds';
import { getMinutesBetween } from '../../rules/time/dates';
import { addMinutes } from '../../rules/time/serverDays';
import * as features from './features';
import type { Challenge } from './fights';

declare module '../../core/model/Models' {
  interface Models {
    pkOutEntity: PkOutEntity;
  }
}

/** The PK value wears off in steps of this many minutes. */
const DECAY_MINUTES = 20;

/** Fights against players met in the field, and the halidoms that some of them carry. */
export class PkOutEntity extends FeatureModel('pkOutEntity', key, features) {
  /** The fight that was started and not yet reported. */
  pending: Challenge | undefined;
  /** Whether there are attacks to answer: in the field, and for the ranks. */
  hasNewDeal = false;
  hasRankPkNewDeal = false;

  override init(): void {
    this.ask(cmdID.initPkOut, 'a_pkOut_getInfo');
  }

  get settings(): GameRows[11] {
    return getItemById(cfg_c_game, id_c_game.pkOutCfg) ?? [];
  }
  get pkValue(): number {
    return this.get<number>(key.pkValue) ?? 0;
  }
  get killValue(): number {
    return this.get<number>(key.killValue) ?? 0;
  }
  getAccWinCount(): number {
    return this.get<number>(key.accWinCount) ?? 0;
  }

  /** Takes over the fields that an answer brings, if any. */
  merge(fields: unknown): void {
    if (fields) this.set(fields);
  }

  /** Brings the PK value up to date. */
  calPkValue(): void {
    const since = newDate(this.get<Time>(key.pkValueTime));
    const steps = Math.trunc(getMinutesBetween(since, newDate()) / DECAY_MINUTES);
    this.set({
      [key.pkValue]: Math.max(0, this.pkValue - (this.settings[0] ?? 0) * Math.max(0, steps)),
      [key.pkValueTime]: addMinutes(since, DECAY_MINUTES * Math.max(0, steps)).getTime(),
    });
  }
}
