/*
 * Draws one boss row of the cooperative dungeons and starts its battle or its story dialog.
 * dataChanged fills the name, portrait and loot, and shows either the fight button or a text that
 * says why there is none. The click handlers take their values from the same row, so what is
 * opened belongs to the boss on display.
 */
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { BattleType, BossBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import {
  c_bossOther_copyName,
  c_bossOther_id,
  c_bossOther_mapId,
  t_monster_displayID,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { BattleMgr } from '../../battle/BattleMgr';
import type { TeamRow } from '../../model/copy/teamCopies';
import { CopyTeamItemUI } from '../../ui/zel';
import { showItems } from '../../widgets/controls/itemStrip';
import { ItemDetail } from '../../widgets/item/ItemDetail';
import { cellText } from '../../rules/text/cellText';
import { BUTTON_DOT, type RowMarks } from './rowMarks';

/**
 * Both looks set the same two properties, so assigning one fully replaces the other when the row
 * is given new data.
 */
const LOOK = { done: { fontSize: 22, color: color[103] }, closed: { fontSize: 18, color: color[204] } };
const ALL_PARTS = 2;
const LOOT = { scale: 0.6, step: 70 };

/** A boss of the cooperative story. */
export class CopyTeamItem extends CopyTeamItemUI {
  declare dataSource: TeamRow & RowMarks;

  override onAwake(): void {
    bindClickEvent(this.m_grp_Loot, this, (notice: PointerNotice) => ItemDetail.showDetail(notice));
    this.setupRedMap([{ key: dot.rd_default1, pos: BUTTON_DOT, parent: this.m_btn_Fight }]);
  }

  dataChanged(): void {
    const { bossInfo, monsterInfo, tipId, state, red } = this.dataSource;
    this.m_txt_Name.text = cellText(bossInfo[c_bossOther_copyName]);
    // Without a monster record, or without a picture in it, the portrait is asked for with id 0.
    this.m_img_Icon.skin = getResPath(ResType.rt_mhead, monsterInfo?.[t_monster_displayID] ?? 0);
    // A tipId of 0 means there is no story to open, so its control is hidden.
    this.m_txt_Story.visible = tipId > 0;
    const canFight = state === CommonState.copy_fight;
    this.m_btn_Fight.visible = canFight;
    this.m_txt_Open.visible = !canFight;
    // The text is filled just for rows that cannot be fought; otherwise it is hidden and may keep
    // its old content.
    if (!canFight) this.showState();
    this.showLoot();
    this.setupRedPoint(dot.rd_default1, red === true);
  }

  /** Why he is not fought now. */
  private showState(): void {
    const { open, state, cond } = this.dataSource;
    // Three cases share the label. A row that is not open shows its own condition, an open one in
    // the sweep state counts as passed, and any other open one tells the player to beat the boss
    // before it. Just the passed case gets the larger type.
    const isDone = open && state === CommonState.copy_sweep;
    this.m_txt_Open.text = open ? getLang(isDone ? Lang.passed : Lang.beatTheOneBefore) : cond;
    Object.assign(this.m_txt_Open, isDone ? LOOK.done : LOOK.closed);
  }

  private showLoot(): void {
    const { m_grp_Loot: box } = this;
    showItems(
      box,
      this.dataSource.loot.map(({ data }) => data),
      LOOT.scale,
    );
    // Runs after showItems, because it moves the cells that call has put into the box. The places
    // are 0, 70, 140 and so on from the left.
    box.children.forEach((cell, place) => (cell.x = place * LOOT.step));
  }

  onClickStory(): void {
    const { bossInfo: bossCfg, tipId } = this.dataSource;
    // With tipId 2 the dialog gets showAll as true; with 1 it opens with showAll false.
    Scene.loadDialog(screens.CooperateStory.url, false, { bossCfg, showAll: tipId === ALL_PARTS });
  }

  onClickFight(): void {
    const { bossInfo } = this.dataSource;
    // The boss is named by its own id and map, and its copy name travels along as extraInfo.
    BattleMgr.startBattle(BattleType.boss, BossBattleType.cooperate, {
      bossId: bossInfo[c_bossOther_id],
      mapId: bossInfo[c_bossOther_mapId],
      extraInfo: bossInfo[c_bossOther_copyName],
    });
  }
}
