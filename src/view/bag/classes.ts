import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { Bag } from './Bag';
import { BagFull } from './BagFull';
import { EquipBatchSmelt } from './EquipBatchSmelt';
import { EquipSale } from './EquipSale';
import { EquipSmelt } from './EquipSmelt';
import { SmeltChoose } from './SmeltChoose';
import { SmeltChooseItem } from './SmeltChooseItem';

/** The bag, the furnace and the sale of pieces. */
export const bagClasses: Readonly<Record<string, NodeClass>> = {
  Bag,
  BagFull,
  EquipBatchSmelt,
  EquipSale,
  EquipSmelt,
  SmeltChoose,
  SmeltChooseItem,
};
