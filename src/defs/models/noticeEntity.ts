// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  getList: 'cmd_notice_getList',
  getNewOne: 'cmd_notice_getNewOne',
  getTypeNotice: 'cmd_notice_getTypeNotice', // local
} as const;

export const prop_NoticeEntity = {
  id: 1,
  title: 2,
  content: 3,
  serverIdArr: 4,
  isOpen: 5,
  updateTime: 6,
  iconType: 7,
  noticeTime: 8,
  startTime: 9,
  endTime: 10,
  sort: 11,
  exData: 12,
  cp_typeNotice: 1000,
} as const;
