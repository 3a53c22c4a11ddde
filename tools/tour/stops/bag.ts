import { novice, type Stops } from '../Stop';

const POTION = 31;
const CRYSTAL = 40101;
const SHARD = 3;
const CHEST = 1501;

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
