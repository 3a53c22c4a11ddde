/*
 * Makes the rows of an exchange list and draws each as a sum: costs joined by plus signs, then an
 * equals sign and the reward. Both the exchange hub and the drop market use these rows. Whether
 * `isFollowed` is set tells the two apart: it decides which cap counts and whether the follow box
 * shows. Clicks send the row's activity id and index.
 */
import { exeCmd } from '../../../core/model/commands';
import { quietly } from '../../../core/screen/binding';
import { color } from '../../../defs/consts/colors';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/activityEntity';
import { cmdID as userCmd } from '../../../defs/models/userEntity';
import type { Counts } from '../../../defs/tables/cells';
import { getLang } from '../../../defs/util/lang';
import type { ShowData } from '../../../model/activity/ActivityBase';
import type { ByRow, CollectTrade } from '../../../rules/activity/forms';
import { capOf, dropCapOf, usedOf } from '../../../rules/activity/limits';
import { CollectExchangeItemUI } from '../../../ui/activity';
import { itemCell, itemCells } from '../shared/items';
import { numbered } from '../shared/numbered';
import { activityPicture, idOf } from '../shared/record';
import { hangRowDots, showRowDot, type Dotted } from '../shared/rows';

export interface ExchangeRow extends Dotted {
  activityID: number;
  index: number;
  exchange: CollectTrade;
  used: number;
  bagData: Counts;
  /** Only rows of the exchange hub can be followed. */
  isFollowed?: boolean;
}

/**
 * `index` is the place in `rows` as given, so callers should filter or sort only afterwards. With
 * no rows configured the result is an empty list.
 */
export const exchangeRows = (
  data: ShowData & { bagData: Counts },
  rows: readonly CollectTrade[] = [],
  used?: ByRow,
): ExchangeRow[] =>
  rows.map((exchange, index) => {
    return { activityID: idOf(data), index, exchange, used: usedOf(used, index), bagData: data.bagData };
  });

/** Cost + cost = reward. */
export class CollectExchangeItem extends CollectExchangeItemUI {
  declare dataSource: ExchangeRow;

  override onAwake(): void {
    hangRowDots(this, this.m_btn_Exchange);
  }

  dataChanged(): void {
    const { exchange, used, bagData, isFollowed } = this.dataSource;
    const { title = '', costItems, items } = exchange;
    // The hub sets `isFollowed` to true or false on its rows, while market rows leave it
    // undefined. Test for undefined, not for falsiness, or unfollowed hub rows would pass for
    // market rows.
    const isCollection = isFollowed !== undefined;
    const left = (isCollection ? capOf : dropCapOf)(exchange) - used;
    this.m_txt_Name.text = title;
    this.m_txt_Times.text = getLang(Lang.exchangesLeft, left);

    const costs = costItems.map(([id, count]) => {
      // Shows what is held against what is needed: 2 in the bag for a cost of 5 reads `2/5` and
      // takes the other colour.
      const cell = itemCell(id, `${bagData[id]}/${count}`);
      if (bagData[id] < count) cell.m_color2 = color[204];
      return cell;
    });
    const cells = [...costs, ...itemCells(items)];
    this.m_list_Rewards.array = cells;
    // Sign `i` stands between cells `i` and `i + 1`. With two costs and one reward there are three
    // cells: sign 0 is a plus, sign 1 the equals sign, and later signs are hidden. The equals sign
    // stands before the last cell, which fits a trade with one reward.
    numbered(this as CollectExchangeItemUI, 'm_img_Sym').forEach((sign, i) => {
      sign.visible = i + 1 < cells.length;
      sign.skin = activityPicture(i + 2 === cells.length ? 'wordcoll_equal' : 'wordcoll_plus');
    });

    this.m_btn_Exchange.disabled = left <= 0 || costItems.some(([id, count]) => bagData[id] < count);
    this.m_ckb_Follow.visible = isCollection;
    quietly(() => (this.m_ckb_Follow.selected = isFollowed ?? false));
    showRowDot(this);
  }

  onClickExchange(): void {
    exeCmd(cmdID.receive, { id: this.dataSource.activityID, index: this.dataSource.index });
  }

  onSelectFollow(): void {
    const { dataSource: row } = this;
    // Goes on only when the box differs from the row, so setting the box from the data sends no
    // command.
    if (this.m_ckb_Follow.selected === row.isFollowed) return;
    // The row is updated at once, so that a redraw from the same data keeps the player's choice.
    row.isFollowed = this.m_ckb_Follow.selected;
    exeCmd(userCmd.followActivity, { id: row.activityID, index: row.index });
  }
}
