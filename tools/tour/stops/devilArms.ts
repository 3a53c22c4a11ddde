/*
 * Plays the DevilArms page from the first upgrade to worn affixes, then opens a box whose affix
 * the player picks, and checks the lock that a novice meets. Two stops share one start, and FOOD
 * flows both ways in them: UpAll spends it, Resolve gives it back.
 */
import { master, novice, type Stops } from '../Stop';

const FOOD = 100_500;
const KERNEL = 695;
const AFFIX_BOX = 800_001;

/**
 * The food is granted before the page opens, so that UpAll finds it there.
 */
const arms = master.has([FOOD, 2000]).tap('Role', 'DevilArms');

/**
 * With 3/3 affixes ticked, one more tick has to be turned down by a message. Reset must lower the
 * combat value again, hence the -1.
 */
export default {
  'arms are deformed, fed and graded': arms
    .photo('arms')
    .see(['m_grp_StarAni', 'Animation'])
    .tap('UpAll')
    .spends(FOOD)
    .combat()
    .tap('UpGrade')
    .combat()
    .see('词缀：2/4')
    .tap(['m_list_Arms', 3])
    .wait(3)
    .photo('asleep')
    .tap('Deformed')
    .combat()
    .until('UpOne', 5)
    .tap('AddAffix', 'Use')
    .photo('slots')
    .tap('Use')
    .spends(KERNEL, 1)
    .see(['m_txt_Addnum', '+1']),
  'affixes are worn, taken off and broken': arms
    .tap('词缀编辑', ['m_list_Affix', '焚天', 'm_ckb_Box'])
    .see('3/3')
    .photo('editing')
    .tap(['m_list_Affix', '爆燃', 'm_ckb_Box'])
    .told('词缀栏已经满啦')
    .tap('Preview')
    .photo('sets')
    .tap('close', 'Sure')
    .combat()
    .wait(2)
    .see('词缀：3/3')
    .tap('词缀编辑', 'Reset')
    .combat(-1)
    .tap('词缀分解', 'GreenBox')
    .photo('breaking')
    .tap('Resolve')
    .gains(FOOD),
  'the arms strike in the field and show their affixes': master.until('FlyAffixes', 120),

  'a box holds the affix of his choice': novice
    .has([AFFIX_BOX, 1])
    .tap('Bag', '宝箱', ['m_list_Bag', 0])
    .photo()
    .tap(['m_list_Reward', 1, 'm_txt_Des3'], 'SelectReward')
    .gains(800_106, 1),
  'the arms are locked for a novice': novice.tap('Role', 'DevilArms').locked(/级/),
} satisfies Stops;
