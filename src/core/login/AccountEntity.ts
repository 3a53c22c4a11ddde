/*
 * Logs the player in, connects to the chosen server and keeps watch until the game has let the
 * player in. The account service's answer fills the model, the two keys and the server choice;
 * `enterGame` then opens the connection, and each connection that opens asks the server to enter.
 * `onLoginData` fills the other models, and `onEnterDone` ends the wait. One timer covers the
 * whole stretch and ends in `onBusy` when the server stays silent. `wasInGame` decides what a
 * failure leads to: the start scene before the first entry, a new connection or a reload after it.
 */
import { clock } from '../../platform/clock/Clock';
import { guard } from '../../platform/clock/guard';
import { LocalKeys } from '../../defs/consts/storage';
import { ClientStateType, GameEvent, msgType, NetEvent } from '../../defs/enums/app';
import { definitions } from '../bridge/definitions';
import * as Lang from '../../defs/lang';
import { cmdID, prop_AccountEntity } from '../../defs/models/accountEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { iface } from '../../defs/protocol/iface';
import { getItemById } from '../../defs/tables/access';
import { c_msgCode_text, cfg_c_msgCode } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { Game } from '../app/Game';
import { checkForUpdate } from '../app/pictureList';
import { reloadAfter } from '../app/reloadAfter';
import { localStore } from '../base/localStore';
import { setStandard } from '../base/serverClock';
import { isPlainObject } from '../base/values';
import type { ChannelLogin } from '../bridge/Bridge';
import { callHook, platform } from '../bridge/platform';
import type { Feature, Later } from '../model/Feature';
import { FeatureModel } from '../model/FeatureModel';
import { renewing } from '../base/renewal';
import { Scene } from '../screen/Scene';
import { SocketEvent, type WsClient } from '../net/WsClient';
import { afterFrame, ANSWER_TIMEOUT } from '../net/timeouts';
import { askAccountService, awaitAccountService } from './accountService';
import { battles } from './comeBack';
import { initModels, type LoginData, PLAYER_MODELS, WORLD_MODELS } from './initModels';
import { playerReport } from './playerReport';
import { AccountStatus, type ExAccount } from './records';
import type { ServerInfoEntity } from './ServerInfoEntity';
import { tellRefusal } from './tellRefusal';

/**
 * Merges the model into the shared `Models` interface, so that the key 'accountEntity' stands for
 * this class wherever a model's name is typed.
 */
declare module '../model/Models' {
  interface Models {
    accountEntity: AccountEntity;
  }
}

/**
 * Field keys of the protocol's records. Answers are read through them, as in
 * `value[answer.account][field.name]`.
 */
const field = dsConsts.AccountEntity;
const answer = dsConsts.ExAccount;
const login = dsConsts.LoginData;
const user = dsConsts.UserEntity;

/**
 * Counted from `onEnterDone`, so a player who comes back has the payments asked for again.
 */
const ASK_PAYMENTS_AFTER = 3000;
/** The longest that a busy server gets to let the player in. */
const MOST_PATIENCE = 8 * ANSWER_TIMEOUT;
/** Links of one try that begin the wait anew. If all did, the start scene might never get its controls back. */
const LINKS_OF_TRY = 3;

/**
 * An automatic login gives neither account nor password. `type` matters to the channel's login
 * alone.
 */
interface LoginParams {
  account?: string;
  password?: string;
  type: number;
}

interface RegisterParams {
  account?: string;
  password?: string;
  /**
   * Compared with `password` before anything is asked, and not sent.
   */
  confimPwd?: string;
  channelId: number;
}

/**
 * The methods behind the commands return nothing. Their results come later through `notifyCmd`
 * with the same command id, so a path that ends without it leaves the caller waiting.
 */
const entering = {
  commands: {
    /** A failed login is answered with `null`. */
    [cmdID.login]: (
      account: AccountEntity,
      params: LoginParams,
    ): Later<(ExAccount & { isNew: boolean }) | null> => account.login(params),
    [cmdID.register]: (account: AccountEntity, params: RegisterParams): Later<ExAccount> =>
      account.register(params),
    [cmdID.enterGame]: (account: AccountEntity): Later<{ status: true }> => account.enterGame(),
    [cmdID.getCSBattleAddr]: (account: AccountEntity) => {
      account.client.request(cmdID.getCSBattleAddr, {}, iface.a_csBoss_getBattleServer);
    },
  },

  answers: {
    [cmdID.enterGame]: (account: AccountEntity, data: LoginData | undefined) => account.onLoginData(data),
    [cmdID.enterDone]: (account: AccountEntity) => account.onEnterDone(),
    [cmdID.getCSBattleAddr]: (_account: AccountEntity, battleServer: number | undefined) => {
      // An answer without a battle server is dropped, and no battle is entered.
      if (battleServer) Game.getEntity('csBattleEntity').enterBattleServer(battleServer);
    },
  },
} satisfies Feature<'accountEntity'>;

/**
 * Takes the player from the start scene into the game, and back into it after a lost connection. Its keys
 * are shown and logged nowhere.
 */
export class AccountEntity extends FeatureModel('accountEntity', prop_AccountEntity, { entering }) {
  /**
   * Goes with each request to enter, also after a loss, so it has to be kept while the game runs.
   * `m_vKey` is put into the address of the connection instead.
   */
  private m_loginKey = '';
  private m_vKey = '';
  /** The player was in the game before and comes back. */
  private m_isReconnectUser = false;
  /**
   * Set by the first `onEnterDone` and not taken back in this class. From then on there is no way
   * back to the start scene's controls, just a new connection or a fresh start.
   */
  private wasInGame = false;
  /** How long the server may take to let the player in. It grows with each try. */
  private patience = ANSWER_TIMEOUT;
  /** How many links have opened since the player has asked to enter. */
  private links = 0;

  constructor() {
    super();
    const { client } = this;
    client.on(cmdID.connect, this.onClientConnected, this);
    client.on(cmdID.disconnect, this.onClientClosed, this);
    client.on(SocketEvent.error, this.onRefused, this);
    // The wait has to end with a kickout. Otherwise `onBusy` would fire later and, in a running
    // game, connect the player again.
    client.on(NetEvent.kickout, this.stopWaiting, this);
  }

  get accountId(): number | undefined {
    return this.get(prop_AccountEntity.id);
  }

  get accountName(): string {
    return this.get(prop_AccountEntity.name) ?? '';
  }

  get status(): number {
    return this.get(prop_AccountEntity.status) ?? 0;
  }

  get isWhiteUser(): boolean {
    return this.status === AccountStatus.white;
  }

  get isBanUser(): boolean {
    return this.status === AccountStatus.banned || this.status === AccountStatus.bannedToo;
  }

  get sdkData(): object {
    return this.get(prop_AccountEntity.sdkData) ?? {};
  }

  get loginKey(): string {
    return this.m_loginKey;
  }

  /** The store comes last: all tabs share it, and another one may have chosen another server since. */
  get serverIndex(): number {
    return this.serverInfoEntity.serverIndex ?? localStore.get(LocalKeys.serverIndexId) ?? 1;
  }

  get serverId(): number {
    return this.serverInfoEntity.serverId ?? localStore.get(LocalKeys.serverId) ?? 1;
  }

  get serverInfoEntity(): ServerInfoEntity {
    return Game.getEntity('serverInfoEntity');
  }

  // ---- login

  login(params: LoginParams): void {
    // The local channel logs in with a name and password. For the others just `type` is passed on,
    // and the channel supplies the data.
    if (platform.channelId === platform.LOCAL) this.loginByLocal(params);
    else this.loginBySdk(params);
  }

  private loginByLocal(params: LoginParams): void {
    const stored = localStore.get<{ account?: string; password?: string }>(LocalKeys.localLogin);
    // `||` and not `??`, so that an empty input also falls back on the stored value: '' with a
    // stored 'player1' asks for 'player1'.
    const name = params.account || stored?.account;
    const pwd = params.password || stored?.password;
    // Records of older versions hold a password. It serves once more and is then forgotten.
    if (stored?.password) localStore.set(LocalKeys.localLogin, { account: stored.account });
    const refused = (reason?: number): void => {
      // A failed automatic login at the start shows no message.
      if (params.account) tellRefusal(reason);
      // Sent in the quiet case too, since the start scene waits for an answer either way.
      this.notifyCmd(cmdID.login, null);
    };
    awaitAccountService(
      'h_account_login',
      { name, pwd, channelId: platform.LOCAL },
      (value) => {
        if (!isExAccount(value)) return refused();
        platform.account = value[answer.account][field.name];
        localStore.set(LocalKeys.localLogin, { account: name });
        this.loginSucc(value);
      },
      refused,
    );
  }

  private loginBySdk({ type }: LoginParams): void {
    platform.login({ type }, this.onChannelLogin, this);
  }

  /** A login that the player broke off has no answer. */
  private onChannelLogin({ ret, sdkData, loginIndexId }: Partial<ChannelLogin>): void {
    // A result without `ret` counts as broken off as well.
    if (ret !== 0) return;
    // The `chid` goes into a copy, which leaves the channel's own record as it was.
    const data = platform.chid ? { ...sdkData, chid: platform.chid } : (sdkData ?? {});
    // Serves as the callback for success and for failure. A refusal's reason is no account record,
    // so it fails the check and is answered with `null` like a malformed answer.
    const end = (value?: unknown): void => {
      const accepted = isExAccount(value);
      callHook('remoteLog', `fn: loginBySdk finish state: ${accepted ? 'success' : 'fail'}`);
      if (!accepted) return this.notifyCmd(cmdID.login, null);
      platform.account = value[answer.account][field.name];
      this.loginSucc(value);
    };
    callHook('remoteLog', 'fn: loginBySdk begin');
    const args = { channelId: platform.channelId, sdkData: data, loginIndexId };
    askAccountService('h_account_loginBySdk', args, end, end);
  }

  private loginSucc(value: ExAccount): void {
    localStore.clear(LocalKeys.IS_CLOSE_CHECK);
    // Has to come before the check for a ban, which reads the status from the model that is filled
    // here. A banned account gets no server and no new client state.
    this.take(value);
    if (this.isBanUser) {
      Game.instance.msgBox({ type: msgType.alert, text: getLang(Lang.accountBanned) });
      // The start scene may have nothing to press yet.
      return this.notifyCmd(cmdID.login, null);
    }
    this.pickServer(value);
    const hasPlayed = (value[answer.account][field.userServers]?.length ?? 0) > 0;
    // With an empty server list a player is new on a channel of its own, but not on the local one.
    // `isAutoLogin` makes the player new whatever the list holds.
    const isNew = platform.isAutoLogin || (!hasPlayed && platform.channelId !== platform.LOCAL);
    platform.trace(1, 2);
    Game.instance.clientState = ClientStateType.cst_auth;
    this.notifyCmd(cmdID.login, { ...value, isNew });
  }

  /**
   * Refusals go to `tellRefusal`, and the command is answered on success alone, unlike `login`,
   * which answers `null`. Both input checks run before the service is asked.
   */
  register({ account, password, confimPwd, channelId }: RegisterParams): void {
    if (!account || !password) return tellRefusal(id_c_msgCode.loginNotNull);
    if (password !== confimPwd) return tellRefusal(id_c_msgCode.pwdNotSame);
    const registered = (value: unknown): void => {
      if (!isExAccount(value)) return tellRefusal();
      platform.account = value[answer.account][field.name];
      localStore.set(LocalKeys.localLogin, { account });
      this.take(value);
      Game.instance.clientState = ClientStateType.cst_auth;
      this.pickServer(value);
      this.notifyCmd(cmdID.register, value);
    };
    awaitAccountService(
      'h_account_register',
      { name: account, pwd: password, channelId },
      registered,
      tellRefusal,
    );
  }

  private take(value: ExAccount): void {
    this.m_loginKey = value[answer.loginKey];
    this.m_vKey = value[answer.vKey];
    // Screens watch this model, so passwords and keys are not stored in it.
    this.set({ ...value[answer.account], [field.pwd]: undefined, [field.loginKey]: undefined });
  }

  /**
   * Needed before `enterGame`, which refuses as long as `serverInfoEntity` has no server.
   */
  private pickServer(value: ExAccount): void {
    const account = value[answer.account];
    const server = value[answer.serverInfo];
    this.serverInfoEntity.initData(
      server,
      account[field.id],
      account[field.status],
      value[answer.serverCount],
    );
  }

  // ---- entering

  enterGame(): void {
    const servers = this.serverInfoEntity;
    if (!servers.serverInfo) return this.refuse(cmdID.enterGame, id_c_msgCode.selectServer);
    // Accounts with the white status may enter during maintenance.
    if (servers.maintain && !this.isWhiteUser) {
      Game.instance.msgBox({ type: msgType.alert, text: getLang(Lang.maintenance) });
      return this.notifyCmd(cmdID.enterGame, { errorId: id_c_msgCode.serverMaintain });
    }
    Game.instance.showWaiting(true, this.patience);
    const options = servers.getOptions();
    // The log gets the address without the key, which is added in the next line.
    callHook('remoteLog', `fn:cmd_account_EnterGame connect to gateway:${options.url}`);
    this.client.connect({ ...options, url: `${options.url}/?vKey=${this.m_vKey}` });
    Game.instance.clientState = ClientStateType.cst_notInGame;
    this.links = 0;
    // The wait starts before the link is open, so that a connection that never comes about ends in
    // `onBusy` too.
    this.startWaiting();
  }

  /** Every new connection enters the game, also those after a loss. */
  private onClientConnected(): void {
    platform.trace(2, 30);
    const { accountId, loginKey, serverIndex: serverIndexId, serverId } = this;
    this.ask(cmdID.enterGame, 'c_account_enterGame', { accountId, loginKey, serverIndexId, serverId });
    Game.instance.showWaiting(true, this.patience);
    this.links++;
    // On the start scene links 1 to 3 restart the timer, while link 4 lets the one from link 3 run
    // out. A running game has no such limit.
    if (this.wasInGame || this.links <= LINKS_OF_TRY) this.startWaiting();
  }

  private onClientClosed(): void {
    Game.getEntity('timeEntity').enterDone = false;
    // With the shortest patience the timer is left alone. If each loss restarted it, a link that
    // keeps breaking could put off `onBusy` without end.
    if (this.wasInGame || this.patience === ANSWER_TIMEOUT) return;
    // A server that hangs up is not busy, and the start scene needs its controls back soon.
    this.patience = ANSWER_TIMEOUT;
    this.startWaiting();
  }

  private startWaiting(): void {
    // The pair of `this` and `onBusy` is what `stopWaiting` clears by. A closure in its place
    // would not be found there.
    clock.timers.once(afterFrame(this.patience), this, this.onBusy);
  }

  private stopWaiting(): void {
    clock.timers.clear(this, this.onBusy);
  }

  private onBusy(): void {
    // The link is well, and each new try adds to the server's work.
    if (this.client.connected) this.patience = Math.min(2 * this.patience, MOST_PATIENCE);
    this.onNotEntered();
  }

  /**
   * The server was silent, or its answer malformed. A running game retries on a new connection; the start scene
   * gets its controls back.
   */
  private onNotEntered(): void {
    this.stopWaiting();
    // No timer runs after this until the new link opens and `onClientConnected` starts one.
    if (this.wasInGame) {
      this.client.close();
      this.client.reConnect();
      return;
    }
    this.leave();
    const errorId = id_c_msgCode.checkYourNet;
    Game.instance.error({ id: errorId, from: this }, { cmd: cmdID.enterGame, errorId });
  }

  /** The application shows the reason and answers the start scene. A running game can only start anew. */
  private onRefused(_client: WsClient, command: string): void {
    // A refusal of another command leaves the link and the wait as they are.
    if (command !== cmdID.enterGame) return;
    this.leave();
    if (!this.wasInGame) return;
    const row = getItemById(cfg_c_msgCode, id_c_msgCode.noLogin);
    const text = getLang(row?.[c_msgCode_text] ?? '');
    reloadAfter((cb) => Game.instance.msgBox({ type: msgType.alert, text, cb }));
  }

  /**
   * Account, keys and chosen server are kept, so `enterGame` can be tried again without a new
   * login.
   */
  private leave(): void {
    this.stopWaiting();
    this.client.close();
    const game = Game.instance;
    game.closeWaiting();
    game.closeWifi();
    game.clientState = ClientStateType.cst_auth;
  }

  onLoginData(data: LoginData = {}): void {
    const player = data[login.user];
    // Missing data has become an empty record by now and ends here like a malformed answer.
    if (!isPlainObject(player)) return this.onNotEntered();
    platform.trace(2, 4);
    // Just the display goes away. The timer runs on until `onEnterDone`, so a server that falls
    // silent between the two answers is still noticed.
    Game.instance.showWaiting(false);
    if (data[login.serverTime]) {
      setStandard(data[login.serverTime] as number, data[login.timezone] as number | undefined);
    }
    // Has to be noted here, because `onEnterDone` sets `wasInGame` before it looks at this flag.
    // Read there, a first entry would pass for a return.
    this.m_isReconnectUser = this.wasInGame;
    initModels(PLAYER_MODELS, data);
    if (data[login.newUser]) {
      this.onCreateUser(player);
      Game.getEntity('userEntity').isNew = true;
    } else {
      Game.instance.playTalk(1);
      this.onEnterGame(player);
    }
    initModels(WORLD_MODELS, data);
    // `Number` keeps the sum from joining texts: '80' and '3' give 83, not '803'. A missing part
    // counts as 0.
    callHook('fixed_Entrance', {
      nickname: player[user.nickName] as string,
      level: Number(player[user.lvl] ?? 0) + Number(player[user.magicLvl] ?? 0),
      serverId: player[user.serverId] as number,
    });
  }

  private onCreateUser(player: object): void {
    // A new player is reported with 0 where `onEnterGame` gives the `vipLvl`. Creation is reported
    // before entering, but its hook is called after.
    platform.report('createRole', playerReport(0));
    this.onEnterGame(player);
    callHook('fixed_onCreatUser', Game.getEntity('userEntity'));
  }

  /**
   * Runs for each accepted answer with login data, so the report and the hooks go out again when a
   * player comes back.
   */
  private onEnterGame(player: object): void {
    const userEntity = Game.getEntity('userEntity');
    platform.report('enterGame', playerReport(Game.getEntity('nobleEntity').vipLvl));
    callHook('fixed_userName', player, userEntity, definitions);
    callHook('fixed_oldToNew', this.serverIndex);
    callHook('fixed_getSdkData', this.sdkData);
    const serverId = userEntity.get<number>(prop_UserEntity.serverId)!;
    // The hook answers later, with an error or a token. A token is passed on to the server, while
    // an error is logged and does not stop the entry.
    callHook('onEnter', { serverId }, ({ error, token }) => {
      if (error) console.log('===enterGame===>', error);
      else this.ask(cmdID.onEnterCheck, 'a_user_onEnterCheck', { token });
    });
  }

  onEnterDone(): void {
    this.stopWaiting();
    // Patience that grew during a slow entry does not carry over to the next loss of the
    // connection.
    this.patience = ANSWER_TIMEOUT;
    this.wasInGame = true;
    const time = Game.getEntity('timeEntity');
    time.enterDone = true;
    guard(time, () => time.start());
    clock.timers.once(ASK_PAYMENTS_AFTER, this, this.askPayments);
    const userEntity = Game.getEntity('userEntity');
    guard(userEntity, () => userEntity.initCanFollowBossMap());
    initModels([['chatEntity'], ['mailEntity']], {});
    platform.trace(2, 5);
    // This is the answer that `enterGame` has owed since it was called. After a return it is sent
    // again.
    this.notifyCmd(cmdID.enterGame, { status: true });
    if (this.m_isReconnectUser) this.comeBack();
    // Cleared after use; the next answer with login data sets it anew.
    this.m_isReconnectUser = false;
    checkForUpdate((refused) =>
      reloadAfter((cb) => Game.instance.error({ id: id_c_msgCode.protocolError, cb }), refused),
    );
    this.emit(cmdID.enterGameOk);
    Game.instance.clientState = ClientStateType.cst_inGame;
  }

  private comeBack(): void {
    Game.instance.emit(GameEvent.evt_loginSucc);
    Game.instance.emit(GameEvent.evt_normalPveBattleEnd);
    guard(battles, () => battles.comeBack());
    const time = Game.getEntity('timeEntity');
    // On another day the same words may mean something else.
    if (time.isDayUnshown) time.showDay();
    else renewing(Scene.renew);
  }

  private askPayments(): void {
    const recharge = Game.getEntity('rechargeEntity');
    recharge.reqUnfinishPay();
    recharge.reqPendingOrder();
  }
}

/**
 * Tells an account record from whatever else the service hands over, such as a refusal's reason or
 * nothing at all. It looks no further than the account part.
 */
function isExAccount(value: unknown): value is ExAccount {
  return isPlainObject(value) && isPlainObject(value[answer.account]);
}
