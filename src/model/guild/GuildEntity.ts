/*
 * Keeps the state of the player's guild, combining the guild's own fields with a separate
 * membership record and a map of gift boxes. The guild id, the post and the freshness of daily
 * values come from the membership, while names, levels and counts come from the guild fields.
 * `takePersonal` is where a change of guild is noticed and old data dropped. The feature modules
 * mixed in through `FeatureModel` work on this shared state.
 */
import { newDate } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import { callHook } from '../../core/bridge/platform';
import { FeatureModel } from '../../core/model/FeatureModel';
import { type GuildPost, guildPostKey } from '../../defs/enums/guild';
import { definitions } from '../../core/bridge/definitions';
import { cmdID, prop_GuildEntity as key } from '../../defs/models/guildEntity';
import { equalsDay, isSameWeek } from '../../rules/time/serverDays';
import { player } from '../player';
import * as features from './features';
import type { GuildGiftBox } from './GuildGiftBox';
import { GuildPersonal } from './GuildPersonal';

declare module '../../core/model/Models' {
  interface Models {
    guildEntity: GuildEntity;
  }
}

/** The player's guild and his membership in it. The server pushes both. */
export class GuildEntity extends FeatureModel('guildEntity', key, features) {
  readonly guildPersonal = new GuildPersonal();
  /** By id; expired ones stay. */
  readonly giftBoxes = new Map<number, GuildGiftBox>();

  /**
   * The record has to be taken first, because `guildId` is read from it. Players without a guild
   * stop there and request no boxes.
   */
  override init(personal: PlainRecord = {}): void {
    this.takePersonal(personal);
    if (this.guildId <= 0) return;
    this.ask(cmdID.giftBoxList, 'a_guild_getGitfBoxList');
    callHook('fixed_guildName', this, player(), definitions);
  }

  /** True when the guild is another than before; then nothing of a former one is kept. */
  takePersonal(record: PlainRecord): boolean {
    // The id must be read before `set` overwrites it. A change from 3 to 5 or from 3 to 0 clears
    // the old guild's data; one from 0 to 5 clears nothing.
    const before = this.guildId;
    this.guildPersonal.set(record);
    const hasChanged = this.guildId !== before;
    // The record of a first guild may have come already.
    if (hasChanged && before > 0) {
      this.giftBoxes.clear();
      this.del(key.memberList);
      this.del(key.appliedMembers);
    }
    // Whether gift packs are taken is part of the membership record, so this is published even
    // when the guild stays the same.
    this.publish('cp_guildGiftPackFinish');
    return hasChanged;
  }

  get guildId(): number {
    return this.guildPersonal.guildId;
  }
  isHaveGuild(): boolean {
    return this.get<boolean>(key.haveGuild) ?? false;
  }
  getName(): string {
    return (this.isHaveGuild() && this.get<string>(key.name)) || '';
  }
  getLvl(): number {
    return this.count(key.lvl);
  }
  getExp(): number {
    return this.count(key.addUpAct);
  }
  get population(): number {
    return this.count(key.guildPopulation);
  }
  getPosition(): GuildPost {
    return this.guildPersonal.position;
  }
  isChairsman(): boolean {
    return this.getPosition() === guildPostKey.chairman;
  }

  getTodayHyd(): number {
    // The count is stored with the guild, but its age is judged by the membership's `actLastTime`.
    // A stale count reads as 0 without being erased.
    return this.guildPersonal.isOfToday ? this.count(key.todayHyd) : 0;
  }
  getFuliValue(): number {
    return this.guildPersonal.isOfToday ? this.count(key.fuli) : 0;
  }
  getWeekHyd(): number {
    return this.count(key.weekHyd);
  }

  private count(field: number): number {
    return this.get<number>(field) ?? 0;
  }

  checkGuildApply(): boolean {
    return this.getPosition() !== guildPostKey.rankFile && !!this.get<unknown[]>(key.appliedMembers)?.length;
  }

  /** Begins a new day or week without waiting for the server. */
  renew(): void {
    const now = newDate().getTime();
    // A missing or zero time becomes 1, a moment in 1970, and so leads to a reset.
    if (!equalsDay(this.count(key.todayHydRefreshTime) || 1)) {
      this.set({
        [key.todayHydRefreshTime]: now,
        [key.hydData]: {},
        [key.todayHyd]: 0,
        [key.fuli]: 0,
        [key.hydLuckyName]: '',
      });
    }
    if (!isSameWeek(this.count(key.weekHydRefreshTime) || 1))
      this.set({ [key.weekHydRefreshTime]: now, [key.weekHyd]: 0 });
    // This stamps an outdated membership as today's, after which `getTodayHyd` shows the stored
    // count again. Without the reset above, yesterday's count could pass for today's.
    this.guildPersonal.refreshData();
  }
}
