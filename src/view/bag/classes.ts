export { Bag } from './Bag';
export { BagFull } from './BagFull';
export { EquipBatchSmelt } from './EquipBatchSmelt';
export { EquipSale } from './EquipSale';
export { EquipSmelt } from './EquipSmelt';
export { SmeltChoose } from './SmeltChoose';
export { SmeltChooseItem } from './SmeltChooseItem';
