/*
 * Lets the player browse the gift packs and take those they have earned. The list from
 * `cp_guildGiftPackList` selects its first pack, and `onSelectGift` draws the selected one and
 * keeps it in `pack` for the button. The arrows move the selection through `step`. Dots are asked
 * for in two stages: for the rows once the list is set, and for the button with each selection.
 */
import { Game } from '../../core/app/Game';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { GameEvent } from '../../defs/enums/app';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import {
  c_guildGift_desc,
  c_guildGift_icon,
  c_guildGift_targetDesc,
  c_guildGift_targetDesc_para,
  c_guildGift_worth,
} from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getResPath } from '../../defs/util/resPath';
import { confirm } from '../../model/confirm';
import type { GiftPack } from '../../model/guild/gifts';
import { cellText } from '../../rules/text/cellText';
import { GuildGiftPackUI } from '../../ui/zel';
import { showItems } from '../../widgets/controls/itemStrip';
import { hangDots } from '../../widgets/controls/redDots';
import { chooseRow, markRows, selectRow } from '../../widgets/controls/rows';
import { explainItems, rewardCell } from '../../widgets/controls/rewardCells';

/** Packs on either side of the selected one. */
const BESIDE = 2;
/**
 * Duration of the scroll that follows a selection.
 */
const SCROLL_MS = 100;

/** Gift packs that members earn once each. */
export class GuildGiftPack extends GuildGiftPackUI {
  static url = screens.GuildGiftPack.url;
  static info = screens.GuildGiftPack.info;

  /**
   * Filled by `follow` in `onAwake`. Until an answer has come it is false, and the button offers
   * to look for a guild.
   */
  haveGuild = false;
  /**
   * The pack on display, set by `onSelectGift`; it is what `onClickGet` claims.
   */
  private pack: GiftPack | undefined;

  override onAwake(): void {
    hangDots(this, { rd_guildGiftReceive: this.m_btn_Get });
    explainItems(this.m_grp_Reward);
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildGiftPackList', 'haveGuild');
  }

  /** Asking again after an item's tip would lose the selection. */
  override onRefresh(): void {}

  set cp_guildGiftPackList(packs: GiftPack[]) {
    this.m_list_Gift.array = packs;
    // A new list starts again at the top, with its first pack selected.
    this.m_list_Gift.scrollTo(0);
    chooseRow(this.m_list_Gift, 0);
    // Needs the rows to be set, since the dots are matched to them by position.
    getEntityPoint(['rd_guildGiftList']);
  }

  set rd_guildGiftList(dots: boolean[]) {
    markRows(this.m_list_Gift, dots);
  }

  onSelectGift(index: number): void {
    const list = this.m_list_Gift;
    selectRow(list, index);
    // Centres the selected pack unless it is near an end. With 10 packs, index 5 scrolls to 3 and
    // shows two packs on either side; indexes 0 to 2 and 8 to 9 leave the list where it is.
    if (index > BESIDE && index < list.length - BESIDE) list.scrollTo(index - BESIDE, SCROLL_MS);
    const { giftId, giftCfg, rewards, state } = (this.pack = list.recordAt(index) as GiftPack);
    this.m_img_Icon.skin = getResPath(ResType.rt_guildGiftIcon, giftCfg[c_guildGift_icon]!);
    this.m_txt_Title.text = cellText(giftCfg[c_guildGift_targetDesc], giftCfg[c_guildGift_targetDesc_para]);
    this.m_txt_Desc.text = cellText(giftCfg[c_guildGift_desc]);
    this.m_txt_Diamond.text = `X${giftCfg[c_guildGift_worth]}`;
    showItems(
      this.m_grp_Reward,
      rewards.map((reward) => rewardCell(reward, false)),
    );
    // Without a guild the button leads to one.
    this.m_btn_Get.disabled =
      state === CommonState.reward_cannot && Game.getEntity('guildEntity').isHaveGuild();
    // A pack already taken shows its mark in place of the button.
    this.m_btn_Get.visible = state !== CommonState.reward_already;
    this.m_img_Get.visible = state === CommonState.reward_already;
    // The button has one dot, so it is asked for again with the id of the pack now on display.
    getEntityPoint(['rd_guildGiftReceive'], [{ giftId }]);
  }

  /**
   * Steps past either end are ignored, without wrapping round. Just the index changes here;
   * drawing the pack is left to `onSelectGift`.
   */
  private step(by: number): void {
    const index = this.m_list_Gift.selectedIndex + by;
    if (index >= 0 && index < this.m_list_Gift.length) this.m_list_Gift.selectedIndex = index;
  }
  onClickLeft(): void {
    this.step(-1);
  }
  onClickRight(): void {
    this.step(1);
  }

  onClickGet(): void {
    // Comes before the state check, so that a player without a guild is led to one whatever the
    // state of the pack.
    if (!this.haveGuild) return this.offerGuilds();
    // Before the first selection `pack` is undefined and nothing is sent.
    if (this.pack?.state === CommonState.reward_can) exeCmd(cmdID.getGift, { giftId: this.pack.giftId });
  }

  private offerGuilds(): void {
    confirm(Game.getEntity('guildEntity'), id_c_msgCode.joinInGild, [], () => {
      // The pack screen goes before the link is followed, so it is not left open behind the
      // guild's screen.
      Scene.closeView(GuildGiftPack.url);
      Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.GuildMain);
    });
  }
}
