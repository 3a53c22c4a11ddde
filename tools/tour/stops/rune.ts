/*
 * Takes a master through the rune page, first without dust and then with 1000 of it to wear and
 * upgrade a rune, while a novice finds the page locked.
 */
import { master, novice, type Stops } from '../Stop';

const DUST = 610;

export default {
  'runes are worn and lead to the next stage': master
    .lacks(DUST)
    .tap('Role', 'Rune', 'm_rune3')
    .see('ItemDetail')
    .photo('tip')
    .tap('Comp')
    .see('0/74')
    .photo('what it takes')
    .tap('close', 'close')
    .has([DUST, 1000])
    .photo('runes')
    .tap('Wear')
    .spends(DUST)
    .combat()
    .tap('Upgrade')
    .until('25阶符文', 5)
    .photo('next stage'),
  'runes are locked for a novice': novice.tap('Role', 'Rune').locked(/级/),
} satisfies Stops;
