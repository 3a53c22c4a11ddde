/*
 * Opens the page of growth for a master and for a novice, whose tap on a locked road must tell him
 * of 30 and keep FairyMain shut.
 */
import { LinkMainId } from '../../../src/defs/screens/links';
import { master, novice, type Stops } from '../Stop';

export default {
  'every road is open for the master': master.tap('Promote').see('魔法学院', '女仆咖啡厅').photo('hub'),
  'a locked road says what opens it': novice
    .tap('Promote')
    .photo('locked')
    .tap(['m_list_Grow', '守护精灵', 'ImgBg'])
    .told(/30/)
    .gone('FairyMain')
    .link(LinkMainId.LvlUpWay, 0)
    .see('经验试炼')
    .photo('ways to experience'),
} satisfies Stops;
