import { Game } from '../../core/app/Game';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import { ChatSysItem } from './ChatSysItem';
import { ChatUserItem } from './ChatUserItem';

const stay = (): void => Game.instance.msgBox(getLang(Lang.teamWaits));

/* In a room where a team gathers, the chat leads nowhere. */

export class ChatUserItemNoJump extends ChatUserItem {
  protected override join(): void {
    stay();
  }
}

export class ChatSysItemNoJump extends ChatSysItem {
  protected override go(): void {
    stay();
  }
}
