/*
 * Answers both requests for notices from a fixed list, whose first entry counts as the newest.
 */
import { noticeIconTypeKey as kind } from '../../../src/defs/enums/mail';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Feature } from '../Feature';

const notice = dsConsts.NoticeEntity;

const NOTICES = [
  [kind.logon, '欢迎来到余烬城！史莱姆又在城外集合了，请各位冒险者吃饱早饭再出发。'],
  [kind.activity, '女仆咖啡厅本周推出蜂蜜拿铁，打赢BOSS的冒险者可以多加一勺糖。'],
] as const;

/**
 * The ids follow the order from 1, so a notice put in front renumbers the others.
 */
const LIST = NOTICES.map(([iconType, content], i) => ({
  [notice.id]: i + 1,
  [notice.content]: content,
  [notice.iconType]: iconType,
}));

export const notices: Feature = {
  answers: {
    h_notice_getList: () => LIST,
    h_notice_getNewOne: () => LIST[0],
  },
};
