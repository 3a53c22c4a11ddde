/*
 * Draws one abyss row and decides how its fight begins. dataChanged shows the combat value, cost
 * and fight button for an open abyss, or the condition for a closed one, and warns when the lord
 * is far above the player. A tap ends in a message about fatigue, in the dialog for multiple
 * fights, or in a single battle at once.
 */
import { BattleMgr } from '../../../battle/BattleMgr';
import { Game } from '../../../core/app/Game';
import { Scene } from '../../../core/screen/Scene';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import { BattleType, PveBattleType } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { screens } from '../../../defs/screens/screens';
import {
  t_copy_icon,
  t_monster_combat,
  t_monster_level,
  t_monster_magicLvl,
} from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import type { AbyssRow } from '../../../model/copy/abysses';
import { allowsMultiple } from '../../../rules/copies';
import { formatByWan } from '../../../rules/text/numbers';
import { CopyAbyssItemUI } from '../../../ui/zel';
import { showRewards } from '../../../widgets/controls/rewardCells';
import { BUTTON_DOT, copyName, type RowMarks, showRate } from '../rowMarks';

const TOP_LEVEL = 200;
/** From this difference in magic levels on the lord suppresses the heroes. */
const SUPPRESSES = 30;

function isOverwhelming({ monsterCfg, userLv, magicLv }: AbyssRow): boolean {
  // A lord without a magic level counts as 0 and never causes the warning.
  const lord = monsterCfg[t_monster_magicLvl] ?? 0;
  // Below level 200 the missing levels are added to the lord's magic level: a player of level 180
  // against magic level 10 gives 20 + 10 = 30 and is warned. From 200 on magic levels are compared
  // directly: 80 against 50 gives 30 and warns, 79 against 50 does not.
  return lord > 0 && (userLv >= TOP_LEVEL ? lord - magicLv : TOP_LEVEL - userLv + lord) >= SUPPRESSES;
}

/**
 * Used for both the button's label and the tap, so the words on the button match what it opens.
 */
const hasMultiple = ({ monsterCfg }: AbyssRow): boolean =>
  allowsMultiple(monsterCfg[t_monster_level], monsterCfg[t_monster_magicLvl]);

export class CopyAbyssItem extends CopyAbyssItemUI {
  declare dataSource: AbyssRow & RowMarks;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: BUTTON_DOT, parent: this.m_btn_Fight }]);
  }

  dataChanged(): void {
    const abyss = this.dataSource;
    const { isOpen, tips } = abyss.openData;
    // The picture name ends in the icon column of the dungeon: an icon of 3 gives "ab_co3".
    this.m_img_Bg.skin = getResPath(
      ResType.rt_commRes,
      `ab_co${abyss.copyCfg[t_copy_icon]}`,
      ResFolder.ui_itbg,
    );
    this.m_txt_Title.text = copyName(abyss);
    this.m_txt_Combat.text = getLang(Lang.copyCombat, formatByWan(abyss.monsterCfg[t_monster_combat] ?? 0));
    this.m_txt_Cost.text = abyss.costNum;
    showRewards(this.m_grp_Reward, abyss.lootList, 0.65);
    // A closed abyss gives no warning, however strong its lord is.
    this.m_txt_Warning.visible = isOpen && isOverwhelming(abyss);
    this.m_txt_Combat.visible = this.m_grp_Cost.visible = this.m_btn_Fight.visible = isOpen;
    // These two are the reverse of the line above: a closed row is grayed and shows what is needed
    // instead of the fight controls.
    this.m_txt_Need.visible = this.m_grp_Info.gray = !isOpen;
    this.m_txt_Need.text = isOpen ? '' : tips;
    this.m_btn_Fight.label = getLang(hasMultiple(abyss) ? Lang.fightMultiple : Lang.challenge);
    this.setupRedPoint(dot.rd_default1, abyss[dot.rd_default1] ?? false);
    showRate(this.m_grp_Info, abyss, [440, 2]);
  }

  onClickFight(): void {
    const abyss = this.dataSource;
    // Fatigue is checked before anything else, so a tired player gets neither the dialog nor a
    // battle.
    if (abyss.fatigueFull) Game.instance.msgBox(getLang(Lang.abyssTired));
    else if (hasMultiple(abyss)) Scene.loadDialog(screens.CopyAbyssMultiple.url, false, abyss);
    else BattleMgr.startBattle(BattleType.pve, PveBattleType.abyss, { copyId: abyss.copyId, manyNum: 1 });
  }
}
