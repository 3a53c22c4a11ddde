/*
 * Pays in the shop, cancels, and loses the link at two points of a payment. Whatever happens on
 * the way, the player must end with the score of one payment.
 */
import { dataUrl } from '../../../art/output/png';
import { emptyFrame } from '../../../art/toon/frame';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { novice, type Stops } from '../Stop';

const store = novice.tap('Diamond');
const paying = store.tap(['m_list_Recharge', '30元']).told(/30元/);

/** Looks like a code to scan: three eyes in the corners, and a pattern. */
function codeToScan(size = 25, cell = 20): string {
  const eyes = [
    [0, 0],
    [size - 7, 0],
    [0, size - 7],
  ];
  // Works in cells, not pixels. The distance from an eye's centre decides: up to 1 is the dark
  // core, 2 a light ring, 3 the dark edge, 4 the light margin. Outside the eyes a formula decides:
  // (10, 10) gives 1500 % 11 = 4, dark, and (9, 9) gives 1215 % 11 = 5, light.
  const isDark = (x: number, y: number): boolean => {
    const eye = eyes.find(([left, top]) => x >= left - 1 && x <= left + 7 && y >= top - 1 && y <= top + 7);
    if (!eye) return (x * x * 7 + y * y * 3 + x * y * 5) % 11 < 5;
    const away = Math.max(Math.abs(x - eye[0] - 3), Math.abs(y - eye[1] - 3));
    return away !== 2 && away !== 4;
  };
  const frame = emptyFrame(size * cell, size * cell);
  // Only the alpha of dark pixels is set, the fourth of four bytes. Light cells stay as
  // `emptyFrame` made them.
  for (let y = 0; y < frame.height; y++)
    for (let x = 0; x < frame.width; x++)
      if (isDark(Math.floor(x / cell), Math.floor(y / cell)))
        frame.pixels[(y * frame.width + x) * 4 + 3] = 255;
  return dataUrl(frame);
}

/**
 * Exactly 300 is expected after a cut, so the payment is neither lost nor credited twice.
 */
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
    .open('RechargeDlg', { url: codeToScan(), name: 'S1.银月守望者', userId: 1_280_036 })
    .see('S1.银月守望者', '1280036'),
} satisfies Stops;
