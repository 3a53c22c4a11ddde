export { EquipInherit } from './EquipInherit';
export { InheritEquipBag } from './InheritEquipBag';
export { InheritEquipBagItem } from './InheritEquipBagItem';
export { RoleInherit } from './RoleInherit';
