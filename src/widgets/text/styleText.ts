import type { RichText } from '../../platform/controls/RichText';
import { getStyle } from '../../defs/util/display';

/** Gives rich texts one of the shared styles. */
export function styleText(style: number, ...texts: readonly RichText[]): void {
  for (const text of texts) Object.assign(text.style, getStyle(style));
}
