/*
 * Fits, removes and decomposes spirits, then searches the treasury for more. Both stops begin on
 * the same page with two helmet spirits in stock.
 */
import { spiritId } from '../../../content/tables/spirit';
import { equipTypeKey } from '../../../src/defs/enums/equipment';
import { master, type Stops } from '../Stop';

/**
 * Decomposing a spirit yields 1 and ten searches cost 100. Once the stock is emptied, a further
 * search must open the page of sources instead.
 */
const CORE = 696;

const spirits = master
  .has([spiritId(0, equipTypeKey.helmet, 5), 1], [spiritId(1, equipTypeKey.helmet, 2), 1])
  .tap('Make', '器灵');

export default {
  'a slot is unlocked, filled and emptied': spirits
    .photo('worn')
    .tap('Preview')
    .photo('suits')
    .tap('sure', 'm_equip21')
    .photo('locked')
    .tap('Unlock', 'AddSpirit', ['m_grp_ChooseEquip', 'Choose'])
    .combat()
    .tap('AddSpirit')
    .photo('offers')
    .tap('Remove')
    .combat(-1)
    .tap('Decompose')
    .photo('spare')
    .tap('m_btn_Decompose2')
    .gains(CORE, 1),
  'the treasury is searched': spirits
    .tap('Treasure')
    .photo('treasury')
    .tap('Explore10')
    .spends(CORE, 100)
    .wait(2)
    .photo('finds')
    .lacks(CORE)
    .tap(['SpiritExploreResult', 'Explore1'])
    .see('GainWay'),
} satisfies Stops;
