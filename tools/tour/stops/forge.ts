/*
 * Raises equipment slots on the pages of the forge and checks what these say when a level or an
 * item is lacking. A master pays for the upgrades; novices meet the limits.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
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
  'a gem names the level that it waits for, until the player has it': novice
    .career({ level: 27 })
    .tap('Make', '宝石')
    .see(['m_btn_Upgrade', '需等级达到28级'])
    .with(({ user }) => {
      // The level changes while the page stays open. Nothing is tapped before the next check, so
      // the button must switch from naming level 28 to 升级 by itself.
      user[dsConsts.UserEntity.lvl] = 28;
    })
    .see(['m_btn_Upgrade', '升级']),
  'so does the page of the stars': novice
    .career({ level: 13 })
    .tap('Make', '升星')
    .see(['m_btn_UpStar', '需等级达到14级'])
    .with(({ user }) => {
      // 13 is one below the level that the button names, so this single step is enough to free it.
      user[dsConsts.UserEntity.lvl] = 14;
    })
    .see(['m_btn_UpStar', '升星']),
  refining: forge.tap('Refine').tap('Refine').see('精炼等级：1'),
  'what is lacking says where it is found': novice
    .lacks(item.intensify)
    .tap('Make', 'Strength')
    .see('GainWay'),
  'enchanting is locked for a novice': novice.tap('Make', '附魔').locked(/级/),
} satisfies Stops;
