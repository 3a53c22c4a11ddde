/*
 * Shows the boss of the player's current stage with its possible loot, and starts that fight. The
 * screen follows cp_normal_process, and its setter redraws name, stage number and boss figure
 * whenever a record arrives. The ledge values tell the animation where the figure may stand.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { Scene } from '../../core/screen/Scene';
import { BattleType, PveBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { prop_CopyEntity } from '../../defs/models/copyEntity';
import { screens } from '../../defs/screens/screens';
import {
  t_monster_displayID,
  t_monster_level,
  t_monster_magicLvl,
  t_monster_name,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { StageRecord } from '../../model/copy/story';
import { STAGE_BASE } from '../../rules/copies';
import { cellText } from '../../rules/text/cellText';
import { levelText } from '../../rules/text/levelText';
import { NormalCopyPosterUI } from '../../ui/zel';
import { createUIAnime } from '../../widgets/anim/createUIAnime';

/** From the middle of the boss down to his feet on the pedestal, and from there up to the frame. */
const DEPTH = 116;
const HEIGHT = 226;

/** The boss of the present stage, and what he may drop. */
export class NormalCopyPoster extends NormalCopyPosterUI {
  static url = screens.NormalCopyPoster.url;

  /**
   * Taken once when the object is built, before any boss is placed, so every later figure is given
   * the same position and scale.
   */
  private readonly ledge = {
    scale: this.m_ani_Boss.scaleY,
    y: this.m_ani_Boss.y,
    depth: DEPTH,
    height: HEIGHT,
  };

  override onAwake(): void {
    this.follow('copyEntity', prop_CopyEntity, 'cp_normal_process');
  }

  set cp_normal_process({ t_monster: boss, curCopyId = STAGE_BASE, copyLootArr }: StageRecord) {
    this.m_list_Rewards.array = copyLootArr;
    // Without a boss the loot is still renewed, but name and figure stay as they were.
    if (!boss) return;
    const level = levelText(boss[t_monster_level], boss[t_monster_magicLvl]);
    // The stage number is the distance from STAGE_BASE: an id of STAGE_BASE + 12 gives 12, and a
    // missing id gives 0 through the default.
    this.m_txt_Name.text = `${level} ${cellText(boss[t_monster_name])}${getLang(Lang.stageInBrackets, curCopyId - STAGE_BASE)}`;
    createUIAnime(this.m_ani_Boss, {
      id: boss[t_monster_displayID] ?? 0,
      preix: 'monster_stage/m',
      ledge: this.ledge,
    });
  }

  onClickGo(): void {
    // The poster is closed and the root view shown before the battle is started.
    this.close();
    Scene.showRootView();
    BattleMgr.startBattle(BattleType.pve, PveBattleType.normal);
  }
}
