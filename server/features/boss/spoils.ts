import { rowOf } from '../../../content/data';
import { languageTable } from '../../../content/texts';
import type { CopyType } from '../../../src/defs/enums/fights';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../../src/defs/tables/cells';
import type { Random } from '../../../src/platform/clock/random';
import { countsOf } from '../../players/goods';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import type { Action } from '../../services/Action';
import type { Call } from '../Feature';
import { postMail, postMore } from '../mail/mails';
import { shared } from '../shared';

const user = dsConsts.UserEntity;
const field = dsConsts.CopyLootRecordEntity;

export type Spoils = [item: number, count: number][];

/** Items of this colour or a better one are worth a record. */
const NOTEWORTHY = 4;
const RECORDS = 50;

/** The noteworthy drops of each server, the newest first. */
export const dropRecords = shared<ById<number | string>[]>('drops', () => []);

/** What some fights bring: the first item in each of them, the others by chance. */
export function drop(pairs: Pairs = [], chance: number, fights = 1, random: Random): Spoils {
  return pairs.flatMap(([id, count], place): Spoils => {
    let times = 0;
    for (let fight = 0; fight < fights; fight++) if (place === 0 || random.next() < chance) times++;
    return times > 0 ? [[id, count * times]] : [];
  });
}

/** Notes the best of what a player or a neighbour has won in the drop records of his server. */
export function recordDrop(
  action: Action,
  player: Player,
  copyType: CopyType,
  bossId: number,
  spoils: Pairs,
  at = action.now,
): void {
  const colourOf = (id: number): number => rowOf('t_item', id)?.color ?? 0;
  const [best] = spoils.map(([id]) => id).sort((a, b) => colourOf(b) - colourOf(a));
  if (colourOf(best) < NOTEWORTHY) return;
  const records = dropRecords.change(action, player.user[user.serverId]);
  records.unshift({
    [field.id]: Number(records[0]?.[field.id] ?? 0) + 1,
    [field.userId]: player.id,
    [field.userName]: player.user[user.nickName],
    [field.copyType]: copyType,
    [field.bossId]: bossId,
    [field.itemId]: best,
    [field.lootTime]: at,
  });
  records.splice(RECORDS);
}

interface Parcel {
  bossId: number;
  copyType: CopyType;
  /** What the reward is for. */
  title: string;
  spoils: Pairs;
  /** Names fights that follow one another; their rewards come together. */
  series?: string;
}

let texts: ReturnType<typeof languageTable> | undefined;

/** Rewards of bosses come by mail, so they reach a player wherever he is by then. */
export function mailSpoils(call: Call, { bossId, copyType, title, spoils, series }: Parcel): void {
  if (spoils.length === 0) return;
  const name = (texts ??= languageTable())[rowOf('t_monster', bossId)!.name!];
  const letter = {
    type: mailTypeKey.admin,
    fromName: '猎龙人',
    title: `${series ?? name}·${title}`,
    content: `这是你应得的那一份，我替你擦干净了。\n${name}倒下了。`,
    items: countsOf(spoils),
  };
  if (series) postMore(call, letter);
  else postMail(call, letter);
  recordDrop(call, call.player, copyType, bossId, spoils);
}
