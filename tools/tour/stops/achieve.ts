/*
 * Claims points from a single achievement, then all that is offered, and looks at the rank after
 * an upgrade.
 */
import { master, type Stops } from '../Stop';

export default {
  'points are claimed and raise the rank': master
    .tap('Achieve')
    .photo('list')
    .tap(['m_list_Achievement', '成长之路', 'Get'])
    .changes('m_txt_Achievement')
    .tap('Receive')
    .wait(3)
    .photo('claimed')
    .tap('Upgrade')
    .see('AchieveSkill')
    .photo('rank'),
} satisfies Stops;
