/*
 * Registers the shared boss fights with the server as one feature object. Room lookups and battle
 * messages go through bossListOf, so the kind of boss picks the list whose rooms, records and
 * followers are used. Potions change the fatigue counters kept in entries.ts, while the record
 * answers read the stored drops of the player's own server. The guide's lessons have no room here:
 * their end is reported by the client and rewarded at once, with the lessons already rewarded
 * remembered for each player.
 */
import { rowOf } from '../../../content/data';
import { BossBattleType as kind } from '../../../src/defs/enums/battle';
import { bossFatigueGroupTypeKey as group } from '../../../src/defs/enums/bosses';
import { copyTypeKey, type CopyType } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Deed } from '../../players/Deed';
import { fields, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { DESTINY_FUND } from '../activity/destinyFund';
import { type Call, type Feature, keepsake } from '../Feature';
import { bossDeeds } from './bossDeeds';
import { bossListOf, bossLists } from './BossList';
import { addToGroupDay, bringEntriesBack, groupDay } from './entries';
import { bringWinsBack } from './kinds/CooperativeBoss';
import { noteNeighbours } from './neighbourWins';
import { openScoreBox } from './scoreBoxes';
import { drop, dropRecords, mailSpoils } from './spoils';
import { WORLD_BOSS } from './worldBoss';

const user = dsConsts.UserEntity;
const loot = dsConsts.CopyLootRecordEntity;
const kill = dsConsts.BossRecordEntity;
/** The field of the answer that holds a boss's records. */
const KILLS = 5;

/**
 * The two fights that the guide plays on the client, by the kind that they teach. They pay like a boss of that kind.
 */
const LESSONS = new Map<unknown, { bossId: number; like: number; copyType: CopyType; deed: Deed }>([
  [
    kind.zhongLi,
    { bossId: 219_999, like: 220_012, copyType: copyTypeKey.zhongLi, deed: bossDeeds.fieldBossFights },
  ],
  [
    kind.quanMing,
    { bossId: 300_000, like: 300_001, copyType: copyTypeKey.teamBoss, deed: bossDeeds.allPeopleFights },
  ],
]);

/**
 * Holds the bossId of each lesson already rewarded. The array is changed in place, so callers push
 * to what this returns.
 */
const lessonsOf = keepsake<number[]>('bossLessons', () => []);

/** Each potion takes away a point of today's fatigue. */
const cure =
  (fatigueGroup: number) =>
  (call: Call, potions: number): void => {
    // The whole amount must be covered by today's fatigue, so the count can't fall below zero:
    // with 2 points, 3 potions are refused and 2 leave 0. A record from an earlier day reads as 0
    // here, so old fatigue can't be cured.
    if (groupDay(call.player, fatigueGroup, call.now).num < potions) refuse('paramsError');
    addToGroupDay(call, fatigueGroup, 'num', -potions);
  };

/** The bosses that players share: their lists, the ways into their rooms, and what goes with them. */
export const bosses: Feature = {
  deeds: bossDeeds,
  itemEffects: { [item.fatiguePotion]: cure(group.hjSMBZ), [item.magicKingPotion]: cure(group.devil) },

  roomFor(game, player, { id, mapType }) {
    // This kind has its room under one fixed id, so the id that was sent is ignored.
    if (mapType === kind.csWorldBoss) return bossListOf(game, player, mapType)?.rooms.get(WORLD_BOSS.id);
    if (mapType !== undefined) return undefined;
    // Without a mapType the kind comes from the boss's own row. An unknown id gives no type, and
    // the optional chaining then lets a missing list end as undefined instead of an error.
    return bossListOf(game, player, rowOf('c_bossOther', whole(id))?.type)?.rooms.get(id);
  },

  battle: {
    syncBossInfo: (game, player, sent) => bossListOf(game, player, fields(sent).type)?.records,
    followBossHp: (game, player, sent) =>
      void bossListOf(game, player, fields(sent).type)?.followers.add(player.id),
    unfollowBossHp: (game, player, sent) =>
      void bossListOf(game, player, fields(sent).type)?.followers.delete(player.id),
  },

  left({ game, player }) {
    // A player may follow bosses of several kinds at once, so he is taken out of every list, not
    // just one. Deleting an id that isn't there does nothing.
    for (const { followers } of bossLists(game).values()) followers.delete(player.id);
  },

  clockBack(call) {
    bringEntriesBack(call);
    bringWinsBack(call);
  },

  career(player, { isRich }) {
    // The list is made only when it is missing, so one that already has entries is kept.
    if (isRich) player.user[user.activity][DESTINY_FUND] ??= [];
  },

  answers: {
    a_copy_getCopyLootRecordList(call) {
      noteNeighbours(call);
      return dropRecords.find(call.game, call.player.user[user.serverId]) ?? [];
    },

    /** Who has lately won something from one boss. */
    a_boss_getBossRecord({ game, player }, { type, id }) {
      // The type is only echoed into the records; the drops are chosen by boss id alone.
      const [recordType, bossId] = [whole(type), whole(id)];
      const drops = dropRecords.find(game, player.user[user.serverId]) ?? [];
      const records = drops
        .filter((one) => one[loot.bossId] === bossId)
        .map((one) => ({
          [kill.id]: one[loot.id],
          [kill.recordType]: recordType,
          [kill.bossId]: bossId,
          [kill.userId]: one[loot.userId],
          [kill.userName]: one[loot.userName],
          [kill.recordDate]: one[loot.lootTime],
        }));
      return { [KILLS]: records };
    },

    a_user_yjBossScoreAward: (call, { bossId }) => openScoreBox(call, whole(bossId)),

    /** A lesson can be played again, but is rewarded once. */
    a_boss_endGuideBoss(call, { bossType }) {
      const { player, random } = call;
      // Two ids are in play: bossId is what the client is told and what marks the lesson as done,
      // while like names the row that supplies the loot and experience. For zhongLi these are
      // 219999 and 220012.
      const { bossId, like, copyType, deed } = LESSONS.get(bossType) ?? refuse('paramsError');
      const row = rowOf('c_bossOther', like)!;
      const result = { owner: player.id, bossNpcId: bossId };
      // A replay still gets a valid result, with no items and no exp field, and neither the deed
      // nor the mail is repeated.
      if (lessonsOf(player).includes(bossId)) return { ...result, items: [] };
      lessonsOf(player).push(bossId);
      player.did(deed);
      const items = drop(row.RewardOwner, 1, 1, random);
      const exp = row.expAward ?? 0;
      player.give([[item.exp, exp]]);
      mailSpoils(call, { bossId, copyType, title: '归属奖励', spoils: items });
      return { ...result, items, exp };
    },
  },
};
