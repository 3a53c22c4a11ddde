import { clock } from '../../platform/clock/Clock';
import type { Label } from '../../platform/controls/Label';
import { Game } from '../../core/app/Game';
import { renewing } from '../../core/base/renewal';
import { newDate } from '../../core/base/serverClock';
import { getEntityInfo } from '../../core/model/commands';
import type { View } from '../../core/screen/View';
import { spItemIdKey as item } from '../../defs/enums/items';
import { prop_ShopEntity } from '../../defs/models/shopEntity';
import type { ShopView } from '../../model/shop/offers';
import { formatByWan } from '../../rules/text/numbers';
import { getTimeStr } from '../../rules/time/timeTexts';
import { countDown, stopCountDown } from '../../widgets/text/countDown';

// oxlint-disable-next-line typescript/no-explicit-any -- the form that TypeScript asks of a mixed-in base
type PageClass = abstract new (...args: any[]) => View;

/** The model takes an offer for old only a second after its end. */
const ASK = { afterEnd: 2000, again: 3000 };

/**
 * The base of a merchant's page. It asks for the offer of its shop whenever it comes to the front, and lets the
 * merchant say his line.
 */
export function shopPage<L extends PageClass>(Layout: L, { type, talk }: { type: number; talk?: number }) {
  abstract class ShopPage extends Layout {
    private m_talkUrl: string | undefined;

    protected abstract showOffer(offer: ShopView): void;

    override onAwake(): void {
      (this as View).watch('shopEntity', prop_ShopEntity);
      if (talk) this.m_talkUrl = Game.instance.playTalk(talk);
    }

    /** A page that comes back shows what it has shown. */
    override onEnable(): void {
      renewing(() => this.onRefresh());
    }

    override onDestroy(): void {
      clock.timers.clearAll(this);
      if (this.m_talkUrl) Game.instance.stopSound(this.m_talkUrl);
    }

    set cp_shopDataByType(offer: ShopView) {
      if (offer.shopType === type) this.showOffer(offer);
    }

    override onRefresh(): void {
      getEntityInfo('shopEntity', 'cp_shopDataByType', { shopType: type });
    }

    /** Counts down to the next offer, and asks for it then. */
    protected awaitRenewal(label: Label, { refreshTime }: ShopView): void {
      const ask = (): void =>
        clock.timers.once(refreshTime > 0 ? ASK.afterEnd : ASK.again, this, this.onRefresh);
      stopCountDown(label);
      clock.timers.clear(this, this.onRefresh);
      countDown(label, newDate().getTime() + refreshTime, (ms) => getTimeStr(ms, true), ask);
    }
  }
  return ShopPage;
}

type Purse = Readonly<Record<'m_txt_Gold' | 'm_txt_Score' | 'm_txt_Diamond', Label>>;

export function showPurse(page: Purse, { haveMoney }: ShopView): void {
  page.m_txt_Gold.text = formatByWan(haveMoney[item.gold]);
  page.m_txt_Score.text = formatByWan(haveMoney[item.dScore]);
  page.m_txt_Diamond.text = formatByWan(haveMoney[item.diamond]);
}
