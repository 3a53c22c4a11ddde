/*
 * Holds the openers for links that need more than loading the screen of their name. Each is called
 * by LinkMgr.navigate with the manager as this, after the tests of the link have passed and the
 * dialogs have been closed. Answering false means that the link led nowhere, and navigate then
 * marks its parameter; other answers, undefined included, count as done. Some openers pass on to
 * another link through navigate, so the tests of that link apply as well.
 */
import { Game } from '../../core/app/Game';
import { callHook, platform } from '../../core/bridge/platform';
import { doCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { activityShowTypeKey, newActivityTypeKey as kind } from '../../defs/enums/activities';
import * as Lang from '../../defs/lang';
import { cmdID as copyCommand } from '../../defs/models/copyEntity';
import { prop_TaskEntity } from '../../defs/models/taskEntity';
import { LinkMainId as to } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_copy } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { LEAST_ROOM } from '../../defs/consts/bag';
import { BattleMgr } from '../../battle/BattleMgr';
import { player } from '../../model/player';
import type { GameMenu } from '../hud/GameMenu';
import type { Opener } from './LinkMgr';
import { openScreen, type Target } from './openScreen';

/**
 * With this many heroes unlockJob answers false, without a message.
 */
const ALL_HEROES = 4;
const ALICE = 2;
const TAILE = 207;
/** The partners of the second job. */
const MAGES = 4;
const STORY_ENTRUST = 3;

// ---- the field

export const showRoot: Opener = () => Scene.showRootView(true, !BattleMgr.isNormalBattle);

/** Brings the boss of the stage. */
export const showRootAndGuideBoss: Opener = () => {
  doCmd(copyCommand.updateWinningStreak, { isFull: 1 });
  Scene.showRootView(true, !BattleMgr.isNormalBattle);
};

export const openChat: Opener = () => {
  Scene.showRootView(true, !BattleMgr.isNormalBattle);
  // Without a game menu the link still shows the root view and counts as done.
  (Scene.gameMenu as GameMenu | undefined)?.updateMainMenuChat(true);
};

export const showActiveSpecialMedal: Opener = () => {
  Scene.showRootView(true, !BattleMgr.isNormalBattle);
  return openScreen(screens.ActiveSpecialMedal);
};

/**
 * A function and not an arrow, because it needs the manager that navigate binds as this.
 */
export const noticeNomalCopy: Opener = function () {
  return player().isAutoFight()
    ? this.navigate(to.RootFightAndResetBoss)
    : openScreen(screens.NormalCopyPoster);
};

// ---- heroes

const heroes = () => Game.getEntity('heroManagerEntity');

export const openPartnerDetail: Opener = (_mainId, subId) => {
  // Without a main hero there is nobody to show, and the link is refused.
  const heroId = heroes().mainHero?.tempId;
  return heroId !== undefined && openScreen(screens.PartnerDetail, { heroId, subId });
};

export const unlockJob: Opener = () => heroes().heroList.length < ALL_HEROES && openScreen(screens.UnlockJob);

/**
 * The medal id is the parameter of the link; a missing or zero one opens nothing.
 */
export const openMedalStrength: Opener = (_mainId, _subId, medalId) =>
  !!medalId && openScreen(screens.MedalStrength, { medalId });

// ---- entrusts, some of which are for one partner

export const openUrgentTask: Opener = () => {
  const tasks = Game.getEntity('taskEntity');
  // Runs before the entrust is read below. If there is none to read, the screen for accepting
  // opens.
  tasks.publishEntrust();
  const entrust = tasks.get<{ hasApprove?: boolean }>(prop_TaskEntity.cp_urgentTaskList);
  return openScreen(entrust?.hasApprove ? screens.UrgentTaskList : screens.UrgentTaskAccept);
};

export const openUrgentTaskById: Opener = function () {
  // Only the story entrust goes on to the Urgent link, without a sub id; any other current id ends
  // in an error.
  if (Game.getEntity('taskEntity').getCurUrgentEntrustId() === STORY_ENTRUST) return this.navigate(to.Urgent);
  this.error(id_c_msgCode.actClose);
  return false;
};

/** Where the partner fights for an entrust. */
const FIGHTS: Readonly<Record<number, readonly [mainId: number, subId: number] | undefined>> = {
  2: [to.CopyAbyss, 0],
  3: [to.BossWar, 1],
  4: [to.BossWar, 3],
  5: [to.DevilField, 0],
};

const withPartner = (heroId: number): Opener =>
  function (_mainId, subId) {
    // The sub id is the number of the entrust. With the partner in battle, 3 gives BossWar at 1. A
    // partner out of battle, or a number not in FIGHTS such as 7, gives PartnerMain at 4.
    const [mainId, place] = (heroes().isHeroInBattle(heroId) && FIGHTS[subId]) || [to.PartnerMain, MAGES];
    return this.navigate(mainId, place);
  };

export const isAliceBattle = withPartner(ALICE);
export const isTaileBattle = withPartner(TAILE);

// ---- copies and shops

export const openCopyLootById: Opener = function (_mainId, _subId, param) {
  // A missing parameter becomes NaN, which is refused like 0, while the text '12' would pass as
  // 12.
  const copyId = Number(param);
  if (!copyId) return this.refuse(getLang(Lang.copyNotFound));
  // An id without a table row is turned away before the copy model is asked about it.
  if (!getItemById(cfg_t_copy, copyId)) return this.refuse(getLang(Lang.copyMoved));
  if (!Game.getEntity('copyEntity').getExpCopyInfo(copyId).openData.isOpen) {
    this.error(id_c_msgCode.copyClose);
    return false;
  }
  // Scene can set notAllow on this object while loading, so it must be kept and read afterwards.
  // The dialog is loaded with false where openScreen passes true.
  const params = { copyId, notAllow: false };
  Scene.loadDialog(screens.CopyLoot.url, false, params);
  return !params.notAllow;
};

export const openShopAbyss: Opener = function () {
  if (player().isAbyssTraderSelling()) return openScreen(screens.ShopAbyss);
  return this.refuse(getLang(Lang.closedNow));
};

export const openMail: Opener = () => {
  const room = Game.getEntity('equipEntity').getEquipBagSurplusGrid();
  if (room >= LEAST_ROOM) return openScreen(screens.MailSystem);
  // The player sees a dialog, but the answer is false because the mail itself was not reached.
  Scene.loadDialog(screens.BagFull.url);
  return false;
};

// ---- activities

const activeTypeMap: Readonly<Record<number, Target | undefined>> = {
  [kind.lvGift]: screens.LvGift,
  [kind.tmFund]: screens.TMFund,
  [kind.dayLimitRecharge]: screens.DayLimitRecharge,
  [kind.everydayRecharge]: screens.EveryDayRecharge,
  [kind.weekTask]: screens.WeekTask,
  [kind.lottery]: screens.Lottery,
  [kind.shopRechargeLottery]: screens.AngelAndDevil,
  [kind.poolLottery]: screens.PoolLottery,
  [kind.carnival]: screens.Carnival,
};

export const openActive: Opener = function (_mainId, _subId, param) {
  const type = Number(param);
  const activity = Game.getEntity('activityEntity').getActivityByType(type);
  // Covers both an unknown kind, for which there is no activity, and one that cannot open now.
  if (!activity?.canOpen()) return this.refuse(getLang(Lang.comingSoon));
  const screen = activeTypeMap[type];
  // The screen receives the id of the running activity, not its kind.
  if (screen) return openScreen(screen, activity.id);
  console.warn('活动没有配置跳转');
  return false;
};

export const openCollectExchange: Opener = function () {
  const { exchangeUIType } = activityShowTypeKey;
  if (Game.getEntity('activityEntity').getActivityListByGroup(exchangeUIType).length) {
    return openScreen(screens.CollectExchange);
  }
  console.warn('活动未开启');
  return this.refuse(getLang(Lang.closedNow));
};

// ---- the shell

export const fansTeam: Opener = () => void callHook('fixed_FansTeam');
/**
 * Whatever binding returns becomes the answer, and only false would count as a refusal.
 */
export const bindingAccount: Opener = () => platform.binding();
