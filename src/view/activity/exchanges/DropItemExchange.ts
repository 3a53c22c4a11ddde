/*
 * Describes which bosses drop which items and opens the market where those items are exchanged.
 * One list of texts, `showText`, supplies the captions, the item ids and the boss names, told
 * apart by position alone. `showActivity` keeps the data so that a later click on the market
 * button can build its rows.
 */
import { Game } from '../../../core/app/Game';
import { getEntityPoint } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import { GameEvent } from '../../../defs/enums/app';
import * as Lang from '../../../defs/lang';
import { LinkMainId as to } from '../../../defs/screens/links';
import { screens } from '../../../defs/screens/screens';
import { getStyle } from '../../../defs/util/display';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import { escapeMarkup } from '../../../platform/text/markup';
import { span } from '../../../rules/text/spans';
import { DropItemExchangeUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { activityPage } from '../shared/activityPage';
import { itemCells, nameOf } from '../shared/items';
import { dataOf, periodOf } from '../shared/record';
import { marketRows } from './DropMarket';

const STYLE = { id: 42, width: 420 };
/**
 * Matched by position to the three items, as are the numbers in `DROPS`.
 */
const COLOURS = ['#70b7eb', '#ff8dff', '#ff6a6a'];
/** Which of the three items each boss drops. */
const DROPS = [[0], [0, 1], [1, 2]];

/** Tells which bosses drop the items that its market takes. */
export class DropItemExchange extends activityPage(DropItemExchangeUI) {
  static url = screens.DropItemExchange.url;
  static info = screens.DropItemExchange.info;

  private m_data: Shown<'dropItemExchange'> | undefined;

  override onAwake(): void {
    hangDots(this, { rd_dropItemExchange: this.m_btn_Market });
    Object.assign(this.m_div_Items.style, getStyle(STYLE.id), { width: STYLE.width });
  }

  showActivity(data: Shown<'dropItemExchange'>): void {
    this.m_data = data;
    // The order is fixed: two captions, three items, then the bosses. `DROPS` has three entries,
    // so at most three bosses may follow.
    const [bossCaption, marketCaption, first, second, third, ...bosses] = dataOf(data).showText;
    const items = [first, second, third];
    this.m_btn_ZLBoss.label = bossCaption;
    this.m_btn_Market.label = marketCaption;
    const lines = bosses.map((boss, i) => {
      // For the second boss, `DROPS[1]` is `[0, 1]`, so the first two items are named, each in its
      // own colour and parted by a comma.
      const drops = DROPS[i].map((place) => span(nameOf(items[place]), COLOURS[place])).join(',');
      // The line ends up in `innerHTML`, so the boss name is escaped to appear as plain text.
      return `${escapeMarkup(boss)},${getLang(Lang.drops)}${i === 1 ? '' : ' '}${drops}。`;
    });
    this.m_div_Items.innerHTML = lines.join('<br>');
    this.m_list_Items.array = itemCells(items);
    this.m_txt_OpenTime.text = periodOf(data);
    getEntityPoint(['rd_dropItemExchange']);
  }

  onClickZLBoss(): void {
    Game.instance.emit(GameEvent.evt_linkTo, to.BossWar, 1);
  }

  onClickMarket(): void {
    const { m_data: data } = this;
    // Until the activity's data has come there are no rows to show, and the click does nothing.
    if (!data) return;
    Scene.loadDialog(screens.DropMarket.url, false, {
      listData: marketRows(data),
      title: dataOf(data).showText[1],
    });
  }
}
