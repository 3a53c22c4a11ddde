import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { master, type Stops } from '../Stop';

const copies = master.tap('Monster');

export default {
  'a copy is won, then swept': copies
    .photo('challenges')
    .tap(['CopyEntrance', 'item1'])
    .photo('copies')
    .tap(['m_list_Normal', '精灵副本', 'Fight'])
    .wait(3)
    .photo('fight')
    .until('CopyWinOrFail')
    .wait(1)
    .photo('won')
    .until('m_txt_WinPro')
    .tap('Monster', ['CopyEntrance', 'item1'])
    .tap(['m_list_Normal', '精灵副本', 'Sweep'])
    .gains(item.plumage)
    .see('CopySweepReward')
    .wait(1)
    .photo('swept'),

  'stories for teams': copies.tap('组队剧情').photo().tap('查看剧情').see('CooperateStory').wait(1).photo(),
} satisfies Stops;
