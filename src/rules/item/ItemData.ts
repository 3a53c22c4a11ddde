import { ResFolder, ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { itemTypeKey } from '../../defs/enums/items';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_item,
  cfg_t_itemEquip,
  cfg_t_itemEquipSpirit,
  cfg_t_talisman,
  t_item_color,
  t_item_iconId,
  t_item_id,
  t_item_rareLevel,
  t_item_type,
  t_itemEquip_isRare,
  t_itemEquip_isSuper,
  t_itemEquip_job,
  t_itemEquipSpirit_type,
  t_talisman_job,
} from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';

/** The border of an equipment slot in which nothing is worn. */
const EMPTY_BORDER = 16;

/** Effects by colour grade. */
const EFFECTS: Readonly<Record<number, string | undefined>> = {
  5: '143',
  6: '145',
  7: '6',
  8: '144',
  9: '55',
  11: '111',
  12: '113',
  13: '110',
  14: '109',
  15: '112',
};

type Shown = string | number | null;

/**
 * What an item cell shows. Screens make one for each cell from an item's row, and then set single fields; cells
 * that hold no item have only their source record.
 */
export class ItemData<S extends object = object> {
  /** The record that the cell was made for. */
  m_original: S | null = null;
  m_itemCfg: Row<'t_item'> | null = null;
  m_equipCfg: Row<'t_itemEquip'> | null = null;
  m_spiritCfg: Row<'t_itemEquipSpirit'> | null = null;
  m_petCfg: Row<'t_talisman'> | null = null;
  /** Pictures: border, item, job badge, quality mark, and the two of a spirit weapon's part. */
  m_bg: string | null = null;
  m_icon: string | null = null;
  m_job: string | null = null;
  m_quality: string | null = null;
  m_spBg: string | null = null;
  m_spIco: string | null = null;
  /** Texts: level or count, count, name or level. */
  m_des1: Shown = null;
  m_des2: Shown = null;
  m_des3: Shown = null;
  /** Without a colour a text keeps that of the cell. */
  m_color1: string | null = null;
  m_color2: string | null = null;
  m_color3: string | null = null;
  /** One more picture, in the corner. */
  m_des5: string | null = null;
  m_slotLock = false;
  m_boxLock = false;
  m_equipLock = false;
  /** The plus sign of a slot that can be filled. */
  m_showAdd = false;
  m_select = false;
  m_isGray = false;
  m_itemId: number | null = null;
  /** One piece that the player owns. */
  m_equipId: number | string | null = null;
  /** What the item's tip offers to do. */
  m_operType: number = CommonState.item_oper_normal;
  m_red0 = false;
  m_red1 = false;
  m_showAddGray = false;
  m_showEffect = true;
  declare m_effectId?: string | null;
  declare m_rare?: number | boolean;
  /** The selection frame pulses. */
  declare m_selectAni?: boolean;

  constructor(itemCfg?: Row<'t_item'> | null, original?: S | null) {
    if (original) this.m_original = original;
    // The row of an unknown item is empty.
    if (itemCfg?.[t_item_id]) this.setItemCfg(itemCfg);
  }

  get original(): S | null {
    return this.m_original;
  }
  get itemId(): number | null {
    return this.m_itemId;
  }
  get equipId(): number | string | null {
    return this.m_equipId;
  }
  get operType(): number {
    return this.m_operType;
  }

  private setItemCfg(row: Row<'t_item'>): void {
    const colour = row[t_item_color] ?? 0;
    const type = row[t_item_type];
    this.m_itemCfg = row;
    this.m_itemId = row[t_item_id];
    this.m_effectId = EFFECTS[colour] ?? null;
    this.m_icon = getResPath(ResType.rt_itemIcon, row[t_item_iconId] ?? 0);
    if (type === itemTypeKey.break) this.m_showEffect = false;
    else this.m_bg = getResPath(ResType.rt_itemBorder, this.isEmptySlot(type) ? EMPTY_BORDER : colour);
    const rareLevel = row[t_item_rareLevel];
    if (rareLevel) this.m_quality = getResPath(ResType.rt_quality, rareLevel);
    if (type === itemTypeKey.spirit) this.m_spBg = getResPath(ResType.rt_spiritPartBg, colour);
  }

  private isEmptySlot(type: number | undefined): boolean {
    const state = (this.m_original as { state?: unknown } | null)?.state;
    return type === itemTypeKey.equip && typeof state === 'number' && state <= CommonState.equip_unwear;
  }

  setEquipCfg(row?: Row<'t_itemEquip'> | null): void {
    if (!row) return;
    this.m_equipCfg = row;
    this.setJob(row[t_itemEquip_job]);
    const grade = row[t_itemEquip_isSuper];
    const mark =
      (row[t_itemEquip_isRare] ?? 0) > 0 || grade === 1 ? 'ico_cao' : grade === 2 ? 'ico_jing' : '';
    this.m_quality = mark ? getResPath(ResType.rt_commRes, mark, ResFolder.comm4) : null;
  }

  setPetCfg(row?: Row<'t_talisman'> | null): void {
    if (!row) return;
    this.m_petCfg = row;
    this.setJob(row[t_talisman_job]);
  }

  setSpiritCfg(row?: Row<'t_itemEquipSpirit'> | null): void {
    if (!row) return;
    this.m_spiritCfg = row;
    this.m_spIco = getResPath(ResType.rt_spiritPartIco, row[t_itemEquipSpirit_type] ?? 0);
  }

  private setJob(job = 0): void {
    if (job > 0) this.m_job = getResPath(ResType.rt_jobIcon, job);
  }
}

/** The cell of an item with all that its kind adds; nothing for an unknown id. */
export function getItemData(itemId: number | string): ItemData | null {
  const row = getItemById(cfg_t_item, itemId);
  if (!row) return null;
  const data = new ItemData(row);
  const type = row[t_item_type];
  if (type === itemTypeKey.equip) data.setEquipCfg(getItemById(cfg_t_itemEquip, itemId));
  else if (type === itemTypeKey.gift) data.setPetCfg(getItemById(cfg_t_talisman, itemId));
  else if (type === itemTypeKey.spirit) data.setSpiritCfg(getItemById(cfg_t_itemEquipSpirit, itemId));
  return data;
}
