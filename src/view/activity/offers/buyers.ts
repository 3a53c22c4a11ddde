import type { FakeDataType } from '../../../defs/enums/shop';
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import type { BuyerCounts } from '../../../model/activity/mirror';
import type { Label } from '../../../platform/controls/Label';

/** Tells how many players have bought an offer, once the server has said so. */
export function showBuyers(label: Label, counts: BuyerCounts | undefined, kind: FakeDataType): void {
  label.visible = counts !== undefined;
  label.text = getLang(Lang.buyers, counts?.[kind] ?? 0);
}

/** A buy button for real money rests this long after a tap. */
export const PAY_REST = 5000;
