/*
 * Shows the result of a ten-fold pull: each place first holds an egg, then flashes and turns into
 * what came out of it. onOpened fills the cells and sets timers for the whole sequence, and the
 * last of them frees the button for another pull. The price of that pull arrives apart from this
 * through cp_petShop, and getCostDiamond reports 0 until it does.
 */
import { clock } from '../../platform/clock/Clock';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { ResType } from '../../defs/consts/resources';
import { cmdID, prop_ShopEntity } from '../../defs/models/shopEntity';
import { screens } from '../../defs/screens/screens';
import { t_item_iconId } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import { player } from '../../model/player';
import { type LabaReward, type PetShop, pullPrice } from '../../model/shop/slotMachine';
import { dialogs } from '../../platform/screen/dialogs';
import { ItemData } from '../../rules/item/ItemData';
import { ShopPetResultUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { amountCell } from '../../widgets/item/amountCell';
import { diamondsFor, pullOf, TEN } from './pulls';

const PLACES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
const EXTRAS = [0, 1, 2] as const;
/** From one egg's hatching to the next. */
const HATCHING = 100;

/** Ten eggs that hatch one after the other. */
export class ShopPetResult extends ShopPetResultUI {
  static url = screens.ShopPetResult.url;

  private diamonds = 0;

  override onAwake(): void {
    this.watch('shopEntity', prop_ShopEntity);
  }

  override onOpened({ petList, exItemList }: LabaReward): void {
    for (const i of EXTRAS) {
      const [extra, cell] = [exItemList.at(i), this[`m_item_ExtraItem${i}`]];
      // A pull may bring fewer than three extras; the cells left over are hidden instead of
      // filled.
      cell.visible = extra !== undefined;
      if (extra) cell.dataChanged(null, amountCell(extra.itemCfg, extra.num));
    }
    for (const i of PLACES) this.hatch(i, petList.at(i));
    this.m_btn_Again.disabled = true;
    // Falls at 1000, the same moment at which the tenth egg gives way to its content, so no new
    // pull starts before the last one is shown.
    clock.timers.once(HATCHING * TEN, this, this.offerMore);
    getEntityInfo('shopEntity', 'cp_petShop');
  }

  private offerMore(): void {
    this.m_btn_Again.disabled = false;
    // Whoever taps on may have used up his cat food.
    if (player().getItemNum(pullPrice().food) < TEN) dialogs.coverUntilRest();
  }

  override onDestroy(): void {
    // The timers are registered under this view; left running, they would reach for cells that are
    // already destroyed.
    clock.timers.clearAll(this);
    super.onDestroy();
  }

  private hatch(i: (typeof PLACES)[number], pet: LabaReward['petList'][number] | undefined): void {
    const cell = this[`m_item_Pet${i}`];
    // A pet without an egg stays hidden until its turn, when the second timer below makes the cell
    // visible.
    cell.visible = Boolean(pet?.eggInfo);
    if (!pet) return;
    cell.dataChanged(null, new ItemData(pet.eggInfo));
    // Place 3 flashes at 300 and shows its item at 400, just when place 4 flashes.
    clock.timers.once(HATCHING * i, this, () => playAniAndHide(this[`m_ani_Light${i}`]));
    clock.timers.once(HATCHING * (i + 1), this, () => {
      cell.visible = true;
      cell.dataChanged(null, new ItemData(pet.itemInfo));
    });
  }

  set cp_petShop(shop: PetShop) {
    const [food, held] = shop.haveMoney.catFood;
    const [gem] = shop.haveMoney.diamond;
    this.diamonds = diamondsFor(TEN, shop);
    this.m_img_Food.skin = getResPath(ResType.rt_itemIcon, food[t_item_iconId] ?? 0);
    this.m_img_Diamond.skin = getResPath(ResType.rt_itemIcon, gem[t_item_iconId] ?? 0);
    // With 12 held this reads 10/12, with 4 held 4/4; the 6 pulls left over are then paid in
    // diamonds at everyCost each.
    this.m_txt_Food.text = `${Math.min(held, TEN)}/${held}`;
    this.m_txt_Diamond.text = this.diamonds;
    if (held === 0) this.m_grp_Food.detach();
    if (held > TEN) this.m_grp_Diamond.detach();
  }

  onClickAgain(): void {
    this.m_btn_Again.disabled = true;
    this.close();
    exeCmd(cmdID.laba, pullOf(TEN));
  }

  getCostDiamond(): number {
    return this.diamonds;
  }
  getCostScore(): number {
    return 0;
  }
}
