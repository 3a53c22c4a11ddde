/*
 * Holds the player's achievement step and points and turns them into the values that screens
 * watch. One step number carries both tier and star: step 21 is 1 * 11 + 10, tier 1 with ten
 * stars. The lvUp command only asks, and its answer changes nothing here; new fields come in
 * through init, which achieveUpdate calls before it publishes.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { FeatureModel } from '../../core/model/FeatureModel';
import { cmdID, prop_AchieveEntity as key } from '../../defs/models/achieveEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_c_game,
  cfg_t_achieve,
  cfg_t_talismanSkill,
  t_achieve_exp,
  t_achieve_lvl,
  t_achieve_star,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { getAchiveTitle } from '../../rules/titles';
import { readNumbers } from '../../rules/text/parameters';
import { player } from '../player';

declare module '../../core/model/Models' {
  // Adds the class to the shared map of models, so that the name achieveEntity is typed wherever
  // Models is used.
  interface Models {
    achieveEntity: AchieveEntity;
  }
}

interface Fame {
  curExp: number;
  curData: Row<'t_achieve'> | null;
  /** `null` at the highest level. */
  nextData: Row<'t_achieve'> | null;
}
export interface AchieveDetail extends Fame {
  /**
   * The points asked by the current step alone, or 0 if it has no row.
   */
  totalNeedExp: number;
}
export interface AchieveBrief extends Fame {
  /** What the next tier brings. */
  skillInfo: Row<'t_talismanSkill'> | null;
}
export interface TierSkill {
  titleName: string;
  isActive: boolean;
  skillInfo: Row<'t_talismanSkill'> | null;
}

/** A tier has steps from no star to ten. */
const STEPS = 11;
const ALL_STARS = 10;
/** The first tier that brings a skill. */
const FIRST_TIER = 2;

const skillIds = (): number[] => readNumbers(getItemById(cfg_c_game, id_c_game.achieveCfg)?.[0]);
const skillOf = (id: number): Row<'t_talismanSkill'> | null => getItemById(cfg_t_talismanSkill, id);

const fameOf = (model: AchieveEntity): Fame => {
  const step = model.getAchieveLvl();
  const [curData, nextData] = [step, step + 1].map((id) => getItemById(cfg_t_achieve, id));
  return { curExp: model.getAchieveExp(), curData, nextData };
};

function detail(model: AchieveEntity): AchieveDetail {
  const fame = fameOf(model);
  return { ...fame, totalNeedExp: fame.curData?.[t_achieve_exp] ?? 0 };
}

function brief(model: AchieveEntity): AchieveBrief {
  const skills = skillIds();
  // The first skill belongs to tier 2, so tiers 0 and 1 both announce it: step 21 gives place 0,
  // step 22 place 1. Past the end of the list the last skill stays.
  const next = Math.max(0, Math.floor(model.getAchieveLvl() / STEPS) - 1);
  return { ...fameOf(model), skillInfo: skillOf(skills[next] ?? skills.at(-1) ?? 0) };
}

/**
 * Skill i belongs to tier i + 2, whose title is read at its first step: 22, 33, 44. Whether it is
 * active comes from the player, not from the step.
 */
function tierSkills(): TierSkill[] {
  const active = player().getAchieveSkill();
  return skillIds().map((id, i) => ({
    titleName: getAchiveTitle(STEPS * (i + FIRST_TIER))?.title ?? '',
    isActive: active.includes(id),
    skillInfo: skillOf(id),
  }));
}

const fame = {
  values: { cp_achieveDetail: detail, cp_achieveBrief: brief, cp_achieveSkillList: tierSkills },
  commands: { [cmdID.lvUp]: (model: AchieveEntity) => model.ask(cmdID.lvUp, 'a_achieve_levelUp') },
  answers: {
    // An answer without content becomes an empty object, so the result is never undefined.
    [cmdID.lvUp]: (_model: AchieveEntity, answer: unknown) => answer ?? {},
    [cmdID.achieveUpdate]: (model: AchieveEntity, record: PlainRecord = {}) => {
      model.init(record);
      model.publish('cp_achieveBrief');
      model.publish('cp_achieveDetail');
    },
  },
} satisfies Feature<'achieveEntity'>;

/** The achievement level: points bring stars, and ten stars a new tier. */
export class AchieveEntity extends FeatureModel('achieveEntity', key, { fame }) {
  static readonly getAchiveTitle = getAchiveTitle;

  /** Takes its fields out of the player's record. */
  override init(record: PlainRecord): void {
    for (const field of [key.achieveLvl, key.achieveExp]) {
      // A record may carry just one of the fields; the other then keeps its value.
      if (field in record) this.setOne(field, record[field]);
    }
  }

  getAchieveLvl(): number {
    return this.get<number>(key.achieveLvl) ?? 0;
  }
  getAchieveExp(): number {
    return this.get<number>(key.achieveExp) ?? 0;
  }

  /** Stars come by themselves; a new tier waits for the player. */
  checkAchievementUp(): boolean {
    const { curData, nextData, curExp } = fameOf(this);
    if (!nextData || curData?.[t_achieve_star] !== ALL_STARS) return false;
    // The next row sets the level and the current row the points; meeting either number exactly is
    // enough.
    return player().getLvl() >= (nextData[t_achieve_lvl] ?? 0) && curExp >= (curData[t_achieve_exp] ?? 0);
  }
}
