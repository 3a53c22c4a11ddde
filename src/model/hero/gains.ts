/*
 * Compares the eight fight values of a hero before and after a change and hands the ones that rose
 * to the presenter. The caller has to take the earlier values with getCurProp before it changes
 * the hero, because the later ones are read here.
 */
import { presenters } from '../../core/app/presenters';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { heroPropKey as p } from '../../defs/enums/heroes';
import { heroJob, heroProp } from '../../defs/enums/labels/heroes';
import type { HeroEntity } from './record/HeroEntity';
import type { HeroManagerEntity } from './HeroManagerEntity';

type Properties = ReturnType<HeroEntity['getCurProp']>;

/** From this level on, property gains are no longer shown. */
const LAST_LVL = 120;

const LABELS: readonly (readonly [keyof Properties, string])[] = [
  ['maxHpFight', heroProp[p.maxHp]],
  ['attackFight', heroProp[p.attack]],
  ['defenceFight', heroProp[p.defence]],
  ['magicDefenceFight', heroProp[p.magicDefence]],
  ['hitFight', heroProp[p.hit]],
  ['dodgeFight', heroProp[p.dodge]],
  ['criticalFight', heroProp[p.critical]],
  ['disCriticalFight', heroProp[p.disCritical]],
];

/** Tells the player what rose: the hero's job, and each property with its amount. */
export function showGains(heroes: HeroManagerEntity, before: Properties, hero: HeroEntity): void {
  // A level not known yet counts as 0, so the gains are shown.
  if ((heroes.userEntity.get<number>(dsConsts.UserEntity.lvl) ?? 0) >= LAST_LVL) return;
  const after = hero.getCurProp();
  // Values that fell or stayed equal drop out: attack from 100 to 130 is told as 30, defence from
  // 50 to 40 is not told.
  const risen = LABELS.filter(([name]) => after[name] > before[name]);
  if (risen.length === 0) return;
  const rises = risen.map(([name, label]) => [label, after[name] - before[name]] as const);
  presenters.gains({ job: heroJob[hero.job], rises });
}
