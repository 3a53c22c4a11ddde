/** Insets written as "top,right,bottom,left"; missing ones are 0. */
export type Insets = readonly [top: number, right: number, bottom: number, left: number];

export const NO_INSETS: Insets = [0, 0, 0, 0];

export function readInsets(text: string): Insets {
  // Empty or unreadable parts become 0, so "4,x" gives 4, 0, 0, 0.
  const [top, right, bottom, left] = text.split(',').map((part) => Number(part) || 0);
  // Top needs no default, since split yields at least one part.
  return [top, right ?? 0, bottom ?? 0, left ?? 0];
}
