import type { ScreenInfo } from './info';

/** How to open a screen from a list of features. */
export interface ScreenEntry {
  readonly openType: 'view' | 'dialog';
  readonly url: string;
  readonly viewInfo?: ScreenInfo;
}

export const view = ({ url, info }: { url: string; info: ScreenInfo }): ScreenEntry => ({
  openType: 'view',
  url,
  viewInfo: info,
});

export const dialog = ({ url }: { url: string }): ScreenEntry => ({ openType: 'dialog', url });
