/*
 * Switches between the waters on tab 0 and the fish rankings on the other tabs, and asks for the
 * data of a tab when it is selected or refreshed. Both sides share one description, so getInfo
 * rewrites it along with the request. Tapping a water checks isOpen, which cp_fishList keeps up to
 * date, and then shows the Fishery part for that water.
 */
import { Game } from '../../core/app/Game';
import { localStore } from '../../core/base/localStore';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { quietly } from '../../core/screen/binding';
import { LocalKeys } from '../../defs/consts/storage';
import { GameEvent } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { LinkMainId as to } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { player } from '../../model/player';
import { link } from '../../rules/text/spans';
import { FishingUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { tipItems } from '../activity/shared/items';

const STYLE = 49;
const LINK_COLOUR = '#52A716';
const WATERS = 0;

/** The fishing contest: its three waters, and the rankings of big and small fish. */
export class Fishing extends FishingUI {
  static url = screens.Fishing.url;
  static info = screens.Fishing.info;

  private isOpen = false;

  override onAwake(): void {
    const dots = {
      rd_fishGo: this.m_tab_Fishing.buttonAt(WATERS),
      rd_fishArea1: this.m_img_Fishery1.parent ?? undefined,
      rd_fishArea2: this.m_img_Fishery2.parent ?? undefined,
      rd_fishArea3: this.m_img_Fishery3.parent ?? undefined,
    };
    // The dot of the first tab is held back while that tab is in front; the dots of the three
    // waters pass the filter on any tab.
    hangDots(this, dots, (name) => name !== 'rd_fishGo' || this.m_tab_Fishing.selectedIndex !== WATERS);
    this.m_txt_Title.text = getLang(Lang.chooseWaters);
    // The label's own width goes in last, so it wins over a width in the style.
    Object.assign(this.m_txt_Desc.style, getStyle(STYLE), { width: this.m_txt_Desc.width });
    this.m_txt_Desc.on('link', this, () => Game.instance.emit(GameEvent.evt_linkTo, to.CollectExchange));
    this.m_grp_Item1.goFishing = () => this.onSelectFishing(WATERS);
    this.watch('userEntity', prop_UserEntity);
    tipItems(this);
    this.getInfo(WATERS);
    localStore.set(LocalKeys.fishRd, true);
  }

  override onRefresh(): void {
    this.getInfo(this.m_tab_Fishing.selectedIndex);
  }

  /** The tabs of the rankings have the numbers of their kinds of fish. */
  onSelectFishing(index: number): void {
    // goFishing also leads here, without a tap on the tab, so the selected tab has to be brought
    // into line.
    quietly(() => (this.m_tab_Fishing.selectedIndex = index));
    this.m_grp_Item0.visible = index === WATERS;
    this.m_grp_Item1.visible = index !== WATERS;
    this.getInfo(index);
  }

  getInfo(index: number): void {
    if (index === WATERS) {
      getEntityInfo('userEntity', 'cp_fishList');
      this.m_txt_Desc.innerHTML =
        getLang(Lang.aboutFishing) + link(getLang(Lang.exchangeFish), 'exchange', LINK_COLOUR);
      getEntityPoint(['rd_fishGo', 'rd_fishGroup1']);
      return;
    }
    // The kind goes in before the request, because the ranking part computes the player's own line
    // with it when the answer comes.
    this.m_grp_Item1.dataSource = index;
    getEntityInfo('userEntity', 'cp_fishRank', { rankType: index });
    this.m_txt_Desc.innerHTML = getLang(Lang.aboutFishRanks);
    getEntityPoint(['rd_fishGo']);
  }

  set cp_fishList({ isOpen, c_game }: Value<'userEntity', 'cp_fishList'>) {
    this.isOpen = isOpen;
    this.m_txt_Time.text = getLang(Lang.fishingHours, c_game[4], c_game[5]);
  }

  /**
   * The publish has to stand before the check, which reads isOpen as the cp_fishList setter last
   * left it. dataChange is called after the new dataSource and before the part is shown, so that
   * the background belongs to the water that was tapped.
   */
  beginFishing(regionType: number): void {
    // The hour may have come while the screen was open.
    player().publish('cp_fishList');
    if (!this.isOpen) return Game.instance.error(getLang(Lang.notOpenYet));
    this.m_grp_Fishery.dataSource = { regionType };
    this.m_grp_Fishery.dataChange();
    this.m_grp_Fishery.visible = true;
  }

  onClickFishery1(): void {
    this.beginFishing(1);
  }
  onClickFishery2(): void {
    this.beginFishing(2);
  }
  onClickFishery3(): void {
    this.beginFishing(3);
  }
}
