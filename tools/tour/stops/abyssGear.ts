/*
 * Takes a prepared player to the abyss screen and branches from there into making pieces, feeding
 * a badge and breaking up a spare piece.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { master, type Stops } from '../Stop';

const MOON_SHARD = 963;
/**
 * Given only in the last stop, which needs a piece to decompose.
 */
const SPARE_SWORD = 717_002;

/**
 * The shared start of all three stops. Feeding the badge is expected to take 23 shards, so 30 are
 * enough.
 */
const abyss = master.has([MOON_SHARD, 30]).tap('Role', 'Abyss');

export default {
  'pieces are made, raised and resonate': abyss
    .photo('piece')
    .tap('NorPromote')
    .spends(item.abyssDimensity)
    .combat()
    .tap('m_equip17')
    .photo('not made')
    .tap('Compose')
    .combat()
    .tap('AbyssResonate')
    .combat()
    .until('AbyssEquipResonate', 5)
    .tap('Preview')
    .photo('resonance'),
  'the badge is fed': abyss
    .tap('m_equiphz')
    .photo('badge')
    .tap('OneKey')
    .spends(MOON_SHARD, 23)
    .combat()
    .tap('SeniorInfo')
    .photo('properties')
    .tap('close', 'm_equipfd', 'SenPromote')
    .see('GainWay'),
  'a spare piece gives back its stones': abyss
    .has([SPARE_SWORD, 1])
    .tap('AbyssBag')
    .photo('bag')
    .tap('Decompose')
    .gains(item.abyssDimensity, 38)
    .see('空空如也'),
} satisfies Stops;
