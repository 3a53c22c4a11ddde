export { bags } from './bags';
export { decomposing } from './decomposing';
export { selling } from './selling';
export { smelting } from './smelting';
export { spirits } from './spirits';
export { updates } from './updates';
