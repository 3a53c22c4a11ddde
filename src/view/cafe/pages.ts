/*
 * Draws the four pages of the cafe, each from one value of the entity, writing straight into the
 * controls of the page it is given. Nothing is kept here, so a call depends only on its arguments
 * and can be repeated with each new value. The three pages with levels share explain, which puts
 * the reason for a missing next level on screen and returns whether that level can be had; the
 * callers use the result to show or hide costs and buttons.
 */
import { HBox } from '../../platform/controls/HBox';
import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import type { StageNode } from '../../platform/node/StageNode';
import type { Value } from '../../core/model/inferred';
import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import {
  c_demonLotus_advNeedLvl,
  c_demonLotus_expcAccLimit,
  c_demonLotus_expOutput,
  c_demonLotus_genqiAccLimit,
  c_demonLotus_treaNeedUserLvl,
  c_demonLotus_treaPropertys,
  c_lvl_expOutput,
  c_lvl_needLvl,
  c_lvl_storeLimit,
} from '../../defs/tables/columns';
import type { NeedItem } from '../../defs/util/items';
import { getLang } from '../../defs/util/lang';
import { levelText } from '../../rules/text/levelText';
import { formatByWan } from '../../rules/text/numbers';
import { propName } from '../../rules/text/properties';
import type { MaidCafeUI } from '../../ui/zel';
import { showNamedCost } from '../../widgets/controls/namedCost';
import { PAPER_INK } from '../../widgets/text/labels';

/**
 * The template spells out the four value names, so a wrong one is caught by the type check.
 */
type Cafe<V extends `cp_lotus${'Detail' | 'LvInfo' | 'AdvInfo' | 'TreaInfo'}`> = Value<'demonLotusEntity', V>;

/**
 * Ink for the properties of the level held now, and for those of the next one.
 */
const Ink = { now: '#53C253', next: '#029cd5' };

/**
 * Takes a single argument on purpose: charges.map(wan) also passes index and array, which
 * formatByWan would take for its further parameters.
 */
const wan = (amount: number): string => formatByWan(amount, 2);
/**
 * Rounds down after multiplying: 1.26 a second gives 75.6 and is shown as 75. A missing rate, as
 * at the top level, counts as 0.
 */
const aMinute = (perSecond = 0, write: (amount: number) => string = String): string =>
  `${write(Math.floor(perSecond * 60))}/${getLang(Lang.minutes)}`;

/** Says why the next level cannot be had, and tells whether it can. At the top it says so in that level's place. */
function explain(
  reason: Label,
  next: StageNode,
  { isMax, lacks, words }: { isMax: boolean; lacks: boolean; words: string },
): boolean {
  // The top outweighs a lack: if both hold, the text says the top is reached.
  reason.visible = isMax || lacks;
  reason.text = isMax ? getLang(Lang.cafeAtTop) : words;
  if (isMax) {
    Object.assign(reason, PAPER_INK);
    // The label is centred over the place of the next level. Its width is read only after the text
    // has been set. With next at x 100 and 300 wide, a label of 120 lands at 190.
    reason.moveTo(next.x + (next.width - reason.width) / 2, next.y + (next.height - reason.height) / 2);
  }
  // The label shows exactly when the level cannot be had, so its visibility is the answer turned
  // round.
  return !reason.visible;
}

export function showProfit(page: MaidCafeUI, profit: Cafe<'cp_lotusDetail'>): void {
  const { expGet, storeLimit, expOutputPer, charges, produceFix } = profit;
  page.m_txt_Exp.text = `${wan(expGet)}/${wan(storeLimit)}`;
  page.m_txt_ExpPer.text = aMinute(expOutputPer, wan);
  page.m_txt_Charge.text = charges.map(wan).join('/');
  page.m_txt_ChargePer.text = aMinute(produceFix, wan);
}

export function showLuxury(page: MaidCafeUI, luxury: Cafe<'cp_lotusLvInfo'>): void {
  // At the top nextLvCfg may be missing; the figures then fall back to 0, and the group that holds
  // them is hidden below.
  const { userLv, curLv, maxLv, lvlCfg, nextLvCfg, needItems } = luxury;
  page.m_txt_DeLv.text = levelText(curLv);
  page.m_txt_DeCurAdd.text = aMinute(lvlCfg[c_lvl_expOutput]);
  page.m_txt_DeCurTotal.text = lvlCfg[c_lvl_storeLimit] ?? 0;
  page.m_txt_DeNextLv.text = levelText(curLv + 1);
  page.m_txt_DeNextAdd.text = aMinute(nextLvCfg?.[c_lvl_expOutput]);
  page.m_txt_DeNextTotal.text = nextLvCfg?.[c_lvl_storeLimit] ?? 0;
  // Without a next row the needed level is 0, so lacks is false and isMax alone decides.
  const needed = nextLvCfg?.[c_lvl_needLvl] ?? 0;
  const canRise = explain(page.m_txt_CanNot, page.m_grp_DeNext, {
    isMax: curLv >= maxLv,
    lacks: userLv < needed,
    words: getLang(Lang.decorationNeedsLevel, needed),
  });
  // Next level, cost and button go together here: if the user's level is too low, the next level
  // is hidden as well and only the reason remains.
  for (const node of [page.m_grp_DeNext, page.m_grp_DeNeed, page.m_btn_Decoration, page.m_img_Decoration]) {
    node.visible = canRise;
  }
  // Only the first needed item is shown, as this page has room for one.
  showNamedCost([page.m_img_Itemico, page.m_txt_ItemName, page.m_txt_ItemNum], Object.values(needItems)[0]);
}

export function showReputation(page: MaidCafeUI, reputation: Cafe<'cp_lotusAdvInfo'>): void {
  const { curLv, curAdvLv, lotusCfg, nextLotusCfg, needItems } = reputation;
  // Both columns have controls named alike except for Cur and Next, so one function can fill
  // either.
  const fill = (column: 'Cur' | 'Next', level: number, row: Row<'c_demonLotus'>): void => {
    page[`m_txt_${column}AdvLv`].text = levelText(level);
    page[`m_txt_${column}AdvCharge`].text = row[c_demonLotus_genqiAccLimit] ?? 0;
    page[`m_txt_${column}AdvExp`].text = row[c_demonLotus_expcAccLimit] ?? 0;
    page[`m_txt_${column}AdvExpP`].text = aMinute(row[c_demonLotus_expOutput]);
  };
  fill('Cur', curAdvLv, lotusCfg);
  // At the top the texts of the next column are left as they were, since the group is hidden in
  // the line below.
  if (nextLotusCfg) fill('Next', curAdvLv + 1, nextLotusCfg);
  page.m_grp_AdvNext.visible = !!nextLotusCfg;
  // The condition for the next step stands in the row of the current one, and is measured against
  // curLv, not against the user's level.
  const needed = lotusCfg[c_demonLotus_advNeedLvl] ?? 0;
  const canRise = explain(page.m_txt_AdCanNot, page.m_grp_AdvNext, {
    isMax: !nextLotusCfg,
    lacks: curLv < needed,
    words: getLang(Lang.advertisingNeedsLuxury, needed),
  });
  page.m_grp_AdvNeed.visible = page.m_btn_Propaganda.visible = canRise;
  showNamedCost(
    [page.m_img_AdvNeed, page.m_txt_AdvItemName, page.m_txt_AdvItemNum],
    Object.values(needItems)[0],
  );
}

/**
 * Without a row, as for the next level at the top, the result is an empty string, which clears the
 * markup. Entries are joined with nothing in between, so any break must come from the language
 * text.
 */
const getPropStr = (row: Row<'c_demonLotus'> | null, ink: string): string =>
  (row?.[c_demonLotus_treaPropertys] ?? [])
    .map(([id, value]) => getLang(Lang.cafeBonus, `${propName(id)}：`, ink, value))
    .join('');

function costLine(need: NeedItem): HBox {
  const line = Object.assign(new HBox(), { space: 5, align: 'middle' });
  const icon = line.add(new Picture());
  const label = (): Label => line.add(Object.assign(new Label(), { bold: true, fontSize: 24 }));
  // The arguments are evaluated from left to right, so the labels enter the line after the icon,
  // name first and number second.
  showNamedCost([icon, label(), label()], need, 50);
  return line;
}

export function showMaid(page: MaidCafeUI, maid: Cafe<'cp_lotusTreaInfo'>): void {
  const { userLv, curTreaLv, lotusCfg, nextLotusCfg, needItems, successRate } = maid;
  page.m_txt_CurMaidLv.text = levelText(curTreaLv);
  page.m_div_MaidCurProp.innerHTML = getPropStr(lotusCfg, Ink.now);
  page.m_txt_NextMaidLv.text = levelText(curTreaLv + 1);
  page.m_div_MaidNextProp.innerHTML = getPropStr(nextLotusCfg, Ink.next);
  // The rate is in hundredths of a percent: 2550 becomes 25.5.
  page.m_txt_Success.text = getLang(Lang.successChance, successRate / 100);
  page.m_txt_Success.visible = successRate > 0 && !!nextLotusCfg;
  // The old lines must go first, or each new value would add its costs to those already there.
  page.m_box_MaidNeedItems.destroyChildren();
  for (const need of Object.values(needItems)) page.m_box_MaidNeedItems.add(costLine(need));
  // Unlike on the decoration page, the next level and the button stay visible while the user's
  // level is too low; only the needs below are hidden then.
  page.m_grp_MaidNext.visible = page.m_btn_Train.visible = page.m_img_Train.visible = !!nextLotusCfg;
  const needed = lotusCfg[c_demonLotus_treaNeedUserLvl] ?? 0;
  page.m_grp_MaidNeed.visible = explain(page.m_txt_MaidCanNot, page.m_grp_MaidNext, {
    isMax: !nextLotusCfg,
    lacks: userLv < needed,
    words: getLang(Lang.maidNeedsLevel, needed),
  });
}
