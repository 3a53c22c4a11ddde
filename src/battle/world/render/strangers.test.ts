/*
 * Checks who counts as a stranger by putting another player's hero into fights of different kinds.
 * Each row sets the kind and both guild numbers, and the fighter always joins in the group
 * "other", so only these three decide the result.
 */
import { expect, test } from 'vitest';
import { Game } from '../../../core/app/Game';
import { EGroup } from '../../../defs/enums/world';
import { createNewEnemy } from '../../../model/hero/record/createNewEnemy';
import { useTables } from '../../../rules/testing/useTables';
import { battlefield } from '../battlefield';
import { kinds } from '../kinds';
import { addFighter } from '../testing/addFighter';
import { usePlayer } from '../testing/usePlayer';
import { World } from '../World';
import { isStranger } from './strangers';

const OWN = 7;

// Equal guild numbers of 0 make nobody a mate. In "boss" even a shared guild does not help, while
// in "cooperate" guild 8 is a friend to guild 7.
test.each<[kind: keyof typeof kinds, ownGuild: number, theirs: number, isStrange: boolean]>([
  ['worldBoss', OWN, OWN, false],
  ['worldBoss', OWN, 8, true],
  ['worldBoss', 0, 0, true],
  ['guildWar', OWN, OWN, false],
  ['guildWar', OWN, 8, true],
  ['boss', OWN, OWN, true],
  ['cooperate', OWN, 8, false],
])(
  'in a fight of the kind "%s", to guild %s somebody of guild %s steps back: %s',
  (kind, own, guildId, isStrange) => {
    useTables({ t_hero: { 1: {} } });
    World.create().run();
    usePlayer({});
    battlefield.kind = kinds[kind];
    Object.assign(Game.getEntity('guildEntity'), { guildId: own });
    const hero = createNewEnemy({ 1: 5, 2: 1 }, [], [], { guildId });
    expect(isStranger(addFighter({ group: EGroup.other, hero }).entity)).toBe(isStrange);
  },
);
