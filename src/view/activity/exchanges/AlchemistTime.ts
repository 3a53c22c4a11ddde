/*
 * Lists the packs that have been bought, one label each, with a countdown to the day the price is
 * paid back. Labels without a pack are hidden, and the ground is moved to fit the number of lines.
 * All of this happens once, when the dialog opens.
 */
import { callHook } from '../../../core/bridge/platform';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import { colourOf } from '../../../rules/text/spans';
import { addDays } from '../../../rules/time/serverDays';
import { AlchemistTimeUI } from '../../../ui/activity';
import { countDown } from '../../../widgets/text/countDown';
import { showTitle } from '../shared/activityPage';
import { nameOf } from '../shared/items';
import { numbered } from '../shared/numbered';
import { inWords } from '../shared/timeLeft';

/** The ground grows upwards by a line for each pack. */
const GROUND = { top: 350, line: 20 };

/** Tells for each rebate pack that the player has bought when its price comes back. */
export class AlchemistTime extends AlchemistTimeUI {
  static url = screens.AlchemistTime.url;

  override onOpened(data: Shown<'exchangeRebate'>): void {
    const labels = numbered(this as AlchemistTimeUI, 'm_txt_Msg');
    const bought = data.packs
      .slice(0, labels.length)
      .flatMap(({ boughtAt, ...pack }, place) => (boughtAt ? { ...pack, boughtAt, place } : []));
    labels.forEach((label, line) => (label.visible = line < bought.length));
    bought.forEach(({ title, boughtAt, rebateDay, costItems: [[costId, price]], place }, line) => {
      labels[line].color = colourOf(place + 1)!;
      countDown(labels[line], addDays(boughtAt, rebateDay), (ms) =>
        ms > 0
          ? getLang(Lang.paysBackIn, title, inWords(ms))
          : getLang(Lang.paidBack, title, price, nameOf(costId)),
      );
    });
    // Three bought packs put the top at 350 - 20 * 3 = 290.
    this.m_img_bg.top = GROUND.top - GROUND.line * bought.length;
    callHook('fixed_AlchemistTime', this);
    showTitle(data);
  }
}
