import type { TextInput } from '../../platform/controls/TextInput';
import type { Answer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { ChatChannelType } from '../../defs/enums/chat';
import { cmdID } from '../../defs/models/chatEntity';
import { tranStrigToUBB } from '../../defs/util/texts';

/** What a player writes. Refused words stay in the field, and so does what he has typed since. */
export class Draft {
  private sent = '';

  constructor(private readonly field: TextInput) {}

  send(channelType: ChatChannelType): void {
    this.sent = this.field.text;
    exeCmd(cmdID.sendData, { content: tranStrigToUBB(this.sent.trim()), channelType }, this);
  }

  on_cmd_chat_Send({ errorId }: Answer): void {
    if (this.field.destroyed) return;
    if (errorId === undefined && this.field.text === this.sent) this.field.text = '';
  }
}
