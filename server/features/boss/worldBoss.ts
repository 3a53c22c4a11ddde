/*
 * Keeps the damage a player deals to the world boss in a day and pays rewards for the tiers it
 * reaches. addDamageOfDay and the award route share one record, which damageOfDay replaces when
 * the day has changed. The newDay hook mails what was left unclaimed; it has to run before the
 * first damageOfDay call of the new day, or the old record is gone. The last ranks are kept apart
 * from this, in shared data.
 */
import { parameters, rowOf } from '../../../content/data';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import type { GuildRankRow, RankRow } from '../../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { readNumbers } from '../../../src/rules/text/parameters';
import { bringBack } from '../../players/bringBack';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { isSameDay } from '../../services/serverDay';
import type { Call, Feature } from '../Feature';
import { letterWith, postMail } from '../mail/mails';
import { shared } from '../shared';
import { settings } from './entries';

const { exData } = dsConsts.UserEntity;
const { resultData } = dsConsts.WorldBossRecordEntity;

export const WORLD_BOSS = rowOf('c_bossCSWorld', parameters[id_c_game.newBossCfg]![3]!)!;

/**
 * Turns an hour and a minute into seconds since midnight: 20 and 30 give 73800.
 */
const secondOfDay = ([hour, minute]: readonly unknown[] = []): number =>
  (Number(hour) * 60 + Number(minute)) * 60;
export const WORLD_BOSS_SECONDS = secondOfDay(WORLD_BOSS.endTime) - secondOfDay(WORLD_BOSS.startTime);

/** The ranks of the last evening on which somebody fought, by boss. */
export const lastResults = shared('worldBoss', () => ({
  ulist: [] as RankRow[],
  glist: [] as GuildRankRow[],
}));

const THRESHOLDS = readNumbers(settings[18]);
/**
 * Semicolons part the tiers, commas the items and colons an item from its count: "5:2,6:1;7:3" has
 * two tiers, the second being three of item 7. A tier shares its index with THRESHOLDS.
 */
const AWARDS = settings[19]!
  .split(';')
  .map((tier) => tier.split(',').map((pair) => pair.split(':').map(Number) as [item: number, count: number]));

interface DamageOfDay {
  /**
   * When the record was begun; it tells which day the damage belongs to.
   */
  t: number;
  hurt: number;
  /** 1 for each tier that is claimed. */
  award: number[];
}

/**
 * Callers change the returned record in place, which is how damage and claims are kept.
 */
function damageOfDay({ player, now }: Call): DamageOfDay {
  const kept = player.user[exData][extra.wbHurtAward] as DamageOfDay | undefined;
  if (kept && isSameDay(kept.t, now)) return kept;
  return (player.user[exData][extra.wbHurtAward] = { t: now, hurt: 0, award: THRESHOLDS.map(() => 0) });
}

export function addDamageOfDay(call: Call, hurt: number): void {
  damageOfDay(call).hurt += hurt;
}

/** What was earned on an earlier day and not claimed comes by mail, once. */
function sendUnclaimed(call: Call): void {
  const kept = call.player.user[exData][extra.wbHurtAward] as DamageOfDay | undefined;
  if (!kept || kept.t > call.now || isSameDay(kept.t, call.now)) return;
  // With thresholds 100, 500 and 1000, a hurt of 600 and the first tier claimed, only the second
  // is sent.
  const goods = AWARDS.flatMap((award, tier) =>
    kept.hurt >= THRESHOLDS[tier] && !kept.award[tier] ? award : [],
  );
  // Marks every tier, reached or not, so a second run over the same old record finds nothing to
  // send.
  kept.award = THRESHOLDS.map(() => 1);
  if (goods.length > 0) postMail(call, letterWith([{ type: mailTypeKey.hurtAward, goods }]));
}

/** What players ask about the world boss outside his fight. */
export const worldBoss: Feature = {
  newDay: sendUnclaimed,

  clockBack: ({ player, now }) => bringBack(player.user[exData][extra.wbHurtAward] as object, now, 't'),

  answers: {
    a_boss_getWBResult: ({ game }) => ({
      [resultData]: lastResults.find(game, WORLD_BOSS.id) ?? { ulist: [], glist: [] },
    }),

    a_boss_getWBHurtAward(call, { idx }) {
      const tier = whole(idx, 0, THRESHOLDS.length - 1);
      const { hurt, award } = damageOfDay(call);
      if (hurt < THRESHOLDS[tier]) refuse('noReceivedReward');
      if (award[tier]) refuse('hasReceivedReward');
      award[tier] = 1;
      call.player.give(AWARDS[tier]);
    },
  },
};
