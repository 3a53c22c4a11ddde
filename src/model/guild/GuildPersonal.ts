import { BaseMap } from '../../core/base/BaseMap';
import { newDate } from '../../core/base/serverClock';
import { type GuildPost, guildPostKey } from '../../defs/enums/guild';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { equalsDay, isSameWeek } from '../../rules/time/serverDays';

const field = dsConsts.GuildPersonalEntity;

/** The server puts counts and flags into lists. */
export type Lists = Readonly<Record<number, readonly number[] | undefined>>;

/** The player's membership in his guild. An update may carry only some of the fields. */
export class GuildPersonal extends BaseMap {
  get guildId(): number {
    return this.get<number>(field.guildId) ?? 0;
  }
  get position(): GuildPost {
    return this.get<GuildPost>(field.position) ?? guildPostKey.rankFile;
  }
  get ennoble(): number {
    return this.get<number>(field.ennoble) ?? 0;
  }
  /** All that he has ever contributed; the points that he can spend are an item. */
  get guildAct(): number {
    return this.get<number>(field.guildAct) ?? 0;
  }
  get appliedMsg(): readonly number[] {
    return this.get<number[]>(field.appliedMsg) ?? [];
  }
  get leftAt(): number | undefined {
    return this.get<number>(field.lastQuipGuildTime);
  }
  get actData(): Lists {
    return this.get<Lists>(field.actData) ?? {};
  }
  get actCrit(): number {
    return this.get<number>(field.actCrit) ?? 0;
  }
  /** By gift pack: whether it is earned, and whether it is taken. */
  get giftData(): Lists {
    return this.get<Lists>(field.giftData) ?? {};
  }

  /** Whether the daily values are those of today. */
  get isOfToday(): boolean {
    const time = this.get<number>(field.actLastTime);
    return !!time && equalsDay(time);
  }
  get todayHydChests(): readonly number[] {
    return this.flags(field.todayHydChests, this.isOfToday, 5);
  }
  get fuliChests(): readonly number[] {
    return this.flags(field.fuliChests, this.isOfToday, 3);
  }
  get weekHydChests(): readonly number[] {
    const time = this.get<number>(field.weekRefreshTime);
    return this.flags(field.weekHydChests, !!time && isSameWeek(time), 3);
  }

  private flags(key: number, areFresh: boolean, count: number): readonly number[] {
    return (areFresh ? this.get<number[]>(key) : undefined) ?? Array<number>(count).fill(0);
  }

  /** Begins a new day without waiting for the server. */
  refreshData(): void {
    if (this.isOfToday) return;
    this.set({
      [field.todayHydChests]: this.todayHydChests,
      [field.fuliChests]: this.fuliChests,
      [field.actData]: {},
      [field.actLastTime]: newDate().getTime(),
    });
  }
}
