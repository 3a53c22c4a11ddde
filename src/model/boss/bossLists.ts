import { Game } from '../../core/app/Game';
import { localStore } from '../../core/base/localStore';
import { type Feature, told } from '../../core/model/Feature';
import { playerKeys } from '../../defs/consts/storage';
import { TimeActiveType } from '../../defs/enums/app';
import { BossBattleType as kind } from '../../defs/enums/battle';
import { spItemIdKey as item } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { bossTypes } from '../../defs/models/battleEntity';
import type { BossListRecord } from '../../defs/protocol/battleMessages';
import { getItemById, iterItems } from '../../defs/tables/access';
import {
  c_bossOther_cond,
  c_bossOther_groupId,
  c_bossOther_type,
  cfg_c_bossOther,
  cfg_c_game,
  cfg_t_copyLoot,
  cfg_t_item,
  cfg_t_monster,
  t_copyLoot_showItems,
  t_monster_magicLvl,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { getBossCfg } from '../../defs/util/rowReaders';
import { entryWaitLeft } from '../../rules/bossEntries';
import { type Cost, createNeedItem } from '../../rules/item/costs';
import { createRewardItems, packItemStruct, type RewardItem } from '../../rules/item/rewards';
import { readNumbers } from '../../rules/text/parameters';
import { player } from '../player';
import type { WindowTest } from '../time/windows';
import type { GroupRecord, Ticket } from '../user/tickets';
import type { BattleEntity } from './BattleEntity';
import { byInterest } from './bossOrder';
import { boxScoreOf, boxSizeOf, enrich, isOutgrown, type ListedBoss } from './ListedBoss';

/** The bosses of one kind, with what the player has for fighting them. */
export interface BossList {
  bossList: ListedBoss[];
  lvl: number;
  magicLvl: number;
  userId: number;
  guildId: number | undefined;
  boxMax: number | undefined;
  /** The most fatigue of a day. */
  ownerMax: number;
  isTmUser: boolean;
  /** Of kinds that are paid with tickets. */
  ticketCfg?: RewardItem;
  numInfo?: Ticket;
  /** Only for kinds that use fatigue. */
  extData?: GroupRecord;
  potionItem?: Cost;
  /** Of the guild boss. */
  timeActOpenData?: WindowTest;
}

/** Whose destiny bosses the player follows. */
export const Realm = { own: 0, across: 1 } as const;

/** Kinds that are paid with tickets, beside the free entries that come back with time. */
export const ENTRIES: Readonly<Record<number, { ticket: number; free: () => Ticket } | undefined>> = {
  [kind.zhongLi]: { ticket: item.zhongLiTessera, free: () => player().getZhongLiBossNum() },
  [kind.quanMing]: { ticket: item.teamBossTessera, free: () => player().getTeamBossNum() },
};

/** The kinds that use fatigue, each with the potion that lowers it. */
const POTIONS: Readonly<Record<number, number | undefined>> = {
  [kind.huanjingBoss]: item.fatiguePotion,
  [kind.devilBoss]: item.magicKingPotion,
};

const USUAL_FATIGUE = 3;

const settings = () => getItemById(cfg_c_game, id_c_game.worldBossCfg);
const mostFatigue = (): number => settings()?.[16] ?? USUAL_FATIGUE;
const isTired = (groupId = 0): boolean => player().getExHJbossData(groupId).num >= mostFatigue();
const hasFund = (): boolean => Game.getEntity('activityEntity').isTMUser();

export const followedRealm = (): number =>
  localStore.get<number>(playerKeys.bossFollow(player().getId())) ?? Realm.own;

function countersOf(type: number, first: ListedBoss | undefined): Partial<BossList> {
  const user = player();
  const [entries, potion] = [ENTRIES[type], POTIONS[type]];
  if (entries) {
    return {
      ticketCfg: packItemStruct(entries.ticket, user.getItemNum(entries.ticket)),
      numInfo: entries.free(),
    };
  }
  if (potion) {
    return {
      extData: user.getExHJbossData(first?.bossCfg[c_bossOther_groupId] ?? 0),
      potionItem: createNeedItem(potion, 1, getItemById(cfg_t_item, potion)!, user.getItemNum(potion)),
    };
  }
  if (type !== kind.csGuildBoss) return {};
  return {
    timeActOpenData: Game.getEntity('timeEntity').checkTimeLimitOpen(TimeActiveType.endlessAbyssBoss),
  };
}

function idsOfKind(type: number): number[] {
  const ids: number[] = [];
  iterItems(cfg_c_bossOther, (row, id) => {
    if (row[c_bossOther_type] === type) ids.push(Number(id));
  });
  return ids;
}

const rankRewards = (lootIds: string | number | undefined) =>
  readNumbers(lootIds).map((id, place) => ({
    rank: place + 1,
    rewardArr: createRewardItems(getItemById(cfg_t_copyLoot, id)?.[t_copyLoot_showItems]),
  }));

export type RankReward = ReturnType<typeof rankRewards>[number];

export const bossLists = {
  values: {
    cp_teamBossList: told<BossList>(),
    cp_zlBossList: told<BossList>(),
    cp_tmBossList: told<BossList>(),
    cp_csTmBossList: told<BossList>(),
    cp_hjBossList: told<BossList>(),
    cp_devilBossList: told<BossList>(),
    cp_csGuildBossList: told<BossList>(),
    cp_worldBoss: told<BossList>(),

    /** The first list is that of the phantoms, the second that of the true form. */
    cp_devilHelpInfo: (_battles: BattleEntity) => {
      const loots = getItemById(cfg_c_game, id_c_game.CSGuildBossCfg);
      return {
        rule: Lang.devilRules,
        rewardList1: rankRewards(loots?.[1]),
        rewardList2: rankRewards(loots?.[2]),
      };
    },
  },
} satisfies Feature<'battleEntity'>;

/** Makes the service's lists fit for the screens, and knows which bosses the player can go to. */
export class BossLists {
  /** The published list itself: its screen orders it anew, and the red dots must have that order. */
  m_yjBossList: ListedBoss[] = [];
  m_tmBossIdList: readonly number[] | undefined = undefined;
  m_csTmBossIdList: readonly number[] | undefined = undefined;

  takeBossList(this: BattleEntity, type: number, records: readonly BossListRecord[]): void {
    for (const record of records) this.m_bossMap[record.npcId] = record;
    const bossList = records.flatMap((record) => enrich(record) ?? []).sort(byInterest);
    if (type === kind.huanjingBoss) this.m_yjBossList = bossList;
    const user = player();
    this.tell(bossTypes[type] as 'cp_zlBossList', {
      bossList,
      lvl: user.getLvl(),
      magicLvl: user.getMagisterLvl(),
      userId: user.getId(),
      guildId: Game.getEntity('guildEntity').guildId,
      boxMax: settings()?.[15],
      ownerMax: mostFatigue(),
      isTmUser: hasFund(),
      ...countersOf(type, bossList[0]),
    });
  }

  getyjBossList(): readonly ListedBoss[] {
    return this.m_yjBossList;
  }

  /** All destiny bosses of the realm that the player follows. */
  getTmBossFollowList(): readonly number[] {
    return followedRealm() === Realm.own
      ? (this.m_tmBossIdList ??= idsOfKind(kind.tianMing))
      : (this.m_csTmBossIdList ??= idsOfKind(kind.csTianMingBoss));
  }

  /** The boss, if the player can enter his fight now and has not turned the offer down. */
  canQuickEnterBoss(this: BattleEntity, bossId: number): ListedBoss | false {
    const [boss, row] = [this.m_bossMap[bossId], getBossCfg(bossId)];
    if (!boss || !row || !this.isAlive(bossId)) return false;
    if (this.m_closedQuickBossObj[bossId] === boss.bornTime) return false;
    if (!player().checkOpen(row[c_bossOther_cond]).isOpen) return false;
    const type = row[c_bossOther_type] ?? 0;
    const magicLvl = getItemById(cfg_t_monster, bossId)?.[t_monster_magicLvl] ?? 0;
    if (isOutgrown(type, magicLvl, player().getMagisterLvl())) return false;
    return canEnter(type, row[c_bossOther_groupId]) && (boss as ListedBoss);
  }

  /** Whether the score box of an illusion boss can be opened. */
  checkYJBossBox(bossId: number): boolean {
    const row = getBossCfg(bossId);
    return row !== null && !isTired(row[c_bossOther_groupId]) && boxScoreOf(bossId) >= boxSizeOf(row);
  }
}

function canEnter(type: number, groupId: number | undefined): boolean {
  const entries = ENTRIES[type];
  if (entries) return player().getItemNum(entries.ticket) > 0 || entries.free()[0] > 0;
  if (type === kind.devilBoss && entryWaitLeft(type, player().getId()) > 0) return false;
  if (POTIONS[type]) return !isTired(groupId);
  return (type === kind.tianMing || type === kind.csTianMingBoss) && hasFund();
}
