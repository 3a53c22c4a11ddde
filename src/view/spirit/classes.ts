export { ForgeSpirit } from './ForgeSpirit';
export { SpiritChoose } from './SpiritChoose';
export { SpiritChooseItem } from './SpiritChooseItem';
export { SpiritDecompose } from './SpiritDecompose';
export { SpiritExploreResult } from './SpiritExploreResult';
export { SpiritPreview } from './SpiritPreview';
export { SpiritTreasure } from './SpiritTreasure';
