export { EquipBreak } from './EquipBreak';
export { EquipBreakComp } from './EquipBreakComp';
