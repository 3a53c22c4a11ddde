/*
 * Shows the player's own standing in the arena and the list of opponents, and leads to the
 * ranking, the shop and the log. `onAwake` watches the red dots first and then follows two
 * properties of the arena entity, whose setters redraw the screen whenever new data comes. The
 * opponents' setter also asks for the fight dot, and that answer marks all rows alike. Two
 * countdowns run beside this, one to the next attempt and one to the next opponents.
 */
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { cmdID, prop_ArenaEntity } from '../../defs/models/arenaEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { Opponent } from '../../model/arena/ladder';
import { formatByWan } from '../../rules/text/numbers';
import { addSeconds } from '../../rules/time/serverDays';
import { getTimeStr } from '../../rules/time/timeTexts';
import { ArenaMainUI } from '../../ui/zel';
import { markRows } from '../../widgets/controls/rows';
import { tellReady } from '../../widgets/controls/tellReady';
import { countDown, stopCountDown } from '../../widgets/text/countDown';

/**
 * The data gives the seconds that remain, whereas `countDown` wants the moment at which they end.
 */
const inSeconds = (seconds: number): Date => addSeconds(null, seconds);

/** The player's place on the ladder, and whom he may challenge. */
export class ArenaMain extends ArenaMainUI {
  static url = screens.ArenaMain.url;
  static info = screens.ArenaMain.info;

  override onAwake(): void {
    this.watch('pointEntity', dot);
    this.follow('arenaEntity', prop_ArenaEntity, 'cp_arenaMain', 'cp_fightUserList');
  }

  override onEnable(): void {
    tellReady(this);
  }

  set cp_arenaMain(main: Value<'arenaEntity', 'cp_arenaMain'>) {
    const { m_txt_CDTime: regain, m_txt_RefreshCd: reset } = this;
    this.m_txt_MyRank.text = getLang(Lang.arenaMyRank, main.myRank);
    this.m_txt_MyCup.text = formatByWan(main.prestigeNum);
    this.m_txt_Times.text = `${main.reNum}/${main.maxNum}`;
    // With 5 purchases allowed and 2 made today this reads 3/5.
    this.m_txt_BuyTimes.text = getLang(
      Lang.purchasesLeft,
      `${main.canBuyTimes - main.todayBuyTimes}/${main.canBuyTimes}`,
    );

    // This setter runs again on each update. With `recoveryNumCD` at 0 no new countdown starts, so
    // an old one left running would write over the ready text.
    stopCountDown(regain);
    regain.text = getLang(Lang.arenaReady);
    if (main.recoveryNumCD > 0)
      countDown(
        regain,
        inSeconds(main.recoveryNumCD),
        (ms) => getLang(Lang.nextFightIn, getTimeStr(ms)),
        () => this.onRefresh(),
      );
    // The previous countdown hid this label when it ran out, so it must be shown again before the
    // next one starts.
    reset.visible = true;
    countDown(
      reset,
      inSeconds(main.refreshCD),
      (ms) => getLang(Lang.nextOpponentsIn, getTimeStr(ms)),
      () => (reset.visible = false),
    );
  }

  set cp_fightUserList(opponents: Opponent[]) {
    this.m_list_Battle.array = opponents;
    // Asked for after the rows are in place, because `rd_arenaFight` builds its marks from the
    // rows that the list holds at that time.
    getEntityPoint(['rd_arenaFight']);
  }

  set rd_arenaFight(isLit: boolean) {
    markRows(
      this.m_list_Battle,
      this.m_list_Battle.array.map(() => isLit),
    );
  }

  onClickRank(): void {
    Scene.loadView(screens.ArenaRank.url, screens.ArenaRank.info);
  }
  onClickExchange(): void {
    Scene.loadView(screens.ShopArena.url, screens.ShopArena.info);
  }
  onClickRefresh(): void {
    exeCmd(cmdID.resetFightRanks);
  }
  onClickRecord(): void {
    Scene.loadDialog(screens.ArenaLog.url);
  }
}
