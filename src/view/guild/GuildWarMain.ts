/*
 * Presents the state of the guild war and leads to its rankings, rewards, exploring, distribution
 * and battle. Enabling or refreshing the screen requests cp_guildBattle; its setter keeps the
 * value in war, writes the description, starts the countdown on the day of the war and sets the
 * gate. The click handlers read the same value, which is undefined until the first one arrives.
 * Whether the war can be entered follows from openFor, which both the gate and the battle button
 * use.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { Game } from '../../core/app/Game';
import { localStore } from '../../core/base/localStore';
import { newDate } from '../../core/base/serverClock';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { LocalKeys } from '../../defs/consts/storage';
import { BattleType, BossBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { id_c_open } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { getOpenConditon } from '../../defs/util/rowReaders';
import { player } from '../../model/player';
import { isUnlocked } from '../../model/unlocked';
import { clock } from '../../platform/clock/Clock';
import { MINUTES_TO_ENTER_WAR } from '../../rules/guild';
import { MINUTE } from '../../rules/time/serverDays';
import { getTimeStr } from '../../rules/time/timeTexts';
import { GuildWarMainUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { countDown } from '../../widgets/text/countDown';
import { openScreen } from '../links/openScreen';

/**
 * An index into the tabs of GuildWarRankReward, where 2 stands for cp_guildReward.
 */
const GUILD_REWARDS = 2;
const RUIN = 104;

/** The way into the war for the ruin, and to all that it brings. */
export class GuildWarMain extends GuildWarMainUI {
  static url = screens.GuildWarMain.url;
  static info = screens.GuildWarMain.info;

  private war: Value<'guildEntity', 'cp_guildBattle'> | undefined;

  override onAwake(): void {
    hangDots(this, {
      rd_guildBattleFight: this.m_btn_GoBattle,
      rd_guildBattleExplore: this.m_img_Explore,
      rd_guildBattleReward: this.m_img_Distribution,
    });
    this.watch('guildEntity', prop_GuildEntity);
    localStore.set(LocalKeys.guildBattleRd, true);
  }

  override onEnable(): void {
    this.onRefresh();
  }
  override onRefresh(): void {
    getEntityInfo('guildEntity', 'cp_guildBattle');
  }

  set cp_guildBattle(war: Value<'guildEntity', 'cp_guildBattle'>) {
    const { m_txt_Time: time } = this;
    // The value has to be stored before lightGate is called below, because openFor reads it
    // without a check.
    const { isToday, firstWeek, leftDays, battleOpenTime } = (this.war = war);
    this.m_txt_Desc.text = isToday
      ? getLang(Lang.warToday)
      : firstWeek
        ? getLang(Lang.warInDays, leftDays)
        : getLang(Lang.warOnSundays);
    time.visible = isToday;
    // The countdown belongs to the day of the war only; on other days its text stays hidden.
    if (isToday)
      countDown(
        time,
        battleOpenTime,
        (ms) => getLang(Lang.opensIn, getTimeStr(ms, true)),
        () => (time.visible = false),
      );
    this.lightGate();
    getEntityPoint(['rd_guildBattleGroup1']);
  }

  /** How long the war has been open, in milliseconds. */
  private get openFor(): number {
    // Negative before the opening: five seconds ahead of it the result is -5000.
    return newDate().getTime() - this.war!.battleOpenTime.getTime();
  }

  /** A countdown shows whole seconds and may end before the gate opens, so the gate looks for itself. */
  private lightGate(): void {
    const { openFor } = this;
    // Both limits still count as open: the very moment of opening, and exactly
    // MINUTES_TO_ENTER_WAR minutes after it.
    const isClosed = openFor < 0 || openFor > MINUTES_TO_ENTER_WAR * MINUTE;
    this.m_btn_GoBattle.gray = isClosed || !isUnlocked(id_c_open.hanghuizhan);
    // Waits for just the time that is left, 9300 ms when openFor is -9300, and then checks again;
    // should it still be too early, another wait follows.
    if (openFor < 0) clock.timers.once(-openFor, this, this.lightGate);
  }

  onClickRank(): void {
    openScreen(screens.GuildWarRankReward);
  }
  onClickBattleReward(): void {
    openScreen(screens.GuildWarRankReward, { index: GUILD_REWARDS });
  }
  onClickChairmanReward(): void {
    Scene.loadDialog(screens.GuildWarChairmanReward.url);
  }

  onClickExplore(): void {
    // Someone already exploring goes straight to the boxes; otherwise the dialog with the price
    // comes first.
    if (this.war?.isExploring) openScreen(screens.GuildWarExploreSuccess);
    else Scene.loadDialog(screens.GuildWarExplore.url);
  }

  onClickDistribution(): void {
    if (this.war?.isChairman) Scene.loadDialog(screens.GuildWarDistributeReward.url);
    else Game.instance.error(getLang(Lang.onlyChairmanShares));
  }

  onClickGoBattle(): void {
    if (!this.war) return;
    const { isOpen, tips } = player().checkOpen(getOpenConditon(id_c_open.hanghuizhan));
    const { openFor } = this;
    // The time is measured anew at the click instead of trusting the gray button. The order of the
    // checks decides which single message appears: a player without a guild who comes too early
    // hears only about the time.
    if (openFor < 0) Game.instance.error(getLang(Lang.warTooEarly));
    else if (openFor > MINUTES_TO_ENTER_WAR * MINUTE) Game.instance.error(getLang(Lang.warTooLate));
    else if (!BattleMgr.guildId) Game.instance.error(getLang(Lang.joinGuildFirst));
    else if (!isOpen) Game.instance.error(tips);
    else
      BattleMgr.startBattle(BattleType.boss, BossBattleType.guildBattle, {
        mapType: BossBattleType.guildBattle,
        mapId: RUIN,
      });
  }
}
