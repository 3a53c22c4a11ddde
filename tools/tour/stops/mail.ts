/*
 * Walks through collecting mail, one letter at a time or all at once, and expects 100 diamonds
 * each way. After a refused request, the same tap must still bring the full amount.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { master, type Stops } from '../Stop';

const mailbox = master.tap('Email');

export default {
  'a letter gives what it holds': mailbox
    .photo('list')
    .tap(['m_list_Mail', '欢迎来到余烬城'])
    .see('亲爱的冒险者')
    .photo('letter')
    .tap('Get')
    .gains(item.diamond, 100),
  'all at once': mailbox.tap('一键领取').gains(item.diamond, 100),
  'a refusal costs nothing': mailbox
    .mishap('*', { refuse: 'systemError' })
    .tap('一键领取')
    .refused('systemError')
    .tap('一键领取')
    .gains(item.diamond, 100),
} satisfies Stops;
