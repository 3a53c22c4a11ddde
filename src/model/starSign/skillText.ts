/*
 * Fills the language text of a star sign's skill with its numbers. The layer decides both which of
 * two skills is read and how far its values have grown. A skill with damage shows that damage,
 * otherwise its buffs supply the values; in both cases the cooldown in seconds comes last.
 */
import { Scale_Num } from '../../defs/consts/scale';
import { getItemById } from '../../defs/tables/access';
import {
  c_heartStunt_skillId,
  c_heartStunt_skillId2,
  cfg_c_game,
  cfg_c_heartStunt,
  cfg_t_buff,
  cfg_t_skill,
  t_buff_baseValue1,
  t_buff_linerScale,
  t_buff_propertyID,
  t_skill_buffID,
  t_skill_cd,
  t_skill_damage,
  t_skill_damageScaleA,
  t_skill_desc,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { readNumbers } from '../../rules/text/parameters';

/** Properties that buffs raise in hundredths of a percent. */
const percentBuffs: ReadonlySet<number> = new Set([
  2, 4, 6, 8, 10, 12, 14, 16, 20, 22, 23, 24, 25, 26, 30, 31, 42, 43, 44, 45, 46, 49, 50, 51, 52, 53, 54, 55,
  56, 57, 58, 59, 60,
]);

/**
 * Base 150 with 50 a step gives 250 after 2 steps: shown as 3 for a percent property (2.5
 * rounded), as 250 for another.
 */
function buffValue(id: number, steps: number): number {
  const buff = getItemById(cfg_t_buff, id)!;
  const value = (buff[t_buff_baseValue1] ?? 0) + (buff[t_buff_linerScale] ?? 0) * steps;
  return Math.round(percentBuffs.has(Number(buff[t_buff_propertyID])) ? value / 100 : value);
}

/** What the skill of a sign does at a layer. */
export function getSkillDes(signId: number, layer: number): string {
  // Without a threshold in the tables, Infinity keeps the first skill at each finite layer.
  const secondFrom = getItemById(cfg_c_game, id_c_game.heartStuntCfg)?.[1] ?? Infinity;
  const column = layer >= secondFrom ? c_heartStunt_skillId2 : c_heartStunt_skillId;
  const skill = getItemById(cfg_t_skill, getItemById(cfg_c_heartStunt, signId)![column]!)!;
  const text = Number(skill[t_skill_desc]);
  const { [t_skill_cd]: cd = 0, [t_skill_damage]: damage } = skill;
  // Layers 0 and 1 both give 0 steps, so growth starts at layer 2.
  const steps = Math.max(1, layer) - 1;
  const seconds = cd / 100;
  if (damage) {
    const scale = damage + steps * (skill[t_skill_damageScaleA] ?? 0);
    return getLang(text, Math.abs(Math.round((-scale * 100) / Scale_Num)), seconds);
  }
  const buffs = readNumbers(skill[t_skill_buffID]);
  // Without a first buff the text goes out bare, without the seconds too.
  return buffs[0] ? getLang(text, ...buffs.map((id) => buffValue(id, steps)), seconds) : getLang(text);
}
