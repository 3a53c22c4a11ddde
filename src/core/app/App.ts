/*
 * Connects the game connection and the models with what the player sees. Events of the client
 * reach the private handlers, which keep the client state, switch the two indicators and turn
 * refusals into messages through error and msgBox. The latter picks a presenter or a dialog by the
 * kind of message. A refused or unanswered command is also emitted on the command bus, so that a
 * screen waiting for it can go on. The base class calls initNetwork at the start of run, so the
 * handlers are in place when the models are made.
 */
import { clock } from '../../platform/clock/Clock';
import { ClientStateType, msgType, NetEvent } from '../../defs/enums/app';
import { spItemIdKey } from '../../defs/enums/items';
import { ignoreKeys } from '../../defs/consts/switches';
import * as Lang from '../../defs/lang';
import { c_help_helpText, cfg_c_help } from '../../defs/tables/columns';
import { cmdID as account } from '../../defs/models/accountEntity';
import { getItemById, getRemoteItemById } from '../../defs/tables/access';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { format, getLang } from '../../defs/util/lang';
import { getOpenConditon } from '../../defs/util/rowReaders';
import { screens } from '../../defs/screens/screens';
import { renewing } from '../base/renewal';
import { callHook, platform } from '../bridge/platform';
import { cmdDispather } from '../model/CmdDispatcher';
import { SocketEvent, type WsClient } from '../net/WsClient';
import { Scene } from '../screen/Scene';
import type { ModelOf } from '../model/Models';
import type { OpenedWith } from '../screen/Screens';
import { ANSWER_TIMEOUT } from '../net/timeouts';
import { expose } from './expose';
import { Game, type OpenTest } from './Game';
import { Indicator } from './Indicator';
import type { Message, MessageOrder } from './Message';
import { ModelError } from './ModelError';
import { presenters } from './presenters';
import { reloadAfter } from './reloadAfter';

const REFRESH_REST = 2000;

/** Texts that are not shipped with the client. */
const REMOTE_TEXTS = 'shared/c_lang.json';
/** Opening ids above this stand for features that a channel may switch off. */
const SWITCHES = 1000;

/** With these the server refuses what a screen still offers although it is over or has changed. */
const OUTDATED: ReadonlySet<unknown> = new Set([
  id_c_msgCode.rankChanged,
  id_c_msgCode.noGoods,
  id_c_msgCode.goalNotGet,
  id_c_msgCode.hasReward,
  id_c_msgCode.hasReceivedReward,
  id_c_msgCode.haveReceived,
  id_c_msgCode.activitiesEnd,
  id_c_msgCode.giftBoxUnexist,
  id_c_msgCode.gildUnexist,
  id_c_msgCode.gildRefuse,
  id_c_msgCode.guildMembersMax,
  id_c_msgCode.roleLvlUnable2,
]);

type RewardsShown = OpenedWith<typeof screens.GetRewardsInfo.url>[0]['itemData'];
type UnlockQuestion = Parameters<ModelOf<'userEntity'>['checkOpen']>[1];

/** The one application object: messages, indicators, help, and the unlock test of screens. */
export class App extends Game {
  /**
   * Holds only texts fetched from the remote file, before any arguments are filled in, because
   * each call brings its own.
   */
  private readonly m_helpArr = new Map<number, string>();
  /**
   * Minus infinity lets the first refusal refresh the screen whatever the clock shows.
   */
  private refreshedAt = -Infinity;
  /**
   * The presenter is asked for its dialog at the first show, not here, so it may be set after this
   * object is made.
   */
  private readonly waiting = new Indicator(() => presenters.waiting());
  private readonly wifi = new Indicator(() => presenters.wifi());

  constructor() {
    super();
    expose({ game: this, Scene });
  }

  protected override initNetwork(): void {
    const { client } = this;
    client.on(SocketEvent.open, this.onClientConnected, this);
    client.on(SocketEvent.error, this.onClientError, this);
    client.on(SocketEvent.lost, this.onUnanswered, this);
    client.on(SocketEvent.held, this.onUnanswered, this);
    client.on(SocketEvent.close, this.onClientClosed, this);
    client.on(NetEvent.kickout, this.onClientKickout, this);
    client.on(NetEvent.reconnect, this.onClientReconnect, this);
  }

  private onClientConnected(): void {
    callHook('remoteLog', 'fn: onClientConnected');
    this.showWifi(false);
    this.client.emit('cmd_net_connect');
  }

  private onClientClosed(): void {
    this.showWaiting(false);
    // Must precede cmd_net_disconnect, so that its listeners see the new state. isEarly relies on
    // it once the link is back.
    this.clientState = ClientStateType.cst_notInGame;
    callHook('remoteLog', 'fn: onClientClosed');
    this.client.emit('cmd_net_disconnect');
  }

  private onClientReconnect(): void {
    this.showWifi(true);
  }

  private onClientError(
    client: WsClient,
    cmd: string,
    code: number | string,
    args: unknown,
    isUntold = false,
  ): void {
    // Returns before the message, the refresh and the closing of the waiting indicator: only the
    // command bus hears of it.
    if (this.isEarly(cmd, code)) return this.answerScreen({ cmd, errorId: id_c_msgCode.connectFail });
    this.showWaiting(false);
    const data = Array.isArray(args) ? args : undefined;
    // A server may also refuse in words. The screen that waits needs a code all the same.
    const errorId = typeof code === 'number' ? code : id_c_msgCode.systemError;
    // Without a command there is no screen to answer, so the player just gets the general error
    // message.
    if (!cmd) this.error({ id: id_c_msgCode.systemError, data });
    else if (isUntold) this.answerScreen({ cmd, errorId });
    else this.error(typeof code === 'number' ? { from: client, id: code, data } : code, { cmd, errorId });
    // Tests the code as it came, so a refusal in words never refreshes. One that is kept from the
    // player still does.
    if (OUTDATED.has(code)) this.refreshScreens();
  }

  /** After a lost link the field fights on. What it reports before the server has let the player in is lost. */
  private isEarly(cmd: string, code: number | string): boolean {
    // Connected but not in the game is the state between a reopened link and the new entry. A
    // refused enterGame is excepted below, since the player has to learn of it.
    if (this.clientState !== ClientStateType.cst_notInGame || !this.client.connected) return false;
    return cmd !== account.enterGame && (code === id_c_msgCode.noLogin || code === id_c_msgCode.checkYourNet);
  }

  /** Not again at once, for the question of a screen may itself be refused. */
  private refreshScreens(): void {
    // After a refresh at 10000, refusals up to 11999 are passed over and one at 12000 refreshes
    // again.
    if (clock.now - this.refreshedAt < REFRESH_REST) return;
    // Noted before the refresh, so that a refusal raised while it runs already finds the rest
    // begun.
    this.refreshedAt = clock.now;
    renewing(Scene.refreshTop);
  }

  /** Whoever waits hears it as a refusal. The player needs no message: a lost link has its own indicator. */
  private onUnanswered(_client: WsClient, cmd: string): void {
    this.showWaiting(false);
    this.answerScreen({ cmd, errorId: id_c_msgCode.connectFail });
  }

  private answerScreen(refusal: { cmd: string; errorId: number }): void {
    // The event name is the command with a prefix: a command "buy" is answered as "on_buy". The
    // refusal takes the place of the answer and is told by its errorId.
    cmdDispather.emit(`on_${refusal.cmd}`, refusal.cmd, refusal);
  }

  private onClientKickout(_client: WsClient, code: number): void {
    this.showWaiting(false);
    reloadAfter((cb) => this.error({ id: code, cb }));
  }

  /**
   * A plain string is shown as it is, while an order gets its text and kind from the table of
   * message codes. The message comes first, then the answer to the screen.
   */
  override error(order: string | MessageOrder, command?: { cmd: string; errorId: number }): void {
    if (typeof order === 'string') this.msgBox(order);
    else this.msgBox(ModelError.get(order.from, order.id, order.data, order.cb, order.target));
    if (command) this.answerScreen(command);
  }

  /**
   * The kind counts only for a plain string, since a message object carries its own type. A type
   * without a case, or none at all, ends as flying text.
   */
  override msgBox(message: string | Message, kind: number = 0): void {
    const shown: Message = typeof message === 'string' ? { text: message, type: kind } : message;
    switch (shown.type) {
      case msgType.alert:
        presenters.box(shown);
        break;
      case msgType.confirm:
        // The order of the tests matters: divertPurchase may show a tip itself, so it must run
        // only when diamonds are lacking.
        if (shown.id !== id_c_msgCode.noDiamond || !this.divertPurchase()) presenters.box(shown);
        break;
      case msgType.getItem:
        if (shown.getItemInfo) presenters.getItem(shown.getItemInfo);
        break;
      case msgType.combat:
        if (shown.combatInfo) presenters.combat(shown.combatInfo);
        break;
      case msgType.gainWay:
        // Leaves the case only if the purchase was diverted. Otherwise the dialog with the ways to
        // gain the item opens as for other items.
        if (shown.gainWayInfo?.itemId === spItemIdKey.dScore && this.divertPurchase()) break;
        if (shown.gainWayInfo) Scene.loadDialog(screens.GainWay.url, false, shown.gainWayInfo);
        break;
      case msgType.showRewards:
        Scene.loadDialog(screens.GetRewardsInfo.url, false, {
          itemData: shown.rewardsInfo?.itemData as RewardsShown,
          cb: shown.cb,
          target: shown.target,
        });
        break;
      default:
        if (shown.text) presenters.fly(shown.text);
    }
  }

  /** Channels without purchases say so instead of leading to the shop. */
  private divertPurchase(): boolean {
    // True tells the caller that the player has been answered and nothing else should open.
    if (!platform.ignore(ignoreKeys.buyDiamond)) return false;
    if (!callHook('fixed_ShowPay')) this.msgBox(getLang(Lang.diamondsLacking), msgType.tip);
    return true;
  }

  override showWaiting(show: boolean, timeout = ANSWER_TIMEOUT): void {
    // Calls are not counted. A second show while the indicator is open neither extends the first
    // timeout nor needs a hide of its own.
    this.waiting.show(show, timeout);
  }

  override closeWaiting(): void {
    this.waiting.hide();
  }

  override showWifi(show: boolean): void {
    // Closes by itself after the timeout, even if the link is still lost by then.
    this.wifi.show(show, ANSWER_TIMEOUT);
  }

  override closeWifi(): void {
    this.wifi.hide();
  }

  override showHelp(id: number, args: readonly unknown[] = [], activity = false): void {
    if (!activity) {
      const row = getItemById(cfg_c_help, id);
      // getLang has already filled in the arguments, so the empty list keeps sendHelpMsg from
      // formatting the text a second time.
      if (row) this.sendHelpMsg(getLang(row[c_help_helpText] ?? 0, ...args), []);
      return;
    }
    const known = this.m_helpArr.get(id);
    if (known !== undefined) {
      this.sendHelpMsg(known, args);
      return;
    }
    getRemoteItemById(REMOTE_TEXTS, id, (answer) => {
      const text = (answer as Record<string, string> | undefined)?.[id];
      // Only a text that was found is kept, so after a miss the next call asks again.
      if (text !== undefined) this.m_helpArr.set(id, text);
      this.sendHelpMsg(text ?? '', args);
    });
  }

  private sendHelpMsg(text: string, args: readonly unknown[]): void {
    this.msgBox({ type: msgType.alert, text: args.length > 0 ? format(text, ...args) : text, align: 'left' });
  }

  /**
   * Undefined means that the address has no lock. Otherwise isOpen decides and tips gives the
   * reason.
   */
  override checkOpen(url: string, params?: unknown): OpenTest | undefined {
    const openId = this.openMap[url] ?? 0;
    // Opening id 1007 asks the platform about switch 7. If that is not switched off, 1007 goes on
    // to the ordinary unlock test below.
    if (openId > SWITCHES && platform.ignore(openId - SWITCHES))
      return { isOpen: false, tips: getLang(Lang.featureOff) };
    if (!openId) return undefined;
    return Game.getEntity('userEntity').checkOpen(getOpenConditon(openId), params as UnlockQuestion);
  }
}
