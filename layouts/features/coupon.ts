/*
 * Builds one dialog for redeeming a code: the field m_txt_Code above a button named Exchanges.
 */
import { btn, input } from '../kit/controls';
import { close, dialog, title } from '../kit/templates';

export const coupon = [
  dialog(
    'Coupon',
    { h: 300 },
    title('m_txt_Title', '请输入兑换码'),
    input('m_txt_Code', { w: 440, h: 64, sample: 'EMBER2026', props: { valign: 'middle', align: 'center' } }),
    btn('', '兑换', { name: 'Exchanges', x: 190, y: 190 }),
    close(),
  ),
];
