// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

export const cmdID = {
  flag: 'cmd_mail_flag', // push
  getList: 'cmd_mail_getList',
  setRead: 'cmd_mail_setRead',
  pickItems: 'cmd_mail_pickItems',
  pickAllItems: 'cmd_mail_pickAllItems',
} as const;

export const prop_MailEntity = {
  id: 1,
  userId: 2,
  type: 3,
  fromName: 4,
  title: 5,
  content: 6,
  replaceArgs: 7,
  items: 8,
  isPicked: 9,
  isRead: 10,
  delHours: 11,
  delTime: 12,
  expireTime: 13,
  addTime: 14,
  isDelete: 15,
  taskId: 16,
  cp_mailList: 1000,
  cp_mailInfo: 1001,
  cp_mailFlag: 1002,
} as const;
