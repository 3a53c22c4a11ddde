import { getItemById } from '../../../defs/tables/access';
import { cfg_c_game } from '../../../defs/tables/columns';
import { id_c_game } from '../../../defs/tables/rowIds';
import { readGroups } from '../../../rules/text/parameters';

/** What each step of levels between two limits multiplies; without an upper limit `to` is 0. */
type Band = readonly number[];

const MAX_GAP = 500;
const LEVELS_PER_STEP = 10;

let bands: readonly Band[] = [];
let bandsText: string | undefined;

/** The bands are asked for with every hit, so they are only read again when their text changes. */
function bandsOf(text: string | undefined): readonly Band[] {
  if (text !== bandsText) {
    bandsText = text;
    bands = readGroups(text);
  }
  return bands;
}

export const clampGap = (gap: number): number => Math.max(-MAX_GAP, Math.min(MAX_GAP, gap));

/** Damage after the difference of magic levels: more when the attacker is ahead, less when he is behind. */
export function suppress(damage: number, gap: number): number {
  const rule = getItemById(cfg_c_game, id_c_game.yazhixishu);
  const levels = Math.abs(gap);
  if (levels < (rule?.[0] ?? 0)) return damage;
  const perStep = rule?.[2] || LEVELS_PER_STEP;
  let scale = 1;
  for (const [from = 0, to = 0, factor = 1] of bandsOf(rule?.[1])) {
    if (from >= levels) break;
    const end = to === 0 || to > levels ? levels : to;
    scale *= factor ** Math.ceil((end - from) / perStep);
  }
  return gap > 0 ? damage * scale : damage / scale;
}
