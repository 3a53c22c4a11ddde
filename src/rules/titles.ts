import { achieveColor, rebirthColor } from '../defs/consts/colors';
import { getItemById } from '../defs/tables/access';
import { cfg_t_achieve, cfg_t_rebirth, t_achieve_name, t_rebirth_name } from '../defs/tables/columns';
import { getLang } from '../defs/util/lang';

export interface RebirthInfo {
  rebirthName: string;
  color: string | undefined;
}

export interface AchieveInfo {
  title: string;
  color: string | undefined;
}

/** Achievement steps with one colour. */
const STEPS_OF_TIER = 11;

/** The grade of a team rating; without one it is "D". */
export function getRebirthShowInfo(level: number | undefined): RebirthInfo {
  const rebirthName = (level && getItemById(cfg_t_rebirth, level)?.[t_rebirth_name]) || 'D';
  return { rebirthName, color: rebirthColor[rebirthName] };
}

export function getAchiveTitle(step: number): AchieveInfo | null {
  const row = getItemById(cfg_t_achieve, step);
  if (!row) return null;
  return { title: getLang(row[t_achieve_name] ?? 0), color: achieveColor[Math.floor(step / STEPS_OF_TIER)] };
}

/** The flat bonuses of a rating: names of properties, and of their columns in `t_rebirth`. */
export const RATING_BONUSES = [
  'maxHpTemp',
  'attackTemp',
  'defenceTemp',
  'magicDefenceTemp',
  'hitTemp',
  'dodgeTemp',
  'criticalTemp',
  'disCriticalTemp',
] as const;
