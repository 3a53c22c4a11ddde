/*
 * Shows an item to be made with the materials it needs, and sends the order to make it. Opening
 * stores the item and the count, and a refresh asks the bag entity for the matching record, which
 * arrives in the cp_itemComp setter and fills the view. The answer to the order decides whether
 * the dialog closes, leads to another item or points to a source.
 */
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { cmdID, prop_BagEntity } from '../../defs/models/bagEntity';
import { screens } from '../../defs/screens/screens';
import { ItemComposeUI } from '../../ui/zel';
import { showUpAni } from '../anim/showUpAni';
import { showItems } from '../controls/itemStrip';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import { ItemIcon } from './ItemIcon';
import { needCell } from './needCell';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import type { ItemCompRecord } from '../../rules/item/records';

/** Room between the materials by their number, where it is not the layout's. */
const SPACES: Readonly<Record<number, number | undefined>> = { 2: 100, 3: 50 };
const EFFECT_PLACE = [320, 715] as const;

interface Order {
  itemId: number | string;
  /** How many are to be made. */
  comNum?: number;
}

/** Makes an item out of others. */
export class ItemCompose extends ItemComposeUI {
  static url = screens.ItemCompose.url;

  private m_itemId = 0;
  private m_comNum = 1;
  /**
   * Read at construction, before the setter below overwrites the spacing.
   */
  private readonly usualSpace = this.m_grp_Material.space;

  override onAwake(): void {
    bindClickEvent(this.m_grp_Material, this, this.onClickMaterial);
    this.watch('bagEntity', prop_BagEntity);
  }

  override onOpened({ itemId, comNum }: Order): void {
    this.m_itemId = Number(itemId);
    // A count of 0 is replaced by 1, just like a missing one.
    this.m_comNum = comNum || 1;
    this.onRefresh();
  }

  override onRefresh(): void {
    getEntityInfo('bagEntity', 'cp_itemComp', { itemId: this.m_itemId, comNum: this.m_comNum });
  }

  set cp_itemComp({ itemId, itemCfg, haveItemNum, needItems }: ItemCompRecord) {
    // Several of these dialogs may be open; each takes only the value of its own item.
    if (itemId !== this.m_itemId) return;
    this.m_txt_Name.text = itemName(itemCfg);
    const target = new ItemData(itemCfg);
    target.m_des3 = `${haveItemNum}/${this.m_comNum}`;
    this.m_item_Target.dataChanged(null, target);
    const materials = Object.values(needItems).map(needCell);
    // Two materials stand 100 apart and three 50; any other number falls back to the layout's
    // spacing, which also undoes an earlier change.
    this.m_grp_Material.space = SPACES[materials.length] ?? this.usualSpace;
    showItems(this.m_grp_Material, materials);
  }

  onClickMaterial({ target }: PointerNotice): void {
    // Taps beside the icons, and icons without an item id, end up falsy here and do nothing.
    const itemId = target instanceof ItemIcon && target.dataSource?.itemId;
    if (itemId) raiseGainWay(itemId);
  }

  onClickCompose(): void {
    exeCmd(cmdID.itemCompose, { compoundId: this.m_itemId, compoundNum: this.m_comNum }, this);
  }

  on_cmd_bag_itemCompose(answer: AnswerTo<'cmd_bag_itemCompose'>): void {
    // After an error the dialog stays open with its order unchanged.
    if (answer.errorId !== undefined) return;
    const { needComposeGoOn, noItem, itemId = 0, compoundNum } = answer;
    if (needComposeGoOn) {
      // The item and count come from the answer, not from this dialog, which stays open behind the
      // new one.
      Scene.loadDialog(ItemCompose.url, false, { itemId, comNum: compoundNum });
    } else if (noItem) {
      raiseGainWay(itemId, compoundNum);
    } else {
      showUpAni(1, EFFECT_PLACE, 262);
      this.close();
    }
  }
}
