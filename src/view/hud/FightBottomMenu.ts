/*
 * Turns what the game's entities report into the controls at the bottom of the field: boss
 * progress, auto fight, entrust, story award, the mage and one quick offer. onAwake hides what has
 * nothing to show yet, then starts to watch the entities, whose values come in through the setters
 * of the same names. The entrust strip, the award box and the quick panel do their own drawing,
 * and the setters and taps here hand on to them. Two flags, isAuto and isMageReady, carry the last
 * news over to a later tap. Taps send commands, open a screen or start a battle, and their results
 * come back through the setters.
 */
import { files } from '../../platform/files/Files';
import { Timeline } from '../../platform/clock/Timeline';
import { Game } from '../../core/app/Game';
import type { Answer } from '../../core/model/answers';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { BattleType, PveBattleType } from '../../defs/enums/battle';
import { heroJobKey } from '../../defs/enums/heroes';
import { userExDataKey } from '../../defs/enums/player';
import * as Lang from '../../defs/lang';
import { cmdID as copyCommand, prop_CopyEntity } from '../../defs/models/copyEntity';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { prop_TaskEntity } from '../../defs/models/taskEntity';
import { prop_TimeEntity } from '../../defs/models/timeEntity';
import { cmdID as userCommand, prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { FightBottomMenu as way } from '../../defs/screens/statics';
import type { Row } from '../../defs/tables/access';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { ListedBoss } from '../../model/boss/ListedBoss';
import { BattleMgr } from '../../battle/BattleMgr';
import type { StageAward } from '../../model/copy/stageAwards';
import type { StageRecord } from '../../model/copy/story';
import type { UrgentEntrust } from '../../model/task/entrusts';
import { LAST_EASY_STAGE, STAGE_BASE } from '../../rules/copies';
import { FightBottomMenuUI } from '../../ui/zel';
import type { BetterEquip } from '../../model/hero/wearing';
import { AwardBox } from './AwardBox';
import { ALICE_PICTURES } from '../hero/alicePictures';
import { EntrustStrip } from './EntrustStrip';
import { followScreens, inField, type Shown } from '../../widgets/controls/followScreens';
import { followDots } from './following';
import { QuickPanel } from './QuickPanel';

/** The text of later stages has no room for a word before the number. */
const LONG_NUMBER = 100;

/**
 * The button shows from this level on: 29 still hides it, 30 shows it.
 */
const AUTO_FIGHT_LEVEL = 30;

/**
 * The time is for one direction, so a whole breath down to 0.8 and back to 1 takes 2000 ms.
 */
const PULSE = { ms: 1000, scale: 0.8 };

/** How the story of the sleeping mage is opened. */
const ALICE = { ready: 6, house: 1 };

/** Nobody has to look for her once she has joined. */
const hasMage = (): boolean => Game.getEntity('heroManagerEntity').hasHeroByJob(heroJobKey.fs);

/** What the player can do in the field: the boss of the stage, his entrust, his award, and a quick offer. */
export class FightBottomMenu extends FightBottomMenuUI {
  static startPoint = way.startPoint;
  static endPoint = way.endPoint;

  /**
   * The three helpers are built with this menu as their argument, before onAwake runs, so the
   * setters can use them from the first value on.
   */
  private readonly strip = new EntrustStrip(this);
  private readonly box = new AwardBox(this);
  private readonly panel = new QuickPanel(this);
  /**
   * The state last told by exData. A tap sends its opposite.
   */
  private isAuto = false;
  /**
   * Kept from cp_normal_alice, because the tap that needs it comes later.
   */
  private isMageReady = false;

  override onAwake(): void {
    // A press that hits none of the controls goes on to the field beneath.
    this.mouseThrough = true;
    // Each comes with what it shows.
    this.m_grp_Boss.visible = this.m_grp_CopyAward.visible = this.m_grp_AutoFight.visible = false;
    // showInfo is an arrow function in a field, so it can be handed over bare and still has this
    // menu as its "this".
    followScreens(this, this.showInfo);
    followDots(this, [
      { key: dot.rd_urgentMenu, pos: [230, -5], parent: this.m_grp_ErgentTask },
      { key: dot.rd_copyProgressReward, pos: [60, -5], parent: this.m_grp_CopyAward },
    ]);
    // Watching starts after the groups were hidden. The other way round, a value delivered at once
    // would show its group and the hiding would undo it.
    this.watch('timeEntity', prop_TimeEntity);
    this.follow('copyEntity', prop_CopyEntity, 'cp_normal_process', 'cp_normal_reward', 'cp_normal_alice');
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
    this.watch('userEntity', prop_UserEntity);
    getEntityInfo('userEntity');
    this.follow('taskEntity', prop_TaskEntity, 'cp_urgentTaskList');
    this.pulse();
  }

  /** During the fight with a stage's boss only the stage itself stays. */
  private readonly showInfo = (info: Shown): void => {
    // Both conditions are needed: a special battle that is not a normal copy falls through to
    // inField, like any other screen. A missing notNormalBattle counts as no.
    const isStageFight = info.notNormalBattle === true && BattleMgr.isNormalCopy;
    this.m_grp_Other.visible = !isStageFight;
    this.visible = isStageFight || inField(info);
  };

  /** The marks that show where to press breathe all the time. */
  private pulse(): void {
    const { ms, scale } = PULSE;
    const { m_img_Circle, m_img_Arrow, m_img_Circle2, m_img_Arrow2, m_img_Guide } = this;
    for (const one of [m_img_Circle, m_img_Arrow, m_img_Circle2, m_img_Arrow2, m_img_Guide]) {
      // Each picture has a timeline of its own. The second step ends at scale 1, where the first
      // began, so the loop has no jump.
      new Timeline()
        .to(one, { scaleX: scale, scaleY: scale }, { ms })
        .to(one, { scaleX: 1, scaleY: 1 }, { ms })
        .play({ loop: true });
    }
  }

  // ---- the boss of the stage

  set cp_normal_process({ allPass, winProgress: [streak, needed], curCopyId = 0 }: StageRecord) {
    this.m_img_AllPass.visible = allPass;
    this.m_grp_Boss.visible = !allPass;
    // With no boss left, the bar, the text and the strip keep what they last showed.
    if (allPass) return;
    const isReady = streak >= needed;
    // The number shown is counted from STAGE_BASE. Id STAGE_BASE + 99 gives 99 with the word
    // before it, STAGE_BASE + 100 gives 100 without it.
    const stage = curCopyId - STAGE_BASE;
    const before = stage < LONG_NUMBER ? getLang(Lang.stageStart) : '';
    // Animation and still picture take turns, and the boss can be pressed just while the animation
    // runs.
    this.m_ani_Boss.visible = isReady;
    this.m_img_Boss.visible = !isReady;
    this.m_img_TouchBoss.mouseEnabled = isReady;
    this.strip.bossChanged(isReady);
    // A streak may be longer than needed: 7 of 5 would be 1.4 and is held at 1.
    this.m_bar_WinPro.value = Math.min(1, streak / needed);
    // A ready boss shows the stage's name, otherwise the count, such as 3/5.
    this.m_txt_WinPro.text = isReady ? before + stage + getLang(Lang.stageEnd) : `${streak}/${needed}`;
    // Up to the last easy stage a short streak is answered with this command. It depends on
    // isReady, so the sending ends as soon as a full streak is reported.
    if (!isReady && curCopyId <= LAST_EASY_STAGE) exeCmd(copyCommand.updateWinningStreak, { isFull: 1 });
  }

  onClickTouchBoss(): void {
    BattleMgr.startBattle(BattleType.pve, PveBattleType.normal);
  }

  // ---- fighting bosses by itself

  set lvl(level: number) {
    this.m_grp_AutoFight.visible = level >= AUTO_FIGHT_LEVEL;
  }
  set exData(data: Readonly<Record<number, unknown>>) {
    // Missing data or a missing key counts as 0, which is off. So does a value that is not a
    // number, because NaN > 0 is false.
    this.isAuto = Number(data?.[userExDataKey.autoFight] ?? 0) > 0;
    const picture = this.isAuto ? 'auto_open' : 'auto_close';
    this.m_img_AutoFight.skin = getResPath(ResType.rt_commRes, picture, ResFolder.comm1);
  }
  onClickAutoFight(): void {
    // The first tap has found the button, so its two marks go and no code here brings them back.
    this.m_img_Circle2.visible = this.m_img_Arrow2.visible = false;
    // This is a request. isAuto and the picture stay as they are until exData brings the new
    // state.
    exeCmd(userCommand.setAutoFight, { isAuto: !this.isAuto });
  }

  // ---- entrust

  set cp_urgentTaskList(entrust: UrgentEntrust) {
    this.strip.show(entrust);
  }
  onClickEntrust(): void {
    this.strip.pressIcon();
  }
  onClickEntrustGo(): void {
    this.strip.press();
  }
  /** Entrusts and awards begin when the tutorial lets go. */
  set cp_isInForceGuide(_guide: unknown) {
    // The value itself does not matter; its arrival is the signal to ask for both.
    getEntityInfo('taskEntity', 'cp_urgentTaskList');
    getEntityInfo('copyEntity', 'cp_normal_reward');
  }

  // ---- the award of the story

  set cp_normal_reward(award: StageAward | { showGuide: true } | null) {
    this.box.show(award);
  }
  onClickCopyAward(): void {
    this.box.press();
  }
  on_cmd_copy_normalAward(answer: Answer): void {
    this.box.onClaimed(answer);
  }

  // ---- the sleeping mage

  set cp_normal_alice({ isShow, showAlice }: { isShow: boolean; showAlice: boolean }) {
    this.isMageReady = showAlice;
    // A mage who has already joined outweighs isShow.
    this.m_grp_Alice.visible = isShow && !hasMage();
    // The story goes on by itself and would not wait for its pictures.
    if (isShow) for (const path of Object.values(ALICE_PICTURES)) files.load(path);
    // The same flag picks the picture here and the opening state in onClickAlice, so the two
    // agree.
    const picture = showAlice ? 'al_sleep' : 'al_house';
    this.m_img_Alice.skin = getResPath(ResType.rt_commRes, picture, ResFolder.ui_left);
  }
  set cp_heroList(_heroes: unknown) {
    // This can hide the group but not show it. It covers a mage who joins after cp_normal_alice
    // was told; without her the earlier decision stands.
    if (hasMage()) this.m_grp_Alice.visible = false;
  }
  onClickAlice(): void {
    // A sleeping mage opens the screen in state 6, the house in state 1.
    const openState = this.isMageReady ? ALICE.ready : ALICE.house;
    Scene.loadView(screens.UnlockAlice.url, screens.UnlockAlice.info, { openState });
  }

  // ---- the quick offer

  set cp_fightBoss(boss: ListedBoss | null) {
    // Boss, piece and gift share one panel. Null is handed on as well, so the panel decides what
    // an offer's end means.
    this.panel.showBoss(boss);
  }
  set cp_newEquip(piece: BetterEquip | null) {
    this.panel.showPiece(piece);
  }
  set cp_lvUpGift(gift: Row<'t_item'> | null) {
    this.panel.showGift(gift);
  }
  onClickMiniClose(): void {
    this.panel.close();
  }
  onClickMiniFight(): void {
    this.panel.fight();
  }
  onClickMiniEquip(): void {
    this.panel.wear();
  }
  onClickMiniLvUpGift(): void {
    this.panel.useGift();
  }
}
