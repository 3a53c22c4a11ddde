/*
 * Shows the four gems of one equipment slot and sends the command that raises them. dataChanged
 * draws a detail and keeps two values from it: the part goes into the upgrade command, and the
 * needed level is set against the player's level whenever lvl is written. A successful answer
 * plays the effects but changes no numbers, which come with the next dataChanged.
 */
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { exeCmd } from '../../core/model/commands';
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { EquipGem } from '../../model/forge/gems';
import { player } from '../../model/player';
import { ForgeGemUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { showNeededLvl, showStep } from '../../widgets/controls/upgradePage';
import { GEM_STONES } from '../../rules/gems';
import { cellText } from '../../rules/text/cellText';
import { propName } from '../../rules/text/properties';
import { Outcome, showLvlUpAni, showOutcome } from './effects';

const Ink = { body: color[352], lit: color[103] };

/** Lets the gems of a slot grow. */
export class ForgeGem extends ForgeGemUI {
  static url = screens.ForgeGem.url;

  private m_part = 0;
  private m_neededLvl = 0;

  /**
   * The order must match GEM_STONES, whose entry at the same index names the columns read for that
   * socket.
   */
  private get sockets(): readonly (readonly [Picture, Label, Label])[] {
    return [
      [this.m_img_GemIcon0, this.m_txt_GemName0, this.m_txt_GemPro0],
      [this.m_img_GemIcon1, this.m_txt_GemName1, this.m_txt_GemPro1],
      [this.m_img_GemIcon2, this.m_txt_GemName2, this.m_txt_GemPro2],
      [this.m_img_GemIcon3, this.m_txt_GemName3, this.m_txt_GemPro3],
    ];
  }

  override onAwake(): void {
    hangDots(this, { rd_equipGemUp: this.m_btn_Upgrade });
    this.watch('userEntity', prop_UserEntity);
  }

  dataChanged({ part, gemCfg, isMax, neededLvl, needItems }: EquipGem): void {
    this.m_part = part;
    this.m_neededLvl = neededLvl;
    this.sockets.forEach(([picture, name, gain], i) => {
      const [icon, nameId, nameArgs, property, worth] = GEM_STONES[i];
      // Without a gemCfg the worth is 0, so the socket gets the icon numbered 0, turns grey and
      // reads as inactive.
      const value = gemCfg?.[worth] ?? 0;
      const isLit = value > 0;
      picture.skin = getResPath(ResType.rt_gemIcon, gemCfg?.[icon] ?? 0);
      picture.gray = !isLit;
      name.text = cellText(gemCfg?.[nameId], gemCfg?.[nameArgs]);
      name.color = Ink.body;
      // The word for a bonus is cut out of the property's name, at its first occurrence only.
      const label = propName(gemCfg?.[property] ?? 0).replace(getLang(Lang.bonus), '');
      gain.text = isLit ? getLang(Lang.propertyGain, label, value) : getLang(Lang.inactive);
      gain.color = isLit ? Ink.lit : Ink.body;
    });
    // null stands for having no further step.
    showStep(this, isMax ? null : needItems);
    this.m_btn_Upgrade.disabled = isMax;
    // This comes after m_neededLvl is stored, because the setter reads it. It is written here by
    // hand, as another slot can need another level while the player's own has not changed.
    this.lvl = player().getLvl();
  }

  /** The field may raise it while the page shows. */
  set lvl(level: number) {
    showNeededLvl(this.m_btn_Upgrade, this.m_neededLvl, level, getLang(Lang.upgrade));
  }

  onClickUpgrade(): void {
    exeCmd(cmdID.equipUpGem, { part: this.m_part }, this);
  }

  on_cmd_heroManager_equipUpGem({ errorId }: { errorId?: number }): void {
    // A missing errorId or one of 0 counts as success.
    if (errorId) return;
    showLvlUpAni();
    showOutcome(Outcome.success);
  }
}
