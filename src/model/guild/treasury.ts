/*
 * Shows the prizes of the guild's treasure, checks a draw and hands over what it has brought. The
 * guild level decides whether the treasure is open and which pool is shown, while the price is
 * paid from the player's own points. The check runs before the request, and the answer handler
 * reads the points anew.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getTreasureLevel } from '../../rules/guild';
import { createRewardItems, type RewardItem, type Rewards } from '../../rules/item/rewards';
import { readNumbers } from '../../rules/text/parameters';
import { allows, type CheckResult, resultOf } from '../check';
import type { GuildEntity } from './GuildEntity';
import { contributionPoints } from './records';

/**
 * The cut is made on the numbers of the pool, before items are built from them.
 */
const SHOWN = 9;
/** The pools of the three levels follow this place. */
const BEFORE_POOLS = 5;

export interface Draw {
  /** The points that are left. */
  guildAct: number;
  rewards: RewardItem[];
}

/**
 * Place 2 holds the price of one draw, and the pools begin at place 6.
 */
const settings = () => getItemById(cfg_c_game, id_c_game.guildAct)!;

export class Treasury {
  checkTreasureExplore(this: GuildEntity, draws: number): CheckResult {
    // The opening level is in the guildSet row, not in the guildAct row that settings() gives
    // here.
    const level = getItemById(cfg_c_game, id_c_game.guildSet)![8]!;
    if (this.getLvl() < level) return resultOf([code.noGuildLevel, level]);
    // At a price of 10, five draws need 50 points: 50 are enough, 49 are not. Passing undefined
    // means that there is no objection.
    return resultOf(draws * settings()[2]! > contributionPoints() ? [code.ctrbUnenough] : undefined);
  }
}

/** A lottery that is paid with contribution. */
export const treasury = {
  values: {
    cp_guildTreasure: (guild: GuildEntity) => {
      const level = getTreasureLevel(guild.getLvl());
      // Level 0 has no pool. Going on would read place 5, which lies before the pools, so the
      // value stays undefined.
      if (level === 0) return undefined;
      // Level 1 reads place 6 and level 3 place 8.
      const rewards = createRewardItems(readNumbers(settings()[BEFORE_POOLS + level]).slice(0, SHOWN));
      return { rewards, donate: contributionPoints(), cost: settings()[2]! };
    },
  },
  commands: {
    [cmdID.lottery]: (guild: GuildEntity, { count }: { count: number }) => {
      if (allows(guild, guild.checkTreasureExplore(count)))
        guild.draw(cmdID.lottery, 'a_guild_lottery', { count });
    },
  },
  answers: {
    [cmdID.lottery]: (guild: GuildEntity, answer: PlainRecord = {}): Draw => {
      guild.publish('cp_guildTreasure');
      // The points are not taken from the answer but from the user's item count, as it stands when
      // the answer is handled.
      return {
        guildAct: contributionPoints(),
        rewards: createRewardItems(answer[dsConsts.ExGuildData.items] as Rewards),
      };
    },
  },
} satisfies Feature<'guildEntity'>;
