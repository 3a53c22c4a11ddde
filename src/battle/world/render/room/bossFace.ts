import { BODY, BOSS } from './body';
import { crowd, type Figure } from './crowd';
import { view } from './view';

/** The upper part of his picture stays free; the player's leader alone may come up to his feet. */
const FREE_SHARE = { usual: 0.67, leader: 0.93 };
/** The height of the leader's name, which never shrinks. */
const NAME = 36;
/** A boss who is farther away does not fight the leader yet. */
const FIGHTS_LEADER_WITHIN = 360;
/** He is drawn above the leader, this far to the side at most. */
const ASIDE = 40;
/** A single boss may be so much higher than he must: farther up is the header. */
const RISES_BEYOND_NEED = 15;

/**
 * A boss near the player's leader is drawn above him, also when he has passed him on his way to another hero, so that
 * they always look at each other. The leader must not cover more than his feet with head, bar or name: the boss rises
 * as far as the screen allows, and the leader goes down by what is missing then.
 */
export function faceEachOther(boss: Figure, leader: Figure, isAlone: boolean): void {
  const x = boss.x - leader.x;
  if (Math.abs(x) > FIGHTS_LEADER_WITHIN || Math.abs(boss.y - leader.y) > FIGHTS_LEADER_WITHIN) return;
  if (isAlone) boss.x = leader.x + Math.min(Math.max(x, -ASIDE), ASIDE);
  else if (Math.abs(x) > BOSS.beside * boss.scale + BODY.beside * leader.scale) return;
  const free = boss.top + (boss.feet - boss.top) * FREE_SHARE.leader;
  const missing = boss.y + free - leader.y + BODY.withBar * leader.scale + NAME;
  const wanted = missing > 0 ? missing : Math.min(missing + (isAlone ? RISES_BEYOND_NEED : Infinity), 0);
  const rise = Math.min(wanted, Math.max(0, boss.y + boss.top - view.top));
  boss.y -= rise;
  boss.sprite!.isBeforeTeam = true;
  crowd.boss = boss;
  if (missing > rise) leader.y += missing - rise;
}

/** How much of a boss nobody should cover, from his head down. */
export const heightOfFace = ({ top, feet }: Figure): number => (feet - top) * FREE_SHARE.usual;

/** Whether somebody is drawn before a boss's face. */
export function isOnFace(boss: Figure, { drawn, scale }: Figure): boolean {
  const top = boss.drawn.y + boss.top;
  return (
    Math.abs(drawn.x - boss.drawn.x) < BOSS.beside * boss.scale + BODY.beside * scale &&
    drawn.y + BODY.half * scale > top &&
    drawn.y - BODY.withBar * scale < top + heightOfFace(boss)
  );
}
