/*
 * Drives the invitation page and the home screen rewards through taps, with diamond gains as proof
 * of each claim. The refusal is set up before the page first opens, and its message has to vanish
 * before the page is opened again.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { master, novice, type Stops } from '../Stop';

/**
 * Keys for changing the player directly: one entry of the extra data is zeroed before the home
 * screen reward is claimed, and the level goes from 29 to 30 to bring up the shortcut offer.
 */
const { exData, lvl } = dsConsts.UserEntity;

export default {
  'a share brings a reward and a friend': master
    .mishap('cmd_user_getInviteInfo', { refuse: 'systemError' })
    .tap('Invite')
    .refused('systemError')
    .gone('m_txt_Time')
    .untilGone('出了点小差错')
    .tap('Back', 'Invite')
    .photo('nothing shared')
    .tap('Share')
    .see(/距离下次分享/, '当前累计邀请成功人数：1', /为你带来/)
    .tap(['m_list_Items', 0, 'Icon'], 'Get')
    .gains(item.diamond, 50)
    .wait(3)
    .photo('shared')
    .tap(['m_list_Five', 0, 'Icon'], 'Get')
    .gains(item.diamond, 50),

  'the home screen, and the shortcut after it': master
    .with(({ user }) => (user[exData][extra.CollectGame] = 0))
    .tap('Save')
    .photo('home screen')
    .tap('添加到桌面', 'Save', 'Cliam')
    .gains(item.diamond, 100)
    .gone('AddToHome', 'm_img_Save')
    .until('Shortcut', 20)
    .tap('Reward', 'sure')
    .gone('Shortcut'),

  'the shortcut offers itself once': novice
    .career({ level: 29, stage: 20 })
    .wait(1)
    .with(({ user }) => (user[lvl] = 30))
    .until('Shortcut', 20)
    .wait(3)
    .photo('shortcut')
    .tap('Reward', 'sure')
    .gone('Shortcut')
    .tap('Email', ['m_list_Mail', '收藏奖励'], 'Get')
    .gains(item.diamond, 100),
} satisfies Stops;
