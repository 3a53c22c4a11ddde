/** How the line of a red dot begins. */
export const DOT = 'dot on ';

/** Countdowns, and what the field goes on earning. */
const RUNNING =
  /\d+(:\d+)+|(\d+\s*(天|小时|时|分钟|分|秒)\s*)+|[\d.]+[万亿]|(?<=魔导)\d+|(?<=m_txt_(\w*Gold\w*|Charge|CostItem|Capacity) ).*/g;

/** What a screen says, without what changes by itself. */
export const steady = (lines: readonly string[]): string[] => lines.map((line) => line.replace(RUNNING, '…'));

/** The lines that the others lack, or have less often. */
export function lacking(lines: readonly string[], others: readonly string[]): string[] {
  const left = [...others];
  return lines.filter((line) => {
    const place = left.indexOf(line);
    if (place >= 0) left.splice(place, 1);
    return place < 0;
  });
}
