/*
 * Signs, lights and changes star signs and wears souls in their trays, comparing what the screen
 * shows with the player's state on the server. Automatic lighting sends one request after another,
 * so several stops make a request fail and check that the button returns from stop to start. Each
 * chain prepares its player first and opens the page afterwards.
 */
import { soulId } from '../../../content/tables/starSoul';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cmdID } from '../../../src/defs/models/heartStuntEntity';
import { litOf, signsOf, traysOf } from '../../../server/features/starSign/signs';
import { master, type Stop, type Stops } from '../Stop';

/**
 * Takes a stop instead of starting from a fixed one, so that missing gold or stars already lit are
 * in place before the page opens.
 */
const toSigns = (stop: Stop): Stop => stop.tap('Promote', ['m_list_Grow', '星灵契约', 'ImgBg']);
const FIRST = ['m_list_Star', 0, 'Strength'];
/**
 * The index counts from 0 and matches the server's trays: filling slot 2 of the first sign shows
 * up in `traysOf(player)[0][2]`. Slot 8 is the one that asks for layer 8.
 */
const slot = (index: number) => ['m_grp_StarSoul', index];

/**
 * With a silent service the lighting still runs after 5 seconds and has given up after 10, so the
 * two checks enclose the time limit. The top is reached by setting 100 stars, ten for each of ten
 * layers, because lighting them by taps would take far too long.
 */
export default {
  'a sign is signed, and its first layer lit': toSigns(master)
    .photo('places')
    .tap(['m_list_Star', 2, 'Sign'], ['m_list_Select', 0, 'Sign'])
    .tap(['m_list_Star', 2, 'Strength'], 'Auto')
    .until('第二层', 60)
    .see('m_btn_Auto')
    // Ten stars cost 740, and every failure adds to that.
    .check((player, before) => before.count(item.genuineQi) - player.count(item.genuineQi) >= 740)
    .tap('Back', ['m_list_Star', 0, 'm_txt_Name'])
    .photo('change')
    .tap(['m_list_Change', 0, 'Change'], '确定')
    .spends(item.diamond, 5000)
    .check((player) => signsOf(player)[0] === 2000),

  'gold that was bought for a star is there when the player comes back': toSigns(master.lacks(item.gold))
    .tap(FIRST, 'Add', ['GainWay', '金币商店'], ['m_list_Exchange', 2, 'Buy'], 'Back', 'Add')
    .spends(item.genuineQi),

  'a refusal stops the lighting': toSigns(master)
    .tap(FIRST)
    .photo('lighting')
    .mishap(cmdID.upgradeStar, { refuse: 'noGas' })
    .tap('Auto')
    .refused('noGas')
    .wait(3)
    .see('m_btn_Auto')
    .tap('星灵属性')
    .see(/减少24%/)
    .photo('properties'),

  'a lost answer stops the lighting too': toSigns(master)
    .tap(FIRST)
    .mishap(cmdID.upgradeStar, 'silence')
    .tap('Auto')
    .wait(5)
    .see('m_btn_Stop')
    .wait(5)
    .see('m_btn_Auto')
    .mishap(cmdID.upgradeStar, 'cut')
    .tap('Auto')
    .wait(2)
    .see('m_btn_Auto')
    .wait(10)
    .tap('Auto')
    .wait(3)
    .spends(item.genuineQi),

  'souls are worn, changed and composed': toSigns(master)
    .tap(FIRST, '星盘')
    .photo('tray')
    .tap(slot(2))
    .wait(1)
    .tap(slot(2), ['m_list_StarSoul', 0, 'Choose'])
    .check((player) => traysOf(player)[0][2][0] === soulId(4, 4))
    .tap('Change')
    .photo('exchange')
    .tap('Unload')
    .gains(soulId(4, 4), 1)
    .tap('Compose')
    .photo('composing')
    .tap(['StarSoulCompose', 'm_btn_Compose'])
    .gains(soulId(1, 2), 1)
    .tap(['m_panel_StarSoul', '寂灭星魂'], ['StarSoulCompose', 'm_btn_Compose'])
    .gains(soulId(3, 2), 1),

  'a slot waits for its layer': toSigns(master)
    .tap(['m_list_Star', 1, 'Strength'], '星盘')
    .photo('locked slots')
    .tap(slot(8))
    .told(/第8层/),

  'at the top': toSigns(master.with((player) => (litOf(player)[1000] = 100)))
    .tap(FIRST)
    .see('本契约已升至最高层', '第十层')
    .photo('top'),
} satisfies Stops;
