/*
 * Writes one line of the machine's history: who drew which pet, with words and colour by rarity.
 * The line is markup, so the player's name is escaped first.
 */
import { escapeMarkup } from '../../platform/text/markup';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { t_item_rareLevel } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { PetShop } from '../../model/shop/slotMachine';
import { itemName } from '../../rules/text/cellText';
import { ShopPetItemUI } from '../../ui/zel';
import { styleText, writeLine } from '../../widgets/text/styleText';

const STYLE = 25;

/**
 * The two upper grades use a different verb from the two lower ones.
 */
const WORDS: Readonly<Record<number, readonly [verb: number, rarity: number] | undefined>> = {
  1: [Lang.drew, Lang.petR],
  2: [Lang.drew, Lang.petSR],
  3: [Lang.drewWithLuck, Lang.petSSR],
  4: [Lang.drewWithLuck, Lang.superPet],
};

/** Who has pulled which pet. */
export class ShopPetItem extends ShopPetItemUI {
  declare dataSource: PetShop['hisList'][number];

  override onAwake(): void {
    styleText(STYLE, this.m_div_ShopPetInfo);
  }

  dataChanged(): void {
    const { userName, itemInfo } = this.dataSource;
    const level = itemInfo[t_item_rareLevel] ?? 0;
    // A grade without an entry, such as the 0 used when the column is empty, gives two empty words
    // instead of failing.
    const [verb = '', rarity = ''] = WORDS[level]?.map((id) => getLang(id)) ?? [];
    const name = escapeMarkup(userName);
    // The colour lies two places past the grade: grade 3 takes color[5]. The table needs an entry
    // for each grade plus two.
    writeLine(
      this.m_div_ShopPetInfo,
      getLang(Lang.petDrawn, name, verb, color[level + 2], rarity, itemName(itemInfo)),
    );
  }
}
