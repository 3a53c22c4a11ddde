/*
 * Shows in a dialog how long the player was away and what was gained in that time. Opening stores
 * the gains and starts the unrolling; a timer then swaps the rods for the content, and only after
 * that are the texts and the item list filled from the stored gains. While a guide runs whose
 * introducer is not showing, the dialog destroys itself instead.
 */
import { clock } from '../../platform/clock/Clock';
import { tween } from '../../platform/clock/Tween';
import type { Picture } from '../../platform/controls/Picture';
import { Game } from '../../core/app/Game';
import { LEAST_ROOM } from '../../defs/consts/bag';
import { Sound } from '../../defs/consts/sounds';
import * as Lang from '../../defs/lang';
import { screens } from '../../defs/screens/screens';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import type { OfflineGains } from '../../model/user/offline';
import { OfflineGainUI } from '../../ui/zel';
import { getTimeStr } from '../../rules/time/timeTexts';
import { GuideMgr } from '../guide/GuideMgr';

const STYLE = 13;
const TIME_WIDTH = 340;

/** The paper unrolls between its two rods. */
const ROLLED = { mask: 10, top: 508, bottom: 568 };
const OPEN = { mask: 746, top: 195, bottom: 881 };
const UNROLLS = 500;
/**
 * Has to stay longer than UNROLLS: 600 against 500 leaves 100 ms in which the rods rest at their
 * open places before the content replaces them.
 */
const READY_AFTER = 600;
const GOLD_ALONE = 26;

/** What the heroes earned while the player was away. */
export class OfflineGain extends OfflineGainUI {
  static url = screens.OfflineGain.url;

  private m_data: OfflineGains | undefined;

  override onOpened(gains: OfflineGains): void {
    const guides = GuideMgr.instance;
    // Hints give way to dialogs by themselves.
    if (guides?.isGuiding && !guides.introducer.isShowing) {
      this.destroy();
      return;
    }
    this.m_div_OfflineTime.width = TIME_WIDTH;
    this.m_data = gains;
    this.openBgAni();
  }

  private openBgAni(): void {
    const { m_img_Mask: mask, m_img_Top: top, m_img_Bottom: bottom } = this;
    this.showParts(false);
    // The tweens name only their goals, so mask and rods must be put at their rolled places first.
    mask.height = ROLLED.mask;
    top.y = ROLLED.top;
    bottom.y = ROLLED.bottom;
    tween<Picture>(mask, { height: OPEN.mask }, { ms: UNROLLS });
    tween<Picture>(top, { y: OPEN.top }, { ms: UNROLLS });
    tween<Picture>(bottom, { y: OPEN.bottom }, { ms: UNROLLS });
    clock.timers.once(READY_AFTER, this, this.ready);
  }

  private showParts(isOpen: boolean): void {
    this.m_img_Top.visible = this.m_img_Bottom.visible = !isOpen;
    this.m_grp_Bg.visible = this.m_grp_Main.visible = isOpen;
  }

  private ready(): void {
    this.showParts(true);
    Game.instance.playSound(Sound.offLineAward);
    this.showData();
  }

  private showData(): void {
    const { offlineTime = 0, offlineExp, offlineGold, autoSell, offlineItems } = this.m_data ?? {};
    // Missing gains end here too, because the time then defaults to 0; the texts and the list stay
    // untouched.
    if (offlineTime <= 0) return;
    Object.assign(this.m_div_OfflineTime.style, getStyle(STYLE));
    this.m_div_OfflineTime.innerHTML = getLang(Lang.offlineTime, getTimeStr(offlineTime * 1000, true));
    this.m_txt_OfflineExp.text = getLang(Lang.offlineExp, offlineExp);
    this.m_txt_OfflineGold.text = getLang(Lang.offlineGold, offlineGold);
    // Where the monsters are too weak to learn from, the gold takes the room of both.
    if (!offlineExp) {
      // An experience of 0 counts as none, just like a missing one.
      this.m_grp_Exp.visible = false;
      this.m_grp_Gold.y += GOLD_ALONE;
    }
    this.m_txt_AutoSell.visible = !!autoSell;
    // The comparison is strict: exactly LEAST_ROOM free places already choose the text about
    // lacking room.
    const hasRoom = Game.getEntity('equipEntity').getEquipBagSurplusGrid() > LEAST_ROOM;
    this.m_txt_AutoSell.text = getLang(hasRoom ? Lang.offlineSold : Lang.offlineNoRoom, autoSell);
    this.m_list_OfflineItem.array = offlineItems;
  }
}
