export { BossTips } from './BossTips';
