export { MaidCafe } from './MaidCafe';
export { MaidTrade } from './MaidTrade';
