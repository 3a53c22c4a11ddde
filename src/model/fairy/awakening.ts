/*
 * Lets the player awaken great fairies, raise their level and choose one to appear. The checks
 * return the first obstacle found, and the commands for awakening and raising send their request
 * only when allows accepts that result. Each of the three commands first notes its fairy in
 * m_fairyId, which the answer to a raise needs to find the skill gained. The stored data maps a
 * fairy to the id of a level row, so the level itself is read through that row.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { cmdID, prop_UserEntity as key } from '../../defs/models/userEntity';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import type { Numbers } from '../../defs/tables/cells';
import {
  cfg_t_elfWaking,
  cfg_t_elfWakingLvl,
  cfg_t_skill,
  cfg_t_talismanSkill,
  t_elfWaking_id,
  t_elfWaking_reqItems,
  t_elfWaking_skills,
  t_elfWaking_target,
  t_elfWakingLvl_cost,
  t_elfWakingLvl_lvl,
  t_elfWakingLvl_nextId,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { NeedItem } from '../../defs/util/items';
import { allows, type CheckResult, needOf, resultOf, shortOf } from '../check';
import type { UserEntity } from '../user/UserEntity';

/** Skills of this kind stand in the pets' table. */
const PET_SKILL = 1;

export interface GreatFairy {
  id: number;
  cfg: Row<'t_elfWaking'>;
}

/** A skill has a row in one of the two tables. */
export interface SkillRows {
  skillCfg: Row<'t_skill'> | null;
  talismanSkillCfg: Row<'t_talismanSkill'> | null;
}

/**
 * The second number picks the table, and the row of the other table stays null.
 */
const skillRows = ([id, kind]: Numbers): SkillRows => ({
  skillCfg: kind === PET_SKILL ? null : getItemById(cfg_t_skill, id),
  talismanSkillCfg: kind === PET_SKILL ? getItemById(cfg_t_talismanSkill, id) : null,
});

const rowOf = (levelId: number | undefined) => (levelId ? getItemById(cfg_t_elfWakingLvl, levelId) : null);
/**
 * A fairy that is not awakened has no level id, which gives null here and level 0 in levelOf.
 */
const levelRowOf = (user: UserEntity, fairyId: number) => rowOf(user.getElfWakingData()[fairyId]);
const levelOf = (user: UserEntity, fairyId: number): number =>
  levelRowOf(user, fairyId)?.[t_elfWakingLvl_lvl] ?? 0;

/**
 * An empty cost or item id 0 means that nothing has to be paid, so there is no obstacle.
 */
const cannotPay = ([item, count]: Numbers = []) => (item > 0 ? shortOf(item, count) : undefined);

/** The great fairies that the player can awaken and raise. */
export class Awakening {
  /** The one that the last command was about. */
  m_fairyId = 0;

  getAwakenList(): GreatFairy[] {
    return findItems(cfg_t_elfWaking, () => true).map((cfg) => ({ id: cfg[t_elfWaking_id], cfg }));
  }

  /**
   * The order decides which message the player sees: already awakened, unknown fairy, another
   * fairy too low, and the items last.
   */
  checkAwakenActive(this: UserEntity, fairyId: number): CheckResult {
    if (this.getElfWakingData()[fairyId]) return resultOf([code.isActivate]);
    const fairy = getItemById(cfg_t_elfWaking, fairyId);
    if (!fairy) return resultOf([code.systemError]);
    const [other, needLv = 0] = fairy[t_elfWaking_target] ?? [];
    // A target of [3, 5] asks for fairy 3 at level 5. At level 4, or not awakened and so at 0, it
    // blocks; without a target the test is skipped.
    if (other && levelOf(this, other) < needLv) return resultOf([code.NoLvlOpen]);
    return resultOf(cannotPay(fairy[t_elfWaking_reqItems]));
  }

  checkAwakenUpgrade(this: UserEntity, fairyId: number): CheckResult {
    const level = levelRowOf(this, fairyId);
    if (!level) return resultOf([code.noActivate]);
    // A row without a next id is the top level. The cost stands in the row of the current level,
    // as the price of leaving it.
    return resultOf(level[t_elfWakingLvl_nextId] ? cannotPay(level[t_elfWakingLvl_cost]) : [code.lvlMaxed]);
  }
}

function details(user: UserEntity, about: { fairyId: number | string }) {
  // The id may arrive as text, and the strict comparison for isShow below needs a number.
  const fairyId = Number(about.fairyId);
  const fairyCfg = getItemById(cfg_t_elfWaking, fairyId);
  if (!fairyCfg) return undefined;
  const curLvCfg = levelRowOf(user, fairyId);
  // This is the price of the next step: that of the current level once awakened, before that the
  // items for awakening.
  const [item = 0, count] = (curLvCfg ? curLvCfg[t_elfWakingLvl_cost] : fairyCfg[t_elfWaking_reqItems]) ?? [];
  const itemNeed: Record<number, NeedItem> = item > 0 ? { [item]: needOf(item, count) } : {};
  // The condition on another fairy matters only until awakening, so condData is null afterwards.
  const [other, needLv] = (!curLvCfg && fairyCfg[t_elfWaking_target]) || [];
  // Before awakening, the next level row is looked up under the fairy's own id, so the table must
  // hold the first level of each fairy there.
  return {
    fairyId,
    fairyCfg,
    curLvCfg,
    nextLvCfg: rowOf(curLvCfg ? curLvCfg[t_elfWakingLvl_nextId] : fairyId),
    itemNeed,
    combat: curLvCfg
      ? Game.getEntity('heroTalismanEntity').calCombatByElfId(user.getElfWakingData()[fairyId]!)
      : 0,
    skillList: (fairyCfg[t_elfWaking_skills] ?? []).map((skill) =>
      Object.assign(skillRows(skill), {
        skillId: skill[0],
        type: skill[1],
        curLv: levelOf(user, fairyId),
        needLv: skill[2],
      }),
    ),
    isShow: curLvCfg !== null && user.getElfAppearData() === fairyId,
    condData: other
      ? { cfg: getItemById(cfg_t_elfWaking, other)!, needLv, targetLv: levelOf(user, other) }
      : null,
  };
}

interface About {
  elfId: number;
}

export const awakening = {
  values: {
    cp_fairyAwakenList: (user: UserEntity): GreatFairy[] => user.getAwakenList(),
    cp_fairyAwakenInfo: details,
  },

  commands: {
    [cmdID.activeElf]: (user: UserEntity, { elfId }: About): void => {
      // Noted before the check, so a refused command changes it as well.
      user.m_fairyId = elfId;
      if (!allows(user, user.checkAwakenActive(elfId))) return;
      user.ask(cmdID.activeElf, 'a_user_elfWakingActivate', { elfId });
    },
    [cmdID.upLvlElf]: (user: UserEntity, { elfId }: About): void => {
      user.m_fairyId = elfId;
      if (!allows(user, user.checkAwakenUpgrade(elfId))) return;
      user.ask(cmdID.upLvlElf, 'a_user_elfWakingUpgrade', { elfId });
    },
    [cmdID.appearElf]: (user: UserEntity, { elfId, isAppear }: About & { isAppear: boolean }): void => {
      user.m_fairyId = elfId;
      user.ask(cmdID.appearElf, 'a_user_elfWakingAppear', { elfId, isAppear });
    },
  },

  answers: {
    [cmdID.activeElf]: (user: UserEntity): void => user.publish('cp_fairyAwakenList'),

    /** Names the skill that the new level brings. */
    [cmdID.upLvlElf]: (
      user: UserEntity,
      data: PlainRecord = {},
    ): Partial<SkillRows> & { data: PlainRecord } => {
      user.publish('cp_fairyAwakenList');
      Game.getEntity('heroManagerEntity').renewSkills();
      // The new level comes from the answer itself, under the fairy noted by the command.
      const levels = data[key.elfWakingData] as Readonly<Record<number, number>> | undefined;
      const level = rowOf(levels?.[user.m_fairyId])?.[t_elfWakingLvl_lvl];
      const skills = getItemById(cfg_t_elfWaking, user.m_fairyId)?.[t_elfWaking_skills];
      // The level must match exactly. With skills needing 1, 5 and 10, reaching 5 names the second
      // one and reaching 6 names none, so that only data is returned.
      const gained = skills?.find(([, , needLv]) => needLv === level);
      return { ...(gained && skillRows(gained)), data };
    },

    [cmdID.appearElf]: (user: UserEntity, data: PlainRecord = {}): void => {
      user.publish('cp_fairyAwakenList');
      Game.getEntity('heroManagerEntity').tell('cp_wing_changed', data);
    },
  },
} satisfies Feature<'userEntity'>;
