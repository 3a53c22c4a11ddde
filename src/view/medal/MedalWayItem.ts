/*
 * Fills one entry of the list of ways to earn titles: its score, name and way of earning, a mark
 * if the player has it, and its item cell. The score text is styled once on awake, and dataChanged
 * then rewrites the parts from dataSource.
 */
import type { Value } from '../../core/model/inferred';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { t_medal_cupValue, t_medal_outputWay } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { ItemData } from '../../rules/item/ItemData';
import { cellText, itemName } from '../../rules/text/cellText';
import { MedalWayItemUI } from '../../ui/zel';
import { styleText } from '../../widgets/text/styleText';

const SCORE = 5;

/** How a title is earned. */
export class MedalWayItem extends MedalWayItemUI {
  declare dataSource: Value<'medalEntity', 'cp_medalWayList'>[number];

  override onAwake(): void {
    styleText(SCORE, this.m_div_Score);
  }

  dataChanged(): void {
    const { hasGet, medalInfo, itemCfg } = this.dataSource;
    const score = medalInfo[t_medal_cupValue];
    this.m_div_Score.innerHTML = getLang(
      Lang.tintedPair,
      color[354],
      getLang(Lang.score, ''),
      color[102],
      score,
    );
    // The item record can be absent, so an empty object takes its place and itemName still has
    // something to read.
    this.m_txt_Name.text = itemName(itemCfg ?? {});
    this.m_txt_GetWay.text = cellText(medalInfo[t_medal_outputWay]);
    this.m_img_Get.visible = hasGet;
    this.m_item_Medal.dataChanged(null, new ItemData(itemCfg));
  }
}
