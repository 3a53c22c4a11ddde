/*
 * Plays sixteen weeks of a player's life and checks, at two hours of each day, that the client's
 * own icon list fits into one row. A Playground provides the server side, and the test moves its
 * clock by hand. At every step the player's login data and activity list are fed into the client's
 * models, from which the client's view works out the icons. Each case names a career and the icons
 * that must be there throughout, and may bring a function that changes the player daily.
 */
import { expect, test } from 'vitest';
import { activityId } from '../../../content/activities/calendar';
import { buildData } from '../../../content/data';
import { Game } from '../../../src/core/app/Game';
import { setStandard } from '../../../src/core/base/serverClock';
import { usePlatform } from '../../../src/core/bridge/platform';
import { PracticeBridge } from '../../../src/core/bridge/PracticeBridge';
import { initModels, PLAYER_MODELS, WORLD_MODELS } from '../../../src/core/login/initModels';
import { cmdID } from '../../../src/defs/models/activityEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { setTableSource, useJson } from '../../../src/defs/tables/access';
import { showLists } from '../../../src/model/activity/showLists';
import { useGame } from '../../../src/model/testing/useGame';
import type { Career } from '../../players/careers';
import { MASTER, NOVICE } from '../../players/guests';
import type { Player } from '../../players/Player';
import { daysLater, hourOf, serverTime } from '../../services/serverDay';
import { Playground } from '../../testing/Playground';
import { loginData } from '../user/entering';
import { activities } from './activities';

const { UserEntity: user } = dsConsts;
/**
 * Eight icons pass, and a ninth fails the test.
 */
const IN_ROW = 8;
/** In the morning, and while the world boss has an icon as well as the events of the day. */
const HOURS = [10, 20.75];

/** Pays once, and grows through all levels in the weeks to come. */
function climb({ user: record }: Player, day: number): void {
  record[user.activity][activityId('firstRecharge')] = 1;
  // Day 0 gives level 30, and the last one, day 111, gives 30 + 177 = 207.
  record[user.lvl] = 30 + Math.floor(day * 1.6);
}

test.each<[string, Career, string[], typeof climb?]>([
  ['who has neither renamed himself nor kept the game', { ...NOVICE, level: 40 }, ['changeName', 'shortcut']],
  ['who has renamed himself as little at a higher level', { ...NOVICE, level: 120 }, ['changeName']],
  ['to whom everything is open', MASTER, ['mainAct']],
  ['who pays and grows, but keeps his name', { ...NOVICE, level: 30 }, ['changeName'], climb],
])('the icons above the field take one row for a player %s', (_who, career, always, live) => {
  const data = buildData();
  setTableSource({ loaded: (path) => data[path], remoteUrl: () => '', fetch: () => {} });
  useJson(true);
  const ground = new Playground(serverTime('2027-03-03T10:00'));
  const { game } = ground;
  const anna = ground.join(career);
  const client = useGame();
  usePlatform(new PracticeBridge());
  game.actFor(anna.player, (call) => activities.entered!(call));
  if (!career.isRich) anna.ask('a_activity_receive', { activityId: activityId('lvGift'), index: 0 });
  for (let day = 0; day < 112; day++) {
    live?.(anna.player, day);
    for (const hour of HOURS) {
      // The server's clock and the client's standard time move together, or the two sides would
      // judge the activities at different moments.
      ground.now = hourOf(ground.now, hour);
      setStandard(ground.now);
      game.actFor(anna.player, (call) => {
        activities.entered!(call);
        initModels([...PLAYER_MODELS, ...WORLD_MODELS], loginData(call, false));
      });
      client.push(cmdID.getList, anna.ask('a_activity_getList'));
      const time = Game.getEntity('timeEntity');
      time.enterDone = true;
      time.run();
      const icons = showLists.values
        .cp_main_topList(Game.getEntity('activityEntity'))
        .map(({ icon }) => icon);
      // This also keeps an empty or broken list from passing the check of the row below.
      expect(icons).toEqual(expect.arrayContaining(['limitAct', ...always]));
      // Day, hour and the whole list stand on both sides only so that a failure prints them. The
      // part beyond the row is what is tested.
      expect([day, hour, icons.slice(IN_ROW), icons]).toEqual([day, hour, [], icons]);
    }
    ground.now = daysLater(ground.now, 1);
  }
});
