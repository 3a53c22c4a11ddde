import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { novice, type Stops } from '../Stop';

const store = novice.tap('Diamond');
const paying = store.tap(['m_list_Recharge', '30元']).told(/30元/);

export default {
  'a payment brings its diamonds, a cancelled one nothing': store
    .photo('store')
    .tap(['m_list_Recharge', '30元'])
    .photo('practice')
    .tap('yes')
    .wait(1)
    .gains(item.diamond, 330)
    .see(['m_txt_DiaNum', '430'], ['m_txt_DsNum', '300'])
    .wait(2)
    .tap(['m_list_Recharge', '68元'], 'cancel')
    .told('已取消支付')
    .gains(item.diamond, 0),
  'paid, but cut before the check': paying
    .mishap('cmd_recharge_checkPayResult', 'cut')
    .tap('yes')
    .wait(15)
    .check((player) => player.count(item.dScore) === 300),
  'checked, but cut before the credit': paying
    .wait(4)
    .mishap('cmd_recharge_reqUnfinishPay', 'cut')
    .tap('yes')
    .comeBack()
    .wait(5)
    .comeBack()
    .wait(5)
    .check((player) => player.count(item.dScore) === 300),
  'paying by a code': store
    .open('RechargeDlg', { url: 'ui_comm1/ico_diamond.png', name: 'S1.银月守望者', userId: 1_280_036 })
    .see('S1.银月守望者', '1280036'),
} satisfies Stops;
