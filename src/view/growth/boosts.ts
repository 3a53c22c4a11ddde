import type { StageNode } from '../../platform/node/StageNode';
import { hideBuff } from '../../defs/util/display';
import type { DropBonus } from '../../rules/activity/forms';
import { showBuff } from '../../widgets/text/pictures';

/** What today's activities make easier. */
export type Boosts = Pick<DropBonus, 'petUpStar' | 'wingStrength' | 'wingStrengthCrit'>;

type Places = { readonly [K in keyof Boosts]?: readonly [x: number, y: number] };

/** Shows a badge for each boost that holds and has a place, and no others. */
export function showBoosts(
  node: StageNode & { buffs?: Record<string, StageNode> },
  boosts: Boosts,
  places: Places,
): void {
  hideBuff(node);
  for (const kind of Object.keys(places) as (keyof Boosts)[]) {
    if (boosts[kind]) showBuff({ [kind]: boosts[kind] }, places[kind]!, node);
  }
}
