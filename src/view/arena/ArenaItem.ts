/*
 * Draws one opponent of the arena list and starts what the player may do with him. `dataChanged`
 * fills the labels from the row's data and shows either the battle or the sweep button, depending
 * on the row's position. Both buttons send the opponent's rank: a battle goes through `BattleMgr`,
 * while a sweep is a command whose answer comes back to this row and opens the result dialog.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { BattleType, PvpBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/arenaEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { Opponent } from '../../model/arena/ladder';
import { levelText } from '../../rules/text/levelText';
import { ArenaItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';
import { combatText, headOf } from '../rank/players';

const user = dsConsts.PKUserData;
/** So many rows are challenged; the others are swept. */
const CHALLENGED = 3;

export class ArenaItem extends ArenaItemUI {
  declare dataSource: Marked<Opponent>;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [505, 25], scale: 1 }]);
  }

  dataChanged(index: number): void {
    // A row that was never marked has no red dot flag, so the dot counts as unlit.
    const { userData, cost, reNum, [dot.rd_default1]: isLit = false } = this.dataSource;
    this.m_txt_Name.text = `${levelText(userData[user.lvl], userData[user.magicLvl])}    ${userData[user.name]}`;
    this.m_txt_Combat.text = combatText(userData[user.combat]);
    this.m_txt_Rank.text = getLang(Lang.place, userData[user.rank]);
    this.m_img_Avatar.skin = headOf(userData[user.iconId]);
    // Rows 0 to 2 offer a battle and rows from 3 on a sweep; the two conditions exclude each
    // other, so one action is offered per row.
    this.m_btn_Battle.visible = this.m_img_Battle.visible = index < CHALLENGED;
    this.m_btn_Sweep.visible = index >= CHALLENGED;
    this.m_txt_Cost.text = cost;
    // The cost shows once no free attempts remain, that is at `reNum` 0 or below.
    this.m_grp_Res.visible = reNum <= 0;
    this.setupRedPoint(dot.rd_default1, isLit);
  }

  onClickBattle(): void {
    BattleMgr.startBattle(BattleType.pvp, PvpBattleType.arena, { rank: this.dataSource.userData[user.rank] });
  }

  onClickSweep(): void {
    exeCmd(cmdID.arenaSweep, { rank: this.dataSource.userData[user.rank] }, this);
  }

  on_cmd_arena_arenaSweep(fightResult: AnswerTo<'cmd_arena_arenaSweep'>): void {
    // A refused sweep has no fight to show. Past this point the dialog is told of a victory
    // without looking at the result.
    if (fightResult.errorId !== undefined) return;
    Scene.loadDialog(screens.PvpWinOrFail.url, false, {
      isWin: true,
      fightResult,
      battleType: PvpBattleType.arena,
    });
  }
}
