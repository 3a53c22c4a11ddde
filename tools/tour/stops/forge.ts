import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { master, novice, type Stops } from '../Stop';

const forge = master.tap('Make');

export default {
  'every page raises its slot': forge
    .tap('Strength')
    .spends(item.intensify)
    .photo('strength')
    .tap('升星')
    .tap('UpStar')
    .spends(item.starStone)
    .photo('stars')
    .tap('宝石', 'Upgrade')
    .see('11级红莲石')
    .photo('gems')
    .tap('附魔')
    .tap('Magic')
    .spends(item.gold)
    .photo('enchanting'),
  refining: forge.tap('Refine').tap('Refine').see('精炼等级：1'),
  'what is lacking says where it is found': novice
    .lacks(item.intensify)
    .tap('Make', 'Strength')
    .see('GainWay'),
  'enchanting is locked for a novice': novice.tap('Make', '附魔').locked(/级/),
} satisfies Stops;
