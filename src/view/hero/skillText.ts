import { Scale_Num } from '../../defs/consts/scale';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_buff,
  t_buff_baseValue1,
  t_buff_linerScale,
  t_buff_propertyID,
  t_skill_buffID,
  t_skill_cd,
  t_skill_damage,
  t_skill_damageScaleA,
  t_skill_damageScaleB,
  t_skill_damageScaleC,
  t_skill_desc,
  t_skill_id,
} from '../../defs/tables/columns';
import { isPercentProp } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { readNumbers } from '../../rules/text/parameters';

/** Skills of the player's finger do the same damage to everybody, beside their share of the attack. */
const TAP_SKILLS: ReadonlySet<number> = new Set([9999, 99999]);
/** These buffs count in hundredths once more, and their skills are never cast. */
const LASTING_BUFFS: ReadonlySet<number> = new Set([13, 72]);

/** What a buff is worth at a level of its skill. */
function buffWorth(buffId: number, level: number): number | undefined {
  const row = getItemById(cfg_t_buff, buffId);
  if (!row) return undefined;
  let worth = (row[t_buff_baseValue1] ?? 0) + (row[t_buff_linerScale] ?? 0) * (level - 1);
  if (isPercentProp(Number(row[t_buff_propertyID] ?? 0))) worth /= 100;
  return LASTING_BUFFS.has(buffId) ? worth / 100 : worth;
}

function numbersOf(skill: Row<'t_skill'>, level: number, fullLevel: number): number[] {
  const seconds = (skill[t_skill_cd] ?? 0) / 100;
  const damage = skill[t_skill_damage] ?? 0;
  if (damage !== 0) {
    const share = (damage + (level - 1) * (skill[t_skill_damageScaleA] ?? 0)) / Scale_Num;
    const percent = Math.abs(Math.round(share * 100));
    if (!TAP_SKILLS.has(skill[t_skill_id])) return [percent, seconds];
    const fixed = (skill[t_skill_damageScaleB] ?? 0) * level + (skill[t_skill_damageScaleC] ?? 0);
    return [percent, -fixed, seconds];
  }
  const buffs = readNumbers(skill[t_skill_buffID]);
  const worths = buffs.map((id) => buffWorth(id, fullLevel)).filter((worth) => worth !== undefined);
  return buffs.some((id) => LASTING_BUFFS.has(id)) ? worths : [...worths, seconds];
}

/**
 * What a skill does at a level. The levels of a magister count from 1 again, but not for buffs, which a fight gives by
 * the full level.
 */
export const skillText = (skill: Row<'t_skill'>, level: number, fullLevel = level): string =>
  getLang(skill[t_skill_desc] ?? 0, ...numbersOf(skill, level, fullLevel));
