/*
 * Turns boss and monster records into the texts and picture paths that boss views show. The
 * functions keep no state and build on one another, so a fallback set in one, such as figure 0 for
 * a monster without a display id, also reaches those that call it.
 */
import { ResType } from '../../defs/consts/resources';
import { openRequireTypeKey as gate } from '../../defs/enums/player';
import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import { t_monster_displayID, t_monster_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { type ListedBoss, magicLvlOf } from '../../model/boss/ListedBoss';
import { cellText } from '../../rules/text/cellText';

type Monster = Row<'t_monster'>;

export const nameOf = (monster: Monster): string => cellText(monster[t_monster_name]);
export const figureOf = (monster: Monster): number => monster[t_monster_displayID] ?? 0;
export const headOf = (monster: Monster): string => getResPath(ResType.rt_mhead, figureOf(monster));

/**
 * A missing level is written as 0.
 */
export const levelText = (level: number | string | undefined): string => getLang(Lang.levelWord, level ?? 0);
export const magicLvlText = (boss: ListedBoss): string => getLang(Lang.magicLevel, magicLvlOf(boss));

/** The rating that an illusion boss asks for, or else his magic level. */
export const gradeText = (boss: ListedBoss, isRated = boss.checkCond.openType === gate.rebirthLvl): string =>
  isRated ? levelText(boss.checkCond.extStr) : magicLvlText(boss);

/**
 * An empty name counts as nobody too, which a test for undefined alone would let through.
 */
export const orNobody = (name: string | undefined): string => name || getLang(Lang.none);
/**
 * Goes through orNobody, so the line is complete even before a boss has had an owner.
 */
export const lastOwnerText = (name: string | undefined): string => getLang(Lang.lastOwner, orNobody(name));
