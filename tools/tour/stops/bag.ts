/*
 * Uses items from the bag and crafts one from the hero's page, each stop starting from a novice
 * who is given just what it needs. The checks compare what was spent and gained.
 */
import { novice, type Stops } from '../Stop';

const POTION = 31;
const CRYSTAL = 40101;
const SHARD = 3;
const CHEST = 1501;
const RARE_EGG = 1980;
const PET = 2005000;

/**
 * Two stops depend on timing. Eight hurried taps over a slow network may use only one of five
 * eggs, and an egg must be spent while the potion's answer is still held back by the 4000 delay.
 */
export default {
  'a potion is drunk': novice
    .has([POTION, 3])
    .tap('Bag', '物品')
    .photo('items')
    .tap(['m_list_Bag', '小瓶经验'])
    .photo('potion')
    .tap('UseItem')
    .spends(POTION)
    .see('GetRewardsInfo', '经验')
    .wait(1)
    .photo('experience'),
  'a chest to choose from': novice
    .has([CHEST, 1])
    .tap('Bag', '宝箱', ['m_list_Bag', 0])
    .photo()
    .tap('青叶法杖', 'SelectReward')
    .spends(CHEST, 1),
  'each choice takes one box, however fast the taps': novice
    .has([RARE_EGG, 5])
    .tap('Bag', '宝箱')
    .tap(['m_list_Bag', 0], ['m_list_Reward', 1])
    .network('slow')
    .hurry('SelectReward', 8)
    .wait(3)
    .spends(RARE_EGG, 1)
    .gains(PET, 1),
  'a choice does not wait for another item': novice
    .has([RARE_EGG, 1], [POTION, 1])
    .tap('Bag', '物品', ['m_list_Bag', '小瓶经验'])
    .mishap('cmd_bag_itemUse', { delay: 4000 })
    .tap('UseItem', 'close', '宝箱', ['m_list_Bag', 0], 'SelectReward')
    .wait(1)
    .spends(RARE_EGG, 1),
  'a crystal is made': novice
    .has([SHARD, 25])
    .tap('Role', 'm_equip4')
    .photo('lacking')
    .tap('Comp')
    .see('ItemCompose')
    .photo('making')
    .tap(['ItemCompose', '合成'])
    .gains(CRYSTAL, 1),
} satisfies Stops;
