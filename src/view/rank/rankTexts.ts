/*
 * Turns a ranked player's entry into what the ranking displays: the guild line, the value he is
 * ranked by, and the view of his heroes. Most types of ranking give one text; achievements look up
 * a step in the table, which sets the name, the colour and the points beside it.
 */
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { rankTypeKey } from '../../defs/enums/ranks';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { Rank } from '../../defs/screens/statics';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_achieve,
  t_achieve_achieveLvl,
  t_achieve_exp,
  t_achieve_name,
  t_achieve_star,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { RankedUser } from '../../model/rank/RankEntity';
import type { Label } from '../../platform/controls/Label';
import { STAGE_BASE } from '../../rules/copies';
import { cellText } from '../../rules/text/cellText';
import { formatByWan } from '../../rules/text/numbers';

const row = dsConsts.UserRankEntity;
/**
 * Indexed by tier. Tier 0 keeps the label's own colour, so the first entry only keeps the others
 * in line with their tiers.
 */
const TIER_COLOURS = [1, 108, 104, 153, 152, 503, 501, 307, 203] as const;

/**
 * An empty name counts as no guild, just like a missing one.
 */
export const guildLine = ({ [row.guildName]: name }: RankedUser): string =>
  name ? getLang(Lang.guildOf, name) : getLang(Lang.withoutGuild);

/** The points of all stars of the tier, with those towards the next one. */
function pointsInTier(step: Row<'t_achieve'>, points = 0): number {
  // Collects the steps of the same tier with fewer stars, leaving out the present one. With 100
  // and 200 for the two stars below and 50 points so far, the sum is 350.
  const below = findItems(
    cfg_t_achieve,
    (other) =>
      other[t_achieve_achieveLvl] === step[t_achieve_achieveLvl] &&
      (other[t_achieve_star] ?? 0) < (step[t_achieve_star] ?? 0),
  );
  return below.reduce((sum, other) => sum + (other[t_achieve_exp] ?? 0), points);
}

/**
 * Each label's colour from before its first use here. The weak keys do not keep discarded labels
 * alive.
 */
const ownColours = new WeakMap<Label, string>();

/** Shows what a player is ranked by. A tier of achievements has a colour of its own, and points beside it. */
export function showRankValue(label: Label, beside: Label, rankType: number, ranked: RankedUser): void {
  const value = ranked[row.rankValue];
  // Has to be read before any tier colour is written: on a later call label.color may hold a
  // tier's colour, and the map still knows the first one.
  const own = ownColours.get(label) ?? label.color;
  ownColours.set(label, own);
  if (rankType !== rankTypeKey.achieveRank) {
    // Stage progress is stored with a base added, which is taken off before formatting. The type
    // needs an entry in rankTypeMap.
    label.text = getLang(
      Rank.rankTypeMap[rankType]!,
      formatByWan(rankType === rankTypeKey.normalCopyProgressRank ? value - STAGE_BASE : value),
    );
    label.color = own;
    beside.text = '';
    return;
  }
  const step = getItemById(cfg_t_achieve, value);
  const tier = step?.[t_achieve_achieveLvl] ?? 0;
  label.text = cellText(step?.[t_achieve_name]);
  // The first tier is white, which paper would swallow.
  label.color = tier === 0 ? own : color[TIER_COLOURS[Math.min(tier, TIER_COLOURS.length - 1)]];
  // A value without a row in the table shows 0 points, an own-coloured label and whatever cellText
  // makes of a missing name.
  beside.text = getLang(Lang.achievementPoints, step ? pointsInTier(step, ranked[row.pkWinCount]) : 0);
}

export const showHeroesOf = ({ [row.userId]: userId }: RankedUser): void =>
  Scene.loadView(screens.RoleMainOther.url, screens.RoleMainOther.info, { userId });
