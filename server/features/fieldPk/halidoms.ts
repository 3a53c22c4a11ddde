import { rowOf, rowsOf } from '../../../content/data';
import { treasureRecordTypeKey } from '../../../src/defs/enums/bosses';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { cmdID } from '../../../src/defs/models/pkOutEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { giveFinds } from '../../players/finds';
import { asGoods, countsOf } from '../../players/goods';
import { isNeighbour } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { idAbove } from '../../saves/idAbove';
import { key } from '../../services/input';
import { refuse } from '../../services/refuse';
import { isWaiting } from '../../services/serverDay';
import { type Call, type Feature, keepsake } from '../Feature';
import { postMail } from '../mail/mails';
import { cardOf, inFields } from '../rank/cards';
import { shared } from '../shared';

const user = dsConsts.UserEntity;
const NEWS = 20;
const Status = { free: 0, guarded: 1 };

interface Halidom {
  id: number;
  itemId: number;
  /** When its guard began. */
  openTime: number;
}

const hoardOf = keepsake<{ held: Halidom[]; lastId: number }>('halidoms', () => ({ held: [], lastId: 0 }));
/** What has happened to halidoms on each server, the newest first. */
const chronicles = shared('halidomNews', () => ({ entries: [] as object[] }));

const isGuarded = ({ itemId, openTime }: Halidom, now: number): boolean =>
  isWaiting(openTime, rowOf('t_treasure', itemId)!.guardTime! * 1000, now);

/** A halidom that can still be taken from a player. */
export const guardedBy = (player: Player, now: number, itemId?: number): Halidom | undefined =>
  hoardOf(player).held.find(
    (halidom) => isGuarded(halidom, now) && (itemId ?? halidom.itemId) === halidom.itemId,
  );

function add(player: Player, itemId: number, openTime: number): void {
  const hoard = hoardOf(player);
  hoard.lastId = idAbove(
    hoard.lastId,
    hoard.held.map(({ id }) => id),
  );
  hoard.held.push({ id: hoard.lastId, itemId, openTime });
}

function remove(player: Player, gone: readonly Halidom[]): void {
  const hoard = hoardOf(player);
  hoard.held = hoard.held.filter((halidom) => !gone.includes(halidom));
}

function announce(call: Call, recordType: number, treasureId: number, items: ById<number> = {}): void {
  const { player, now } = call;
  const card = cardOf(call, player);
  const entry = inFields(dsConsts.TreasureRecordEntity, {
    ...card,
    userName: card.name,
    recordType,
    treasureId,
    items,
    recordDate: now,
  });
  const chronicle = chronicles.change(call, player.user[user.serverId]);
  chronicle.entries = [entry, ...chronicle.entries].slice(0, NEWS);
}

/** The caller finds a halidom of any kind, and has to guard it from now on. */
export function findHalidom(call: Call): void {
  const { id } = call.random.pick(rowsOf('t_treasure'))!;
  add(call.player, id, call.now);
  announce(call, treasureRecordTypeKey.getTreasure, id);
  call.push(cmdID.HalidomChange);
}

/** The caller takes a halidom from whom he has beaten. False when that one has it safe by now. */
export function takeHalidom(call: Call, enemy: Player, itemId: number): boolean {
  const { player, now } = call;
  if (!isNeighbour(enemy)) {
    const robbed = call.callOf(enemy);
    const halidom = guardedBy(enemy, now, itemId);
    if (!halidom) return false;
    remove(enemy, [halidom]);
    postMail(robbed, { type: mailTypeKey.treasureMove, args: [player.user[user.nickName]] });
    robbed.push(cmdID.HalidomChange);
  }
  // A neighbour carries it about until somebody takes it back.
  if (!isNeighbour(player)) add(player, itemId, now);
  announce(call, treasureRecordTypeKey.pkTreasure, itemId);
  call.push(cmdID.HalidomChange);
  return true;
}

/** Halidoms are dropped by the world boss or won in field PK, guarded for a while, and then made into boxes. */
export const halidoms: Feature = {
  career(player, { isRich }) {
    if (isRich) for (const { id } of rowsOf('t_treasure')) add(player, id, 0);
  },

  answers: {
    a_treasure_getExPkOutInfo: ({ player, now }) => ({
      [dsConsts.ExPkOutInfo.treasureInfo]: hoardOf(player).held.map((halidom) =>
        inFields(dsConsts.TreasureInfo, {
          ...halidom,
          status: isGuarded(halidom, now) ? Status.guarded : Status.free,
        }),
      ),
    }),

    /** Unlocked halidoms of any kind count; those of the box's own kind go first. */
    a_treasure_compose(call, args) {
      const { player, now } = call;
      const [itemId, boxId] = [key(args.itemId), key(args.boxId)];
      const [need] =
        rowOf('t_treasure', itemId)?.items?.find(([, box]) => box === boxId) ?? refuse('paramsError');
      const free = hoardOf(player).held.filter((halidom) => !isGuarded(halidom, now));
      if (free.length < need) refuse('treasureUnenough');
      remove(
        player,
        free.sort((a, b) => Number(b.itemId === itemId) - Number(a.itemId === itemId)).slice(0, need),
      );
      const contents = asGoods(rowOf('t_itemLogic', boxId)!.create);
      giveFinds(player, contents, now);
      announce(call, treasureRecordTypeKey.compose, itemId, countsOf(contents));
      return {};
    },

    a_pkOut_getTreasurePkRecordList: ({ game, player }) =>
      chronicles.find(game, player.user[user.serverId])?.entries ?? [],
  },
};
