export { AbyssEquipBag } from './AbyssEquipBag';
export { AbyssEquipBagItem } from './AbyssEquipBagItem';
export { AbyssEquipProperty } from './AbyssEquipProperty';
export { AbyssEquipResonate } from './AbyssEquipResonate';
export { RoleAbyss } from './RoleAbyss';
