export { RechargeDlg } from './RechargeDlg';
export { StoreDiamond } from './StoreDiamond';
export { StoreDiamondItem } from './StoreDiamondItem';
