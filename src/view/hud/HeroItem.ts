/*
 * Draws one place in the row of heroes and turns a tap on it into a command or a screen.
 * `dataChanged` keeps the slot record and shows the group that fits its state; the dot and the tap
 * read that kept record, so neither has any effect before the first `dataChanged`. A normal hero
 * is chosen by his index, an unlockable place opens the unlock screen or reports an error, and a
 * locked place ignores the tap.
 */
import { Game } from '../../core/app/Game';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { openRequireTypeKey } from '../../defs/enums/player';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { getItemById, type Row } from '../../defs/tables/access';
import { c_open_openRequired, cfg_t_rebirth, t_hero_id, t_rebirth_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { HeroSlot } from '../../model/hero/lineUp';
import { player } from '../../model/player';
import { STAGE_BASE } from '../../rules/copies';
import { HeroItemUI } from '../../ui/zel';

/**
 * Merges the class into the shared `Parts` interface, so code typed through `Parts` sees the
 * methods declared here.
 */
declare module '../../ui/Parts' {
  interface Parts {
    HeroItem: HeroItem;
  }
}

/** What the next hero waits for: the second condition, because all players meet the first one. */
function unlockText(opening: Row<'c_open'> | null | undefined): string {
  const needs = opening?.[c_open_openRequired];
  // With two conditions the second is named, with a single one that one. A missing row or an empty
  // list leaves `need` undefined and gives the general "not open" text.
  const need = needs?.[1] ?? needs?.[0];
  if (!need) return getLang(Lang.heroNotOpen);
  const [kind, value] = need;
  // Just the remainder is shown: a value of STAGE_BASE + 7 reads as 7.
  if (kind === openRequireTypeKey.passCopy) return getLang(Lang.passStage, value % STAGE_BASE);
  if (kind !== openRequireTypeKey.rebirthLvl) return player().checkOpen([need]).tips;
  return getLang(Lang.reachRating, getItemById(cfg_t_rebirth, value)?.[t_rebirth_name] ?? '');
}

/** A hero of the bar, or the place where the next one will stand. */
export class HeroItem extends HeroItemUI {
  private slot: HeroSlot | undefined;

  override onAwake(): void {
    this.setupRedMap([{ key: prop_PointEntity.rd_default1, pos: [60, -5] }]);
  }

  dataChanged(slot: HeroSlot): void {
    const { state, heroCfg, pos = 0, isSelect, openCfg } = slot;
    this.slot = slot;
    this.m_grp_Normal.visible = state === CommonState.hero_normal;
    this.m_grp_Unlock.visible = state === CommonState.hero_unlock;
    this.m_img_Lock.visible = state === CommonState.hero_lock;
    if (state === CommonState.hero_unlock) this.m_txt_Unlock.text = unlockText(openCfg);
    // The rest needs a hero's row. In other states the portrait, number and selection mark keep
    // their last values.
    if (state !== CommonState.hero_normal || !heroCfg) return;
    this.m_img_Icon.skin = getResPath(ResType.rt_head, heroCfg[t_hero_id]);
    // `pos` counts from 0 and the pictures from 1, so the hero at 0 gets picture 1.
    this.m_img_Pos.skin = getResPath(ResType.rt_fightNum, pos + 1);
    this.m_img_Select.visible = isSelect;
    // Choosing a hero clears his dot at once. It does not return by itself when another is chosen;
    // that takes the next `updateRed(true)`.
    if (isSelect) this.updateRed(false);
  }

  /** The hero on whom the player works already has no dot. */
  updateRed(show: boolean): void {
    if (this.slot) this.setupRedPoint(prop_PointEntity.rd_default1, show && !this.slot.isSelect);
  }

  /**
   * A subclass can override what choosing means; the state checks in `onClickBg` still come first.
   */
  protected select(index: number): void {
    exeCmd(cmdID.heroChange, { index });
  }

  onClickBg(): void {
    if (!this.slot) return;
    const { state, index, openCfg } = this.slot;
    if (state === CommonState.hero_normal) this.select(index);
    else if (state !== CommonState.hero_unlock) return;
    else if (openCfg) Scene.loadView(screens.UnlockJob.url, screens.UnlockJob.info);
    else Game.instance.error(getLang(Lang.heroNotOpen));
  }
}
