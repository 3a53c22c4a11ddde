/*
 * Checks when a quick entry to a boss is offered and when a score box opens. The rules run over
 * small tables and a clock set by hand, while a few answers of the player and the activities are
 * mocked. given() sets up the player's means and puts one boss into the battle entity, which the
 * tests then ask. It relies on the tables, the game and the time that are set before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../../core/app/Game';
import { BossBattleType as kind } from '../../defs/enums/battle';
import { spItemIdKey as item } from '../../defs/enums/items';
import { userExDataKey as extra } from '../../defs/enums/player';
import type { BossListRecord } from '../../defs/protocol/battleMessages';
import { id_c_game } from '../../defs/tables/rowIds';
import { clock } from '../../platform/clock/Clock';
import { noteEntry } from '../../rules/bossEntries';
import { useTables } from '../../rules/testing/useTables';
import { DAY, HOUR, SECOND, setServerDate } from '../../rules/time/serverDays';
import { player } from '../player';
import { useGame } from '../testing/useGame';

/**
 * 16:00 UTC is midnight at UTC+8, so NOW is noon of that day and NOW - DAY falls on the day
 * before.
 */
const MIDNIGHT = Date.UTC(2027, 0, 3, 16);
const NOW = MIDNIGHT + 12 * HOUR;
const GROUP = 1;
/**
 * Differs from the 3 that the code falls back to, so the case with FATIGUE - 1 passes only if the
 * limit comes from the table.
 */
const FATIGUE = 4;
const KINDS = [kind.zhongLi, kind.huanjingBoss, kind.devilBoss, kind.tianMing, kind.csGuildBoss];

/** Each boss has the id of his kind. */
beforeEach(() => {
  setServerDate(MIDNIGHT, MIDNIGHT, MIDNIGHT);
  clock.now = NOW;
  useTables({
    c_bossOther: Object.fromEntries(KINDS.map((type) => [type, { type, groupId: GROUP }])),
    t_monster: { [kind.tianMing]: { magicLvl: -10 } },
    c_game: { [id_c_game.worldBossCfg]: { 13: 5, 14: 3600, 16: FATIGUE } },
  });
  useGame();
});

/**
 * What a case leaves out gets the default from given(): a living, open boss and a player with no
 * free fight, ticket, fatigue or fund.
 */
interface Means {
  hp?: number;
  isOpen?: boolean;
  free?: number;
  tickets?: number;
  fatigue?: number;
  tiredAt?: number;
  hasFund?: boolean;
  magicLvl?: number;
  /** Since the player last went to a devil. */
  seconds?: number;
}

function given(type: number, means: Means) {
  const { hp = 1, isOpen = true, free = 0, tickets = 0, fatigue = 0, tiredAt = NOW, hasFund = false } = means;
  // The clock goes back so that the devil entry is noted in the past, and then returns to NOW. By
  // default that entry is an hour old, well beyond the minute of waiting.
  clock.now = NOW - (means.seconds ?? HOUR / SECOND) * SECOND;
  noteEntry(kind.devilBoss, player().getId());
  clock.now = NOW;
  const [user, battles] = [player(), Game.getEntity('battleEntity')];
  // The destiny boss has magic level -10, so he is outgrown once 10 <= own level: at the default 9
  // he still counts, at 10 no longer.
  vi.spyOn(user, 'getMagisterLvl').mockReturnValue(means.magicLvl ?? 9);
  vi.spyOn(user, 'checkOpen').mockReturnValue({ isOpen } as never);
  vi.spyOn(user, 'getItemNum').mockImplementation((id) => (id === item.zhongLiTessera ? tickets : 0));
  vi.spyOn(Game.getEntity('activityEntity'), 'isTMUser').mockReturnValue(hasFund);
  user.setExData({
    [extra.ZLBossNum]: [free, NOW],
    [extra.HJBossData]: { [GROUP]: { tm: tiredAt, num: fatigue, cnum: 0 } },
  });
  // A bare record is enough here, as canQuickEnterBoss reads the rows from the tables by the
  // boss's id.
  battles.m_bossMap[type] = { type, npcId: type, hp, bornTime: 1 } as BossListRecord;
  return battles;
}

test.each<[string, number, Means, boolean]>([
  ['with a free fight', kind.zhongLi, { free: 1 }, true],
  ['with a ticket', kind.zhongLi, { tickets: 1 }, true],
  ['without either', kind.zhongLi, {}, false],
  ['to a dead boss', kind.zhongLi, { free: 1, hp: 0 }, false],
  ['to a locked boss', kind.zhongLi, { free: 1, isOpen: false }, false],
  ['below the most fatigue', kind.huanjingBoss, { fatigue: FATIGUE - 1 }, true],
  ['at the most fatigue', kind.huanjingBoss, { fatigue: FATIGUE }, false],
  ["with yesterday's fatigue", kind.huanjingBoss, { fatigue: FATIGUE, tiredAt: NOW - DAY }, true],
  ['a minute after the last devil', kind.devilBoss, { seconds: 60 }, true],
  ['earlier than that', kind.devilBoss, { seconds: 59 }, false],
  ['with the destiny fund', kind.tianMing, { hasFund: true }, true],
  ['to a destiny boss whom he has outgrown', kind.tianMing, { hasFund: true, magicLvl: 10 }, false],
  ['without the fund', kind.tianMing, {}, false],
  ['to the guild boss', kind.csGuildBoss, { hasFund: true, free: 1 }, false],
])('a quick entry %s', (_name, type, means, isOffered) => {
  expect(given(type, means).canQuickEnterBoss(type) !== false).toBe(isOffered);
});

// The refusal holds for one birth time only: the offer closed at bornTime 1 no longer matches the
// boss at bornTime 2.
test("an offer that was closed comes again with the boss's next life", () => {
  const battles = given(kind.zhongLi, { free: 1 });
  battles.closeOffer(kind.zhongLi);
  expect(battles.canQuickEnterBoss(kind.zhongLi)).toBe(false);
  battles.m_bossMap[kind.zhongLi]!.bornTime = 2;
  expect(battles.canQuickEnterBoss(kind.zhongLi)).toMatchObject({ npcId: kind.zhongLi });
});

// The row has no score of its own, so the box needs the usual 1000 points. At fatigue 4 of 4 it
// stays shut even with 5000.
test.each([
  [999, 0, false],
  [1000, FATIGUE - 1, true],
  [5000, FATIGUE, false],
])('a score box with %i points at fatigue %i', (score, fatigue, opens) => {
  const battles = given(kind.huanjingBoss, { fatigue });
  player().setExData({ [extra.yjBossScoreData]: { [kind.huanjingBoss]: score } });
  expect(battles.checkYJBossBox(kind.huanjingBoss)).toBe(opens);
});
