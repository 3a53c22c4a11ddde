/*
 * Turns the table rows of a contract into the texts and rows that the pages show. showContract
 * fills a whole page with the values of this level and the next and with the bonus of each star;
 * offerText makes the short markup used for offers in a list. The colours of the values come from
 * the page, so different pages can share the code.
 */
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import {
  t_itemAngelDemon_lv,
  t_itemAngelDemon_propertys,
  t_itemAngelDemon_star,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import { readGroups } from '../../rules/text/parameters';
import { getPropHtmlString } from '../../rules/text/properties';
import { colourOf } from '../../rules/text/spans';
import type { ContractOffer, WornContract } from '../../model/contract/contracts';
import { RoleContractOtherUI } from '../../ui/otherPlayer';
import { createHBox } from '../../widgets/text/labels';
import { propertyRow, showRows } from '../../widgets/text/textRows';
import { isWorn } from '../hero/portrait';

const Ink = { name: color[301], star: color[352], unreached: color[401], title: color[6] };

export const OFFER_STYLE = 25;

/**
 * Just the controls that showContract touches, so a page can be passed if it has these under the
 * same names.
 */
type Facts = Pick<
  RoleContractOtherUI,
  | 'm_item_Icon'
  | `m_txt_${'StarLv' | 'Lv' | 'Empty'}`
  | `m_grp_${'Content' | 'NextLvProp' | 'StarProp' | `${'Cur' | 'Next'}LvVal`}`
>;

/** The colours of the values now and at the next level, and of the stars that are reached. */
type Inks = readonly [now: number, next: number, reached: number];

/** What each star brings, the first star first. */
export const starBonuses = (list: string | undefined): string[] =>
  readGroups(list, ',', ':').map(([lang, percent]) => `${getLang(lang)}${percent}%`);

/** A contract with what its level, the next level and its stars give; or that there is none. */
export function showContract(page: Facts, contract: WornContract, [now, next, reached]: Inks): void {
  const { itemCfg, contractCfg, nextContractCfg, starPropCfg, isMax } = contract;
  // Both are set before the early return below, so a page without a contract still shows its
  // notice. Its other controls keep their old content.
  page.m_grp_Content.visible = isWorn(contract);
  page.m_txt_Empty.visible = !isWorn(contract);
  if (!contractCfg) return;
  const stars = contractCfg[t_itemAngelDemon_star] ?? 0;
  page.m_item_Icon.dataChanged(null, new ItemData(itemCfg));
  page.m_txt_StarLv.text = getLang(Lang.levelWord, stars);
  page.m_txt_Lv.text = getLang(Lang.levelWord, contractCfg[t_itemAngelDemon_lv] ?? 0);

  // A row that is undefined gives an empty list, so at the last level the rows of the next one are
  // cleared. Colours come in as numbers and are resolved here, whereas Ink.name is already a
  // colour.
  const rowsOf = (row: WornContract['contractCfg'], ink: number) =>
    (row?.[t_itemAngelDemon_propertys] ?? []).map(([id, value]) =>
      propertyRow(id, value, [Ink.name, colourOf(ink)!], 22),
    );
  showRows(page.m_grp_CurLvVal, 'paper', rowsOf(contractCfg, now));
  showRows(page.m_grp_NextLvVal, 'paper', rowsOf(nextContractCfg, next));
  page.m_grp_NextLvProp.visible = !isMax;

  // Index 0 is the first star, so with 2 stars the indexes 0 and 1 get the colour for reached
  // stars and index 2 the other. The heading counts from 1.
  const bonuses = starBonuses(starPropCfg).map((bonus, i) =>
    createHBox(
      [getLang(Lang.starHeading, i + 1), bonus],
      [Ink.star, stars > i ? colourOf(reached)! : Ink.unreached],
      24,
    ),
  );
  showRows(page.m_grp_StarProp, 'paper', bonuses, 10);
}

export const offerText = ({ itemCfg, contractCfg }: ContractOffer): string =>
  getLang(Lang.bigTitle, 22, Ink.title, itemName(itemCfg)) +
  getPropHtmlString(contractCfg[t_itemAngelDemon_propertys]);
