/*
 * Visits the maid café: its earnings after an absence, its three ladders of levels, its unlocking
 * during play, and its look when everything is at the top. Levels are set directly on the player
 * before the café is opened.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { cafeOf } from '../../../server/features/cafe/cafe';
import { master, novice, type Stop, type Stops } from '../Stop';

const { lvl, advanceLvl, treasureLvl } = dsConsts.DemonLotusEntity;

/**
 * The usual way in from the main screen. The first stop spells it out instead, because the notice
 * of offline gains must be confirmed first.
 */
const toCafe = (stop: Stop): Stop => stop.tap('Promote', ['m_list_Grow', '女仆咖啡厅', 'ImgBg']);

/**
 * After 3600 seconds away the charge must read 27 and two more digits, so small differences in
 * time do not matter. The novice opens his bag before his level is set to 35, so that the café is
 * unlocked while the game is already running.
 */
export default {
  'it has earned after an hour away': master
    .see('Promote')
    .comeBack(3600)
    .until('OfflineGain')
    .tap('sure', 'Promote', ['m_list_Grow', '女仆咖啡厅', 'ImgBg'])
    .see(['m_txt_Charge', /^27\d\d\//])
    .photo('profit')
    .tap('GetExp')
    .gains(item.genuineQi)
    .tap('Business')
    .photo('guests')
    .tap('Trade')
    .spends(item.diamond, 10)
    .see('4/5', '1天'),
  'the three ladders': toCafe(master)
    .tap('店铺装修')
    .photo('luxury')
    .tap('m_btn_Decoration')
    .see(['m_txt_LuxuryLv', 'Lv35'])
    .tap('店铺宣传')
    .photo('reputation')
    .tap('Propaganda')
    .spends(item.lotus)
    .tap('女仆升级')
    .photo('maid')
    .tap('m_btn_Train')
    .spends(item.genuineQi),
  'it works when it is unlocked during play': toCafe(
    novice.tap('Bag').with((player) => (player.user[dsConsts.UserEntity.lvl] = 35)),
  )
    .see(['m_txt_LuxuryLv', 'Lv1'])
    .tap('女仆升级', 'm_btn_Train')
    .see('GainWay'),
  'at the top': toCafe(
    master.with((player) =>
      Object.assign(cafeOf(player), { [lvl]: 100, [advanceLvl]: 100, [treasureLvl]: 100 }),
    ),
  )
    .tap('店铺装修')
    .see('已达最高等级')
    .tap('店铺宣传')
    .see('已达最高等级')
    .tap('女仆升级')
    .see('已达最高等级')
    .photo('top'),
} satisfies Stops;
