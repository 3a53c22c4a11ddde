import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { master, type Stops } from '../Stop';

const settings = master.tap('Head');

export default {
  'a new name and a new face': master
    .has([item.changeNameCard, 1])
    .tap('Head')
    .photo('settings')
    .tap('Name')
    .type(['NickSetting', 'm_txt_Name'], '暮色旅人')
    .photo('name')
    .tap('Sure')
    .spends(item.changeNameCard, 1)
    .see(['UserSetting', '暮色旅人'])
    .tap(['UserSetting', 'Icon'], ['m_list_Head', 2])
    .photo('face')
    .tap('Sure')
    .gone('AvatarSetting'),
  'what is typed stays after a lost link': settings
    .has([item.changeNameCard, 1])
    .tap('Name')
    .type(['NickSetting', 'm_txt_Name'], '暮色旅人')
    .mishap('*', 'cut')
    .wait(20)
    .see(['NickSetting', '暮色旅人']),
  privacy: settings.tap('Policy').see('Ardelune'),
  notices: master
    .tap('Home', ['CityTopMenu', 'notice'])
    .photo('board')
    .tap(['Notice', 'Notice'])
    .see('NoticeContent')
    .photo('notice'),
} satisfies Stops;
