/*
 * Supplies the arena's main page, the opponents on offer and the past fights. A value is either
 * worked out from the stored fields or asked from the server, and the matching answer later tells
 * it under the same name. `renew` is the common path for changed fields and is also used by the
 * fights and sweeps, so the page follows whichever answer came last.
 */
import { newDate, type Time } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import type { Feature, Later } from '../../core/model/Feature';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/arenaEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getSecondsBetween } from '../../rules/time/dates';
import { addSeconds } from '../../rules/time/serverDays';
import { confirmPaid } from '../confirm';
import { player } from '../player';
import type { ArenaEntity } from './ArenaEntity';
import type { FightRecord } from './duels';

const user = dsConsts.PKUserData;
/**
 * How many past fights are asked for, counted from index 0.
 */
const RECORDS = 20;
/**
 * Position of `lastResetTime` in the `Challenges` tuple; it must move along if the order there
 * changes.
 */
const LAST_RESET = 3;
/** Seconds after a challenge is regained until the page asks for its data again. */
const MARGIN = 3;

/**
 * A row of the opponents' list. Only `userData` describes the opponent; the other three fields are
 * the player's own counters and price, the same in every row.
 */
export interface Opponent {
  userData: {
    [user.name]: string;
    [user.iconId]: number;
    [user.combat]: number;
    [user.lvl]: number;
    [user.rank]: number;
    [user.magicLvl]?: number;
  };
  todayBuyTimes: number;
  cost: number;
  reNum: number;
}

const secondsUntil = (time: Time, more = 0): number => getSecondsBetween(newDate(), addSeconds(time, more));

/**
 * Builds the main page from the settings and the counters, which are brought up to date as they
 * are read. With an interval of 600 seconds and the last regain 100 seconds ago, `recoveryNumCD`
 * is 600 + 3 - 100 = 503. It is 0 when the challenges are full, as `refreshCD` is when there was
 * no reset yet.
 */
function overview(arena: ArenaEntity) {
  const { most, purchases, interval, resetSeconds } = arena.settings;
  const [reNum, since, , reset, todayBuyTimes] = arena.getReNumData();
  return {
    myRank: arena.getRank(),
    reNum,
    maxNum: most,
    recoveryNumCD: reNum >= most ? 0 : secondsUntil(since, interval + MARGIN),
    todayBuyTimes,
    canBuyTimes: purchases,
    refreshCD: reset ? secondsUntil(reset, resetSeconds) : 0,
    prestigeNum: player().getItemNum(item.prestige),
  };
}

/** Takes over what has changed, and shows it. */
export function renew(arena: ArenaEntity, fields: unknown): void {
  // Must come before `overview`, which reads the stored fields. With no fields nothing is merged,
  // yet the page is still told.
  arena.merge(fields);
  arena.tell('cp_arenaMain', overview(arena));
}

/** The player's place, his opponents and his past fights. */
export const ladder = {
  values: {
    // Needs no request once the record is loaded. Before that, the answer to `getInfo` tells the
    // page through `renew`.
    cp_arenaMain: (arena: ArenaEntity): Later<ReturnType<typeof overview>> =>
      arena.initOk ? overview(arena) : arena.ask(cmdID.getInfo, 'a_arena_getInfo'),
    cp_fightUserList: (arena: ArenaEntity): Later<Opponent[]> =>
      arena.ask(cmdID.getFightUserList, 'a_arena_getFightUserList'),
    cp_recordList: (arena: ArenaEntity): Later<FightRecord[]> =>
      arena.ask(cmdID.getRecordList, 'a_arena_getRecordList', { index: 0, count: RECORDS }),
  },

  commands: {
    // The first reset and one after `resetSeconds` go out without a question. If that span is 600
    // and the last reset was 200 seconds ago, the player is asked to pay `resetCost` first.
    [cmdID.resetFightRanks]: (arena: ArenaEntity): void => {
      const { resetSeconds, resetCost } = arena.settings;
      const last = arena.getReNumData()[LAST_RESET];
      const reset = (args?: object): void =>
        arena.buy(cmdID.resetFightRanks, 'a_arena_resetFightRanks', args);
      if (last && getSecondsBetween(newDate(last), newDate()) < resetSeconds)
        confirmPaid(
          arena,
          code.reGetMatch,
          () => [resetCost],
          () => reset({}),
        );
      else reset();
    },
  },

  answers: {
    /** Also comes by itself, when another fighter has taken the player's place. */
    [cmdID.getInfo]: (arena: ArenaEntity, record?: PlainRecord): void => {
      // Read before `renew` overwrites it. On the first load it is undefined, so merely learning
      // the place does not count as news; going from 12 to 15 does.
      const place = arena.getRank();
      renew(arena, record);
      if (place !== undefined && arena.getRank() !== place) arena.tellNews();
    },
    [cmdID.resetFightRanks]: (arena: ArenaEntity, record?: PlainRecord): void => {
      renew(arena, record);
      // The reset answer is not used as the list itself, so the opponents are asked for anew.
      arena.publish('cp_fightUserList');
    },
    // Joins each row with the player's counters, read once for the whole list. An answer without
    // rows gives an empty list.
    [cmdID.getFightUserList]: (arena: ArenaEntity, rows: readonly Opponent['userData'][] = []): void => {
      const [reNum, , , , todayBuyTimes] = arena.getReNumData();
      const { cost } = arena.settings;
      arena.tell(
        'cp_fightUserList',
        rows.map((userData) => ({ userData, todayBuyTimes, cost, reNum })),
      );
    },
    [cmdID.getRecordList]: (arena: ArenaEntity, records: FightRecord[] = []): void =>
      arena.tell('cp_recordList', records),
  },
} satisfies Feature<'arenaEntity'>;
