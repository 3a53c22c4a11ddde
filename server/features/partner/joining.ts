import { spItemIdKey as item, itemGetTypeKey } from '../../../src/defs/enums/items';
import { userExDataKey } from '../../../src/defs/enums/player';
import { GameEventTypeKey } from '../../../src/defs/enums/server';
import { cmdID as heroes } from '../../../src/defs/models/heroManagerEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { PARTNER_ITEMS } from '../../../src/rules/partner';
import { rowsOf } from '../../../content/data';
import { STAR_SAND } from '../../../content/tables/partner';
import type { Call } from '../Feature';
import { newPartner } from '../../players/newPlayer';
import type { Player } from '../../players/Player';

const user = dsConsts.UserEntity;
const { evt, evData } = dsConsts.GameEvent;

/** What a partner brings who is in the team already. */
const SAND_FOR_TWIN = 100;

/** How far the player has come, by the way in which a partner is gained. Stages and activities give theirs. */
const PROGRESS: Readonly<Record<number, ((player: Player) => number) | undefined>> = {
  1: (player) => player.count(item.prestige),
  2: (player) => player.count(item.dScore),
  6: (player) => player.user[user.highPaTa],
  7: (player) => Number(player.user[user.exData][userExDataKey.labaTotalCount] ?? 0),
};

const ALL = rowsOf('t_hero');

/** `getType` tells the client where he came from, and so whether another screen shows him. */
export function welcome({ player, push }: Call, tempId: number, getType: number): void {
  const team = player.user[user.heroData];
  if (tempId in team) {
    player.give([[STAR_SAND, SAND_FOR_TWIN]]);
    return;
  }
  team[tempId] = newPartner();
  push(heroes.eventHeroSkin, { [evt]: GameEventTypeKey.addHeroSkin, [evData]: { getType, tempId } });
}

/** Partners who were given as items join the team. */
export function unpackPartners(call: Call, getType: number): void {
  const { player } = call;
  for (const { id } of ALL) {
    while (player.count(PARTNER_ITEMS + id) > 0) {
      player.pay([[PARTNER_ITEMS + id, 1]]);
      welcome(call, id, getType);
    }
  }
}

/** One at a time: each has a screen of his own. */
export function welcomeEarned(call: Call): void {
  const { player } = call;
  const earned = ALL.find(({ id, getType = 0, getTarget = 0 }) => {
    const progress = PROGRESS[getType];
    return progress && !(id in player.user[user.heroData]) && progress(player) >= Number(getTarget);
  });
  if (earned) welcome(call, earned.id, itemGetTypeKey.copy);
}
