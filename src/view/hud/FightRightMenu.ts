/*
 * Shows the buttons at the right side of the field, the cards on offer, the player's timed buffs
 * and the controls for screen recording. The user entity says which buttons there are and what the
 * player holds, and the activity entity tells about the alchemist's rebate. These sources reach
 * the cards through three flags, and setIcon then lays out cards and buffs together, so it has to
 * run after a flag or the icon group changes. The recording buttons follow the shell's answers in
 * videoCallBack and not the taps. onDestroy stops the rebate's countdown.
 */
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { awaitShell } from '../../core/bridge/awaitShell';
import type { VideoAnswer } from '../../core/bridge/Hooks';
import { callHook, platform } from '../../core/bridge/platform';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { LEAST_ROOM } from '../../defs/consts/bag';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { ignoreKeys } from '../../defs/consts/switches';
import { newActivityTypeKey } from '../../defs/enums/activities';
import { otherBuffIdKey as buff } from '../../defs/enums/player';
import * as Lang from '../../defs/lang';
import { prop_ActivityEntity } from '../../defs/models/activityEntity';
import { prop_EquipEntity } from '../../defs/models/equipEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { FightRightMenu as statics } from '../../defs/screens/statics';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { ShowData } from '../../model/activity/ActivityBase';
import type { Shown } from '../../model/activity/kinds';
import { clock } from '../../platform/clock/Clock';
import type { Box } from '../../platform/controls/Box';
import { FIXED_ID } from '../../rules/activity/forms';
import { addDays } from '../../rules/time/serverDays';
import { getTimeStr2 } from '../../rules/time/timeTexts';
import { FightRightMenuUI } from '../../ui/zel';
import { inField } from '../../widgets/controls/followScreens';
import { countDown, stopCountDown } from '../../widgets/text/countDown';
import { BuffItem, type BuffRecord } from './BuffItem';
import { fieldColumns } from './fieldColumns';
import { followDots, showWhile } from './following';

/** Cards on offer fill the edge of the field two high, then the place beside. */
const CARDS = { high: 2, last: 120, step: 60 };
/**
 * The buffs' distance from the right edge while no card stands in the lower row.
 */
const EDGE = 2;
const TIP_MS = 15_000;

/**
 * Compared with the times value of the last recording. A clip of exactly 3 is still too short.
 */
const LEAST_CLIP = 3;

type RightMenu = Value<'userEntity', 'cp_fightRightMenu'>;

/** Until the player's own menu is there. */
const NOTHING: RightMenu = {
  userId: 0,
  userLv: 0,
  grpIcon: false,
  invite: false,
  email: false,
  task: false,
  achieve: false,
  showRecharge: false,
  activityId: 0,
  activityType: 0,
  rechargeTips: false,
  shortcut: false,
  showSave: false,
};

/** Mail, tasks and the like at the right side of the field, with what the player has for a time. */
export class FightRightMenu extends FightRightMenuUI {
  static readonly allBuffKey = statics.allBuffKey;

  /** Room in the bag. */
  private roomLeft = Infinity;
  /**
   * Both are 0 while no recharge is offered.
   */
  private offer = { id: 0, kind: 0 };
  /** Cards that were seen once are no longer advertised. */
  private m_isMonththBuff = false;
  private m_isWeekBuff = false;
  /**
   * Works the other way round from the two flags above: true shows the card.
   */
  private m_isAlchemistBuff = false;
  /**
   * Kept whole for the dialog that onClickAlchemist opens. Until it has arrived, that tap does
   * nothing.
   */
  private m_alchemistInfo: Shown<'exchangeRebate'> | undefined;
  /**
   * Set when a recording ends. It starts at 0, so without a clip sharing is refused as too short.
   */
  private m_recordTime = 0;

  override onAwake(): void {
    this.mouseThrough = true;
    fieldColumns.lift('right', this);
    showWhile(this, inField, () => this.updateRed());
    // A platform that says nothing about recording gets no video group.
    this.m_grp_Video.visible = platform.showRecord === true;
    followDots(this, [
      { key: dot.rd_shareAward, pos: [35, -5], parent: this.m_img_Invite },
      { key: dot.rd_mailMain, pos: [35, -5], parent: this.m_img_Email },
      { key: dot.rd_taskMain, pos: [35, -5], parent: this.m_img_Task },
      { key: dot.rd_achievementMain, pos: [35, -5], parent: this.m_img_Achieve },
      { key: dot.rd_firstRecharge, pos: [55, -5], parent: this.m_img_Recharge },
    ]);
    // Goes through the setter, so buttons, offer and layout start from one known state. It must
    // come before the follow below, or it could wipe out a menu that was already delivered.
    this.cp_fightRightMenu = NOTHING;
    this.follow('equipEntity', prop_EquipEntity, 'cp_equipBagSurplusGrid');
    this.follow('userEntity', prop_UserEntity, 'cp_fightRightMenu');
    getEntityInfo('userEntity');
    this.follow('activityEntity', prop_ActivityEntity, ['cp_activityInfo', { actId: FIXED_ID.rebate }]);
  }

  override onDestroy(): void {
    // The countdown writes into a text of this menu and must not go on without it.
    stopCountDown(this.m_txt_AlchemistTime);
  }

  override onRefresh(): void {
    super.onRefresh();
    this.updateRed();
  }
  updateRed(): void {
    getEntityPoint(['rd_fightRightMenuGroup1']);
  }

  set cp_equipBagSurplusGrid(room: number) {
    // Until the first value arrives the room is Infinity, so an unknown bag does not keep the
    // player from his mail.
    this.roomLeft = room;
  }

  // ---- which buttons there are

  set cp_fightRightMenu(menu: RightMenu) {
    const canPay = !platform.ignore(ignoreKeys.firstRechage);
    // The platform can switch payment off, and that outweighs the player's menu. The tip further
    // down obeys the same switch.
    const showsOffer = menu.showRecharge && canPay;
    this.m_grp_Icon.visible = menu.grpIcon;
    // Comes after the group's visibility was set, because setIcon reads it to place the buffs.
    this.setIcon();
    this.m_img_Invite.visible = menu.invite && !platform.ignore(ignoreKeys.invite);
    this.m_img_Email.visible = menu.email;
    this.m_img_Task.visible = menu.task;
    this.m_img_Achieve.visible = menu.achieve;
    this.m_img_Recharge.visible = showsOffer;
    // A hidden offer is reset, so that no old id stays behind for onClickRecharge.
    this.offer = showsOffer ? { id: menu.activityId, kind: menu.activityType } : { id: 0, kind: 0 };
    // The daily recharge has its own picture; other kinds, and no offer at all, get the first one.
    const isDaily = menu.activityType === newActivityTypeKey.everydayRecharge;
    const picture = isDaily ? 'fy_rechage2' : 'fy_rechage1';
    this.m_img_Recharge.skin = getResPath(ResType.rt_commRes, picture, ResFolder.comm1);
    if (canPay && menu.rechargeTips) this.showTip();
    callHook('fixed_ShowShortcut', Scene, screens.Shortcut.url, menu.userLv, menu.shortcut);
    callHook('fixed_ShowSave', this, menu.showSave);
    // No line of this class sets m_img_Save, so its state is read after fixed_ShowSave was called
    // with this menu and showSave.
    fieldColumns.takeTop(this.m_img_Save.visible);
  }

  private showTip(): void {
    // A tip on show is left alone. Its 15 seconds run from the first call, and repeated menu
    // values do not prolong them.
    if (this.m_img_RechargeTips.visible) return;
    this.m_img_RechargeTips.visible = true;
    clock.timers.once(TIP_MS, this, this.hideTip);
  }
  private hideTip(): void {
    this.m_img_RechargeTips.visible = false;
  }

  // ---- what lasts for a time

  set buff(held: Readonly<Record<string, BuffRecord['cfg'] | undefined>>) {
    // The row is built anew from each value, so buffs that have ended vanish without a comparison.
    this.m_grp_Buff.destroyChildren();
    for (const [id, cfg] of Object.entries(held ?? {})) {
      // Object keys are strings, while the tables and constants use numbers.
      const buffId = Number(id);
      const resName = statics.allBuffKey[buffId];
      // A buff needs both its data and a picture name in allBuffKey; one without either gets no
      // item.
      if (cfg && resName) this.m_grp_Buff.add(new BuffItem()).dataChanged({ buffId, resName, cfg });
      // Stands outside the check above: an entry under the id is enough, even without data. The
      // flag is not set back, so the card stays away when the buff ends.
      if (buffId === buff.month) this.m_isMonththBuff = true;
      if (buffId === buff.week) this.m_isWeekBuff = true;
    }
    // The flags may have changed, and with them the cards and the room for the buffs.
    this.setIcon();
  }

  /** What lasts for a time stands in the cards' lower row, beside them. */
  setIcon(): void {
    // The order here is the order of the places: month, week, alchemist.
    const all: readonly [Box, boolean][] = [
      [this.m_grp_Month, !this.m_isMonththBuff],
      [this.m_grp_Week, !this.m_isWeekBuff],
      [this.m_grp_Alchemist, this.m_isAlchemistBuff],
    ];
    for (const [icon, shows] of all) icon.visible = shows;
    const shown = all.filter(([, shows]) => shows);
    shown.forEach(([icon], i) => {
      // Hidden cards leave no gap, since places are counted among the shown ones. The first goes
      // to (120, 0), the second to (120, 60), the third to (60, 0).
      icon.moveTo(CARDS.last - Math.floor(i / CARDS.high) * CARDS.step, (i % CARDS.high) * CARDS.step);
    });
    // The second card is the first in the lower row, so the buffs give way from two cards on. They
    // move from 2 to 62. A third card stands in the upper row and needs no more room.
    const below = this.m_grp_Icon.visible && shown.length >= CARDS.high;
    this.m_grp_Buff.right = below ? EDGE + CARDS.step : EDGE;
  }

  /** The alchemist gives something back for some days after each purchase. */
  set cp_activityInfo(info: ShowData) {
    // Information about other activities is passed over.
    if (info.activityCfg[dsConsts.ActivityEntity.type] !== newActivityTypeKey.exchangeRebate) return;
    this.m_alchemistInfo = info as Shown<'exchangeRebate'>;
    // A pack that was not bought yields an empty list, which flatMap drops. What remains are end
    // times in ms, and those already past are filtered out.
    const ends = this.m_alchemistInfo.packs
      .flatMap(({ boughtAt, rebateDay }) => (boughtAt ? addDays(boughtAt, rebateDay).getTime() : []))
      .filter((end) => end > newDate().getTime());
    this.m_isAlchemistBuff = ends.length > 0;
    // The old countdown stops in either case: before a new one starts on the same text, and when
    // no rebate is left.
    stopCountDown(this.m_txt_AlchemistTime);
    if (ends.length > 0) {
      // Counts to the nearest end: with rebates ending in 2 and in 5 days it shows 2. The check
      // for length matters, as Math.min of nothing is Infinity.
      countDown(this.m_txt_AlchemistTime, Math.min(...ends), (ms) => (ms > 0 ? getTimeStr2(ms) : ''));
    }
    this.setIcon();
  }

  // ---- taps

  onClickInvite(): void {
    Scene.loadView(screens.DailyShare.url, screens.DailyShare.info);
  }
  onClickTask(): void {
    Scene.loadView(screens.TaskMain.url, screens.TaskMain.info);
  }
  onClickAchieve(): void {
    Scene.loadView(screens.Achievement.url, screens.Achievement.info);
  }
  onClickEmail(): void {
    // With too little room in the bag, a dialog about that opens in place of the mail.
    if (this.roomLeft < LEAST_ROOM) Scene.loadDialog(screens.BagFull.url);
    else Scene.loadView(screens.MailSystem.url, screens.MailSystem.info);
  }
  onClickRecharge(): void {
    // A tap has answered the tip, so it need not wait for its time to run out.
    this.hideTip();
    const { id, kind } = this.offer;
    const { FirstRecharge, EveryDayRechargeBill } = screens;
    // Each of the two kinds has its own screen and gets the activity's id. A different kind opens
    // nothing.
    if (kind === newActivityTypeKey.firstRecharge) Scene.loadView(FirstRecharge.url, FirstRecharge.info, id);
    else if (kind === newActivityTypeKey.everydayRecharge)
      Scene.loadDialog(EveryDayRechargeBill.url, false, id);
  }
  onClickWeek(): void {
    Scene.loadView(screens.WeekCard.url, screens.WeekCard.info);
  }
  onClickMonth(): void {
    Scene.loadView(screens.MonthCard.url, screens.MonthCard.info);
  }
  onClickAlchemist(): void {
    if (this.m_alchemistInfo) Scene.loadDialog(screens.AlchemistTime.url, false, this.m_alchemistInfo);
  }
  onClickSave(): void {
    Scene.loadDialog(screens.AddToHome.url);
  }

  // ---- recording the screen, where the shell can

  onClickRecord(): void {
    // The share button for the last clip goes if the hook reports success. Record and stop change
    // later, when the shell answers in videoCallBack.
    if (callHook('videoRecord', this, (record) => this.videoCallBack(record)))
      this.m_img_Share.visible = false;
  }
  onClickStop(): void {
    callHook('videoStop');
  }
  onClickShare(): void {
    if (!platform.videoShare) return;
    // Hidden before the length is checked, so a clip that is too short loses its button too. The
    // end of the next recording brings it back.
    this.m_img_Share.visible = false;
    if (this.m_recordTime <= LEAST_CLIP) {
      Game.instance.error(getLang(Lang.clipTooShort));
      return;
    }
    callHook('videoShare', awaitShell(), this);
  }

  /** The shell has begun (type 0) or ended a recording, or tells why it cannot. */
  videoCallBack({ code, type, times }: VideoAnswer): void {
    // A code is a text to show. Nothing has begun or ended then, so the buttons stay as they are.
    if (code) {
      Game.instance.msgBox(getLang(code));
      return;
    }
    const isRunning = type === 0;
    this.m_img_Record.visible = !isRunning;
    this.m_img_Stop.visible = isRunning;
    this.m_img_Share.visible = !isRunning;
    // A missing length becomes 0, which onClickShare treats as too short.
    if (!isRunning) this.m_recordTime = times || 0;
  }
}
