import { guard } from '../../platform/clock/guard';
import { clock } from '../../platform/clock/Clock';
import { localStore } from '../../core/base/localStore';
import { newDate, syncServerTime, type Time } from '../../core/base/serverClock';
import { doCmd } from '../../core/model/commands';
import { type Feature, told } from '../../core/model/Feature';
import { FeatureModel } from '../../core/model/FeatureModel';
import { Game } from '../../core/app/Game';
import { Scene } from '../../core/screen/Scene';
import { sessionKeys } from '../../defs/consts/storage';
import { TimeActiveType } from '../../defs/enums/app';
import { cmdID as accountCommand } from '../../defs/models/accountEntity';
import { cmdID as battleCommand } from '../../defs/models/battleEntity';
import { cmdID, prop_TimeEntity as key } from '../../defs/models/timeEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { Row } from '../../defs/tables/access';
import { id_c_open } from '../../defs/tables/rowIds';
import type { ListedBoss } from '../boss/ListedBoss';
import { getDaysBetween } from '../../rules/time/dates';
import { SECOND, setServerDate } from '../../rules/time/serverDays';
import type { BetterEquip } from '../hero/wearing';
import type { MidEvent, TopIcon } from './menuIcons';
import { player } from '../player';
import { findMidEvent } from './midEvents';
import { type Offered, QuickOffers } from './quickOffers';
import { TopIcons } from './topIcons';
import { isUnlocked } from '../unlocked';
import { testWindow, type WindowTest } from './windows';

declare module '../../core/model/Models' {
  interface Models {
    timeEntity: TimeEntity;
  }
}

const field = dsConsts.OpenTimeData;
const { v1 } = dsConsts.CommonRespData;
export type OpenTimeName = keyof typeof field;

const TICK = 2 * SECOND;
/** In whole seconds. */
const SYNC_AFTER = 10;
/** An unanswered request for the battle server's address is repeated after this time. */
const ADDRESS_AFTER = 60 * SECOND;

type Times = Readonly<Record<number, Time>>;

const ticking = {
  values: {
    cp_midInfo: told<MidEvent | null>(),
    cp_endlessAbyssBoss: told<{ isOpen: boolean; userLv: number }>(),
    // The quick offers; `null` takes an offer back.
    cp_lvUpGift: told<Row<'t_item'> | null>(),
    cp_newEquip: told<BetterEquip | null>(),
    cp_fightBoss: told<ListedBoss | null>(),
  },

  commands: {
    [cmdID.updateQuickBoss]: (time: TimeEntity, { refused }: { refused?: Offered } = {}) =>
      time.forgetOffers(refused),
  },

  answers: {
    [cmdID.getOpenTimeData]: (time: TimeEntity, times: Times | undefined) => {
      if (times) time.turnDay(times);
    },
    [cmdID.syncTime]: (time: TimeEntity, answer: Times | undefined) => {
      if (answer?.[v1]) syncServerTime(answer[v1]);
      time.showDay();
    },
    [accountCommand.getCSBattleAddr]: (time: TimeEntity) => {
      time.isAddressKnown = true;
    },
  },
} satisfies Feature<'timeEntity'>;

/**
 * The calendar of the server: when its day began, and when timed features open. From the end of entering on it
 * also looks every two seconds what the field has to offer.
 */
export class TimeEntity extends FeatureModel('timeEntity', key, { ticking }) {
  /** The game is entered and the connection stands. */
  enterDone = false;

  // The moments of the calendar; now, until the server has told them.
  declare readonly serverTodayZeroTime: Date;
  declare readonly serverOpenZeroTime: Date;
  declare readonly serverMondayZeroTime: Date;
  declare readonly worldBossOpenTime: Date;
  declare readonly worldBossEndTime: Date;
  declare readonly guildBattleOpenTime: Date;
  declare readonly guildBattleEndTime: Date;
  declare readonly mazeOpenTime: Date;
  declare readonly mazeEndTime: Date;
  declare readonly maze2OpenTime: Date;
  declare readonly maze2EndTime: Date;
  declare readonly fishOpenTime: Date;
  declare readonly fishEndTime: Date;
  declare readonly godnessOpenTime: Date;
  declare readonly godnessEndTime: Date;
  declare readonly csGuildBossOpenTime: Date;
  declare readonly csGuildBossEndTime: Date;

  private calendar: Readonly<Record<number, Date>> = {};
  private lastSync = 0;
  /** A new day has begun, and open screens still show the last one. */
  isDayUnshown = false;
  isAddressKnown = false;
  private addressAsked = -Infinity;
  private midEvent: MidEvent | undefined;
  /** The timed features that were open at the last look; nothing before the first one. */
  private openFeatures: string | undefined;
  private readonly topIcons = new TopIcons();
  private readonly offers = new QuickOffers();

  constructor() {
    super();
    for (const name of sessionKeys.timeEntity) localStore.clear(name);
  }

  // ---- the calendar

  override init(times: Times = {}): void {
    const today = this.serverTodayZeroTime.getTime();
    const isFirst = Object.keys(this.calendar).length === 0;
    this.calendar = Object.fromEntries(Object.values(field).map((id) => [id, newDate(times[id])]));
    setServerDate(this.serverTodayZeroTime, this.serverOpenZeroTime, this.serverMondayZeroTime);
    if (!isFirst && this.serverTodayZeroTime.getTime() !== today) this.isDayUnshown = true;
  }

  /** The calendar is the first news of a day, and the answer to a question comes after the last. */
  turnDay(times: Times): void {
    this.init(times);
    if (this.isDayUnshown) this.heartbeat();
  }
  showDay(): void {
    if (this.isDayUnshown) Scene.renew();
    this.isDayUnshown = false;
  }

  reqForTimeData(): void {
    this.ask(cmdID.getOpenTimeData, 'a_boss_getVariousOpenDate');
  }

  timeOf(id: number): Date {
    return this.calendar[id] ?? newDate();
  }
  get openServerZeroTime(): Date {
    return this.serverOpenZeroTime;
  }
  get openServerTime(): Date {
    return this.serverOpenZeroTime;
  }
  get guildBattleTime(): Date {
    return this.guildBattleOpenTime;
  }
  /** 0 on the day on which the server opened. */
  get openServerDay(): number {
    return getDaysBetween(this.serverOpenZeroTime, newDate());
  }

  /** Whether a timed feature is open now, by its `TimeActiveType`. */
  checkTimeLimitOpen(kind: number): WindowTest {
    return testWindow(this, kind);
  }

  // ---- every two seconds

  start(): void {
    doCmd(battleCommand.persistFollowList);
    // In real time, however few frames a busy machine draws.
    clock.timers.loop(TICK, this, this.run);
    this.lastSync = clock.now;
  }
  stop(): void {
    clock.timers.clear(this, this.run);
  }

  /** An exception in one step does not stop the others. */
  run(): void {
    if (!this.enterDone) return;
    for (const step of [
      this.checkTopIcon,
      this.checkMidIcon,
      this.tellAbyssBoss,
      this.checkOpenFeatures,
      this.checkQuick,
      this.checkCSBattleServer,
      this.checkSync,
    ])
      guard(this, step);
  }

  /** What the activities add to their own icons above the field. */
  getTopIconArr(): TopIcon[] {
    return this.topIcons.list;
  }
  private checkTopIcon(): void {
    if (this.topIcons.check(this)) Game.getEntity('activityEntity').publish('cp_main_topList');
  }

  private checkMidIcon(): void {
    const event = findMidEvent(this);
    if (event ?? this.midEvent) this.tell('cp_midInfo', event ?? null);
    this.midEvent = event;
  }

  private tellAbyssBoss(): void {
    const { isOpen } = this.checkTimeLimitOpen(TimeActiveType.endlessAbyssBoss);
    this.tell('cp_endlessAbyssBoss', { isOpen, userLv: player().getLvl() });
  }

  /** Screens that say what is open ask anew when that changes. */
  private checkOpenFeatures(): void {
    const isOpen = (kind: number): boolean => this.checkTimeLimitOpen(kind).isOpen;
    const open = Object.values(TimeActiveType).filter(isOpen).join();
    if (open !== (this.openFeatures ?? open)) this.tellNews();
    this.openFeatures = open;
  }

  private checkQuick(): void {
    this.offers.check((value, found) => this.setOne(key[value], found));
  }
  /**
   * A page of bosses has closed, which may have ended or changed what is followed, or a tap on the offer came to
   * nothing. Whatever is offered is hidden until the next look.
   */
  forgetOffers(refused?: Offered): void {
    doCmd(battleCommand.persistFollowList);
    this.offers.forget(refused);
    this.tell('cp_fightBoss', null);
  }

  private checkCSBattleServer(): void {
    if (this.isAddressKnown || clock.now - this.addressAsked < ADDRESS_AFTER) return;
    if (!isUnlocked(id_c_open.cooperate) && !isUnlocked(id_c_open.teamBoss)) return;
    this.addressAsked = clock.now;
    doCmd(accountCommand.getCSBattleAddr);
  }

  private checkSync(): void {
    if (Math.trunc((clock.now - this.lastSync) / SECOND) > SYNC_AFTER) this.heartbeat();
  }
  private heartbeat(): void {
    this.lastSync = clock.now;
    this.ask(cmdID.syncTime, 'a_user_heartbeat');
  }
}

for (const [name, id] of Object.entries(field)) {
  Object.defineProperty(TimeEntity.prototype, name, {
    get(this: TimeEntity) {
      return this.timeOf(id);
    },
  });
}
