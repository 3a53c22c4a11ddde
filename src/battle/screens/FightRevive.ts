import { dialogs } from '../../platform/screen/dialogs';
import type { Screen } from '../../platform/screen/Screen';
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { exeCmd } from '../../core/model/commands';
import { BattleEvent, BossBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/battleEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { REVIVE_PRICE, REVIVE_WAIT } from '../../rules/revival';
import { SECOND } from '../../rules/time/serverDays';
import { FightReviveUI } from '../../ui/zel';
import { restFromTaps } from '../../widgets/controls/restFromTaps';
import { countDown, stopCountDown } from '../../widgets/text/countDown';
import { BattleMgr } from '../BattleMgr';

/** How the battle service lets heroes come back: after a wait, or at once for diamonds. */
const Way = { wait: 0, pay: 1 } as const;
type Way = (typeof Way)[keyof typeof Way];

/** Between two taps of somebody who walks. */
const WALKING = 1500;
/** Seconds until the free way begins by itself. */
const CHOICE = 5;
const SMALL_LABEL = 20;
const LABEL = 28;

/** Fights where the player chooses where to come back. */
const WITH_CHOICE = new Set<number>([
  BossBattleType.devilBoss,
  BossBattleType.csGuildBoss,
  BossBattleType.cooperate,
]);

const { evt_battle_over: over, evt_battle_result: result } = BattleEvent;

export interface ReviveParams {
  isWin: false;
  /** Seconds until it closes. */
  time: number;
  /** Runs when it is gone, whatever has closed it. */
  fn?: () => void;
  isBoss?: boolean;
}

const inSeconds = (seconds: number): number => newDate().getTime() + seconds * SECOND;
const text =
  (id: number) =>
  (ms: number): string =>
    getLang(id, Math.round(ms / SECOND));

/** Everybody has fallen: counts down to the way back. */
export class FightRevive extends FightReviveUI {
  static url = screens.FightRevive.url;
  /** While one is open no battle shows another. */
  static FightReviveOpend = false;

  private done: (() => void) | undefined;

  constructor() {
    super();
    FightRevive.FightReviveOpend = true;
  }

  override onOpened({ time, fn, isBoss = false }: ReviveParams): void {
    this.done = fn;
    if (BattleMgr.isBossBattle) {
      BattleMgr.on(over, this.giveWay, this);
      // In an illusion players stay when the boss has fallen, and whoever lies there still has to get up.
      if (BattleMgr.subType !== BossBattleType.huanjingBoss) BattleMgr.on(result, this.giveWay, this);
      // Players walk by taps anywhere on the ground, and to come back at once costs diamonds.
      restFromTaps(this, WALKING);
      dialogs.coverFinger('brief');
    }
    const hasChoice = BattleMgr.isBossBattle && WITH_CHOICE.has(BattleMgr.subType);
    this.m_grp_Devil.visible = hasChoice;
    this.m_grp_Normal.visible = !hasChoice;
    this.m_grp_Need.visible = !hasChoice && BattleMgr.isBossBattle;
    this.m_txt_Advice.visible = !BattleMgr.isBossBattle;
    if (hasChoice) this.offerChoice();
    else if (BattleMgr.isBossBattle) {
      this.count(time, () => this.revive(Way.wait));
      countDown(this.m_txt_Free, inSeconds(time), text(Lang.revivesIn), undefined, { waits: true });
    } else if (!isBoss) this.count(time, () => this.expire());
    else this.m_btn_NormalOk.label = getLang(Lang.sureIn, time);
  }

  /** The fight has ended without the player. */
  private giveWay(): void {
    this.close();
  }

  private count(seconds: number, done: () => void): void {
    countDown(this.m_btn_NormalOk, inSeconds(seconds), text(Lang.sureIn), done);
  }

  private offerChoice(): void {
    const { isDevilBattle } = BattleMgr;
    this.m_btn_RightNow.label = getLang(isDevilBattle ? Lang.reviveKeepingDamage : Lang.reviveNow);
    this.m_btn_RightNow.labelSize = isDevilBattle ? SMALL_LABEL : LABEL;
    this.m_btn_Quit.visible = false;
    const choose = (): void => this.onClickBtnSafe();
    countDown(this.m_txt_Devil, inSeconds(CHOICE), text(Lang.revivesSafelyIn), choose, { waits: true });
  }

  /** The price of coming back at once. */
  getCostDiamond(): number {
    return BattleMgr.isBossBattle ? REVIVE_PRICE : 0;
  }

  private revive(type: Way): void {
    exeCmd(BattleMgr.isCSBattle ? cmdID.cssyncReviveView : cmdID.syncReviveView, { type });
    this.close();
  }

  private payAndRevive(): void {
    if (BattleMgr.diamond < this.getCostDiamond()) Game.instance.msgBox(getLang(Lang.diamondsLacking));
    else this.revive(Way.pay);
  }

  onClickBtnNormalOk(): void {
    if (BattleMgr.isBossBattle) this.payAndRevive();
    else this.closeTapped();
  }

  onClickBtnRightNow(): void {
    this.payAndRevive();
  }

  /** From here on there is only waiting. */
  onClickBtnSafe(): void {
    this.m_btn_Safe.disabled = this.m_btn_RightNow.disabled = true;
    const { isDevilBattle } = BattleMgr;
    this.m_btn_Quit.visible = isDevilBattle;
    this.m_btn_RightNow.visible = this.m_grp_Price.visible = !isDevilBattle;
    countDown(this.m_txt_Devil, inSeconds(REVIVE_WAIT.choice), text(Lang.revivesIn), () =>
      this.revive(Way.wait),
    );
  }

  /** The screen of the battle asks whether the player means it. */
  onClickBtnQuit(): void {
    (BattleMgr.battle!.battleUI as Screen & { onClickBtnQuit(): void }).onClickBtnQuit();
  }

  override onDestroy(): void {
    for (const event of [over, result]) BattleMgr.off(event, this.giveWay, this);
    stopCountDown(this.m_btn_NormalOk);
    stopCountDown(this.m_txt_Free);
    stopCountDown(this.m_txt_Devil);
    FightRevive.FightReviveOpend = false;
    super.onDestroy();
    this.done?.();
  }
}
