/*
 * Checks what the world boss screens are given: the list of damage rewards and the ranking of
 * players and guilds. Before each test a fresh game is set up with small reward tables and a fixed
 * evening hour. The damage tests write the player's record and read the list from the entity. The
 * ranking tests send the in-battle command through `ranked` and examine the value that the entity
 * then tells.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../../../core/app/Game';
import { doCmd } from '../../../core/model/commands';
import type { Value } from '../../../core/model/inferred';
import { CommonState } from '../../../defs/consts/states';
import { userExDataKey as extra } from '../../../defs/enums/player';
import { cmdID } from '../../../defs/models/worldBossEntity';
import type { GuildRankRow, RankRow } from '../../../defs/protocol/battleMessages';
import { id_c_game } from '../../../defs/tables/rowIds';
import { clock } from '../../../platform/clock/Clock';
import { useTables } from '../../../rules/testing/useTables';
import { DAY, HOUR, setServerDate } from '../../../rules/time/serverDays';
import { player } from '../../player';
import { useGame } from '../../testing/useGame';
import type { RankData } from './ranks';

/**
 * 16:00 UTC is midnight at UTC+8, so `NOW` is 21:00 there.
 */
const MIDNIGHT = Date.UTC(2027, 0, 3, 16);
const NOW = MIDNIGHT + 21 * HOUR;
const [BOSS, ITEM] = [7, 52];
const { reward_can: can, reward_cannot: cannot, reward_already: had } = CommonState;

beforeEach(() => {
  setServerDate(MIDNIGHT - DAY, MIDNIGHT - DAY, MIDNIGHT);
  clock.now = NOW;
  // Damage step i, counted from 0, needs (i + 1) * 100 damage and brings i + 1 pieces, and the
  // guild tiers bring 1, 2 and 3. The amount in a result therefore tells which step or tier it
  // came from.
  useTables({
    t_item: { [ITEM]: {} },
    c_game: {
      [id_c_game.newBossCfg]: { 3: BOSS },
      [id_c_game.worldBossCfg]: { 18: '100,200,300', 19: '52:1;52:2;52:3' },
    },
    c_bossCSWorld: {
      [BOSS]: {
        rankAward10: [[ITEM, 10]],
        guildAward1st: [[ITEM, 1]],
        guildAward2nd: [[ITEM, 2]],
        guildAward3rd: [[ITEM, 3]],
      },
    },
  });
  useGame();
});

// Each row gives the record, the steps in their listed order and the states in that same order.
// With 200 damage and flags 1, 0, 0, step 0 is claimed, step 1 is reached exactly and step 2 is
// still short, so the list runs 1, 2, 0.
test.each<[string, object | undefined, number[], number[]]>([
  ['without damage', undefined, [0, 1, 2], [cannot, cannot, cannot]],
  ["with yesterday's", { t: NOW - DAY, hurt: 900, award: [0, 0, 0] }, [0, 1, 2], [cannot, cannot, cannot]],
  ['just reached, one claimed', { t: NOW, hurt: 200, award: [1, 0, 0] }, [1, 2, 0], [can, cannot, had]],
  ['with a flag missing', { t: NOW, hurt: 900, award: [0] }, [0, 1, 2], [can, cannot, cannot]],
])('the rewards for damage, %s', (_name, record, tiers, states) => {
  if (record) player().setExData({ [extra.wbHurtAward]: record });
  const rows = Game.getEntity('worldBossEntity').getDamageRewardList();
  expect(rows.map(({ rank, state, reward }) => [rank, state, reward[0].num])).toEqual(
    tiers.map((tier, place) => [tier, states[place], tier + 1]),
  );
});

/** The player and his guild both have the id 12. */
function ranked(data: RankData): Value<'worldBossEntity', 'cp_bossRank'> {
  vi.spyOn(player(), 'getId').mockReturnValue(12);
  vi.spyOn(Game.getEntity('guildEntity'), 'guildId', 'get').mockReturnValue(12);
  // The spy must be in place before the command runs. The value is the second argument of the
  // call, after its name.
  const tell = vi.spyOn(Game.getEntity('worldBossEntity'), 'tell');
  doCmd(cmdID.getRankInBattle, data);
  return tell.mock.lastCall![1] as never;
}

test('ten places are shown, and the player is found beyond them', () => {
  const ulist = Array.from({ length: 30 }, (_, i) => ({ userId: i + 1, hurt: 100 - i }) as RankRow);
  const { personalData, guildData } = ranked({ ulist });
  // Player 12 stands at index 11, so his damage is 100 - 11 = 89.
  expect(personalData).toMatchObject({ rank: 12, damage: 89, rankArr: { length: 10 } });
  expect(personalData.rankArr[9]).toMatchObject({ rank: 10, userInfo: ulist[9], reward: [{ num: 10 }] });
  expect(guildData).toEqual({ rankArr: [], rank: 0, damage: 0 });
});

test('guilds are rewarded in tiers, and the last tier has no end', () => {
  const glist = Array.from({ length: 151 }, (_, i) => ({ guildId: i + 1, hurt: 200 - i }) as GuildRankRow);
  const { personalData, guildData } = ranked({ glist });
  // These places lie on both sides of the tier borders; 151 is already past the last border of
  // 150.
  const tiers = [20, 21, 50, 51, 151].map((place) => guildData.rankArr[place - 1].reward[0].num);
  expect([tiers, guildData.rank, guildData.damage]).toEqual([[1, 2, 2, 3, 3], 12, 189]);
  // With no list of players the rank is 0 and the damage stays undefined, whereas a missing guild
  // gets damage 0.
  expect([personalData.rank, personalData.damage]).toEqual([0, undefined]);
});
