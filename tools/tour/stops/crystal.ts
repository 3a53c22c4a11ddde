import { master, type Stops } from '../Stop';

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
    .see('GainWay'),
  'a magic stone gives points to the chosen hero': master
    .open('MagicStone')
    .tap('Hero1', 'Use')
    .see(['m_txt_Use1', '已使用1颗']),
} satisfies Stops;
