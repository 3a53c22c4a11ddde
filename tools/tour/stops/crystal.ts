/*
 * Takes the crystal behind m_equip4 through composing, wearing and breaking, all paid for with one
 * item, and spends a magic stone on a chosen hero.
 */
import { master, novice, type Stops } from '../Stop';

/**
 * master's stock is cleared before 100 are granted, so one break uses up all of it and the second
 * Break has to open GainWay.
 */
const SHARD = 3;

export default {
  'a crystal is broken through': master
    .lacks(SHARD)
    .has([SHARD, 100])
    .tap('Role', 'm_equip4')
    .photo('crystal')
    .tap('Break')
    .photo('next')
    .tap(['EquipBreakComp', 'Break'])
    .spends(SHARD, 100)
    .combat()
    .tap(['EquipBreakComp', 'Break'])
    .see('GainWay')
    .tap('中立BOSS')
    .see(['m_tab_Boss', '中立BOSS'], 'BossWar'),

  'the first crystal is composed and worn': novice
    .career({ level: 40 })
    .has([SHARD, 25])
    .tap('Role', 'm_equip4')
    .tap('Comp')
    .see('ItemCompose', '25/25')
    .tap(['ItemCompose', 'Compose'])
    .spends(SHARD, 25)
    .tap(['ItemDetail', 'Wear'])
    .combat(),
  'a magic stone gives points to the chosen hero': master
    .tap('Promote', ['m_list_Grow', '魔法学院', 'ImgBg'], 'Add')
    .tap('Hero1', 'Use')
    .see(['m_txt_Use1', '已使用1颗']),
} satisfies Stops;
