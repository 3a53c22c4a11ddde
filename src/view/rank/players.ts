/*
 * Common pieces for rows of ranked players: picture paths, a line with level and name, the combat
 * text, and the choice between a badge and a number for the place.
 */
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { RankedPlayer } from '../../model/rank/rankRows';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { levelText } from '../../rules/text/levelText';
import { formatByWan } from '../../rules/text/numbers';

/**
 * The last place with a badge, unless the caller passes another limit.
 */
const BADGES = 5;

export const headOf = (iconId: number): string => getResPath(ResType.rt_head, iconId);
export const avatarOf = (iconId: number): string => getResPath(ResType.rt_avatar, iconId);

/** A player's level, some blanks, and his name. */
export function nameLine(row: RankedPlayer, blanks: number): string {
  const { lvl, magicLvl, name } = dsConsts.Rank;
  return levelText(row[lvl], row[magicLvl]) + ' '.repeat(blanks) + row[name];
}

/**
 * A number is shortened by formatByWan, while a string is taken as ready for display and goes in
 * unchanged.
 */
export const combatText = (combat: number | string): string =>
  getLang(Lang.combat, typeof combat === 'number' ? formatByWan(combat) : combat);

/** The first places have a badge, the others their number. */
export function showPlace(
  cell: { m_img_Rank: Picture; m_txt_Rank: Label },
  place: number,
  badges = BADGES,
): void {
  // With the default limit, place 5 gets a badge and place 6 its number. Both controls are
  // switched on each call, so a cell used again for another place never shows both.
  const hasBadge = place <= badges;
  cell.m_img_Rank.visible = hasBadge;
  cell.m_txt_Rank.visible = !hasBadge;
  if (hasBadge) cell.m_img_Rank.skin = getResPath(ResType.rt_rankIcon, place);
  else cell.m_txt_Rank.text = place;
}

export const namePlate = (name = 'ti_d1'): string => getResPath(ResType.rt_commRes, name, ResFolder.comm2);
