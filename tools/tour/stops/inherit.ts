/*
 * Raises and composes a master's pieces with essence, takes a spare one apart for it, and turns a
 * novice away.
 */
import { master, novice, type Stops } from '../Stop';

const ESSENCE = 39;
/**
 * The master is given one, so that Decompose finds a piece to take apart, which returns 46
 * essence.
 */
const SPARE_BLADE = 611_002;

export default {
  'pieces are raised and composed': master
    .tap('Role', 'Inherit')
    .photo('parts')
    .tap(['m_list_Equip', 0, 'Upgrade'])
    .photo('step')
    .tap('Upgrade')
    .spends(ESSENCE)
    .combat()
    .see('传承等级已达最大')
    .tap('Back', ['m_list_Equip', 0, 'Compose'], 'Inherit')
    .spends(ESSENCE)
    .combat(),
  'a spare piece gives back its essence': master
    .has([SPARE_BLADE, 1])
    .tap('Role', 'Inherit', ['HeroMenu', 'Inherit'])
    .photo('bag')
    .tap(['InheritEquipBag', 'Decompose'])
    .gains(ESSENCE, 46),
  'a novice is told to wait': novice.tap('Role', 'Inherit').see('等级再高一些'),
} satisfies Stops;
