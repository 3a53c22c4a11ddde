/*
 * Collects the dots of the world boss, its rewards, the halidoms and the bosses with boxes. List
 * readers return one flag per cell, in the order of the entity's list, and group dots reduce such
 * lists to one answer. Several entries point to others by name, so a waiting reward shows on the
 * way to its list.
 */
import { Game } from '../core/app/Game';
import { CommonState } from '../defs/consts/states';
import { id_c_open } from '../defs/tables/rowIds';
import { boxScores } from '../model/boss/ListedBoss';
import { any, checkOpen, type DotTable } from './dots';

const worldBoss = () => Game.getEntity('worldBossEntity');
const halidoms = () => Game.getEntity('pkOutEntity');
const battles = () => Game.getEntity('csBattleEntity');

/** Cells are marked in any case, but nothing leads to them while the world boss is locked. */
const onceOpen = (flags: () => boolean[]) => (): boolean =>
  checkOpen(id_c_open.worldboss) && flags().includes(true);

/**
 * Flags keep the order of the reward list, because cells are matched by position; filtering here
 * would shift the marks.
 */
const claimable = (): boolean[] =>
  worldBoss()
    .getDamageRewardList()
    .map(({ state }) => state === CommonState.reward_can);

const composable = (): boolean[] =>
  halidoms()
    .getHalidomList()
    .map(({ itemId }) => halidoms().checkHalidomBoxCompose(itemId));

/**
 * The keys of boxScores are strings, so rd_YJboss turns them into numbers before it asks about a
 * box.
 */
export const bossDots = {
  rd_bossGroup: {
    tells: { rd_YJboss: () => Object.keys(boxScores()).some((id) => battles().checkYJBossBox(Number(id))) },
  },
  rd_YJbossList: () =>
    battles()
      .getyjBossList()
      .map(({ npcId }) => battles().checkYJBossBox(npcId)),
  rd_YJbossBoxBtn: {
    tells: { rd_YJbossBoxBtn: ({ bossId }: { bossId: number }) => battles().checkYJBossBox(bossId) },
    always: true,
  },

  rd_worldBossGroup1: {
    tells: { rd_worldBoss: any('rd_worldBossGroup2'), rd_halidom: any('rd_halidomList') },
  },
  rd_worldBossGroup2: {
    tells: {
      rd_worldBossReward: any('rd_worldBossDamageReward'),
      // The lock is asked first, so checkBossFight runs only while the world boss is open.
      rd_worldBossFight: () => checkOpen(id_c_open.worldboss) && worldBoss().checkBossFight(),
    },
  },
  rd_worldBossDamageReward: any('rd_worldBossDamageRewardList'),
  rd_worldBossDamageRewardList: {
    tells: { rd_worldBossDamageRewardList: claimable },
    isLit: onceOpen(claimable),
  },
  rd_worldBossFightReward: any('rd_worldBossFightRewardList'),
  rd_worldBossFightRewardList: {
    tells: { rd_worldBossFightRewardList: claimable },
    isLit: onceOpen(claimable),
  },

  rd_halidomList: { tells: { rd_halidomList: composable }, isLit: onceOpen(composable) },
  rd_halidomBoxList: ({ itemId }: { itemId: number }) =>
    halidoms()
      .getHalidomBoxList(itemId)
      .map(({ isCompose }) => isCompose),
} satisfies DotTable;
