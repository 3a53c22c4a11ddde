/*
 * Tries for each kind of boss battle to enter its room one level too low and then at the level
 * itself. A table gives each kind its level, an hour at which it is open and the messages that
 * lead in. Entering has no answer to look at, so the test asks afterwards whether the guest is in
 * a room.
 */
import { afterEach, expect, test } from 'vitest';
import { rowOf, rowsOf } from '../../content/data';
import { ABYSS } from '../../content/tables/boss';
import { levelOf } from '../../content/tables/openings';
import { BossBattleType as kind } from '../../src/defs/enums/battle';
import { openRequireTypeKey as need } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../src/defs/tables/rowIds';
import { MASTER } from '../players/guests';
import { roomOf } from '../rooms/rooms';
import { serverTime } from '../services/serverDay';
import { giveGuild } from '../testing/fighting';
import { type Guest, Playground } from '../testing/Playground';

const { lvl } = dsConsts.UserEntity;

interface Way {
  level: number;
  /** When it is open, on a Sunday. */
  at?: string;
  enter(guest: Guest): void;
}

/**
 * For rooms that are entered by their kind, without naming a boss.
 */
const byMap = (mapType: number, level: number, at?: string): Way => ({
  level,
  at,
  enter: (guest) => guest.say('syncEnter', { mapType, posArr: [] }),
});

const firstOf = (type: number): number => rowsOf('c_bossOther').find((row) => row.type === type)!.id;

/** The row of a boss names a level; his kind may open later. */
function byBoss(id: number, opensAt = 0, at?: string): Way {
  // The conditions are pairs of a kind and a value, and the one about the level must be there. If
  // the row says 30 and the opening 50, the guest needs 50.
  const [, level] = rowOf('c_bossOther', id)!.cond!.find(([what]) => what === need.lvl)!;
  return { level: Math.max(level, opensAt), at, enter: (guest) => guest.say('syncEnter', { id }) };
}

const COOPERATIVE = firstOf(kind.cooperate);

/**
 * The type asks for an entry for each kind, so a new kind of battle does not compile until it has
 * a way in here.
 */
const WAYS: Record<keyof typeof kind, Way> = {
  tianMing: byBoss(firstOf(kind.tianMing)),
  zhongLi: byBoss(firstOf(kind.zhongLi)),
  guildBattle: byMap(kind.guildBattle, levelOf('hanghuizhan'), '20:05'),
  huanjingBoss: byBoss(firstOf(kind.huanjingBoss), levelOf('yjBoss')),
  csTianMingBoss: byBoss(firstOf(kind.csTianMingBoss), levelOf('csTianMing')),
  csWorldBoss: byMap(kind.csWorldBoss, levelOf('worldboss'), '21:01'),
  cooperate: {
    ...byBoss(COOPERATIVE, levelOf('cooperate')),
    // This replaces the plain entering that the spread brings along. The team has to be there
    // before its map, and the map before anybody enters it.
    enter(guest) {
      guest.say('createTeam', { bossId: COOPERATIVE });
      guest.say('createCooperateMap', { id: COOPERATIVE });
      guest.say('syncEnter', { mapType: kind.cooperate });
    },
  },
  devilBoss: byBoss(firstOf(kind.devilBoss)),
  csGuildBoss: byBoss(ABYSS.phantoms[0], 0, '21:21'),
  bigSecret: byBoss(firstOf(kind.bigSecret)),
  quanMing: byBoss(firstOf(kind.quanMing)),
  city: byMap(kind.city, levelOf('mainCity')),
};

let ground: Playground;
// Each case opens its own playground, and rooms may still be running in it when the case ends.
afterEach(() => ground.close());

test.each(Object.entries(WAYS))('%s lets nobody in who is one level too low', (_name, way) => {
  // The date is a Sunday; kinds that name no hour are tried at noon.
  ground = new Playground(serverTime(`2027-01-03T${way.at ?? '12:00'}`));
  const guest = ground.join({ ...MASTER, magicLevel: 0 });
  giveGuild(ground.game, 7, guest);
  // The level is written straight to the record, so the same guest can try twice without having to
  // earn anything.
  const enterAt = (level: number): boolean => {
    guest.player.user[lvl] = level;
    way.enter(guest);
    return roomOf(ground.game, guest.player) !== undefined;
  };
  // The failing try has to come first, since after a successful one the guest would already be in
  // a room.
  expect(enterAt(way.level - 1)).toBe(false);
  // Either message will do, as the kinds differ in which of the two they send; what matters is
  // that the guest is told.
  expect([code.notOpen, code.noLvlchallengeBoss]).toContain(guest.all('syncTips')[0].code);
  expect(enterAt(way.level)).toBe(true);
});
