export { Composing, composing } from './composing';
export { Lighting, lighting } from './lighting';
export { Signing, signing } from './signing';
export { Tray, tray } from './tray';
