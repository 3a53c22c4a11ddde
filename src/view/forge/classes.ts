// Its tab is locked, so the page is never seen: the layout alone keeps its place.
export { ForgeSpiritUI as ForgeSpirit } from '../../ui/zel';
export { ForgeGem } from './ForgeGem';
export { ForgeMagic } from './ForgeMagic';
export { ForgeMain } from './ForgeMain';
export { ForgeRefine } from './ForgeRefine';
export { ForgeStar } from './ForgeStar';
export { ForgeStrength } from './ForgeStrength';
