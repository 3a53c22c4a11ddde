import { Game } from '../../core/app/Game';
import { localStore } from '../../core/base/localStore';
import { newDate } from '../../core/base/serverClock';
import { callHook, platform } from '../../core/bridge/platform';
import { LocalKeys, type LocalKey } from '../../defs/consts/storage';
import { TimeActiveType } from '../../defs/enums/app';
import { spItemIdKey } from '../../defs/enums/items';
import { LinkMainId as to } from '../../defs/screens/links';
import { id_c_open } from '../../defs/tables/rowIds';
import { between } from '../../rules/time/dates';
import { addMinutes, equalsDay } from '../../rules/time/serverDays';
import type { TopIcon } from './menuIcons';
import { player } from '../player';
import type { TimeEntity } from './TimeEntity';
import { isUnlocked } from '../unlocked';
import { isFishingDay } from './windows';

/** An icon with the rules by which it comes and goes. */
interface Rule {
  readonly data: TopIcon;
  readonly shows: (time: TimeEntity) => boolean;
  /** When this is missing or returns nothing, the red dot is left unchanged. */
  readonly red?: (time: TimeEntity) => boolean | undefined;
  readonly glows?: (time: TimeEntity) => boolean;
}

const RENAMING_LEVEL = 30;
/** The world boss is announced this many minutes before. */
const AHEAD = 30;
/** On the first two days the world boss is announced from morning to night. */
const FIRST_DAYS = 2;

const icon = (name: string, link: number, sort: number, isPersistIcon = true): TopIcon => ({
  icon: name,
  linkArr: [link, 0],
  isPersistIcon,
  sort,
  isShowRed: false,
});

/** Nobody has opened the feature since the program started. */
const isNew = (key: LocalKey): boolean => !localStore.get(key);

const always = (): boolean => true;

const RULES: readonly Rule[] = [
  {
    data: icon('changeName', to.NickSetting, 100, false),
    shows: () => player().getLvl() >= RENAMING_LEVEL && player().getItemNum(spItemIdKey.changeNameCard) > 0,
    red: () => isNew(LocalKeys.changeNameRd),
  },
  { data: icon('code', to.Coupon, 1), shows: () => callHook('fixed_ExchangeCode')?.value === true },
  {
    data: icon('fans', to.FansTeam, 1),
    shows: () => Game.instance.config.fansTeam === true,
    red: () => platform.fansRed ?? false,
  },
  {
    data: icon('binding', to.BindingAccount, 1),
    shows: () => callHook('fixed_BindingAccount')?.value === true,
    red: always,
  },
  {
    data: icon('shortcut', to.ShortcutReward, 1),
    shows: () => callHook('fixed_ShortcutReward', player())?.value === true,
  },
  {
    data: icon('guildBattle', to.GuildWarMain, 95),
    shows: (time) => isUnlocked(id_c_open.hanghuizhan) && equalsDay(time.guildBattleTime),
    red: (time) => isOpen(time, TimeActiveType.guildBattle) && isNew(LocalKeys.guildBattleRd),
    glows: (time) => isOpen(time, TimeActiveType.guildBattle),
  },
  {
    data: icon('fish', to.Fishing, 95),
    shows: () => isUnlocked(id_c_open.fishing) && isFishingDay(),
    red: (time) => isOpen(time, TimeActiveType.fishing) && isNew(LocalKeys.fishRd),
    glows: always,
  },
  {
    data: icon('worldBoss', to.WorldBossBill, 95),
    shows: (time) =>
      isUnlocked(id_c_open.worldboss) &&
      (time.openServerDay < FIRST_DAYS ||
        between(newDate(), addMinutes(time.worldBossOpenTime, -AHEAD), time.worldBossEndTime)),
    red: (time) =>
      time.openServerDay < FIRST_DAYS
        ? undefined
        : between(newDate(), time.worldBossOpenTime, time.worldBossEndTime) && isNew(LocalKeys.worldBossRd),
    glows: always,
  },
];

const isOpen = (time: TimeEntity, kind: TimeActiveType): boolean => time.checkTimeLimitOpen(kind).isOpen;

/** The icons of the moment. They are the same records at every time, and carry their dots and lights. */
export class TopIcons {
  private shown: readonly TopIcon[] = [];
  private looks = '';

  get list(): TopIcon[] {
    return [...this.shown];
  }

  /** Returns whether anything has changed. */
  check(time: TimeEntity): boolean {
    this.shown = RULES.filter((rule) => rule.shows(time)).map(({ data, red, glows }) => {
      data.isShowRed = red?.(time) ?? data.isShowRed;
      data.showEffect = glows?.(time) ?? false;
      return data;
    });
    const looks = this.shown.map((one) => `${one.icon} ${one.isShowRed} ${one.showEffect}`).join();
    const changed = looks !== this.looks;
    this.looks = looks;
    return changed;
  }
}
