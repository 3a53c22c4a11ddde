import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_itemEquipSpiritRes,
  cfg_t_skill,
  cfg_t_talismanSkill,
  t_itemEquipSpiritRes_color,
  t_itemEquipSpiritRes_skill2,
  t_itemEquipSpiritRes_skill4,
  t_itemEquipSpiritRes_skill6,
  t_itemEquipSpiritRes_spiritType,
} from '../../defs/tables/columns';
import { SUIT_SIZES, type SuitSize } from '../../rules/suits';
import { HeroEntity } from '../hero/record/HeroEntity';

/** What a suit grants: a skill that adds properties (1) or one that works in fights (2). */
export type SuitSkill =
  | readonly [colour: number, kind: 1, row: Row<'t_talismanSkill'>]
  | readonly [colour: number, kind: 2, row: Row<'t_skill'>];

export type ActiveSuits = { [S in SuitSize as `suit${S}Skill`]?: SuitSkill };

const SKILL_COLUMNS = {
  2: t_itemEquipSpiritRes_skill2,
  4: t_itemEquipSpiritRes_skill4,
  6: t_itemEquipSpiritRes_skill6,
} as const;

const KINDS = 4;
const GRADES = [2, 3, 4, 5, 6, 7];
const FIRST_SUIT = 1_700_000;

export function getSpiritResSkill(size: SuitSize, id: number): SuitSkill {
  const row = getItemById(cfg_t_itemEquipSpiritRes, id)!;
  const colour = row[t_itemEquipSpiritRes_color] ?? 0;
  const [skillId, kind] = row[SKILL_COLUMNS[size]]!;
  return kind === 1
    ? [colour, 1, getItemById(cfg_t_talismanSkill, skillId)!]
    : [colour, 2, getItemById(cfg_t_skill, skillId)!];
}

const kindOf = (id: number): number | undefined =>
  getItemById(cfg_t_itemEquipSpiritRes, id)?.[t_itemEquipSpiritRes_spiritType];

/** The last of some suits that is of the same kind as a piece. */
export const findSuitId = (ids: readonly number[], templateId: number): number | undefined =>
  ids.findLast((id) => kindOf(id) === kindOf(templateId));

/** The suits of a piece's kind that the server has activated. */
export function activeSuits(hero: HeroEntity, templateId: number): ActiveSuits {
  const suits: ActiveSuits = {};
  for (const [i, size] of SUIT_SIZES.entries()) {
    const id = findSuitId(hero.spiritData[i + 2] ?? [], templateId);
    if (id) suits[`suit${size}Skill`] = getSpiritResSkill(size, id);
  }
  return suits;
}

/** For each size, the suits of a kind in all colours. */
export function allSuits(kind: number): SuitSkill[][] | undefined {
  if (kind < 1 || kind > KINDS) return undefined;
  return SUIT_SIZES.map((size) =>
    GRADES.map((grade) => getSpiritResSkill(size, FIRST_SUIT + 100 * grade + kind)),
  );
}
