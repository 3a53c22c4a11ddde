export { EquipChoose } from './EquipChoose';
export { EquipChooseItem } from './EquipChooseItem';
