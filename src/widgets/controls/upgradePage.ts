import type { Button } from '../../platform/controls/Button';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import type { StageNode } from '../../platform/node/StageNode';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import type { Cost } from '../../rules/item/costs';
import { showNeedText } from '../text/needs';
import { costPicture } from './costLine';

/** The controls that every upgrade page has. */
export interface UpgradePage {
  /** Tells that the highest level is reached. */
  readonly m_txt_Max: Label;
  readonly m_grp_Cost: StageNode;
  readonly m_img_CostItem: Picture;
  readonly m_txt_CostItem: Label;
  readonly m_txt_CostGold?: Label;
}

/** Shows what the next step costs; without a cost there is no further step. */
export function showStep(page: UpgradePage, cost: Cost | null): void {
  page.m_txt_Max.visible = !cost;
  page.m_grp_Cost.visible = !!cost;
  const [need] = Object.values(cost?.items ?? {});
  if (need) {
    page.m_img_CostItem.skin = costPicture(need);
    showNeedText(page.m_txt_CostItem, need);
  }
  if (page.m_txt_CostGold) page.m_txt_CostGold.text = cost?.gold ?? 0;
}

/** Where the next step asks for a level that the player does not have yet, its button names it. */
export function showNeededLvl(button: Button, needed: number, level: number, caption: string): void {
  const isTooLow = level < needed;
  button.gray = isTooLow;
  button.label = isTooLow ? getLang(Lang.needsTeamLevel, needed) : caption;
}

type Value = string | number;

/** Shows a value as it is and as the next step makes it, if there is one. */
export function showGain(now: Label, next: Label, name: string, value: Value, better: Value | null): void {
  now.text = getLang(Lang.propertyNow, name, value);
  next.visible = better !== null;
  if (better !== null) next.text = getLang(Lang.propertyNext, name, better);
}
