import type { NeedItem } from '../../defs/util/items';
import { setText, type TextControl } from './controls';
import { type Colour, colourOf } from '../../rules/text/spans';

const MISSING = 204;

type Counts = Pick<NeedItem, 'needNum' | 'num'>;

/** Green. */
export const ENOUGH = 2;

/** What the player holds and what he needs, such as 3/5: green when that is enough, else red. */
export function showNeedText(
  label: TextControl & { color: string },
  { num, needNum }: Counts,
  enough: Colour = ENOUGH,
): void {
  label.color = colourOf(num < needNum ? MISSING : enough)!;
  setText(label, `${num}/${needNum}`);
}

/** The same on two labels, of which the second shows the slash and the need. */
export function showNeed(
  held: TextControl & { color: string },
  needed: TextControl | undefined,
  need: Counts,
  enough: Colour = 1,
): void {
  setText(held, need.num);
  held.color = colourOf(need.num < need.needNum ? MISSING : enough)!;
  if (needed) setText(needed, `/${need.needNum}`);
}
