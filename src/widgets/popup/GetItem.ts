/*
 * Announces gained items one after another. A gain is first matched with its row in the item table
 * and then queued; when its turn comes, the queue's callback fetches a view, places it and plays
 * it. The view sizes itself to its texts, runs its animation once and is then put away.
 */
import type { KeyAnimation } from '../../platform/layout/KeyAnimation';
import { dialogs } from '../../platform/screen/dialogs';
import { Layer } from '../../platform/stage/Stage';
import { color } from '../../defs/consts/colors';
import { spItemIdKey } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_item, t_item_color, t_item_id } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getTextWidth } from '../../defs/util/textSize';

import { GetItemUI } from '../../ui/zel';
import { playOnce, popUp, putAway } from '../controls/oneShot';
import { PopUpQueue } from '../controls/PopUpQueue';
import { itemName } from '../../rules/text/cellText';

const PAUSE = 170;
const PLACE = [100, 750] as const;
const PADDING = 60;
/**
 * Only measured here, never written: the width of the content has to leave room for this caption
 * too.
 */
const CAPTION = { lang: Lang.gained, fontSize: 20 };

/** Colours of what has none of its own. */
const COLOURS: Readonly<Record<number, number | undefined>> = { [spItemIdKey.gold]: 1, [spItemIdKey.exp]: 3 };

const FONT_SIZE = 20;
/** The better the item, the larger its name. */
const FONT_SIZES: Readonly<Record<number, number | undefined>> = {
  4: 24,
  5: 24,
  12: 24,
  13: 24,
  6: 26,
  8: 26,
  14: 26,
  9: 28,
};

export interface Gain {
  itemId: number;
  itemNum: number;
}

/** Tells what the player has got. */
export class GetItem extends GetItemUI {
  declare ani1: KeyAnimation;

  private static readonly queue = new PopUpQueue<[item: Row<'t_item'>, count: number]>(PAUSE, (gain) => {
    const view = popUp(GetItem);
    // A dialog that opens later, like the result of a fight, lies over it.
    if (!dialogs.topmost) view.zOrder = Layer.news;
    view.moveTo(...PLACE);
    view.play(...gain);
  });

  /**
   * An id without a row in the table is dropped silently.
   */
  static push({ itemId, itemNum }: Gain): void {
    const item = getItemById(cfg_t_item, itemId);
    if (item) GetItem.queue.push([item, itemNum]);
  }

  play(item: Row<'t_item'>, count: number): void {
    // The entry by item id wins over the colour in the row, and 1 serves when both are missing.
    // The result also picks the font size: colour 9 gives 28, colour 3 has no entry and gives 20.
    const colour = COLOURS[item[t_item_id]] ?? item[t_item_color] ?? 1;
    const fontSize = FONT_SIZES[colour] ?? FONT_SIZE;
    const { m_txt_Name: name, m_txt_Num: num } = this;
    name.text = itemName(item);
    name.color = color[colour] ?? color[1];
    name.fontSize = fontSize;
    num.text = `X ${count}`;
    const widths = [
      getTextWidth(getLang(CAPTION.lang), CAPTION.fontSize),
      getTextWidth(name.text, fontSize),
      getTextWidth(num.text, fontSize),
    ];
    // The sum starts at the padding, so texts 80, 60 and 40 wide make 240. It needs the final
    // texts and font size, hence its place after them.
    this.m_grp_Content.width = widths.reduce((sum, width) => sum + width, PADDING);
    playOnce(this, () => putAway(this));
  }
}
