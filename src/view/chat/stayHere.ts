import { Game } from '../../core/app/Game';
import { getLang } from '../../defs/util/lang';
import { ChatSysItem } from './ChatSysItem';
import { ChatUserItem } from './ChatUserItem';

const TEAM_WAITS = 4038;

const stay = (): void => Game.instance.msgBox(getLang(TEAM_WAITS));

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
