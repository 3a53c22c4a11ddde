/*
 * Fills one row from its record and, on a tap, emits a link event with the target that the
 * record's table row names.
 */
import { Game } from '../../core/app/Game';
import { GameEvent } from '../../defs/enums/app';
import { t_gainWay_des, t_gainWay_uiLink } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { GainItemUI } from '../../ui/zel';
import type { GainWayRow } from '../../rules/item/records';

/** One way to get something; a tap leads there. */
export class GainItem extends GainItemUI {
  declare dataSource: GainWayRow;

  dataChanged(index: number): void {
    const { cfg_t_gainWay: way, openData } = this.dataSource;
    this.m_txt_Order.text = `NO.${index + 1}`;
    this.m_txt_Info.text = getLang(way[t_gainWay_des] ?? 0);
    // A way without openData counts as open; only one whose isOpen is false or missing turns grey.
    this.m_grp_Box.gray = !!openData && !openData.isOpen;
  }

  onClickBg(): void {
    const { cfg_t_gainWay: way, param } = this.dataSource;
    // The param goes last, after the link's own values; without a link it is the sole argument.
    Game.instance.emit(GameEvent.evt_linkTo, ...(way[t_gainWay_uiLink] ?? []), param);
  }
}
