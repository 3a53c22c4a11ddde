/*
 * Shows the player's noble rank and lets him leaf through the levels and their gifts. The
 * cp_nobleInfo setter fills the rank and points, then calls turnTo, which settles the level on
 * show, scrolls the banner and asks for that level's gifts. These come back through cp_nobleGift,
 * which sets the buttons and labels. Buying and claiming refer to the level on show, not to the
 * player's own.
 */
import { Game } from '../../core/app/Game';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { CommonState as state } from '../../defs/consts/states';
import { GameEvent } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { cmdID, prop_NobleEntity } from '../../defs/models/nobleEntity';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { NobleGift, NobleInfo } from '../../model/noble/NobleEntity';
import { levelText } from '../../rules/text/levelText';
import { NobleUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { buyGift, claimGift, offerItemTips, showGifts } from './gifts';

const TURNING = 200;

/** The player's noble rank, and the gifts of every level, a page for each. */
export class Noble extends NobleUI {
  static url = screens.Noble.url;
  static info = screens.Noble.info;

  /**
   * The highest level there is a page for; turnTo keeps the selection within it.
   */
  private m_limitLv = 0;
  /** The level on show; the player's own at first. */
  private m_selectLv: number | undefined;

  override onAwake(): void {
    hangDots(this, {
      rd_nobleJoin: this.m_btn_Join,
      rd_nobleLeftArrow: { parent: this.m_img_Left, pos: [20, 0] },
      rd_nobleRightArrow: { parent: this.m_img_Right, pos: [20, 0] },
      rd_nobleBuy: this.m_btn_Buy,
      rd_nobleRecieve: this.m_btn_Receive,
    });
    offerItemTips(this);
    this.watch('nobleEntity', prop_NobleEntity);
  }

  /** Also when the player comes back with score. */
  override onEnable(): void {
    this.onRefresh();
  }
  override onRefresh(): void {
    getEntityInfo('nobleEntity', 'cp_nobleInfo');
  }

  set cp_nobleInfo({
    isActive,
    nobleLv,
    noblePoint,
    targetPoint,
    limitLv,
    joinPrice,
    addPrice,
    needShowUp,
  }: NobleInfo) {
    this.m_grp_BarPoint.visible = isActive;
    this.m_txt_AccPoint.visible = this.m_btn_Join.visible = !isActive;
    this.m_txt_AccPoint.text = getLang(Lang.noblePoints, noblePoint);
    this.m_txt_Lv.text = nobleLv;
    this.m_txt_Point.text = `${noblePoint}/${targetPoint}`;
    // The bar takes a fraction, so 30 of 120 points gives 0.25. An inactive rank shows an empty
    // bar.
    this.m_bar_Point.value = isActive ? noblePoint / targetPoint : 0;
    this.m_txt_AddPrice.text = getLang(Lang.noblePointPrice, addPrice);
    this.m_txt_JoinPrice.text = joinPrice;
    this.m_limitLv = limitLv;
    // One entry for each level, counted from 0: with limitLv 3 the list is 0, 1, 2, and level 3 is
    // entry 2.
    this.m_list_Banner.array = Array.from({ length: limitLv }, (_, i) => i);
    // Must come after the limit and the banner list are set, since it clamps to the one and
    // scrolls the other. A level chosen earlier survives a refresh; the first time, the player's
    // own is taken.
    this.turnTo(this.m_selectLv ?? nobleLv);
    getEntityPoint(['rd_nobleJoin']);
    if (needShowUp) Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.NobleLvlUp);
  }

  private turnTo(level: number): void {
    // Keeps the level from 1 up to the limit: with a limit of 10, 11 becomes 10 and 0 becomes 1.
    // The arrows can therefore pass level ± 1 without a check.
    const nobleLv = (this.m_selectLv = Math.max(1, Math.min(level, this.m_limitLv)));
    this.m_img_Left.visible = nobleLv > 1;
    this.m_img_Right.visible = nobleLv < this.m_limitLv;
    this.m_list_Banner.scrollTo(nobleLv - 1, TURNING);
    getEntityInfo('nobleEntity', 'cp_nobleGift', { nobleLv });
  }

  set cp_nobleGift(gift: NobleGift) {
    const { nobleLv, discountState, dailyState } = gift;
    showGifts(this, gift);
    this.m_txt_WelfareLv.text = levelText(nobleLv);
    // The shared showGifts sets whether the button is shown and enabled; only the wording is
    // decided here.
    this.m_btn_Buy.label = getLang(
      discountState === state.noble_reward_unreached ? Lang.nobleUnreached : Lang.buy,
    );
    this.m_btn_Receive.label = getLang(
      dailyState === state.noble_reward_unreached ? Lang.nobleUnreached : Lang.claim,
    );
    // In this state showGifts hides the claim button, and this text is shown instead.
    this.m_txt_highlv.visible = dailyState === state.noble_reward_higher;
    getEntityPoint(['rd_nobleGroup1'], [{ nobleLv }]);
  }

  private get level(): number {
    // Falls back to 1 until the first rank info has set a level.
    return this.m_selectLv ?? 1;
  }

  onClickLeft(): void {
    this.turnTo(this.level - 1);
  }
  onClickRight(): void {
    this.turnTo(this.level + 1);
  }
  onClickJoin(): void {
    exeCmd(cmdID.activeNoble);
  }
  onClickBuy(): void {
    buyGift(this.level);
  }
  onClickReceive(): void {
    claimGift(this.level);
  }
}
