/*
 * Types one code, with a leading space, and exchanges it twice: the first try brings a letter
 * holding 200 diamonds, the second is refused.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { master, type Stops } from '../Stop';

export default {
  'a code brings a letter, once': master
    .link(to.Coupon)
    .type('m_txt_Code', ' ember2026')
    .photo('code')
    .tap('Exchanges')
    .told(/邮箱/)
    .tap('Exchanges')
    .refused('cdKeyRedeemed')
    .tap('close', 'Email', ['m_list_Mail', '兑换码奖励'], 'Get')
    .gains(item.diamond, 200),
} satisfies Stops;
