import { noticeIconTypeKey } from '../../defs/enums/mail';
import { cmdID, prop_NoticeEntity } from '../../defs/models/noticeEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { CmdImpl } from '../model/CmdImpl';
import { Model } from '../model/Model';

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

/** The announcements of the server. */
export class NoticeEntity extends Model {
  private _noticeList: Notice[] = [];

  constructor() {
    super();
    this.registerServices([cmdID.getList, cmdID.getNewOne, cmdID.getTypeNotice]);
    this.registerNet([cmdID.getList, cmdID.getNewOne]);
  }

  getNotice(id: number): Notice | undefined {
    return this._noticeList.find((notice) => notice[field.id] === id);
  }

  getTpyeNotice(type: number): Notice[] {
    return this._noticeList.filter((notice) => notice[field.iconType] === type);
  }

  cmd_notice_getList(): void {
    this.send(cmdID.getList, 'h_notice_getList');
  }

  on_cmd_notice_getList(notices: Notice[] | undefined): void {
    if (Array.isArray(notices)) this._noticeList = notices;
  }

  cmd_notice_getNewOne(): void {
    this.send(cmdID.getNewOne, 'h_notice_getNewOne');
  }

  /** The newest notice is one for the login, whatever the server made it. */
  on_cmd_notice_getNewOne(notice: Notice | undefined): void {
    if (!notice) return;
    notice[field.iconType] = noticeIconTypeKey.logon;
    if (!this.getNotice(notice[field.id])) this._noticeList.unshift(notice);
  }

  cmd_notice_getTypeNotice(command: CmdImpl): void {
    const { type } = command.params as { type: number };
    this.setOne(prop_NoticeEntity.cp_typeNotice, this.getTpyeNotice(type));
  }
}
