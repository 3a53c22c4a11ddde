/*
 * Plays and sweeps the copies and reads the stories for teams. Two stops write progress into the
 * player's record instead of earning it.
 */
import { rowsOf } from '../../../content/data';
import { copiesOf } from '../../../server/players/story';
import { BossBattleType } from '../../../src/defs/enums/battle';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { master, type Stops } from '../Stop';

const { exData } = dsConsts.UserEntity;
const { copyStar } = dsConsts.CopyProgressEntity;
/**
 * The first cooperative boss in the order of the table. Marking him as beaten is enough to unlock
 * his whole story.
 */
const first = rowsOf('c_bossOther').find(({ type }) => type === BossBattleType.cooperate)!;

/**
 * Already stands on the challenges page. Stops that change the player's progress start from master
 * instead and tap Monster themselves, so that the page opens with the changed data.
 */
const copies = master.tap('Monster');

/**
 * The first stop has to win the copy before sweeping it, and waits until it is back in the field
 * before opening the page again.
 */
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

  'another sweep can be paid for at once': master
    .with((player) => {
      // Records three stars for copy 6501, so that the sweep is open without a fight. This
      // replaces the stars of the other copies of this type.
      copiesOf(player, copyTypeKey.vip7)[copyStar] = { 6501: 3 };
    })
    .tap('Monster', ['CopyEntrance', 'item1'], ['m_list_Normal', '精灵副本', 'Sweep'])
    .tap(['CopySweepReward', 'Again'])
    .spends(item.diamond, 60)
    .gains(item.plumage),

  'stories for teams': copies.tap('组队剧情').photo().tap('查看剧情').see('CooperateStory').wait(1).photo(),
  'whoever has beaten a boss reads his whole story': master
    .with(({ user }) => Object.assign(user[exData], { [extra.CooperateCopyData]: { [first.id]: [1, 0, 0] } }))
    .tap('Monster', '组队剧情', '查看剧情')
    .wait(1)
    .see('牌子背面')
    .gone('通关后解锁下一段剧情')
    .photo('whole story'),
} satisfies Stops;
