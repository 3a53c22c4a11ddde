/*
 * Shows the exchange of letters between the player and the customer service, and sends new ones
 * through a Draft. Opening it requests the list of letters; each time the list comes, all rows are
 * built anew and the panel is scrolled to the end a little later. The delayed scroll belongs to
 * the dialog, which is why closing it clears the timers.
 */
import { clock } from '../../platform/clock/Clock';
import { Label } from '../../platform/controls/Label';
import { VBox } from '../../platform/controls/VBox';
import { readEntities } from '../../platform/text/markup';
import { getEntityInfo } from '../../core/model/commands';
import { chatChannelTypeKey } from '../../defs/enums/chat';
import * as Lang from '../../defs/lang';
import { prop_ChatEntity } from '../../defs/models/chatEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { player } from '../../model/player';
import type { ChatRecord } from '../../model/chat/messages';
import { BugChatUI } from '../../ui/zel';
import { Draft } from './Draft';

const field = dsConsts.ChatData;

/**
 * Shared by all letters; its width is also the upper bound for a whole block.
 */
const TEXT = { fontSize: 22, leading: 6, width: 500, wordWrap: true };
const COLOURS = { service: ['#ff9a8a', '#ffe9b8'], player: ['#cccccc', '#eeeeee'] } as const;
/**
 * Wait before scrolling, so that the new rows have been laid out and the height of the group is
 * right.
 */
const SETTLED_AFTER = 100;

function rowOf(record: ChatRecord, width: number): VBox {
  // The flag decides three things: the colours, the side, and the sender's name, which for the
  // service comes from the language texts and not from the record.
  const isService = Boolean(record[field.isKefu]);
  const [nameColour, textColour] = isService ? COLOURS.service : COLOURS.player;
  const name = new Label(isService ? getLang(Lang.customerService) : record[field.userName]);
  // Entities in the content are turned back into characters, because a plain Label would show them
  // as written.
  const text = new Label(readEntities(record[field.content] ?? ''));
  Object.assign(name, { bold: true, fontSize: 22, color: nameColour });
  Object.assign(text, TEXT, { color: textColour });
  // One block under its sender, at whichever side it stands.
  name.width = text.width = Math.min(TEXT.width, Math.ceil(Math.max(name.textWidth, text.textWidth)));
  // The row takes the full width of the list; otherwise there would be no room in which to align
  // the service to the right. Fonts and widths are settled above: a name of 80.2 and a text of
  // 312.4 make both labels 313 wide.
  const row = Object.assign(new VBox(), { space: 5, width, align: isService ? 'right' : 'left' } as const);
  row.add(name);
  row.add(text);
  return row;
}

/** Letters to the customer service, and its answers. */
export class BugChat extends BugChatUI {
  static url = screens.BugChat.url;
  static info = screens.BugChat.info;

  private readonly draft = new Draft(this.m_txt_Input);

  override onAwake(): void {
    this.m_txt_Input.prompt = getLang(Lang.askService);
    this.m_txt_Id.text = player().getId();
    this.watch('chatEntity', prop_ChatEntity);
    getEntityInfo('chatEntity', 'cp_kefuMsgList');
  }

  override onDestroy(): void {
    // Without this a scroll still waiting could run on controls that are already destroyed.
    clock.timers.clearAll(this);
  }

  set cp_kefuMsgList(records: readonly ChatRecord[]) {
    const rows = this.m_grp_BugChat;
    // The value carries the whole list and not just what is new, so the old rows are dropped
    // first.
    rows.destroyChildren();
    for (const record of records) rows.add(rowOf(record, rows.width));
    clock.timers.once(SETTLED_AFTER, this, this.scrollDown);
  }

  private scrollDown(): void {
    this.m_pan_BugChat.scrollTo(0, this.m_grp_BugChat.height);
  }

  onClickBtnSend(): void {
    this.draft.send(chatChannelTypeKey.kefu);
  }
}
