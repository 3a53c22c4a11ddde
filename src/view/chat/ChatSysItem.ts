/*
 * Builds one line for a system message. The constructor does all the work: it sets the style,
 * writes the text, adds a link if the message's table row has a jump, and fits the height last. A
 * click closes the chat and then sends the target on as an event, so the line needs no knowledge
 * of the screen it leads to.
 */
import { Game } from '../../core/app/Game';
import { bindClickEvent } from '../../core/screen/binding';
import { GameEvent } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { parseChatLink } from '../../defs/screens/links';
import { c_chatSys_jump } from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import type { ChatMessage } from '../../model/chat/messages';
import { ChatSysItemUI } from '../../ui/zel';
import { link } from '../../rules/text/spans';
import { formSysChatMsg } from '../../widgets/chat/chatText';

const STYLE = 27;
const LINK_COLOUR = 102;

/** An announcement, perhaps with a way to what it tells of. */
export class ChatSysItem extends ChatSysItemUI {
  constructor(message: ChatMessage) {
    super();
    const { m_div_Chat: words } = this;
    Object.assign(words.style, getStyle(STYLE));
    words.innerHTML = formSysChatMsg(message);
    // Not each message has a table row, and a row may have an empty jump; in both cases the line
    // stays plain text.
    const jump = message.cfg_c_chatSys?.[c_chatSys_jump];
    if (jump) this.addLink(jump);
    // Measured after the link has been added, since the link can push the text onto a further
    // line. The height never falls below the one from the layout.
    words.height = Math.max(words.height, words.contentHeight);
  }

  private addLink(jump: string): void {
    const { m_div_Chat: words } = this;
    const { mainId, subId, param, labelIndex } = parseChatLink(jump);
    // One language text holds all labels, parted by underscores. If it were Go_Join_Buy,
    // labelIndex 1 would pick Join; an index past the end gives an empty label.
    words.innerHTML += `  ${link(getLang(Lang.chatLinks).split('_')[labelIndex] ?? '', 'go', LINK_COLOUR)}`;
    // The arrow function looks up go at the time of the click, so a subclass can replace go and
    // change where the line leads.
    bindClickEvent(words, this, () => this.go(mainId, subId, param));
  }

  protected go(mainId: number, subId: number, linkParam: number): void {
    Game.instance.emit(GameEvent.evt_closeChat);
    Game.instance.emit(GameEvent.evt_linkTo, mainId, subId, { linkParam });
  }
}
