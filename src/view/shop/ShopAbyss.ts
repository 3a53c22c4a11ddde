/*
 * Runs a card game of purchases: rewards are dealt face down, and each one opened moves the price
 * on to the next entry of the cost table. The watched cp_abyssShop starts a deal and turns the
 * cards that were already open. A click sends the buy command; its answer marks the reward open,
 * updates the price and turns the card. While a covered card is left, the back button asks before
 * leaving, and onDisable takes that question away again.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, isUnderWay } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { bindClickEvent } from '../../core/screen/binding';
import { cmdID, prop_ShopEntity } from '../../defs/models/shopEntity';
import { screens } from '../../defs/screens/screens';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { ItemData } from '../../rules/item/ItemData';
import { ShopAbyssUI } from '../../ui/zel';
import { type Deal, ShuffledBoxes } from '../../widgets/controls/ShuffledBoxes';
import { gameMenu } from '../hud/GameMenu';

type Trader = Value<'shopEntity', 'cp_abyssShop'>;

const CARDS = [0, 1, 2, 3, 4, 5] as const;

/**
 * Two rows of three places, counted from left to right and then down: place 4 is [210, 175].
 */
const DEAL: Deal = {
  shownFor: 2000,
  middle: [210, 85],
  places: [0, 175].flatMap((y) => [55, 210, 365].map((x) => [x, y] as const)),
};

/** The trader of the abyss: six covered cards, each dearer than the one before. */
export class ShopAbyss extends ShopAbyssUI {
  static url = screens.ShopAbyss.url;
  static info = screens.ShopAbyss.info;

  private readonly cards = CARDS.map((i) => ({
    box: this[`m_grp_Item${i}`],
    cover: this[`m_img_Mask${i}`],
    content: this[`m_item_Icon${i}`],
    effect: this[`m_ani_Open${i}`],
  }));
  /**
   * Must stay below `cards`, since fields are initialised in the order they are written.
   */
  private readonly boxes = new ShuffledBoxes(this.cards, DEAL);
  /**
   * Empty until the entity arrives, so that onEnable can already run: no card is left then, and no
   * question is set.
   */
  private m_data: Trader = { reward: [], costCfg: [] };
  /** The card that is being opened. */
  private m_index = 0;

  override onAwake(): void {
    this.cards.forEach(({ box }, index) => bindClickEvent(box, this, this.buy, index));
    this.watch('shopEntity', prop_ShopEntity);
    getEntityInfo('shopEntity', 'cp_abyssShop');
  }

  /** The question at the back button belongs to this screen alone. */
  override onEnable(): void {
    this.askBeforeLeaving();
  }
  override onDisable(): void {
    gameMenu()?.updateTitleMenuTips(null);
  }

  override onDestroy(): void {
    this.boxes.stop();
  }

  set cp_abyssShop(trader: Trader) {
    this.m_data = trader;
    // With fewer than six rewards the spare boxes are hidden.
    this.cards.forEach(({ box }, index) => (box.visible = index < trader.reward.length));
    // showWare uses this index to look up the reward again, so an entry's `index` must equal its
    // place in the array.
    for (const { index } of trader.reward) this.showWare(index, false);
    // Cards opened on an earlier visit are turned without the effect. The `?.` passes over boxes
    // that have no reward.
    this.boxes.deal((index) => {
      if (trader.reward.at(index)?.isOpen) this.turn(index, false);
    });
    this.showPrice();
  }

  private showWare(index: number, shines: boolean): void {
    const { itemCfg, num } = this.m_data.reward[index];
    this.cards[index].content.dataChanged(
      null,
      Object.assign(new ItemData(itemCfg), { m_des2: num, m_showEffect: shines }),
    );
  }

  /**
   * The content is set again with its shine before the box opens, since the deal had put it there
   * without.
   */
  private turn(index: number, withEffect: boolean): void {
    this.showWare(index, true);
    this.boxes.open(index, withEffect);
  }

  /**
   * The number of open cards picks the price: with two open it is costCfg[2], the price of the
   * third. Past the end of the table it is undefined.
   */
  private get price(): number | undefined {
    const { reward, costCfg } = this.m_data;
    return costCfg.at(reward.filter(({ isOpen }) => isOpen).length);
  }

  /**
   * Three cases: a price of zero or less shows the tip, a positive one shows the cost, and
   * undefined hides both.
   */
  private showPrice(): void {
    const { price } = this;
    this.m_txt_Tip.visible = price !== undefined && price <= 0;
    this.m_grp_Cost.visible = price !== undefined && price > 0;
    this.m_txt_Cost.text = price ?? '';
    this.askBeforeLeaving();
  }

  private askBeforeLeaving(): void {
    const isLeft = this.m_data.reward.some(({ isOpen }) => !isOpen);
    gameMenu()?.updateTitleMenuTips(isLeft ? id_c_msgCode.abyssTrader : null);
  }

  private buy(index: number): void {
    // A click during a purchase is dropped, which also keeps m_index on the card that the coming
    // answer is about.
    if (isUnderWay(cmdID.abyssBuy)) return;
    this.m_index = index;
    exeCmd(cmdID.abyssBuy, { index }, this);
  }

  on_cmd_shop_abyssBuy(answer: AnswerTo<'cmd_shop_abyssBuy'>): void {
    if (answer.errorId !== undefined) return;
    // Must come before showPrice, which counts the open cards to find the next price.
    this.m_data.reward[this.m_index].isOpen = true;
    this.showPrice();
    this.turn(this.m_index, true);
  }

  getCostDiamond(): number {
    return 0;
  }
  /**
   * The price is told as score and never as diamonds; with no price left it is 0.
   */
  getCostScore(): number {
    return this.price ?? 0;
  }
}
