/*
 * Shows the tip of one item and sends the commands that its buttons stand for. Opening keeps the
 * source record, and a refresh asks the bag entity for details with it; the cp_itemDetail setter
 * stores the result in m_data, which the views and click handlers read. The setter picks a view by
 * item type and by whether the tip was opened from the bag. Apart from the choice of a reward, the
 * views name their visible parts to showPage, which hides the others. Answers to commands come
 * back to the on_cmd_ methods, which close the tip or refresh it.
 */
import { asOpened, isRenewal } from '../../core/base/renewal';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { Button } from '../../platform/controls/Button';
import type { StageNode } from '../../platform/node/StageNode';
import { dialogs } from '../../platform/screen/dialogs';
import { type Answer, isUnanswered } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint, isUnderWay } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { bagTypeKey, itemTypeKey } from '../../defs/enums/items';
import { equipType } from '../../defs/enums/labels/equipment';
import * as Lang from '../../defs/lang';
import { cmdID as bagCmd, prop_BagEntity } from '../../defs/models/bagEntity';
import { cmdID as equipCmd } from '../../defs/models/equipEntity';
import { cmdID as heroCmd } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import {
  t_affix_note,
  t_item_bagTag,
  t_item_devilEnergy,
  t_item_iconId,
  t_item_level,
  t_item_magicLvl,
  t_item_note,
  t_item_note_para,
  t_item_type,
  t_itemBreak_desc,
  t_itemBreak_desc_para,
  t_itemEquip_isSacred,
  t_itemEquip_isUp,
  t_itemEquip_type,
  t_itemLogic_chestType,
} from '../../defs/tables/columns';
import { getLang, type TextId } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { ItemDetailUI } from '../../ui/zel';
import { ItemData } from '../../rules/item/ItemData';
import { countedItem } from '../../rules/item/lootLists';
import { Quantity } from '../../rules/item/Quantity';
import { cellText, itemColour, itemName } from '../../rules/text/cellText';
import { hangDots } from '../controls/redDots';
import { tellReady } from '../controls/tellReady';
import { resetImgScale } from '../text/pictures';
import { ItemIcon } from './ItemIcon';
import {
  affixLines,
  angelDemonLines,
  equipLines,
  runeText,
  spiritEntryLines,
  spiritLines,
  writeOn,
} from './propertyViews';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import type { ItemDetailRecord } from '../../rules/item/records';

const LOCK_COLOURS = { locked: color[204], unlocked: color[106] };
const COST_ICON = 28;

/** Boxes of this kind let the player choose. */
const CHOICE_BOX = 7;

/**
 * In the bag these types get the count page with a use button, and they are not offered for sale
 * there.
 */
const USABLE: ReadonlySet<number | undefined> = new Set([
  itemTypeKey.commonUseItem,
  itemTypeKey.expBall,
  itemTypeKey.genuineQi,
  itemTypeKey.buff,
]);

/** Kinds that tell no level when the tip is opened from the bag. */
const WITHOUT_LEVEL: ReadonlySet<number | undefined> = new Set([
  itemTypeKey.chest,
  itemTypeKey.commonUseItem,
  itemTypeKey.spirit,
]);

/** Heights of the tip, and how far its button is from the bottom. Affixes have the most to tell. */
const SIZES = {
  affix: { ground: 350, text: 330, button: 14 },
  usual: { ground: 255, text: 235, button: 50 },
};

/**
 * Indices into m_stk_Oper, so they must follow the order of its pages.
 */
const Page = { plain: 0, count: 1, equipment: 2 } as const;

/** What the tip is opened with, mostly the record of a tapped cell. */
export interface TipSource {
  itemId: number | null;
  equipId?: number | string | null;
  /** Decides what the tip offers to do. */
  operType?: number;
  /**
   * Passed on whole with each question; its part is also what onClickWear sends for a rune.
   */
  original?: { part?: number; armsId?: number } | null;
}

/** The tip of an item, with all that can be done with it where it was opened. */
export class ItemDetail extends ItemDetailUI {
  static url = screens.ItemDetail.url;

  /**
   * Has no value until cp_itemDetail is first set, so whatever reads it must run after that.
   */
  declare private m_data: ItemDetailRecord;
  private m_openData: TipSource = { itemId: null };
  /** Without a choice the first reward is given, so it is marked from the start. */
  private m_select = 0;
  /**
   * Set by the first choice sent from this tip, so a use begun elsewhere does not block that first
   * tap.
   */
  private hasChosen = false;
  private readonly usualSpace = this.m_grp_Detail.space;
  /**
   * The limit is given as a function because it depends on m_data, which does not exist yet at
   * construction and is replaced with each new record.
   */
  private readonly quantity = new Quantity(this, {
    steps: { Min: -Infinity, Reduce: -1, Plus: 1, Max: Infinity },
    most: () => this.most,
    show: (count) => this.showCount(count),
  });

  /** Opens the tip of the item cell that was tapped; other taps do nothing. */
  static showDetail({ target }: Pick<PointerNotice, 'target'>): void {
    const item = target instanceof ItemIcon && target.dataSource;
    // A cell can hold a record and still have no item; its id is then null and there is nothing to
    // tell.
    if (item && item.itemId !== null) Scene.loadDialog(ItemDetail.url, false, item);
  }

  override onAwake(): void {
    hangDots(this, { rd_itemDetailCompose: this.m_btn_Comp, rd_itemDetailWear: this.m_btn_Wear });
    this.watch('bagEntity', prop_BagEntity);
  }

  override onEnable(): void {
    tellReady(this);
  }

  override onOpened(data: TipSource): void {
    this.m_openData = data;
    // What is used, chosen or sold at one tap is read first.
    dialogs.coverFinger('brief');
    // Must come after m_openData is set, since the question is built from it.
    this.onRefresh();
  }

  override onRefresh(): void {
    const { itemId, equipId, operType: itemOper, original } = this.m_openData;
    // A null id is asked for as 0. The source's operType travels under the name itemOper and
    // decides the view when the record returns.
    const question = { itemId: itemId ?? 0, equipId, itemOper, original };
    asOpened(() => getEntityInfo('bagEntity', 'cp_itemDetail', question));
  }

  // ---- views

  set cp_itemDetail(data: ItemDetailRecord) {
    // Stored before anything else, because isAffix and all the views below read it.
    this.m_data = data;
    const { itemCfg, itemOper, boxCfg } = data;
    const isInBag = itemOper === CommonState.item_oper_bag;
    const type = itemCfg[t_item_type];
    // All three conditions are needed: the same box opened from anywhere but the bag gets the
    // ordinary tip, where nothing can be chosen.
    const isChoice = type === itemTypeKey.chest && isInBag && boxCfg?.[t_itemLogic_chestType] === CHOICE_BOX;
    this.m_grp_Reward.visible = isChoice;
    this.m_grp_Content.visible = !isChoice;
    if (isChoice) {
      this.showChoice();
      return;
    }
    this.fit(this.isAffix ? SIZES.affix : SIZES.usual);
    this.showHeader();
    if (type === itemTypeKey.equip || type === itemTypeKey.spirit) this.showEquipment(isInBag);
    else if (type === itemTypeKey.chest) this.showBox(isInBag);
    else this.showItem();
  }

  private get isAffix(): boolean {
    // Affixes are told by their bag tag, not by the item type that the other cases use.
    return this.m_data.itemCfg[t_item_bagTag] === bagTypeKey.affix;
  }

  private fit({ ground, text, button }: (typeof SIZES)['usual']): void {
    this.m_img_Bg.height = ground;
    this.m_pan_Detail.height = text;
    this.m_btn_Sure.bottom = button;
  }

  private showHeader(): void {
    const { itemCfg, equipCfg, petCfg, spiritCfg } = this.m_data;
    const icon = new ItemData(itemCfg);
    icon.setEquipCfg(equipCfg);
    icon.setPetCfg(petCfg);
    icon.setSpiritCfg(spiritCfg);
    this.m_item_Icon.dataChanged(null, icon);
    this.m_txt_Name.text = itemName(itemCfg);
    this.m_txt_Name.color = itemColour(itemCfg);
    this.m_txt_Part.text = this.partText;
    this.m_txt_Info.text = this.infoText;
  }

  private get partText(): string {
    const { itemOper, equipCfg } = this.m_data;
    const part = equipCfg?.[t_itemEquip_type];
    // Compared with undefined and not tested for truth, so that part 0 still counts as a part.
    if (itemOper !== CommonState.item_oper_bag || part === undefined) return '';
    return getLang(Lang.piecePart, (equipType as Readonly<Record<number, string>>)[part]);
  }

  private get infoText(): string {
    const { itemCfg, itemOper, num, affixCfg } = this.m_data;
    // The order of these tests matters. The held number wins in wear mode, then come the kinds
    // that stay silent in the bag, then the affix note, and only what is left tells a level.
    if (itemOper === CommonState.item_oper_wear) return getLang(Lang.itemsHeld, num);
    const type = itemCfg[t_item_type];
    const isInBag = itemOper === CommonState.item_oper_bag;
    if (isInBag && (type === itemTypeKey.equip || WITHOUT_LEVEL.has(type))) return '';
    if (this.isAffix) return cellText(affixCfg?.[t_affix_note]);
    // A magic level above 0 takes the place of the plain one. With magic level 0 and level 30 the
    // text names 30; with neither it is empty.
    const magicLevel = itemCfg[t_item_magicLvl];
    const level = magicLevel ? getLang(Lang.magicLevel, magicLevel) : itemCfg[t_item_level];
    return level ? getLang(Lang.pieceNeedsLevel, level) : '';
  }

  private showEquipment(isInBag: boolean): void {
    const { equipCfg, spiritCfg, equipData, isLock } = this.m_data;
    this.setTitle(Lang.itemInfo);
    // A piece of equipment takes precedence over a spirit. A spirit shows its entries only if
    // there is data of an actual piece, otherwise what its configuration tells.
    if (equipCfg) this.showLines(equipLines(equipCfg, equipData));
    else if (spiritCfg)
      this.showLines(equipData ? spiritEntryLines(spiritCfg, equipData) : spiritLines(spiritCfg));
    if (!isInBag) {
      this.showPage(Page.plain, this.m_btn_Sure);
      return;
    }
    // A locked piece offers nothing but unlocking, so it has to be unlocked before this tip lets
    // it be sold or decomposed.
    const shown: StageNode[] = isLock
      ? [this.m_btn_Unlock]
      : [spiritCfg ? this.m_btn_DecoEquip : this.m_btn_SaleEquip, this.m_btn_Lock];
    // The state and the level line belong to an actual piece. The state text is written below in
    // any case, but showPage keeps it hidden unless it is listed here.
    if (equipData) shown.push(this.m_txt_State, ...this.levelLine());
    this.m_txt_State.text = getLang(isLock ? Lang.pieceLocked : this.freeText);
    this.m_txt_State.color = isLock ? LOCK_COLOURS.locked : LOCK_COLOURS.unlocked;
    this.showPage(Page.equipment, ...shown);
  }

  /** What can become of an unlocked piece. The furnace takes neither heirlooms nor pieces from the abyss. */
  private get freeText(): TextId<0> {
    const { equipCfg, spiritCfg } = this.m_data;
    if (spiritCfg) return Lang.spiritUnlocked;
    const isRare = equipCfg?.[t_itemEquip_isUp] || equipCfg?.[t_itemEquip_isSacred];
    return isRare ? Lang.pieceForSaleOnly : Lang.pieceUnlocked;
  }

  /** Only for a piece that the player cannot wear yet. */
  private levelLine(): StageNode[] {
    const { itemCfg, userLv } = this.m_data;
    const level = itemCfg[t_item_level] ?? 0;
    // Reaching the level is enough: at player level 50 a piece of level 50 gets no line, one of
    // level 51 does. The label is written only when it is returned to be shown.
    if (userLv >= level) return [];
    this.m_txt_NeedLv.text = getLang(Lang.pieceNeedsLevel, getLang(Lang.level, level));
    return [this.m_txt_NeedLv];
  }

  private showBox(isInBag: boolean): void {
    const { itemCfg, needItem, energyEnough } = this.m_data;
    this.showNote();
    if (!isInBag) {
      this.setTitle(Lang.itemInfo);
      this.showPage(Page.plain, this.m_btn_Sure);
      return;
    }
    const energy = itemCfg[t_item_devilEnergy] ?? 0;
    // A box with no energy value, or with 0, asks for none and is never held back by it.
    const lacksEnergy = energy > 0 && !energyEnough;
    const shown: StageNode[] = [this.m_btn_OpenBox];
    if (needItem) shown.push(this.showCost(Lang.chestNeeds, needItem.cfg));
    if (lacksEnergy) shown.push(this.m_txt_Energy);
    this.m_txt_Energy.text = getLang(Lang.needsDevilEnergy, energy);
    // Set both ways, so a later record with enough energy enables the button again.
    this.m_btn_OpenBox.disabled = lacksEnergy;
    this.setTitle(Lang.openChest);
    this.showPage(Page.count, ...shown);
    this.offerAll();
  }

  private showChoice(): void {
    const { itemCfg, rewards = [] } = this.m_data;
    this.m_txt_Title.text = itemName(itemCfg);
    this.m_list_Reward.array = rewards.map(({ cfg, itemEquipCfg, count }, index) => {
      // A single piece shows no number; two or more show their count.
      const item = countedItem(new ItemData(cfg), count > 1 ? count : '');
      item.setEquipCfg(itemEquipCfg);
      item.m_showEffect = false;
      // The mark is taken from the field, so a renewed record keeps the player's choice.
      item.m_select = index === this.m_select;
      return item;
    });
    this.m_btn_SelectReward.visible = this.m_txt_RewardTips.visible = true;
  }

  private showItem(): void {
    const { itemCfg, itemOper, num, exchangeItem } = this.m_data;
    this.showItemText();
    this.setTitle(Lang.itemInfo);
    if (itemOper !== CommonState.item_oper_bag) {
      this.showPage(Page.plain, this.stateButton);
      if (itemOper === CommonState.item_oper_wear) this.askRedDots();
      return;
    }
    const isUsable = USABLE.has(itemCfg[t_item_type]);
    // A usable item of which none is left falls through to the plain page, because the sale branch
    // leaves out usable types.
    if (isUsable && num > 0) {
      this.setTitle(Lang.useItem);
      this.showPage(Page.count, this.m_btn_UseItem);
      this.offerAll();
    } else if (exchangeItem && !isUsable) {
      const tellsRare = itemCfg[t_item_type] === itemTypeKey.angelDemon;
      this.m_txt_SaleTips.text = getLang(Lang.contractSaleWarning);
      // Contracts show a warning where other items show what the sale brings in.
      const note = tellsRare ? this.m_txt_SaleTips : this.showCost(Lang.saleGives, exchangeItem[0].cfg);
      this.showPage(Page.count, this.m_btn_SaleItem, note);
      // Unlike use, a sale does not start by proposing the whole stock.
      this.quantity.renew();
    } else {
      this.showPage(Page.plain, this.m_btn_Sure);
    }
  }

  private get stateButton(): Button {
    const { state } = this.m_data;
    // Any state without a button of its own ends at the plain confirmation.
    if (state === CommonState.item_state_way) return this.m_btn_GetWay;
    if (state === CommonState.item_state_wear) return this.m_btn_Wear;
    return state === CommonState.item_state_comp ? this.m_btn_Comp : this.m_btn_Sure;
  }

  private askRedDots(): void {
    getEntityPoint(['rd_itemDetailGroup1'], [{ itemId: this.m_data.itemId }]);
  }

  // ---- their parts

  private setTitle(lang: number): void {
    this.m_txt_Title.text = getLang(lang);
  }

  /** One page of what can be done, with these of its parts. */
  private showPage(page: number, ...shown: StageNode[]): void {
    this.m_stk_Oper.selectedIndex = page;
    // Each part is set on every call, so nothing stays visible from an earlier record. A part
    // missing from this list is not shown or hidden here, even if a caller passes it.
    for (const part of [
      this.m_btn_GetWay,
      this.m_btn_Wear,
      this.m_btn_Comp,
      this.m_btn_Sure,
      this.m_txt_SaleTips,
      this.m_grp_Cost,
      this.m_btn_UseItem,
      this.m_btn_SaleItem,
      this.m_btn_OpenBox,
      this.m_txt_Energy,
      this.m_btn_SaleEquip,
      this.m_btn_DecoEquip,
      this.m_btn_Unlock,
      this.m_btn_Lock,
      this.m_txt_State,
      this.m_txt_NeedLv,
    ]) {
      part.visible = shown.includes(part);
    }
  }

  private showCost(lang: number, item: ItemDetailRecord['itemCfg']): StageNode {
    // Fills in only the title and the picture. The number beside them is written by showCount, and
    // the group is returned so that the caller can hand it to showPage.
    this.m_txt_CostTitle.text = getLang(lang);
    const icon = getResPath(ResType.rt_itemIcon, item[t_item_iconId] ?? 0);
    resetImgScale(this.m_img_CostItem, icon, COST_ICON, COST_ICON);
    return this.m_grp_Cost;
  }

  private showItemText(): void {
    const { itemOper, breakCfg, angelDemonCfg, realmCfg } = this.m_data;
    const isInBag = itemOper === CommonState.item_oper_bag;
    // The first configuration present decides the text. Rune and affix details are told only
    // outside the bag; inside it these items show their plain note.
    if (breakCfg) this.showText(cellText(breakCfg[t_itemBreak_desc], breakCfg[t_itemBreak_desc_para]));
    else if (angelDemonCfg) this.showLines(angelDemonLines(angelDemonCfg));
    else if (realmCfg && !isInBag) this.showText(runeText(realmCfg));
    else if (this.isAffix && !isInBag) this.showLines(affixLines(this.m_data), 20);
    else this.showNote();
  }

  private showNote(): void {
    const { itemCfg } = this.m_data;
    this.showText(cellText(itemCfg[t_item_note], itemCfg[t_item_note_para]));
  }

  private showText(text: string): void {
    this.showLines([this.m_txt_Detail]);
    this.m_txt_Detail.text = text;
  }

  private showLines(lines: readonly StageNode[], space = this.usualSpace): void {
    // The label is used again by showText, so it is taken out before the children are destroyed;
    // otherwise it would be destroyed with them.
    this.m_txt_Detail.detach();
    this.m_grp_Detail.destroyChildren();
    // Written each time, so the narrower room of the affix lines does not carry over to the next
    // text.
    this.m_grp_Detail.space = space;
    writeOn(this.m_txt_Detail.surface, lines);
    for (const line of lines) this.m_grp_Detail.add(line);
  }

  // ---- count

  private get most(): number {
    const { num, needItem } = this.m_data;
    if (!needItem) return num;
    // With 10 boxes, 7 keys and 2 keys a box this is min(10, 3) = 3. With 1 key the division gives
    // 0, which is raised to 1, so that one box can still be picked and onClickOpenBox can lead to
    // the missing key.
    return Math.min(num, Math.max(1, Math.floor(needItem.count / needItem.oneCost)));
  }

  /** A renewal leaves the count that the player has chosen. */
  private offerAll(): void {
    if (isRenewal()) this.quantity.renew();
    else this.quantity.count = Infinity;
  }

  private showCount(count: number): void {
    const { needItem, exchangeItem } = this.m_data;
    this.m_txt_Num.text = count;
    // Held keys stand beside the needed ones: 3 boxes at 2 keys each need 6. Without keys the same
    // label carries the total sale price, if there is one.
    if (needItem) this.m_txt_CostNum.text = getLang(Lang.keysHeld, needItem.count, count * needItem.oneCost);
    else if (exchangeItem) this.m_txt_CostNum.text = count * exchangeItem[0].price;
  }

  // ---- what can be done

  onClickUseItem(): void {
    exeCmd(bagCmd.itemUse, { itemId: this.m_data.itemId, count: this.quantity.count }, this);
  }

  onClickOpenBox(): void {
    const { needItem } = this.m_data;
    // For 1 box at 2 keys with 1 key held, 1 is missing and the player is led to a source for it.
    // At 0 or below there are enough keys, and the box is opened by the same command as any used
    // item.
    const missing = needItem ? needItem.oneCost * this.quantity.count - needItem.count : 0;
    if (needItem && missing > 0) raiseGainWay(needItem.id, missing);
    else this.onClickUseItem();
  }

  onClickSelectReward(): void {
    // The second of two quick taps would open another box.
    if (this.hasChosen && isUnderWay(bagCmd.itemUse)) return;
    this.hasChosen = true;
    const { itemId, num } = this.m_data;
    // Sends the whole held number, so the chosen reward applies to all these boxes at once.
    exeCmd(bagCmd.itemUse, { itemId, count: num, index: this.m_select }, this);
  }

  onSelectReward(index: number): void {
    // Outside the bag the mark stays where it is.
    if (this.m_data.itemOper !== CommonState.item_oper_bag) return;
    const old = this.m_select;
    this.m_select = index;
    // Only the old and the new place are updated. If the marked reward is tapped again both are
    // the same place, and it stays marked.
    for (const place of [old, index]) {
      const item = this.m_list_Reward.recordAt(place) as ItemData | undefined;
      if (item) this.m_list_Reward.setRecord(place, Object.assign(item, { m_select: place === index }));
    }
  }

  on_cmd_bag_itemUse(answer: Answer<{ success?: boolean }>): void {
    // Both an error and an answer without success leave the tip open.
    if (answer.errorId === undefined && answer.success) this.close();
  }

  onClickSaleItem(): void {
    exeCmd(bagCmd.itemSale, { itemId: this.m_data.itemId, itemNum: this.quantity.count }, this);
  }

  on_cmd_bag_itemSale(answer: Answer<{ success?: boolean }>): void {
    // A sale ends on the same terms as a use.
    this.on_cmd_bag_itemUse(answer);
  }

  onClickSaleEquip(): void {
    // The command takes a list, though the tip deals with a single piece.
    exeCmd(equipCmd.saleEquip, { equipIds: [this.m_data.equipId!] }, this);
  }

  on_cmd_equip_saleEquip(answer: Answer): void {
    // No success flag is looked at here, unlike in the sale of items.
    if (!isUnanswered(answer)) this.close();
  }

  onClickDecoEquip(): void {
    exeCmd(equipCmd.spiritEquipDecompose, { equipIds: [this.m_data.equipId!] }, this);
  }

  on_cmd_equip_spiritEquipDecompose(answer: Answer): void {
    if (!isUnanswered(answer)) this.close();
  }

  onClickLock(): void {
    this.setLock(true);
  }

  onClickUnlock(): void {
    this.setLock(false);
  }

  private setLock(isLocked: boolean): void {
    exeCmd(equipCmd.changeEquipLock, { equipId: String(this.m_data.equipId), isLocked }, this);
  }

  on_cmd_equip_changeEquipLock(): void {
    // The answer itself is not read. The new record brings the current isLock, from which
    // showEquipment derives the buttons and the state text.
    this.onRefresh();
  }

  onClickWear(): void {
    const { itemId, itemCfg } = this.m_data;
    const type = itemCfg[t_item_type];
    // Only these two types send anything. A rune is worn by its part, which comes from the record
    // the tip was opened with, while a crystal is worn by its item id.
    if (type === itemTypeKey.rebirth) {
      exeCmd(heroCmd.runeWear, { part: this.m_openData.original!.part! }, this);
    } else if (type === itemTypeKey.break) {
      exeCmd(heroCmd.crystalWear, { itemId }, this);
    }
  }

  on_cmd_heroManager_runWear(answer: Answer): void {
    if (!isUnanswered(answer)) this.close();
  }

  on_cmd_heroManager_crystalWear(answer: Answer): void {
    if (!isUnanswered(answer)) this.close();
  }

  onClickComp(): void {
    // Gives no count, so ItemCompose makes one.
    Scene.loadDialog(screens.ItemCompose.url, false, { itemId: this.m_data.itemId });
  }

  onClickGetWay(): void {
    raiseGainWay(this.m_data.itemId);
  }
}
