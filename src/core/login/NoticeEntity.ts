/*
 * Keeps the announcements in one list and lets screens ask for them by type. The two requests to
 * the server fill the list through `answers`. The question by type sends nothing: it filters what
 * is already there and publishes it as `cp_typeNotice`, so it gives an empty array until a notice
 * has arrived.
 */
import { noticeIconTypeKey } from '../../defs/enums/mail';
import { cmdID, prop_NoticeEntity } from '../../defs/models/noticeEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { type Feature, told } from '../model/Feature';
import { FeatureModel } from '../model/FeatureModel';

declare module '../model/Models' {
  interface Models {
    noticeEntity: NoticeEntity;
  }
}

const field = dsConsts.NoticeEntity;

export interface Notice {
  [field.id]: number;
  [field.content]: string;
  [field.iconType]: number;
}

const notices = {
  values: { cp_typeNotice: told<Notice[]>() },

  commands: {
    [cmdID.getList]: (model: NoticeEntity) => model.ask(cmdID.getList, 'h_notice_getList'),
    [cmdID.getNewOne]: (model: NoticeEntity) => model.ask(cmdID.getNewOne, 'h_notice_getNewOne'),
    [cmdID.getTypeNotice]: (model: NoticeEntity, { type }: { type: number }) =>
      model.tell('cp_typeNotice', model.getTpyeNotice(type)),
  },

  answers: {
    [cmdID.getList]: (model: NoticeEntity, list: Notice[] | undefined) => {
      // Anything but an array leaves the old list in place, so `noticeList` can be searched
      // without a null check.
      if (Array.isArray(list)) model.noticeList = list;
    },
    /** The newest notice is shown at the login, whatever type the server gave it. */
    [cmdID.getNewOne]: (model: NoticeEntity, notice: Notice | undefined) => {
      if (!notice) return;
      // Set before the notice is stored, so that `getTpyeNotice` finds it under the login type. If
      // the id is already listed, the stored notice keeps its own type and this one is dropped.
      notice[field.iconType] = noticeIconTypeKey.logon;
      if (!model.getNotice(notice[field.id])) model.noticeList.unshift(notice);
    },
  },
} satisfies Feature<'noticeEntity'>;

/** The server's announcements. */
export class NoticeEntity extends FeatureModel('noticeEntity', prop_NoticeEntity, { notices }) {
  noticeList: Notice[] = [];

  getNotice(id: number): Notice | undefined {
    return this.noticeList.find((notice) => notice[field.id] === id);
  }

  getTpyeNotice(type: number): Notice[] {
    return this.noticeList.filter((notice) => notice[field.iconType] === type);
  }
}
