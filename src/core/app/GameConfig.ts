import type { ClientConfig } from './ClientConfig';

/** The configuration that the program starts with. */
export const GameConfig = {
  width: 640,
  height: 1136,
  scaleMode: 'fixedauto',
  screenMode: 'vertical',
  alignV: 'bottom',
  alignH: 'center',
  startScene: 'zel/Index.scene',
  debug: false,
} as const satisfies ClientConfig;
