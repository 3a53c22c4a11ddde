import { BODY, BOSS } from './body';
import { crowd, type Figure } from './crowd';
import { view } from './view';

/** The upper part of his picture stays free; the player's leader alone may come up to his feet. */
const FREE_SHARE = { usual: 0.67, leader: 0.93 };
/** The height of the leader's bar and name, which never shrink. */
const BAR_AND_NAME = 42;
/** Who hides behind a wing is hardly seen, but does not harm the picture of the boss. */
const BEHIND_WING = { own: 0.35, others: 0.5 };
/** To touch his body is at least as bad as to cover so much of it. */
const LEAST = 0.3;
/** A boss who is farther away does not fight the leader yet. */
const FIGHTS_LEADER_WITHIN = 360;
/** He is drawn above the leader, this far to the side at most. */
const ASIDE = 40;
/** A single boss may be so much higher than he must: farther up is the header. */
const RISES_BEYOND_NEED = 15;

/**
 * A boss near the player's leader is drawn above him, also when he has passed him on his way to another hero, so that
 * they always look at each other. The leader must not cover more than his feet with head, bar or name: the boss rises as
 * far as the screen allows, and the leader goes down by what is missing then.
 */
export function faceEachOther(boss: Figure, leader: Figure, isAlone: boolean): void {
  const x = boss.x - leader.x;
  if (Math.abs(x) > FIGHTS_LEADER_WITHIN || Math.abs(boss.y - leader.y) > FIGHTS_LEADER_WITHIN) return;
  if (isAlone) boss.x = leader.x + Math.min(Math.max(x, -ASIDE), ASIDE);
  else if (Math.abs(x) > BOSS.beside * boss.scale + BODY.beside * leader.scale) return;
  const free = boss.top + (boss.feet - boss.top) * FREE_SHARE.leader;
  const missing = boss.y + free - leader.y + BODY.bar.up * leader.scale + BAR_AND_NAME;
  const wanted = missing > 0 ? missing : Math.min(missing + (isAlone ? RISES_BEYOND_NEED : Infinity), 0);
  const rise = Math.min(wanted, Math.max(0, boss.y + boss.top - view.top));
  boss.y -= rise;
  boss.sprite!.isBeforeTeam = true;
  crowd.boss = boss;
  if (missing > rise) leader.y += missing - rise;
}

/** Kept here, for a fraction that a function returns would leave garbage. */
export const cover = { share: 0 };

/** Finds how much somebody covers of a boss, or a boss of him: 0 for nothing, 1 for all. */
export function measureCover(boss: Figure, hero: Figure): void {
  cover.share = 0;
  const beside = Math.abs(hero.x - boss.x) - BODY.beside * hero.scale;
  if (beside >= BOSS.wings * boss.scale) return;
  const height = (boss.feet - boss.top) * FREE_SHARE.usual;
  const top = boss.y + boss.top;
  const down = top + height - hero.y + BODY.up * hero.scale;
  const up = hero.y + BODY.down * hero.scale - top;
  if (down <= 0 || up <= 0) return;
  const deep = Math.min(1, Math.min(down, up) / height);
  const body = BOSS.beside * boss.scale;
  if (beside >= body) cover.share = deep * (hero.isOwn ? BEHIND_WING.own : BEHIND_WING.others);
  else cover.share = LEAST + Math.min(deep, (body - beside) / body) * (1 - LEAST);
}
