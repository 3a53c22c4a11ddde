/*
 * Lets the player pick one of up to four heroes and spend a stone on him. After onAwake has asked
 * to follow cp_magicStone, that setter fills the four places and the line with the stone's cost.
 * The choice lives in m_index alone: select changes it and moves the mark, and nothing is sent
 * until onClickUse passes it on with the command.
 */
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { t_hero_id, t_hero_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { ItemData } from '../../rules/item/ItemData';
import { cellText, itemName } from '../../rules/text/cellText';
import { MagicStoneUI } from '../../ui/zel';
import { costPicture } from '../../widgets/controls/costLine';
import { hangDots } from '../../widgets/controls/redDots';
import { showNeedText } from '../../widgets/text/needs';

const PLACES = [0, 1, 2, 3] as const;

/** Uses a stone on one of the heroes, who gets more magic points for good. */
export class MagicStone extends MagicStoneUI {
  static url = screens.MagicStone.url;

  private m_index = 0;

  override onAwake(): void {
    hangDots(this, { rd_magicUseStone: this.m_btn_Use });
    this.follow('heroManagerEntity', prop_HeroManagerEntity, 'cp_magicStone');
    this.select(0);
  }

  set cp_magicStone({ heroList, itemNeed }: Value<'heroManagerEntity', 'cp_magicStone'>) {
    // Walks over the places and not over the heroes, so a place without a hero is hidden: with two
    // heroes, places 2 and 3 disappear.
    for (const place of PLACES) {
      const hero = heroList.at(place);
      this[`m_grp_Hero${place}`].visible = hero !== undefined;
      if (!hero) continue;
      this[`m_img_Hero${place}`].skin = getResPath(ResType.rt_head, hero.heroCfg[t_hero_id]);
      this[`m_txt_Job${place}`].text = cellText(hero.heroCfg[t_hero_name]);
      this[`m_txt_Use${place}`].text = getLang(Lang.magicStonesUsed, hero.hasUsed);
      this[`m_txt_Point${place}`].text = `${hero.leftNum}/${hero.total}`;
    }
    // The first entry of itemNeed is the one shown; the lines below read its fields at once, so
    // the record must not be empty.
    const [stone] = Object.values(itemNeed);
    this.m_item_Stone.dataChanged(null, new ItemData(stone.itemCfg));
    this.m_img_Need.skin = costPicture(stone);
    this.m_txt_ItemName.text = this.m_txt_Name.text = itemName(stone.itemCfg);
    showNeedText(this.m_txt_Num, stone);
    getEntityPoint(['rd_magicUseStone']);
  }

  private select(index: number): void {
    this.m_index = index;
    for (const place of PLACES) this[`m_img_Select${place}`].visible = place === index;
  }

  onClickHero0(): void {
    this.select(0);
  }
  onClickHero1(): void {
    this.select(1);
  }
  onClickHero2(): void {
    this.select(2);
  }
  onClickHero3(): void {
    this.select(3);
  }

  onClickStone(): void {
    Scene.loadDialog(screens.ItemDetail.url, false, this.m_item_Stone.dataSource!);
  }

  onClickUse(): void {
    // The index is the hero's place in heroList, 0 to 3, not his id.
    exeCmd(cmdID.magicBookUseStone, { heroIndex: this.m_index });
  }
}
