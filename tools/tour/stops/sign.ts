/*
 * Claims one sign-in reward for free and a missed one for 20 diamonds after a confirmation. The
 * clock is set well into a month, so that there are missed days to make up for.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { master, type Stops } from '../Stop';

export default {
  'today is free, a missed day costs diamonds': master
    .at('2027-03-10T10:00')
    .tap('Home')
    .tap(['CityTopMenu', 'm_grp_Content', 1])
    .photo('unsigned')
    .tap(['m_list_Reward', 0])
    .gains(item.diamond, 20)
    .tap(['m_list_Reward', 1])
    .told(/补签/)
    .tap('yes')
    .spends(item.diamond, 20)
    .see(['m_list_Reward', 2, 'm_img_Supplement'])
    .wait(3)
    .photo('two days'),
} satisfies Stops;
