/*
 * Plays the events that are open only during certain hours. Each entry takes its isOn check from
 * between, which joins a span of hours with a condition on the day, while its run follows a link
 * and taps through the screens. Events that are a single fight leave the waiting to fights; the
 * others keep their own pauses between taps.
 */
import { openTimes } from '../../server/features/time/openTimes';
import { isSunday } from '../../server/services/serverDay';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { LinkMainId as to } from '../../src/defs/screens/links';
import type { Errand, Errands } from './Errand';
import { MINUTE, SECOND } from './Traveller';

const time = dsConsts.OpenTimeData;
/** Once a sitting. */
const ONCE = 60;
const DOORS = 3;
const CASTS = 3;

type Day = 'any' | 'not the first' | 'Sunday' | 'not Sunday';

/** A span of today's hours. */
const between =
  (open: number, end: number, day: Day = 'any'): Errand['isOn'] =>
  (me) => {
    // Worked out at each call from the current time and the opening of the world, so the check
    // stays right when the day changes.
    const times = openTimes(me.now, me.visit.world.services.game.world.openedAt);
    const isRestDay = isSunday(me.now);
    const isFirst = me.player.user[dsConsts.UserEntity.loginDays] === 1;
    // All four answers are worked out and the wanted one is picked. On a Sunday, 'not Sunday'
    // gives false and 'any' still gives true.
    const isDay = { any: true, 'not the first': !isFirst, Sunday: isRestDay, 'not Sunday': !isRestDay }[day];
    // Both bounds are left out: at the very moment of opening or ending the event counts as
    // closed.
    return isDay && me.now > times[open] && me.now < times[end];
  };

/** What takes place at certain hours only. */
export const events: Errands = {
  goddess: {
    opening: 'nvshen',
    every: ONCE,
    isOn: between(time.godnessOpenTime, time.godnessEndTime, 'not Sunday'),
    async run(me) {
      await me.go(to.Girl);
      await me.wait(10 * MINUTE);
      // The first time she is explained.
      await me.visit.ask('tapIfOpen', ['MsgBox', 'sure']);
      await me.tap('Fight');
    },
  },
  maze: {
    opening: 'maze',
    every: ONCE,
    isOn: between(time.maze2OpenTime, time.maze2EndTime, 'not the first'),
    async run(me) {
      // The keys are counted before every door, because opening one may use them up. He stops
      // early as soon as fewer than 3 are left.
      for (let door = 0; door < DOORS && me.has(item.copperKey, 3); door++) {
        // go closes what is open on its way through the field, so the maze has to be entered again
        // for each door.
        await me.go(to.MazeMain);
        await me.tap(`Door${door}`, 'Open');
        await me.wait(5 * SECOND);
      }
    },
  },
  fishing: {
    opening: 'fishing',
    every: ONCE,
    async run(me) {
      await me.go(to.Fishing);
      await me.tap('Fishery1', 'Bait');
      // Each round ends a cast and starts the next, with pauses for the screen to follow.
      for (let cast = 0; cast < CASTS; cast++) {
        await me.wait(2 * SECOND);
        await me.tap('Finish');
        await me.wait(3 * SECOND);
        await me.tap('m_btn_Fish');
      }
    },
    isOn: between(time.fishOpenTime, time.fishEndTime, 'Sunday'),
  },
  guildWar: {
    opening: 'hanghuizhan',
    every: ONCE,
    isOn: between(time.guildBattleOpenTime, time.guildBattleEndTime),
    run: (me) => me.fights([to.GuildWarMain], 'GoBattle'),
  },
  worldBoss: {
    opening: 'worldboss',
    every: ONCE,
    isOn: between(time.worldBossOpenTime, time.worldBossEndTime, 'not the first'),
    run: (me) => me.fights([to.WorldBossMain], 'Battle'),
  },
  guildBoss: {
    opening: 'devilField5',
    every: ONCE,
    isOn: between(time.csGuildBossOpenTime, time.csGuildBossEndTime),
    run: (me) => me.fights([to.DevilField, 4], ['DevilField', 'Fight']),
  },
};
