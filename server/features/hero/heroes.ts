/*
 * Serves the requests by which heroes join, learn skills, gain extra magic points and are shown to
 * others. Both skill requests go through one function that raises a single level, so the same
 * limits and prices hold for one tap or a whole plan. Changes are made in the player's own
 * records, and most answers send the changed record back.
 */
import { parameters, rowOf } from '../../../content/data';
import { heroJobKey } from '../../../src/defs/enums/heroes';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { POINTS_A_STONE } from '../../../src/rules/player';
import { readNumbers } from '../../../src/rules/text/parameters';
import type { Feature } from '../Feature';
import { heroOf } from '../../players/heroOf';
import { newHero, newPartner } from '../../players/newPlayer';
import type { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { shownHeroes } from '../../players/shownHeroes';
import { dress } from '../../players/worn';
import { fields, key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { heroData } = dsConsts.ExUserData;

/** From here on a skill needs reels and magic levels. */
const MAGIC = 200;
/** The skill of the player's finger is never locked. */
const TAP_PLACE = 5;

/** The quality of what a hero wears who joins. */
const FIRST_CLOTHES = 1;

/**
 * The player level at which each skill opens, by the skill's place.
 */
const openings = readNumbers(parameters[id_c_game.skillRate]?.[4]);

/** Raises one skill by one level. */
function train(player: Player, record: HeroRecord, place: number): void {
  const levels = record[hero.skillLvlArr];
  const { skillIds = [] } = rowOf('t_hero', record[hero.tempId])!;
  if (!(place in skillIds)) refuse('paramsError');
  const level = levels[place];
  if (place !== TAP_PLACE && player.user[user.lvl] < openings[place]) refuse('NoLvlOpen');
  // Up to 200 a skill may not pass its player: at player level 10, a skill of level 10 is refused.
  if (level < MAGIC && level >= player.user[user.lvl]) refuse('roleLvlNotOver');
  // Level 200 needs magic level 10, and 201 needs 20. Below 200 the result is zero or less, so the
  // check does not hold those levels back.
  const magic = (level - MAGIC + 1) * 10;
  if (player.user[user.magicLvl] < magic) refuse('needMagicLvl', magic);
  const row = rowOf('c_lvl', level);
  // The present level's row holds the price, but the next row must exist too, or the skill is at
  // its top.
  if (!row || !rowOf('c_lvl', level + 1)) refuse('lvlMaxed');
  player.pay([
    [item.gold, row.skillNeedGold ?? 0],
    [item.magicReel, row.skillNeedItems ?? 0],
  ]);
  levels[place]++;
}

/** The heroes themselves: who joins, what they learn, and what others see of them. */
export const heroes: Feature = {
  answers: {
    /** Jobs join in their order. */
    a_hero_callHero({ player }, { job: sent }) {
      const { heroes: team } = player.state;
      const next = team.length + 1;
      // Both bounds are the next job, so no job can be skipped or repeated. Once next is above the
      // last job the range is empty.
      const job = whole(sent, next, Math.min(next, heroJobKey.ys));
      const record = newHero(player.id, team.length, job);
      team.push(record);
      dress(player, record, FIRST_CLOTHES);
      // An existing partner entry for the job is kept.
      player.user[user.heroData][job] ??= newPartner();
      player.user[user.heroNum] = team.length;
      return record;
    },

    a_hero_upSkill({ player }, { heroId, index }) {
      const record = heroOf(player, heroId);
      train(player, record, whole(index));
      return { [heroData]: record };
    },

    /** The client has planned how far each skill is raised. */
    a_hero_upSkill2({ player }, { heroId, skill }) {
      const record = heroOf(player, heroId);
      const levels = record[hero.skillLvlArr];
      const plan = fields(skill);
      for (const place of levels.keys()) {
        const level = whole(plan[place] ?? 0);
        // Goes up one level at a time, so each level is checked and paid for. A place that is
        // missing from the plan, or planned below its present level, stays as it is.
        while (levels[place] < level) train(player, record, place);
      }
      return { [heroData]: record };
    },

    a_hero_addMagicExtraPoint({ player }, { heroId, count }) {
      const record = heroOf(player, heroId);
      const stones = whole(count, 1);
      player.pay([[item.magicExtraPoint, stones]]);
      record[hero.magicBookExtraPoint] += stones * POINTS_A_STONE;
      return { [heroData]: record };
    },

    a_hero_getShowHeroData({ players }, { userId }) {
      return shownHeroes(players.get(key(userId)) ?? refuse('noUserData'));
    },
  },
};
