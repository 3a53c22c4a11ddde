/*
 * Changes name and face, and opens the policy and the notices. Three further stops leave a name
 * half entered and check that a lost link, a boss fight or hasty taps do not wipe it out.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { master, novice, type Stop, type Stops } from '../Stop';

const settings = master.tap('Head');
/**
 * Looks for the text inside the name dialog, so the same words elsewhere on the screen do not
 * count.
 */
const typed = ['NickSetting', '暮色旅人'];
/**
 * Leaves the dialog open with the name unconfirmed. The given stop decides what goes on behind it,
 * such as automatic fights or a boss about to be lost. The card is handed over first, before the
 * dialog opens.
 */
const typeName = (stop: Stop): Stop =>
  stop.has([item.changeNameCard, 1]).tap('Head', 'Name').type(['NickSetting', 'm_txt_Name'], '暮色旅人');

export default {
  'a new name and a new face': master
    .has([item.changeNameCard, 1])
    .tap('Head')
    .photo('settings')
    .tap('Name')
    .type(['NickSetting', 'm_txt_Name'], '暮色旅人')
    .photo('name')
    .hurry('Sure', 2)
    .spends(item.changeNameCard, 1)
    .see(['UserSetting', '暮色旅人'])
    .wait(1)
    .gone('UserPolicy')
    .tap(['UserSetting', 'Icon'], ['m_list_Head', 2])
    .photo('face')
    .tap('Sure')
    .gone('AvatarSetting'),
  'what is typed stays after a lost link': typeName(master).mishap('*', 'cut').wait(20).see(typed),
  'what is typed stays while the bosses of stages are fought': typeName(master.tap('AutoFight'))
    .until('NormalBattle')
    .wait(1)
    .see(typed)
    .untilGone('NormalBattle')
    .wait(1)
    .see(typed),
  'quick taps after a lost boss do not reach what was typed': typeName(
    novice.career({ stage: 10 }).until(['m_txt_WinPro', '第10关']).tap('TouchBoss'),
  )
    .until('FightRevive')
    .hurry(['FightRevive', 'm_btn_NormalOk'], 3)
    .wait(1)
    .see(typed),
  privacy: settings.tap('Policy').see('Ardelune'),
  notices: master
    .tap('Home', ['CityTopMenu', 'notice'])
    .photo('board')
    .tap(['Notice', 'Notice'])
    .see('NoticeContent')
    .photo('notice'),
} satisfies Stops;
