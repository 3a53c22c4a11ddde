import { clock } from '../../platform/clock/Clock';
import { random } from '../../platform/clock/random';
import { Timeline } from '../../platform/clock/Timeline';
import { typing } from '../../platform/controls/InputHost';
import type { TextInput } from '../../platform/controls/TextInput';
import { dialogs } from '../../platform/screen/dialogs';
import { fillScreen } from '../../platform/stage/fillScreen';
import { stage } from '../../platform/stage/Stage';
import { ResType } from '../../defs/consts/resources';
import { LocalKeys, playerKeys } from '../../defs/consts/storage';
import { GameEvent, msgType, ProgressType } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { cmdID, prop_AccountEntity } from '../../defs/models/accountEntity';
import { prop_ServerInfoEntity } from '../../defs/models/serverInfoEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { Game } from '../../core/app/Game';
import { localStore } from '../../core/base/localStore';
import { followFit } from '../../core/bridge/followFit';
import { callHook, platform } from '../../core/bridge/platform';
import type { ServerInfo } from '../../core/login/records';
import { tellRefusal } from '../../core/login/tellRefusal';
import type { Answer, AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { GUIDES } from '../../rules/guides';
import { IndexUI } from '../../ui/zel';

/**
 * On tall screens what stands above the foot rises by so much of the room above the design: the forms, to leave
 * messages and the heroes' heads free, and the foot's parts, to use the room below the heroes' feet.
 */
const RISE = { form: 0.6, foot: 0.16, tips: 0.09, credit: 0.055 };

const Page = { server: 0, login: 1, register: 2, loading: 3, automatic: 4 } as const;

const BAR_TICK = 33;
const FIGHT_DELAY = 200;

/** The last field of a form sends it, and lets go of the cursor: what answers may lie over the field. */
function sendByEnter(field: TextInput, send: () => void): void {
  field.on('enter', field, () => {
    typing.host?.leave(field);
    send();
  });
}

/** The first screen: login, choice of a server, and loading, until the game itself takes over. */
export class Index extends IndexUI {
  static url = 'zel/Index.scene';
  static url_ui = 'zel/GameMenu.scene';
  static url_fight = 'zel/Fight.scene';

  private m_isNew = false;
  private isLoaded = false;
  private figure = 10;
  private m_tl: Timeline | undefined;

  override onAwake(): void {
    const { top } = this.m_btn_Switch;
    const page = (place: number) => this.m_stk_Info.pageAt(place)!;
    const rising = (
      [
        [page(Page.login), RISE.form],
        [page(Page.register), RISE.form],
        [page(Page.server), RISE.foot],
        [page(Page.loading), RISE.foot],
        [page(Page.automatic), RISE.foot],
        [this.m_img_Tips, RISE.tips],
        [this.m_txt_Credit, RISE.credit],
        [this.m_txt_Version, RISE.credit],
      ] as const
    ).map(([node, share]) => ({ node, share, y: node.y }));
    followFit(this, ({ above, notch }) => {
      for (const { node, share, y } of rising) node.y = y - share * above;
      // It stays at the screen's upper edge.
      this.m_btn_Switch.top = top + above - notch + RISE.foot * above;
      this.resetIndexBg();
    });
    Game.instance.on(GameEvent.evt_loading, this.onLoading, this);
    sendByEnter(this.m_txt_Password, () => this.onClickLogin());
    sendByEnter(this.m_txt_ConfimPassword, () => this.onClickSure());
    this.m_btn_Switch.visible = platform.showSwitch;
    this.watch('serverInfoEntity', prop_ServerInfoEntity);
    this.watch('accountEntity', prop_AccountEntity);
    if (!callHook('fixed_CheckVerion', this, (version) => this.checkCallBack(version))) this.userLogin();
    this.m_txt_Version.text = `v.${platform.gameVersion}`;
    platform.report('af_patch_complete', {});
    callHook('fixed_showSwithch', this);
    if (Game.instance.config.showLogin2) this.m_stk_Info.selectedIndex = Page.automatic;
  }

  private checkCallBack(version: { check?: number | string }): void {
    if (callHook('fixed_oldJPAndroid', version, this, msgType, getLang, Game)) return;
    if (!Math.trunc(Number(version.check))) {
      this.userLogin();
      return;
    }
    const cb = (): void => void callHook('fixed_OpenStore');
    Game.instance.msgBox({ type: msgType.alert, text: getLang(Lang.newVersion), align: 'center', cb });
  }

  /** The background covers the screen without distortion. */
  private resetIndexBg(): void {
    this.m_img_Bg.skin = getResPath(ResType.rt_indexBg, platform.channelId);
    this.m_img_Tips.skin = getResPath(ResType.rt_indexTips, platform.channelId);
    fillScreen(this.m_img_Bg);
  }

  // ---- login

  private userLogin(account?: string, password?: string, type = 1): void {
    exeCmd(cmdID.login, { account, password, type }, this);
  }

  on_cmd_account_Login(answer: AnswerTo<'cmd_account_Login'>): void {
    const account = answer?.errorId === undefined ? answer : null;
    if (account?.isNew) {
      this.m_isNew = true;
      this.onClickEnterGame();
    } else if (account) {
      this.m_stk_Info.selectedIndex = Page.server;
    } else if (platform.channelId === platform.LOCAL) {
      this.askAccount();
    }
  }

  /** The name of the last login stands in the form already. */
  private askAccount(): void {
    this.m_txt_Account.text ||= localStore.get<{ account?: string }>(LocalKeys.localLogin)?.account ?? '';
    this.m_stk_Info.selectedIndex = Page.login;
  }

  onClickLogin(): void {
    const account = this.m_txt_Account.text;
    const password = this.m_txt_Password.text;
    if (account && password) this.userLogin(account, password);
    else tellRefusal(id_c_msgCode.loginNotNull);
  }

  onClickLogin2(): void {
    this.userLogin();
  }

  /** Where this button lies, the next form has the one that leads back, and the other way round. */
  onClickRegister(): void {
    dialogs.coverFinger();
    this.m_stk_Info.selectedIndex = Page.register;
  }

  onClickCancel(): void {
    dialogs.coverFinger();
    this.askAccount();
  }

  onClickSure(): void {
    const params = {
      account: this.m_txt_NewAccount.text,
      password: this.m_txt_NewPassword.text,
      confimPwd: this.m_txt_ConfimPassword.text,
      channelId: platform.LOCAL,
    };
    exeCmd(cmdID.register, params, this);
  }

  on_cmd_account_Register(answer: Answer | null): void {
    if (!answer || answer.errorId !== undefined) return;
    // What the browser may remember is read from the login form.
    this.m_txt_Account.text = this.m_txt_NewAccount.text;
    this.m_txt_Password.text = this.m_txt_NewPassword.text;
    this.m_isNew = true;
    this.m_stk_Info.selectedIndex = Page.server;
  }

  onClickSwitch(): void {
    if (platform.channelId === platform.LOCAL) this.askAccount();
    else if (!callHook('fixed_ingameLogin')) this.userLogin(undefined, undefined, 2);
  }

  onClickSwitching(): void {
    callHook('fixed_SwithchServer', this);
  }

  onClickSureInfo(): void {
    this.m_grp_Info.visible = false;
  }

  // ---- server

  onClickChangeServer(): void {
    Scene.loadDialog(screens.ServerChange.url);
  }

  set cp_serverInfo(server: ServerInfo | undefined) {
    const { name, area } = dsConsts.ServerInfoEntity;
    if (server) this.m_txt_ServerName.text = `${server[name]}-${server[area]}`;
  }

  // ---- loading

  onClickEnterGame(): void {
    if (callHook('fixed_EnterGame', this, Game, msgType)) return;
    if (this.isLoaded) this.enterGame();
    else this.loadAssets();
  }

  private loadAssets(): void {
    platform.trace(2, 0);
    this.m_stk_Info.selectedIndex = Page.loading;
    // Whoever has finished the tutorial needs no files for its beginning.
    const guide = localStore.get<number>(playerKeys.guideId(platform.account)) ?? 0;
    const game = Game.instance;
    game.loadAllAssets(guide < GUIDES.last ? game.config.other_assets : []);
    clock.timers.loop(BAR_TICK, this, this.doFakeProAni);
    this.playWords();
    this.m_img_Freward.visible = this.m_isNew;
    this.m_img_Tips.visible = !this.m_isNew;
  }

  private onLoading(kind: ProgressType, fraction: number): void {
    this.m_bar_LoadingTop.value = kind * 0.5 + fraction * 0.5;
    this.m_txt_Top.text = `${Math.trunc(this.m_bar_LoadingTop.value * 100)}/100`;
    if (kind === ProgressType.load) {
      this.m_txt_Des.text = getLang(Lang.downloading);
      if (this.m_isNew) callHook('remoteLog', `preload:${fraction}`);
    } else if (kind === ProgressType.unzip) {
      this.m_txt_Des.text = getLang(Lang.unzipping);
    } else if (fraction === 1) {
      if (this.m_isNew) callHook('remoteLog', 'load all assets done');
      this.isLoaded = true;
      this.enterGame();
    }
  }

  /** A bar that only moves, so that the player sees that something goes on. */
  private doFakeProAni(): void {
    this.figure += random.whole(5, 29);
    if (this.figure > 100) this.figure -= 100;
    this.m_bar_LoadingDown.value = this.figure / 100;
    this.m_txt_Down.text = `${this.figure}/100`;
  }

  /** One tip after another fades in and out. */
  private playWords(): void {
    const title = this.m_txt_Title;
    title.alpha = 0;
    this.m_tl = new Timeline()
      .wait(20)
      .label('start')
      .to(title, { alpha: 1 }, { ms: 300 })
      .wait(1000)
      .to(title, { alpha: 0 }, { ms: 300 });
    this.m_tl.play({ loop: true, passed: () => this.changeTitle() });
  }

  private changeTitle(): void {
    this.m_txt_Title.text = getLang(random.whole(Lang.firstLoadingTip, Lang.lastLoadingTip));
  }

  // ---- entering

  private enterGame(): void {
    platform.trace(2, 3);
    Game.instance.off(GameEvent.evt_loading, this.onLoading, this);
    exeCmd(cmdID.enterGame, undefined, this);
  }

  on_cmd_account_EnterGame(answer: Answer<{ status?: boolean }>): void {
    platform.trace(3, 0);
    if (answer.errorId !== undefined) {
      // The loading page has no button, so the player starts again from the servers.
      this.stopLoadingLook();
      this.m_stk_Info.selectedIndex = Page.server;
      // His keys are worth nothing any more, after a login elsewhere for instance.
      if (answer.errorId === id_c_msgCode.noLogin && platform.channelId === platform.LOCAL) this.askAccount();
    } else if (answer.status) {
      this.loadFightScene();
    }
  }

  private loadFightScene(): void {
    clock.timers.clear(this, this.doFakeProAni);
    this.m_bar_LoadingDown.value = 1;
    this.m_txt_Down.text = '100/100';
    Scene.loadView(Index.url_ui);
    const openFight = (): void => Scene.loadView(Index.url_fight, Scene.topViewInfo);
    if (stage.display === 'desktop') openFight();
    else {
      // Until the fight covers the menus, the chat's button lies where that of the start was.
      dialogs.coverBusyFinger();
      clock.timers.once(FIGHT_DELAY, undefined, openFight);
    }
  }

  private stopLoadingLook(): void {
    clock.timers.clear(this, this.doFakeProAni);
    this.m_tl?.stop();
  }

  override onDestroy(): void {
    Game.instance.off(GameEvent.evt_loading, this.onLoading, this);
    this.unwatchAll();
    this.stopLoadingLook();
    super.onDestroy();
  }
}
