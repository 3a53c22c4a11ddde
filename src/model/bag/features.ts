export { composing } from './composing';
export { gainWays } from './gainWays';
export { itemTip } from './itemTip';
export { LostPurchases } from './lostPurchases';
export { tabs } from './tabs';
export { updates } from './updates';
export { using } from './using';
