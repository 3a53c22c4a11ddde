import type { NeedItem } from '../../defs/util/items';
import { setText, type TextControl } from './controls';
import { type Colour, colourOf } from '../../rules/text/spans';

const MISSING = 204;

type Counts = Pick<NeedItem, 'needNum' | 'num'>;

/** Green. */
const ENOUGH = 2;

/** Green when the player holds enough, else red. */
export const needColour = ({ num, needNum }: Counts, enough: Colour = ENOUGH): string =>
  colourOf(num < needNum ? MISSING : enough)!;

/** What the player holds and what he needs, such as 3/5: green when that is enough, else red. */
export function showNeedText(label: TextControl & { color: string }, need: Counts, enough?: Colour): void {
  label.color = needColour(need, enough);
  setText(label, `${need.num}/${need.needNum}`);
}

/** The same on two labels, of which the second shows the slash and the need. What is enough is white there. */
export function showNeed(
  held: TextControl & { color: string },
  needed: TextControl | undefined,
  need: Counts,
  enough: Colour = 1,
): void {
  setText(held, need.num);
  held.color = needColour(need, enough);
  if (needed) setText(needed, `/${need.needNum}`);
}
