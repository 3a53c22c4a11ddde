/*
 * Shows one gift pack with the chance of each item. The shared cell fills in price and sale time
 * first; then come the purchases left, the description and the items, cut to two lines of four.
 */
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import type { GiftPack } from '../../../rules/activity/forms';
import { capOf } from '../../../rules/activity/limits';
import { TwoRechargeGiftItemUI } from '../../../ui/activity';
import { showItems } from '../../../widgets/controls/itemStrip';
import { itemCell } from '../shared/items';
import { activityPicture } from '../shared/record';
import { giftCell } from './giftCell';

/**
 * Rates count in ten-thousandths: 250 reads as 2.5%, and an item without a rate counts as certain.
 */
const CERTAIN = 10_000;
const IN_LINE = 4;
/** The first item of each line is larger, and has a badge. */
const LINES = [
  { headY: 20, y: 30, badge: 'rate2' },
  { headY: 175, y: 175, badge: 'rate1' },
];
/**
 * Column 0 stands at head; the others count from first, so column 1 stands at 120 + 115 = 235.
 */
const X = { head: 75, first: 120, step: 115 };
const HEIGHT = { few: 130, many: 270 };

export class TwoRechargeGiftItem extends giftCell(TwoRechargeGiftItemUI) {
  override dataChanged(): void {
    super.dataChanged();
    const { exchange, userNum } = this.dataSource;
    this.m_txt_LimitNum.text = getLang(Lang.buyLimit, capOf(exchange) - userNum);
    this.m_txt_Des.text = exchange.showText ?? '';
    // A ninth item would have no entry in LINES, and reading its badge would throw.
    this.showContents(exchange.items?.slice(0, IN_LINE * LINES.length));
  }

  private showContents(items: GiftPack['items'] = []): void {
    const { m_grp_GiftItem: box } = this;
    const lineOf = (place: number) => LINES[Math.floor(place / IN_LINE)];
    const cells = items.map(([id, count, rate = CERTAIN], place) => {
      const cell = itemCell(id, count);
      cell.m_des3 = rate === CERTAIN ? getLang(Lang.certainPrize) : `${rate / 100}%`;
      cell.m_color3 = '#ffffff';
      if (place % IN_LINE === 0) cell.m_des5 = activityPicture(lineOf(place).badge);
      return cell;
    });
    showItems(box, cells, 0.9);
    // Icons are matched to items by order alone: place 5 is column 1 of the second line.
    box.children.forEach((icon, place) => {
      const column = place % IN_LINE;
      icon.mouseEnabled = true;
      if (column > 0) return icon.moveTo(X.first + X.step * column, lineOf(place).y);
      icon.scale = 1;
      icon.moveTo(X.head, lineOf(place).headY);
    });
    box.height = items.length < IN_LINE ? HEIGHT.few : HEIGHT.many;
  }
}
