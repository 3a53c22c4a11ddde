/*
 * Runs the display of a team's fight from battle events. Each event leads to a method that reads
 * the running CooperateBattle afresh and refills one list, so the lists hold no state of their own
 * here. The time left is a local countdown which no battle data corrects. On opening, everything
 * is drawn once without waiting for an event.
 */
import { newDate } from '../../../core/base/serverClock';
import { Scene } from '../../../core/screen/Scene';
import { BattleEvent } from '../../../defs/enums/battle';
import { RoleType } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import type { ResultRecord } from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_monster, t_monster_danger } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import { addMinutes } from '../../../rules/time/serverDays';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { CooperateBossBattleUI } from '../../../ui/battle';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { BattleMgr } from '../../BattleMgr';
import { running } from '../BossBattle';
import { CooperateBattle } from '../CooperateBattle';
import { hpOf, type RoleInfo, rolesOf } from '../roles';
import type { Teammate } from './CooperateTeamItem';
import { Hud } from './Hud';
import { liftUpperPart } from '../../screens/liftUpperPart';
import { aroundBoss, fill, fillCentred } from './panels';

const MINUTES = 5;
const CELL = 110;

/**
 * A role without npcId, a monster without a row or a row without this column all give 0, which
 * sorts them behind the dangerous ones.
 */
const dangerOf = ({ npcId = 0 }: RoleInfo): number =>
  getItemById(cfg_t_monster, npcId)?.[t_monster_danger]?.[0] ?? 0;

/** The screen of a team's fight: its time, the teammates, and the most dangerous enemies. */
export class CooperateBossBattle extends Hud(CooperateBossBattleUI) {
  override onAwake(): void {
    this.hear(BattleEvent.evt_battle_result, (result: ResultRecord) =>
      Scene.loadDialog(screens.BossFightResult.url, false, { result, fightUI: this }),
    );
    this.hear(BattleEvent.evt_battle_start, this.updateTimeLeft);
    // The countdown knows nothing of the fight, so without this it would run on after an early
    // end.
    this.hear(BattleEvent.evt_battle_over, () => stopCountDown(this.m_txt_TimeLeft));
    this.hear(BattleEvent.evt_boss_userList_change, this.updateBattleList);
    for (const event of [
      BattleEvent.evt_boss_userList_change,
      BattleEvent.evt_boss_monster_change,
      BattleEvent.evt_update_targets,
    ]) {
      this.hear(event, this.updateMonsterList);
    }
    // With no fight running the two lists fall back to empty ones, so these calls need no check.
    this.updateTimeLeft();
    this.updateBattleList();
    this.updateMonsterList();
    liftUpperPart(this);
  }

  private updateBattleList(): void {
    // The player himself is left out. Each teammate's hp is read at this moment, so it is as old
    // as the last change of the user list.
    const mates = (running(CooperateBattle)?.teamList ?? [])
      .filter(({ id }) => id !== BattleMgr.userId)
      .map((member): Teammate => ({ ...member, hp: hpOf(rolesOf(member.id)) }));
    fill(this.m_list_Cooperate, mates);
    this.m_box_Team.visible = mates.length > 0;
  }

  private updateMonsterList(): void {
    // The filter makes a new array, so sorting does not disturb the battle's own list. Dangers of
    // 1, 3 and 2 come out as 3, 2, 1.
    const monsters = (running(CooperateBattle)?.getListInBattle() ?? [])
      .filter(({ type }) => type === RoleType.monster)
      .sort((a, b) => dangerOf(b) - dangerOf(a));
    fillCentred(this.m_list_MEnemy, aroundBoss(monsters), CELL);
  }

  /** Only a display: the battle service ends the fight. */
  private updateTimeLeft(): void {
    const label = this.m_txt_TimeLeft;
    const write = (ms: number): string => getLang(Lang.timeLeft, getTimeStr(ms));
    label.visible = true;
    // The end is counted from the moment of the call, so a start event at 12:03 sets it to 12:08,
    // even if the screen was opened at 12:00. The label is hidden when the time runs out, which is
    // why it must be shown again above.
    countDown(label, addMinutes(newDate(), MINUTES), write, () => (label.visible = false));
  }
}
