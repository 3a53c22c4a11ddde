export { OfflineGain } from './OfflineGain';
export { OfflineItem } from './OfflineItem';
export { Welcome } from './Welcome';
