/*
 * Runs a slot machine from the pull to the result. The watched shop entity fills in money, cost
 * and history, and the lever sends one pull or ten. The reward then starts a chain in PullShow,
 * where each act calls the next: reels, egg, flash and result. Ten pets go straight to the flash,
 * and plain channels skip the reels. m_img_Protect is visible during the show and also serves as
 * the flag that holds back the history.
 */
import { Game } from '../../core/app/Game';
import { callHook, platform } from '../../core/bridge/platform';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { cmdID, prop_ShopEntity } from '../../defs/models/shopEntity';
import { screens } from '../../defs/screens/screens';
import { t_item_iconId, t_item_id } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { LabaReward, PetShop } from '../../model/shop/slotMachine';
import { ShopPetUI } from '../../ui/zel';
import { tellReady } from '../../widgets/controls/tellReady';
import { gameMenu } from '../hud/GameMenu';
import { diamondsFor, pullOf, TEN } from './pulls';
import { PullShow } from './PullShow';

const TALK = 19;
const PLAIN_HELP = 347;
const EVERY_CHANNEL = 0;

/** The slot machine that gives pets. */
export class ShopPet extends ShopPetUI {
  static url = screens.ShopPet.url;
  static info = screens.ShopPet.info;

  /** Some channels allow no reels and no lever. */
  private readonly isPlain = (Game.instance.config.laba2Channels ?? []).some(
    (channel) => channel === EVERY_CHANNEL || channel === platform.sdkChannelId,
  );
  private readonly pullShow = new PullShow(this);
  /**
   * Undefined until the first answer. Kept because showResult needs the history and getCostDiamond
   * the shop, both outside the setter.
   */
  private shop: PetShop | undefined;
  private m_talkUrl: string | undefined;

  override onAwake(): void {
    this.watch('shopEntity', prop_ShopEntity);
  }

  /** Also when the player comes back with diamonds. */
  override onEnable(): void {
    this.onRefresh();
    tellReady(this);
    this.m_talkUrl = Game.instance.playTalk(TALK);
  }
  override onRefresh(): void {
    getEntityInfo('shopEntity', 'cp_petShop');
  }

  override onOpened(): void {
    // Plain channels have their view adjusted by the platform hook.
    if (this.isPlain) callHook('fixed_resetLabaView', this);
  }

  override onDestroy(): void {
    // Without this, a running act could reach its `done` and open a result dialog after the screen
    // is destroyed.
    this.pullShow.stop();
    if (this.m_talkUrl) Game.instance.stopSound(this.m_talkUrl);
  }

  set cp_petShop(shop: PetShop) {
    // Each entry is a pair: the item row first, then the number owned.
    const { catFood, diamond } = shop.haveMoney;
    const [food, gem] = [catFood, diamond].map(([row]) =>
      getResPath(ResType.rt_itemIcon, row[t_item_iconId] ?? 0),
    );
    this.shop = shop;
    this.m_txt_ItemNum1.text = catFood[1];
    this.m_txt_ItemNum2.text = diamond[1];
    this.m_img_NeedItem1.skin = this.m_img_CatFoodIco.skin = food;
    this.m_img_NeedItem2.skin = this.m_img_DiamondIco.skin = gem;
    this.m_txt_CostNum.text = shop.everyCost;
    // The newest line would give away what the reels are about to tell.
    if (!this.m_img_Protect.visible) this.m_list_History.array = shop.hisList;
    if (this.isPlain) gameMenu()?.updateTitleMenuHelp(PLAIN_HELP);
  }

  private get pulls(): number {
    return this.m_ckb_Ten.selected ? TEN : 1;
  }

  onClickGanZi(): void {
    platform.report(`shop pet times:${this.pulls}`);
    exeCmd(cmdID.laba, pullOf(this.pulls));
  }

  set cp_labaReward(reward: LabaReward) {
    const { petList } = reward;
    // An empty reward starts no show; the code below reads petList[0] and needs at least one pet.
    if (petList.length === 0) return;
    // The acts are built from last to first, since each takes the next one as its callback.
    const flash = (): void => this.pullShow.flash(() => this.showResult(reward));
    const egg = (): void => this.pullShow.egg(flash);
    // Set before the first act, so that a shop arriving from now on leaves the history alone.
    this.setBusy(true);
    // The number of pets received decides here, not the checkbox, which may have changed since the
    // pull.
    if (petList.length >= TEN) flash();
    else if (this.isPlain) egg();
    else this.pullShow.reels(petList[0].petLvl, egg);
  }

  /**
   * In the plain view the lever is left alone, whatever the state; elsewhere its up and down
   * pictures swap.
   */
  private setBusy(isBusy: boolean): void {
    this.m_img_Protect.visible = isBusy;
    if (this.isPlain) return;
    this.m_img_GanZiDown.visible = isBusy;
    this.m_img_GanZi.visible = this.m_ani_Ganzi.visible = !isBusy;
  }

  private showResult(reward: LabaReward): void {
    const { petList } = reward;
    this.setBusy(false);
    // The egg and flash acts fade this group to 0, so it must be brought back for the next pull.
    this.m_grp_Prizes.alpha = 1;
    if (this.shop) this.m_list_History.array = this.shop.hisList;
    // Ten pets share one result dialog, while a single pull opens the page of the pet itself.
    if (petList.length >= TEN) Scene.loadDialog(screens.ShopPetResult.url, true, reward);
    else Scene.loadDialog(screens.PetInfo.url, false, { petId: petList[0].itemInfo[t_item_id] });
  }

  getCostDiamond(): number {
    return diamondsFor(this.pulls, this.shop);
  }
  getCostScore(): number {
    return 0;
  }
}
