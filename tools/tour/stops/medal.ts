/*
 * Tours the title and cup pages for a novice without titles, for a master, and for one with
 * everything at its maximum. State is set by `has` or `with` before the page that shows it is
 * visited, and the later checks read the player's record or compare it with the one before the
 * tap.
 */
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LinkMainId } from '../../../src/defs/screens/links';
import { master, novice, type Stop, type Stops } from '../Stop';

const { cup, lvl, medalData, medalTitle } = dsConsts.UserEntity;
const [FIRST, CHAMPION, FEATHER] = [11_516, 11_410, 52];

const toMedals = (stop: Stop): Stop => stop.tap('Promote', ['m_list_Grow', '收集称号', 'ImgBg']);
const TITLES = ['m_tab_Medal', '称号'];

/**
 * In the first stop the level is set to 10 directly, so `comeBack` has to follow before the letter
 * with the title is looked for. The cup check compares with `before`, so it holds whatever cup
 * level the master starts with.
 */
export default {
  'the first title comes by mail and is worn': toMedals(novice)
    .see('-暂无属性-')
    .photo('no cup')
    .tap(TITLES)
    .see('当前无称号')
    .with(({ user }) => (user[lvl] = 10))
    .comeBack()
    .link(LinkMainId.MailSystem)
    .tap(['m_list_Mail', '新的称号'], 'Get')
    .gains(FIRST, 1)
    .link(LinkMainId.ActiveSpecialMedal, 0)
    .photo('first title')
    .tap('m_btn_Active')
    .check(({ user }) => user[medalTitle] === FIRST)
    .wait(2)
    .photo('in the field'),

  'cup, capsules and titles': toMedals(master.has([CHAMPION, 1]))
    .photo('cup')
    .tap('Upgrade')
    .check((player, before) => player.user[cup] === before.user[cup] + 1)
    .tap('Capsule', ['m_list_Capsule', 0, 'Use'])
    .see('1/100')
    .photo('capsules')
    .tap('close', TITLES, ['m_list_Medal', 1, 'Active'])
    .see(/167:59/)
    .photo('titles')
    .tap('Change')
    .photo('change')
    .tap(['MedalChangeItem', 'Wear'])
    .check((player, before) => player.user[medalTitle] !== before.user[medalTitle])
    .tap(['m_list_Medal', 1, 'm_btn_Strength'])
    .photo('strengthening')
    .tap('m_btn_Strength')
    .spends(FEATHER)
    .tap('Back', '获取途径')
    .photo('ways'),

  'at the top': toMedals(
    master.with(({ user }) => {
      user[cup] = 16;
      // The record becomes [1_151_610, 0], the title's id times 100 plus 10, and its page must
      // then say 强化满级.
      user[medalData][FIRST] = [FIRST * 100 + 10, 0];
    }),
  )
    .gone('m_grp_Need')
    .see(['MedalCup', '已满级'])
    .photo('top cup')
    .link(LinkMainId.MedalMain, 3, FIRST)
    .see('强化满级')
    .photo('top title'),
} satisfies Stops;
