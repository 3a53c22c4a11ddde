/*
 * Puts pieces from the bag on heroes, locks them, and turns them into other goods. Selling,
 * smelting and decomposing share exchange, which makes the common checks and removes the piece;
 * each hands it a function that names the worth of a template or refuses it. Changing equipment
 * goes through checkFit before putOn touches the hero.
 */
import { rowOf } from '../../../content/data';
import { smeltOf } from '../../../content/spoils';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { getEquipTypeByPart, isApparatusSpirit, isGeneralEquip } from '../../../src/defs/util/equipSlots';
import type { Feature } from '../Feature';
import { activateSuits } from '../spirit/suits';
import { heroOf } from '../../players/heroOf';
import { isLocked } from '../../players/goods';
import type { Goods, Player } from '../../players/Player';
import type { HeroRecord, Piece } from '../../players/records';
import { putOn } from '../../players/worn';
import { key, keys, whole } from '../../services/input';
import { type Reason, refuse } from '../../services/refuse';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

/**
 * Places in the record of a piece; its template stands at 0.
 */
const WORN = 3;
const LOCKED = 4;

/**
 * The piece returned is the bag's own entry, so setting its lock through the result changes the
 * player's state.
 */
function pieceOf({ user: player }: Player, sent: unknown): [id: number, piece: Piece] {
  const id = key(sent);
  return [id, player[user.equipBag][id] ?? refuse('noEquipInBag')];
}

/** Takes pieces away for what each of them is worth. */
function exchange(player: Player, sent: unknown, worn: Reason, worthOf: (template: number) => Goods): void {
  for (const one of keys(sent)) {
    const [id, piece] = pieceOf(player, one);
    if (piece[WORN]) refuse(worn);
    if (isLocked(piece)) refuse('equipLockNotSale');
    // Once removed, the piece is no longer found by pieceOf, so an id named twice cannot be paid
    // for twice.
    delete player.user[user.equipBag][id];
    player.give(worthOf(piece[0]));
  }
}

/** Refuses when the piece does not belong on this part of the hero. */
function checkFit(player: Player, wearer: HeroRecord, part: number, template: number): void {
  const item = rowOf('t_item', template)!;
  const row = rowOf('t_itemEquip', template);
  // A piece without a job, or without a row in t_itemEquip, passes for every hero.
  if (row?.job && row.job !== rowOf('t_hero', wearer[hero.tempId])?.job) refuse('equipNotPerson');
  if (player.user[user.lvl] < (item.level ?? 0)) refuse('NoLvlOpen');
  if (player.user[user.magicLvl] < (item.magicLvl ?? 0)) refuse('magicLvlUnenough');
  const type = row ? row.type : rowOf('t_itemEquipSpirit', template)?.type;
  // A row in t_itemEquip makes the piece general equipment; otherwise it is treated as a spirit. A
  // spirit also needs its part to be present in the hero's equipData already, even if nothing is
  // worn there.
  const isRightKind = row ? isGeneralEquip(part) : isApparatusSpirit(part) && part in wearer[hero.equipData];
  if (!isRightKind || type !== getEquipTypeByPart(part)) refuse('equipNotHere');
}

/** What becomes of the pieces that the player finds. */
export const pieces: Feature = {
  answers: {
    a_equip_changeEquip({ player }, { heroId, index, equipId }) {
      const wearer = heroOf(player, heroId);
      const part = whole(index);
      const [id, piece] = pieceOf(player, equipId);
      // Applies to a piece worn by any hero, so it has to come off before another can take it.
      if (piece[WORN]) refuse('haveEquip');
      checkFit(player, wearer, part, piece[0]);
      putOn(player, wearer, part, id);
      // Has to follow putOn, so that the suits are worked out from the hero as he is now.
      if (isApparatusSpirit(part)) activateSuits(player, wearer);
    },

    a_equip_updateEquipItemLockStatus({ player }, { equipId, isLocked: locked }) {
      pieceOf(player, equipId)[1][LOCKED] = Boolean(locked);
    },

    a_equip_sellEquipItems({ player }, { equipIdArr }) {
      exchange(player, equipIdArr, 'equipOnNotSale', (template) => {
        const row = rowOf('t_sellItem', template) ?? refuse('equipNotSale');
        // A sale may have a price of its own, which is charged here before exchange gives the
        // items.
        player.pay((row.sells ?? []) as Goods);
        return (row.items ?? []) as Goods;
      });
    },

    a_smelt_smelt({ player }, { equipArr }) {
      exchange(player, equipArr, 'equipOnNotResolve', (template) => {
        const row = rowOf('t_itemEquip', template);
        // Spirits have no row in t_itemEquip and are refused here;
        // a_equip_decompoundSpiritDemonEquip takes them instead.
        return row && !row.isUp && !row.isSacred ? smeltOf(template) : refuse('equipNotResolve');
      });
    },

    a_equip_decompoundSpiritDemonEquip({ player }, { equipIdArr }) {
      exchange(player, equipIdArr, 'equipOnNotResolve', (template) => {
        const row = rowOf('t_itemEquipSpirit', template) ?? refuse('equipNotResolve');
        return (row.items ?? []) as Goods;
      });
    },
  },
};
