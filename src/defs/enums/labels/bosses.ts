// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type {
  bossAwardTypeKey,
  wbossRewardDesKey,
  treasureRecordTypeKey,
  hJBossGroupTypeKey,
  bossFatigueGroupTypeKey,
} from '../bosses';
import type { LabelsOf } from '../members';

/**
 * Lookup tables give the texts for boss awards, reward descriptions, treasure records and boss
 * groups. Each is indexed directly by its own id, and the tables share no numbering or state.
 */
export const bossAwardType: LabelsOf<typeof bossAwardTypeKey> = {
  1: 'summoning award',
  2: 'guild award',
  3: 'damage award',
  4: 'first rank award',
  5: 'second rank award',
  6: 'third rank award',
  7: 'last-hit award',
};

/**
 * Text 2 is a pattern: its %s marks where the equipment level goes, so it has to be filled in
 * before display. Entry 12 is written after 6, but JavaScript enumerates integer keys in ascending
 * order, so a loop over the table meets it last.
 */
export const wbossRewardDes: LabelsOf<typeof wbossRewardDesKey> = {
  1: 'many diamonds',
  2: 'orange equipment of level %s',
  3: 'many treasures',
  4: 'much star dust',
  5: 'many slime-candy title badges',
  6: 'rare pets',
  12: 'many title badges',
  7: 'many strengthening stones',
  8: 'many experience potions',
  9: 'many keys',
  10: 'many gems',
  11: 'many crystal shards',
};

export const worldBossType: Readonly<Record<number, string>> = {};

export const treasureRecordType: LabelsOf<typeof treasureRecordTypeKey> = {
  1: 'a treasure was obtained',
  2: 'a treasure was won in PK',
  3: 'a treasure was opened',
  4: 'a treasure was composed',
};

/**
 * Group 1 is the demon king domain here, while bossFatigueGroupType files that domain's personal
 * boss under 2.
 */
export const hJBossGroupType: LabelsOf<typeof hJBossGroupTypeKey> = {
  1: 'demon king domain',
  2: 'green wilderness',
};

export const bossFatigueGroupType: LabelsOf<typeof bossFatigueGroupTypeKey> = {
  1: 'mysterious treasure of the other-world boss',
  2: 'personal boss of the demon king domain',
};
