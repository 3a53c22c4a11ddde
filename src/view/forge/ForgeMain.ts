/*
 * Ties the slots, tabs and pages of the forge together. Opening, coming back or a change of hero
 * asks for both slot lists; the list that fits the tab runs refreshTab, which leads to drawing the
 * slots and choosing one, and choose asks for the value named by the tab. That value returns
 * through its setter into showDetail, which hands it to the page in front. m_index is the tab in
 * use, m_subId a wished tab still waiting for its slots, and each of the two panels keeps its own
 * chosen slot.
 */
import { Game } from '../../core/app/Game';
import { asOpened, isRenewal } from '../../core/base/renewal';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { spiritEquipCheckMap } from '../../defs/consts/slots';
import { CommonState } from '../../defs/consts/states';
import { GameEvent } from '../../defs/enums/app';
import { type HeroEquipIndex, heroEquipIndexKey } from '../../defs/enums/equipment';
import { heroEquipIndex } from '../../defs/enums/labels/equipment';
import { openRequireTypeKey as need } from '../../defs/enums/player';
import * as Lang from '../../defs/lang';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import { t_item_iconId } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import type { ForgeEquip } from '../../model/forge/slots';
import type { SpiritDetail, SpiritSlot } from '../../model/spirit/spiritSlots';
import { ForgeMainUI } from '../../ui/zel';
import { playEffect } from '../../widgets/anim/playEffect';
import { greyLocked } from '../../widgets/controls/greyLocked';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';
import { GENERAL_SLOTS, type SlotDots, SlotPanel, SPIRIT_SLOTS } from '../../widgets/item/SlotPanel';
import { gameMenu } from '../hud/GameMenu';
import { ForgeSpirit } from '../spirit/ForgeSpirit';
import type { ForgeStar } from './ForgeStar';
import type { ForgeStrength } from './ForgeStrength';
import { pieceOnStage } from './pieceOnStage';
import { levelText, Tab, TABS } from './tabs';

/** A slot was raised together with others. */
const RAISED = { effect: 37, scale: 0.8 };

/** The tab on which a condition of a spirit slot can be met. */
const TAB_OF_NEED: Readonly<Record<number, number | undefined>> = {
  [need.equipStrengthLvl]: Tab.strength,
  [need.equipStarLvl]: Tab.star,
  [need.equipGemLvl]: Tab.gem,
  [need.equipEnchantLvl]: Tab.enchant,
};

/** What a page shows of a slot. */
interface Detail {
  part: number;
  itemCfg: Row<'t_item'> | null;
}

/**
 * The pages are filled through this one call, whatever they show. A page may leave out the second
 * argument, as the gem and enchant pages do.
 */
type Page = { dataChanged(detail: Detail, strengthLevels: Readonly<Record<number, number>>): void };

const isWorn = ({ state }: { state: number }): boolean => state === CommonState.equip_wear;

/**
 * Raises the equipment of the selected hero. The forge knows the tab and the slot; its pages show what can be done
 * with them.
 */
export class ForgeMain extends ForgeMainUI {
  static url = screens.ForgeMain.url;
  static info = screens.ForgeMain.info;

  private readonly m_slots = new SlotPanel(this, GENERAL_SLOTS, this.m_grp_CommonEquip, (part) =>
    this.choose(part),
  );
  private readonly m_spirits = new SlotPanel(this, SPIRIT_SLOTS, this.m_grp_SpiritEquip, (part) =>
    this.choose(part),
  );
  /**
   * Both lists are kept as they come, because a change of tab redraws the slots from them without
   * waiting for an answer.
   */
  private m_list: readonly ForgeEquip[] = [];
  private m_spiritList: readonly SpiritSlot[] = [];
  private m_index: number = Tab.strength;
  /** The tab that the opener wants, until the slots are there. */
  private m_subId = 0;
  /** The slot that a spirit slot waits for. */
  private m_tipPart: number | undefined;
  /**
   * Set by a change of hero, so that the next refresh drops the chosen slot; refreshTab puts it
   * back to false.
   */
  private m_isChange = false;
  /**
   * Keeps the first onEnable from asking for slots, which onOpened does once the wanted tab is
   * known.
   */
  private m_isFirst = true;

  override onAwake(): void {
    const tabs = this.m_tab_Oper.children;
    // The dot of the tab in front is held back, since its slots carry dots of their own.
    hangDots(
      this,
      Object.fromEntries(TABS.map(({ dot: name }, i) => [name, tabs[i]])),
      (name) => name !== TABS[this.m_index].dot,
    );
    this.m_grp_CommonEquip.on('click', this, () => this.strengthPage.isShowBtnEffect());
    // The strength page knows which parts were raised but not where their slots stand, so the
    // effect is played from here.
    this.strengthPage.showRaised = (parts) => {
      for (const part of parts) playEffect(RAISED.effect, this.m_slots.middleOf(part), RAISED.scale);
    };
    this.spiritPage.middleOf = (part) => this.m_spirits.middleOf(part);
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
    this.follow('userEntity', prop_UserEntity, 'gold', 'diamond');
    Game.instance.on(GameEvent.evt_showSpiritTip, this.showSpiritTip, this);
  }

  override onEnable(): void {
    gameMenu()?.updateHeroMenuRedType(dot.rd_heroForge);
    if (!this.m_isFirst) this.askForSlots();
    tellReady(this);
  }

  override onOpened(params?: { subId?: number }): void {
    const tab = params?.subId ?? 0;
    // isOpen also tells the player why a tab is locked. A locked tab falls back to 0, which means
    // no wish: the lists then refresh the tab in m_index.
    this.m_subId = this.isOpen(tab) ? tab : 0;
    this.m_isFirst = false;
    this.askForSlots();
  }

  /**
   * A refresh keeps the chosen slot and asks for its detail again directly, without the check in
   * choose. With no slot chosen it asks for the lists alone.
   */
  override onRefresh(): void {
    asOpened(() => {
      super.onRefresh();
      this.askForSlots();
      // The slots ask for what the tab shows on which they were new.
      const part = this.panel.chosen;
      if (part !== undefined) getEntityInfo('heroManagerEntity', TABS[this.m_index].value, { part });
    });
  }

  override onDestroy(): void {
    // The game outlives this screen, so the listener has to be taken off with the same method and
    // caller as it was added with, or the event would still reach a destroyed screen.
    Game.instance.off(GameEvent.evt_showSpiritTip, this.showSpiritTip, this);
    gameMenu()?.updateHeroMenuHeroIndex(0);
  }

  private askForSlots(): void {
    // The tabs are greyed anew with each request for slots, so that one unlocked in the meantime
    // shows as open.
    greyLocked(
      this.m_tab_Oper,
      TABS.map(({ lock }) => lock),
    );
    getEntityInfo('heroManagerEntity', 'cp_generalEquipList');
    getEntityInfo('heroManagerEntity', 'cp_spiritEquipList');
  }

  private get strengthPage(): ForgeStrength {
    return this.m_stk_Oper.pageAt(Tab.strength) as ForgeStrength;
  }
  private get starPage(): ForgeStar {
    return this.m_stk_Oper.pageAt(Tab.star) as ForgeStar;
  }
  private get spiritPage(): ForgeSpirit {
    return this.m_stk_Oper.pageAt(Tab.spirit) as ForgeSpirit;
  }
  /**
   * The panel follows m_index, so a caller must have set the tab before it reads or writes the
   * chosen slot.
   */
  private get panel(): SlotPanel<number> {
    return this.m_index === Tab.spirit ? this.m_spirits : this.m_slots;
  }

  set gold(gold: number) {
    this.m_txt_GoldNum.text = gold;
  }
  set diamond(diamond: number) {
    this.m_txt_DiamondNum.text = diamond;
  }

  // ---- slots

  set cp_heroChange(_index: number) {
    // The index itself is not needed: the flag has to be set before the lists arrive, since they
    // decide by it whether to keep the chosen slot.
    this.m_isChange = true;
    this.askForSlots();
  }

  /**
   * Both lists are asked for together, but only the one that fits the wished or current tab
   * refreshes the screen. The other is stored until its tab is selected.
   */
  set cp_generalEquipList(slots: readonly ForgeEquip[]) {
    this.m_list = slots;
    const tab = this.m_subId || this.m_index;
    if (tab !== Tab.spirit) this.refreshTab(tab);
  }

  set cp_spiritEquipList(slots: readonly SpiritSlot[]) {
    this.m_spiritList = slots;
    if ((this.m_subId || this.m_index) === Tab.spirit) this.refreshTab(Tab.spirit);
  }

  /**
   * The wish is used up here, so later lists refresh the current tab. Writing selectedIndex leads
   * to onSelectOper through the tab control, but writing the number it already has would be no
   * change, so in that case the method is called directly. That call passes m_isChange for the
   * touch: a repeated list keeps the chosen slot, and a new hero drops it.
   */
  private refreshTab(tab: number): void {
    this.m_subId = 0;
    if (this.m_tab_Oper.selectedIndex === tab) this.onSelectOper(tab, this.m_isChange);
    else this.m_tab_Oper.selectedIndex = tab;
    this.m_isChange = false;
    gameMenu()?.updateHeroMenuRed(dot.rd_heroForge);
    gameMenu()?.updateMainMenuRed();
  }

  /** Tells the player why a page is locked. */
  private isOpen(tab: number): boolean {
    const { lock } = TABS[tab];
    const opening = lock ? Game.instance.checkOpen(lock) : undefined;
    if (!opening || opening.isOpen) return true;
    Game.instance.msgBox(opening.tips);
    return false;
  }

  /** A tap on a tab begins with a slot chosen anew. */
  onSelectOper(tab: number, isTouch = true): void {
    if (tab !== Tab.strength) this.strengthPage.isShowBtnEffect();
    // A locked tab is undone before m_index changes, so slots and page stay on the old one. After
    // the check m_index must be set first, because the drawing, the panel and the choice below all
    // depend on it.
    if (!this.isOpen(tab)) {
      this.m_tab_Oper.selectedIndex = this.m_index;
      return;
    }
    if (tab !== Tab.spirit) this.spiritPage.clearAni();
    this.m_index = tab;
    this.m_stk_Oper.selectedIndex = tab;
    this.m_grp_CommonEquip.visible = tab !== Tab.spirit;
    this.m_grp_SpiritEquip.visible = tab === Tab.spirit;
    // This rests on the order of the numbers in Tab: the tabs after gem show neither gold nor
    // diamonds.
    this.m_grp_Gold.visible = this.m_grp_Diamond.visible = tab <= Tab.gem;
    if (tab === Tab.spirit) this.drawSpirits();
    else this.drawSlots();
    // Cleared after m_index is set, so it is the panel of the new tab that loses its chosen slot.
    if (isTouch) this.panel.chosen = undefined;
    const part = this.panel.chosen;
    // With the low box ticked on the star tab, the chosen slot is given up even on a plain
    // refresh, so the choice moves on to the lowest star after a raise.
    if (part === undefined || (tab === Tab.star && this.starPage.m_ckb_Low.selected)) this.chooseAnew();
    else this.choose(part);
    this.askForDots();
  }

  private askForDots(): void {
    const tab = this.m_index;
    // The spirit slots have a list of dots of their own, while the common slots share one that is
    // asked for by the number of the tab.
    if (tab === Tab.spirit) getEntityPoint(['rd_spiritList']);
    else getEntityPoint(['rd_forgeEquipList'], [{ type: tab }]);
    if (tab === Tab.strength) getEntityPoint(['rd_equipStrengthAll']);
    getEntityPoint(['rd_forgeGroup1']);
  }

  /**
   * A slot with nothing worn is drawn too, but grey. The level text depends on the tab, so the
   * slots have to be drawn again whenever m_index changes.
   */
  private drawSlots(): void {
    for (const slot of this.m_list) {
      const cell = new ItemData(slot.itemCfg, slot);
      cell.setEquipCfg(slot.itemEquipCfg);
      cell.m_isGray = !isWorn(slot);
      cell.m_des2 = levelText(this.m_index, slot);
      this.m_slots.show(slot.part, cell);
    }
  }

  private drawSpirits(): void {
    for (const slot of this.m_spiritList) {
      const cell = new ItemData(slot.itemCfg, slot);
      cell.setSpiritCfg(slot.spiritCfg);
      cell.m_slotLock = slot.isLock;
      cell.m_isGray = !isWorn(slot);
      this.m_spirits.show(slot.part, cell);
    }
  }

  /**
   * The spirit tab begins with the weapon slot, filled or not. On the other tabs nothing may be
   * worn, and then the name, picture and page give way to the empty text. The test is against
   * undefined, so a part numbered 0 would still count as found.
   */
  private chooseAnew(): void {
    const part = this.m_index === Tab.spirit ? heroEquipIndexKey.spiritWeapon : this.nextSlot();
    const isFound = part !== undefined;
    if (isFound) this.choose(part);
    this.m_txt_Name.visible = this.m_img_Equip.visible = this.m_stk_Oper.visible = isFound;
    this.m_txt_EmptyEquip.visible = !isFound;
  }

  /**
   * The slot that a spirit slot waits for goes first, then the lowest star if the box asks for it,
   * else the first worn slot of the list. The wish is cleared once it is met; while nothing is
   * worn in that slot it stays.
   */
  private nextSlot(): number | undefined {
    const worn = this.m_list.filter(isWorn);
    const wanted = worn.find(({ part }) => part === this.m_tipPart);
    if (wanted) {
      this.m_tipPart = undefined;
      return wanted.part;
    }
    const isLowest = this.m_index === Tab.star && this.starPage.m_ckb_Low.selected;
    // The sort is stable, so star levels 4, 2, 2 give the first of the two slots at 2. With
    // nothing worn the result is undefined.
    return (isLowest ? worn.toSorted((a, b) => a.starLvl - b.starLvl) : worn)[0]?.part;
  }

  /**
   * A common slot with nothing worn is refused and the earlier choice stays. Spirit slots skip
   * this check, so empty and locked ones can be chosen as well.
   */
  private choose(part: number): void {
    if (this.m_index !== Tab.spirit && !this.m_list.some((slot) => slot.part === part && isWorn(slot))) {
      Game.instance.msgBox(getLang(Lang.nothingWorn));
      return;
    }
    this.panel.chosen = part;
    getEntityInfo('heroManagerEntity', TABS[this.m_index].value, { part });
  }

  // ---- what the page shows of the chosen slot. A value that comes late may belong to a tab that was left

  private showDetail(tab: number, detail: Detail): void {
    if (tab !== this.m_index) return;
    const { part, itemCfg } = detail;
    this.m_txt_Name.text = itemName(itemCfg ?? {});
    this.m_img_Equip.skin = pieceOnStage(itemCfg?.[t_item_iconId]);
    // The spirit setter greys this same picture for a locked slot, so the grey has to be taken off
    // for the next detail.
    this.m_img_Equip.gray = false;
    const worn = this.m_list.filter(isWorn);
    // Parts 1 and 3 worn at levels 20 and 15 give { 1: 20, 3: 15 }; a slot with nothing worn has
    // no entry.
    const levels = Object.fromEntries(worn.map((slot) => [slot.part, slot.strengthLvl]));
    (this.m_stk_Oper.pageAt(tab) as unknown as Page).dataChanged(detail, levels);
    getEntityPoint(TABS[tab].slotDots, [part]);
  }

  set cp_equipStrength(strength: Detail) {
    this.showDetail(Tab.strength, strength);
  }
  set cp_equipStar(star: Detail) {
    this.showDetail(Tab.star, star);
  }
  set cp_equipGem(gem: Detail) {
    this.showDetail(Tab.gem, gem);
  }
  set cp_equipEnchant(enchant: Detail) {
    this.showDetail(Tab.enchant, enchant);
  }
  set cp_equipSpirit(spirit: SpiritDetail) {
    this.showDetail(Tab.spirit, spirit);
    // showDetail drops a late value for itself only. The lines below write to the name and picture
    // that all tabs share, so the tab has to be checked here again.
    if (this.m_index !== Tab.spirit) return;
    // Without a spiritCfg the name of the slot itself replaces the item name that showDetail
    // wrote.
    if (!spirit.spiritCfg) this.m_txt_Name.text = heroEquipIndex[spirit.part as HeroEquipIndex];
    this.m_img_Equip.gray = spirit.isLock;
  }

  // ---- red dots

  set rd_forgeEquipList(dots: SlotDots) {
    // The dots are marked on whatever tab is in front; only the choice below belongs to the gem
    // tab.
    this.m_slots.mark(dots);
    // What the field has brought must not move the choice under the player's finger.
    if (this.m_index !== Tab.gem || isRenewal()) return;
    const red = dots.filter((one) => one.red).map(({ part }) => part);
    const chosen = this.m_slots.chosen;
    // A chosen slot with a red dot is chosen again, otherwise the first red one is taken. With
    // dots on 1 and 3, a choice of 3 stays and a choice of 2 moves to 1; with no dots nothing
    // moves.
    if (red.length > 0) this.choose(red.find((part) => part === chosen) ?? red[0]);
  }
  set rd_spiritList(dots: SlotDots) {
    this.m_spirits.mark(dots);
  }

  /** Leads to the slot and the tab where a spirit slot gets unlocked. */
  private showSpiritTip(spiritPart: number, [kind]: readonly [kind: number, need: number]): void {
    // A condition without a tab in the table leads nowhere and leaves the forge as it is.
    const tab = TAB_OF_NEED[kind];
    if (tab === undefined) return;
    // The slot is noted before the tab changes, because that change chooses a slot at once and
    // nextSlot looks for this part. The low box is unticked so that the next refresh of the star
    // tab does not move the choice to the lowest star.
    this.m_tipPart = spiritEquipCheckMap[spiritPart];
    this.starPage.m_ckb_Low.selected = false;
    this.m_tab_Oper.selectedIndex = tab;
    this.strengthPage.isShowBtnEffect(tab === Tab.strength);
  }
}
