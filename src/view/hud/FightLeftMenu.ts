/*
 * Shows the buttons at the left side of the field and, beside them, the first player on the enemy
 * list. The list's first entry is either an enemy, who is drawn and can be fought, or a waiting
 * time, after which the list is asked for again. That makes a loop: cp_enemyList starts a timer,
 * the timer asks the entity, and the reply comes back to cp_enemyList. At most one such timer is
 * held at a time, and onDestroy clears it. The remaining taps open screens, and the one for the
 * devils depends on the connection and on the last news about the event.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { shortName } from '../../battle/boss/hud/panels';
import { keepClearOf, keepTeamOff } from '../../battle/world/render/room/panels';
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { GameEvent, TType } from '../../defs/enums/app';
import { BattleType, PvpBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { prop_PkOutEntity } from '../../defs/models/pkOutEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { prop_TimeEntity } from '../../defs/models/timeEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { Enemies, Enemy } from '../../model/fieldPk/enemies';
import { levelText } from '../../rules/text/levelText';
import { SECOND } from '../../rules/time/serverDays';
import { tm } from '../../rules/time/TimeManager';
import { FightLeftMenuUI } from '../../ui/zel';
import { inField } from '../../widgets/controls/followScreens';
import { getNameColorByPkValue } from '../../widgets/text/labels';
import { enemyName } from '../fieldPk/enemyTexts';
import { GuideMgr } from '../guide/GuideMgr';
import { enterMainCity } from '../links/enterMainCity';
import { openEmploy } from '../links/openEmploy';
import { fieldColumns } from './fieldColumns';
import { followDots, showWhile } from './following';

/**
 * The fields of an enemy's record are read through these keys, as in first[enemy.lvl].
 */
const enemy = dsConsts.PkOutUserData;

/** Levels from which the buttons show, and from which the way to the devils shines. */
const FROM = { buttons: 24, devils: 200 };
/** Enemies are never asked for more often, whatever the server says. */
const LEAST_WAIT = 5;

const FIGHT_KIND = 1;

/** The ways out of the field at its left side, and the first player to fight. */
export class FightLeftMenu extends FightLeftMenuUI {
  /**
   * The same function that onClickHome calls, offered on the class for use without an instance.
   */
  static enterMainCity = enterMainCity;

  /**
   * Last told by cp_endlessAbyssBoss; it decides where onClickDevil leads.
   */
  private m_syOpen = false;
  /**
   * Undefined while there is nobody to fight, and then a tap on the group does nothing.
   */
  private m_pkGoEnemy: Enemy | undefined;
  /**
   * Undefined means that no wait is running, and cp_enemyList starts one just in that case.
   */
  private m_pkGoTimer: number | undefined;

  override onAwake(): void {
    this.mouseThrough = true;
    fieldColumns.lift('left', this);
    // Hidden before the list is followed, so an enemy delivered at once stays visible.
    this.m_grp_PkGo.visible = false;
    keepClearOf(this.m_grp_Content);
    keepTeamOff(this.m_grp_PkGo);
    showWhile(this, inField, () => this.updateRed());
    followDots(this, [
      { key: dot.rd_employMain, pos: [50, 0], parent: this.m_img_Employ },
      { key: dot.rd_pkMain, pos: [50, 0], parent: this.m_img_Pk },
      { key: dot.rd_copyMain, pos: [50, 0], parent: this.m_img_Monster },
      { key: dot.rd_bossMain, pos: [50, 0], parent: this.m_img_Boss },
      { key: dot.rd_homeMain, pos: [50, 0], parent: this.m_img_Home },
    ]);
    this.watch('timeEntity', prop_TimeEntity);
    this.watch('userEntity', prop_UserEntity);
    getEntityInfo('userEntity');
    this.follow('pkOutEntity', prop_PkOutEntity, 'cp_enemyList');
  }

  override onDestroy(): void {
    // A wait that outlived the menu would still ask for the list on its behalf.
    tm.clear(this.m_pkGoTimer, TType.second);
  }

  override onRefresh(): void {
    super.onRefresh();
    this.updateRed();
  }
  updateRed(): void {
    getEntityPoint(['rd_fightLeftMenuGroup1']);
  }

  set lvl(level: number) {
    // Level 24 brings the buttons in. A lower level leaves the group as it is and does not hide
    // it. The level goes on to the introducer either way, if there is one.
    if (level >= FROM.buttons) this.m_grp_Content.visible = true;
    GuideMgr.instance?.introducer.reach(level);
  }

  set cp_endlessAbyssBoss({ isOpen, userLv }: { isOpen: boolean; userLv: number }) {
    this.m_syOpen = isOpen;
    // Both must hold: an open event at level 199 stays dark, at level 200 it shines.
    this.m_ani_Devil.visible = isOpen && userLv >= FROM.devils;
  }

  // ---- the first enemy

  set cp_enemyList({ enemyList: [first] }: Enemies) {
    // An empty list changes nothing: an enemy on show stays, and a running wait goes on.
    if (!first) return;
    // The key is tested, not its value, so a refreshTime of 0 still means waiting and not an
    // enemy.
    const isEnemy = !('refreshTime' in first);
    // Forgotten together with the hiding, so that a later tap cannot start a fight with the enemy
    // shown before.
    this.m_pkGoEnemy = isEnemy ? first : undefined;
    this.m_grp_PkGo.visible = isEnemy;
    if (isEnemy) this.showEnemy(first);
    else if (this.m_pkGoTimer === undefined) this.waitForEnemies(first.refreshTime);
  }

  private showEnemy(first: Enemy): void {
    this.m_txt_PkEmenyName.text = shortName(enemyName(first));
    this.m_txt_PkEmenyLvl.text = levelText(first[enemy.lvl]);
    this.m_txt_PkEmenyName.color = this.m_txt_PkEmenyLvl.color = getNameColorByPkValue(first[enemy.pkValue]);
  }

  private waitForEnemies(seconds: number): void {
    // The end is a point on the server clock, not a length. A refreshTime of 2 is raised to 5
    // seconds, one of 30 stays 30.
    const end = newDate().getTime() + Math.max(seconds, LEAST_WAIT) * SECOND;
    const count = (left: number): void => {
      // As long as time is left there is nothing to do, since the wait is not shown.
      if (left > 0) return;
      // Forgotten before the list is asked for. If the reply brings another waiting time,
      // cp_enemyList starts a new timer only when none is held, and the loop would end here
      // otherwise.
      this.m_pkGoTimer = undefined;
      getEntityInfo('pkOutEntity', 'cp_enemyList');
    };
    this.m_pkGoTimer = tm.second(count, this, end);
  }

  onClickPkGo(): void {
    if (!this.m_pkGoEnemy) return;
    const enemyId = this.m_pkGoEnemy[enemy.userId];
    BattleMgr.startBattle(BattleType.pvp, PvpBattleType.pk, { enemyId, fightType: FIGHT_KIND, isRevenge: 0 });
  }

  // ---- taps

  onClickEmploy(): void {
    openEmploy();
  }
  onClickPk(): void {
    Scene.loadView(screens.PKMain.url, screens.PKMain.info);
  }
  onClickMonster(): void {
    Scene.loadView(screens.CopyEntrance.url, screens.CopyEntrance.info);
  }
  onClickBoss(): void {
    Scene.loadView(screens.BossWar.url, screens.BossWar.info);
  }
  onClickHome(): void {
    enterMainCity();
  }
  onClickDevil(): void {
    // The order counts: without a connection the player gets the message even while the event is
    // open. With one, an open event follows the link and a closed one opens the screen.
    if (!BattleMgr.isCSBattleConnected) Game.instance.error(getLang(Lang.crossServerConnecting));
    else if (this.m_syOpen) Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.DevilField, 4);
    else Scene.loadView(screens.DevilField.url, screens.DevilField.info);
  }
}
