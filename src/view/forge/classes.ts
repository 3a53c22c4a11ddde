export { ForgeGem } from './ForgeGem';
export { ForgeMagic } from './ForgeMagic';
export { ForgeMain } from './ForgeMain';
export { ForgeRefine } from './ForgeRefine';
export { ForgeStar } from './ForgeStar';
export { ForgeStrength } from './ForgeStrength';
