import type { TextStyle } from '../text/TextStyle';

/** The system's own Chinese fonts come first; a page without any adds a web font under the last name. */
const FAMILIES =
  '"PingFang SC", "Hiragino Sans GB", "Microsoft YaHei", "Noto Sans CJK SC", "Source Han Sans SC", ' +
  '"Source Han Sans CN", sans-serif, "Noto Sans SC"';

/** Where the ground line of a text lies in its line, as a part of the font's size. */
export const BASELINE = 0.88;

/** The font of a text as browsers write it. */
export function cssFont(style: TextStyle, size = style.size): string {
  const slant = style.italic ? 'italic ' : '';
  const weight = style.bold ? 'bold ' : '';
  return `${slant}${weight}${size}px ${style.font ? `"${style.font}", ` : ''}${FAMILIES}`;
}
