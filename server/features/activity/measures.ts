/*
 * Turns a player into the numbers by which his targets are judged and the days are ranked. Most of
 * them add up one value over all his heroes, while the others read his own record. The list is
 * read by position, the days first and the targets of the week from TARGET_DAYS on, so its order
 * must not change.
 */
import { combatOfAlone } from '../../../content/growth';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { isBreakRing } from '../../../src/defs/util/equipSlots';
import type { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { petProperties } from '../pet/worth';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

const ofAllHeroes =
  (measure: (record: HeroRecord, player: Player) => number) =>
  (player: Player): number =>
    player.state.heroes.reduce((sum, record) => sum + measure(record, player), 0);

type Measured = (typeof hero)['gemSumLvl' | 'realmLvl' | 'wingCombat' | 'partnerCombat' | 'holyCombat'];
const field = (key: Measured) => ofAllHeroes((record) => record[key]);

/**
 * Heroes hold only the ids of their pieces by slot, and the score is looked up in the player's
 * bag. An id that is not there counts as 0.
 */
const gearScore = ofAllHeroes((record, player) =>
  Object.entries(record[hero.equipData])
    .filter(([slot]) => !isBreakRing(Number(slot)))
    .reduce((sum, [, pieceId]) => sum + (player.user[user.equipBag][pieceId]?.[2] ?? 0), 0),
);

const rating = (player: Player): number => player.user[user.rebirthLvl];

/** What the seven days measure, and then the three targets of the week. Clients work out the same numbers. */
export const MEASURES: readonly ((player: Player) => number)[] = [
  field(hero.gemSumLvl),
  field(hero.realmLvl),
  field(hero.wingCombat),
  rating,
  ofAllHeroes((record) => combatOfAlone(petProperties(record))),
  field(hero.partnerCombat),
  field(hero.holyCombat),
  gearScore,
  (player) => player.user[user.lvl],
  rating,
];
