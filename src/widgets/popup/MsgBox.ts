import { dialogs } from '../../platform/screen/dialogs';
import { Game } from '../../core/app/Game';
import type { Message } from '../../core/app/Message';
import { callHook, platform } from '../../core/bridge/platform';
import { GameEvent, msgType } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { LinkMainId } from '../../defs/screens/links';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { MsgBoxUI } from '../../ui/zel';
import { riseAboveGuide } from './riseAboveGuide';

const STYLE = 48;
const DIV_WIDTH = 500;
/** A text of this height fits without the box growing. */
const TEXT_ROOM = 120;
const HEIGHT = 300;
const MOST_HEIGHT = 600;
/** Below the buttons, with and without the check box. */
const BOTTOM = { checked: 0, plain: 10 };

interface BoxAction {
  /** The caption of the button that runs it; the layout's own when left out. */
  caption?: number;
  run?: () => void;
}

const linkTo = (link: LinkMainId) => () => Game.instance.emit(GameEvent.evt_linkTo, link);

/** What a confirmed box does besides calling back, by the number in the table of message codes. */
const ACTIONS: Readonly<Record<number, BoxAction | undefined>> = {
  1: { caption: Lang.buy, run: linkTo(LinkMainId.StoreGold) },
  2: { caption: Lang.recharge, run: linkTo(LinkMainId.StoreDiamond) },
  3: { caption: Lang.openWeekCard, run: linkTo(LinkMainId.WeekCard) },
  4: { run: linkTo(LinkMainId.MonthCard) },
  5: { run: () => platform.reload() },
};

const CONFIRMS = new Set(['yes', 'sure']);

/** A text with one button, or a question with two. */
export class MsgBox extends MsgBoxUI {
  declare private message: Message;

  static open(message: Message): void {
    dialogs.show(new MsgBox(), false, message);
  }

  override onOpened(message: Message): void {
    this.message = message;
    riseAboveGuide(this);
    this.showText(message);
    const isAlert = message.type === msgType.alert;
    // A question that opens under the finger is read before it is answered.
    if (!isAlert) dialogs.coverFinger('brief');
    const isCheck = message.isCheck === true;
    this.m_ckb_IsCheck.visible = isCheck;
    this.m_btn_Sure.visible = isAlert;
    this.m_btn_Cancel.visible = this.m_btn_Yes.visible = !isAlert;
    for (const button of [this.m_btn_Sure, this.m_btn_Cancel, this.m_btn_Yes]) {
      button.bottom = isCheck ? BOTTOM.checked : BOTTOM.plain;
    }
    const caption = ACTIONS[message.actionType ?? 0]?.caption;
    if (caption) this.m_btn_Yes.label = getLang(caption);
  }

  private showText({ text = '', align }: Message): void {
    const { m_div_Info: div, m_grp_Info: frame } = this;
    const style = getStyle(STYLE);
    const own = callHook('fixed_OnlyRuStyle')?.value;
    Object.assign(div.style, style, { align: own ?? (align || style?.align), width: DIV_WIDTH });
    div.innerHTML = text;
    const extra = div.contentHeight - TEXT_ROOM;
    if (extra > 0) frame.height = Math.min(HEIGHT + extra, MOST_HEIGHT);
    div.y = extra > 0 ? 0 : -extra / 2;
  }

  override onClosed(kind: string): void {
    const { cb, target, actionType } = this.message;
    cb?.call(target, kind, this.m_ckb_IsCheck.selected);
    if (CONFIRMS.has(kind)) ACTIONS[actionType ?? 0]?.run?.();
  }
}
