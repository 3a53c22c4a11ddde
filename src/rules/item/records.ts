import type { Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import type { NeedItem } from '../../defs/util/items';
import type { OpenTest } from '../../core/app/Game';

/** An item in a box, with its equipment row when it is a piece. */
export interface BoxItem {
  id: number;
  cfg: Row<'t_item'>;
  itemEquipCfg?: Row<'t_itemEquip'> | null;
  count: number;
}

/** What opens a box. */
export interface KeyItem {
  id: number;
  cfg: Row<'t_item'>;
  /** Keys for one box. */
  oneCost: number;
  /** Keys held. */
  count: number;
}

/** What one sold item gives. */
export interface SaleItem {
  id: number;
  cfg: Row<'t_item'>;
  price: number;
}

/** A bonus of a set of affixes; a pet's skill has a row of its own kind. */
export interface SetBonus {
  suitNum: number;
  skillCfg?: Row<'t_skill'> | null;
  talismaCfg?: Row<'t_talismanSkill'> | null;
}

/** A piece that the player owns: its item, its own properties, and more that no tip shows. */
export type EquipEntry = readonly [itemId: number, propertys?: Pairs | null, ...rest: unknown[]];

/** All that the tip of an item shows; the bag makes it. */
export interface ItemDetailRecord {
  itemId: number;
  itemCfg: Row<'t_item'>;
  /** Where the tip was opened from. */
  itemOper: number;
  state: number;
  userLv: number;
  /** How many can be used or sold at once. */
  num: number;

  equipCfg?: Row<'t_itemEquip'> | null;
  realmCfg?: Row<'t_itemRealm'> | null;
  breakCfg?: Row<'t_itemBreak'> | null;
  angelDemonCfg?: Row<'t_itemAngelDemon'> | null;
  petCfg?: Row<'t_talisman'> | null;
  spiritCfg?: Row<'t_itemEquipSpirit'> | null;

  boxCfg?: Row<'t_itemLogic'> | null;
  rewards?: readonly BoxItem[];
  needItem?: KeyItem;
  energyEnough?: boolean;

  equipId?: number | string;
  equipData?: EquipEntry;
  isLock?: boolean;
  exchangeItem?: readonly SaleItem[];

  affixCfg?: Row<'t_affix'> | null;
  groupCfg?: Row<'t_affixRes'> | null;
  groupArr?: readonly { isWear: boolean; cfg: Row<'t_item'> }[];
  suitArr?: readonly SetBonus[];
}

export interface ItemCompRecord {
  itemId: number;
  itemCfg: Row<'t_item'>;
  haveItemNum: number;
  /** Materials by item id. */
  needItems: Readonly<Record<number, NeedItem>>;
}

/** One way to get an item. */
export interface GainWayRow {
  cfg_t_gainWay: Row<'t_gainWay'>;
  param?: number;
  /** Set where the way may be locked. */
  openData?: OpenTest;
}

/** A shop that sells the item; only its kind is known while its goods are not. */
export interface ShopOffer {
  shopType: number;
  /** Place among the shop's goods. */
  buyIndex?: number;
  price?: number;
  costItemId?: number;
  /** How many may still be bought, -1 without a limit. */
  limitNum?: number;
  hideRechargeBtn?: boolean;
}

export interface ItemGainWayRecord {
  itemCfg: Row<'t_item'>;
  gainWayArr: readonly GainWayRow[];
  shopBuyData?: ShopOffer;
}
