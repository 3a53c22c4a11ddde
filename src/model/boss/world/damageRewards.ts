/*
 * Builds the list of damage steps for the world boss and passes claims on to the server. The steps
 * and their rewards come from one settings row, the damage and the claim flags from the player's
 * own data. The answer to a claim publishes the list again, so the screen learns of the change.
 */
import type { Feature } from '../../../core/model/Feature';
import { CommonState } from '../../../defs/consts/states';
import { cmdID } from '../../../defs/models/worldBossEntity';
import { getItemById } from '../../../defs/tables/access';
import { cfg_c_game } from '../../../defs/tables/columns';
import { id_c_game } from '../../../defs/tables/rowIds';
import { createRewardItems } from '../../../rules/item/rewards';
import { readGroups, readNumbers, splitText } from '../../../rules/text/parameters';
import { player } from '../../player';
import type { RewardRow } from './rankRewards';
import type { WorldBossEntity } from './WorldBossEntity';

export interface DamageRow extends RewardRow {
  curDamage: number;
  needDamage: number;
  /** As in `CommonState`: can be claimed, not yet, or claimed. */
  state: number;
}

/** By the flag of a step that is reached. */
const STATES: readonly (number | undefined)[] = [CommonState.reward_can, CommonState.reward_already];

export const damageRewards = {
  values: {
    cp_damageReward: (boss: WorldBossEntity): DamageRow[] => boss.getDamageRewardList(),
  },
  commands: {
    [cmdID.getCSWbossDamageReward]: (boss: WorldBossEntity, { index }: { index: number }) =>
      boss.ask(cmdID.getCSWbossDamageReward, 'a_boss_getWBHurtAward', { idx: index }),
  },
  answers: {
    [cmdID.getCSWbossDamageReward]: (boss: WorldBossEntity): void => boss.publish('cp_damageReward'),
  },
} satisfies Feature<'worldBossEntity'>;

export class DamageRewards {
  /** Today's steps of damage: first those that can be claimed, last those that are. */
  getDamageRewardList(): DamageRow[] {
    const { hurt, award } = player().getExCSWbossData();
    const settings = getItemById(cfg_c_game, id_c_game.worldBossCfg);
    // Rewards are matched to the damage steps by position: with '100,200,300' and
    // '52:1;52:2;52:3', step 1 needs 200 damage and brings two of item 52.
    const rewards = splitText(settings?.[19], ';');
    // A missing flag finds nothing in `STATES`, so even a reached step then counts as not
    // claimable. The sort relies on the `CommonState` numbers rising from can over cannot to
    // already; steps of equal state keep their order. `rank` is set before sorting and still names
    // the step after its row has moved.
    return readNumbers(settings?.[18])
      .map((needDamage, rank) => ({
        rank,
        curDamage: hurt,
        needDamage,
        reward: createRewardItems(readGroups(rewards[rank], ',', ':')),
        state: (hurt >= needDamage ? STATES[award[rank]] : undefined) ?? CommonState.reward_cannot,
        type: CommonState.boss_reward_damage,
      }))
      .sort((a, b) => a.state - b.state);
  }
}
