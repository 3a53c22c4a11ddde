/*
 * Puts on, smelts and sells equipment, and checks that a bag with too many pieces opens BagFull
 * instead of the mail. Smelting and selling share a player who was given plain swords.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { pieceId } from '../../../content/tables/equip';
import type { Player } from '../../../server/players/Player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { master, novice, type Stops } from '../Stop';

/**
 * The two swords differ in the first argument alone, 1 against 5; the second is the better piece
 * that a novice is offered.
 */
const PLAIN_SWORD = pieceId(1, 1, 0, 1);
const FINE_SWORD = pieceId(5, 1, 0, 1);
/**
 * Counts pieces by the keys of the bag. Selling must lower the count by at least 12, so 15 before
 * allows 3 or fewer after; other pieces may go along with the swords.
 */
const pieces = ({ user }: Player): number => Object.keys(user[dsConsts.UserEntity.equipBag]).length;
const collector = master.has([PLAIN_SWORD, 12]).tap('Bag');

export default {
  'a better piece is put on': novice
    .has([FINE_SWORD, 1])
    .tap('Role', 'm_equip0')
    .photo()
    .tap('Choose')
    .see('CombatTip'),
  smelting: collector
    .photo('bag')
    .tap('Smelt')
    .photo('furnace')
    .tap('Melting')
    .gains(item.intensify)
    .wait(2)
    .tap('m_item_Equip8')
    .see('SmeltChooseItem')
    .photo('choice')
    .tap(['SmeltChoose', 'close'], 'Batch')
    .photo('by colour')
    .tap('m_btn_Smelt1')
    .gains(item.intensify),
  selling: collector
    .tap('Sale', 'm_ckb_Choose1')
    .photo()
    .tap('批量出售')
    .told('确定把')
    .tap('yes')
    .check((player, before) => pieces(player) <= pieces(before) - 12),
  'a full bag keeps the mail shut': master.has([PLAIN_SWORD, 400]).tap('Email').see('BagFull'),
} satisfies Stops;
