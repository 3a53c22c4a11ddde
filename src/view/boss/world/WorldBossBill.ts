/*
 * Announces the next world boss fight with sample rewards, a countdown and a button. Opening asks
 * for the data, and cp_worldBossBill then sets every text from the server's day and the evening's
 * hours. It also stores whether the fight is on, which decides where the button leads. Destroying
 * the dialog requests the list of the main screen's top icons again.
 */
import type { PointerNotice } from '../../../platform/input/PointerNotice';
import { Game } from '../../../core/app/Game';
import { localStore } from '../../../core/base/localStore';
import { newDate } from '../../../core/base/serverClock';
import { getEntityInfo } from '../../../core/model/commands';
import type { Value } from '../../../core/model/inferred';
import { LocalKeys } from '../../../defs/consts/storage';
import { GameEvent } from '../../../defs/enums/app';
import * as Lang from '../../../defs/lang';
import { prop_WorldBossEntity } from '../../../defs/models/worldBossEntity';
import { LinkMainId } from '../../../defs/screens/links';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import { todayAt } from '../../../rules/bossEntries';
import { ItemData } from '../../../rules/item/ItemData';
import { between } from '../../../rules/time/dates';
import { addDays, getDateZeroTime } from '../../../rules/time/serverDays';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { WorldBossBillUI } from '../../../ui/zel';
import { ItemDetail } from '../../../widgets/item/ItemDetail';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { enterWorldBoss, eveningOf } from './evening';

/** From then on the start is counted down; before the first fight of a server, all day. */
const ANNOUNCED = [20, 30];

/** Announces the world boss. */
export class WorldBossBill extends WorldBossBillUI {
  static url = screens.WorldBossBill.url;

  /**
   * Worked out when the data arrives and read by onClickGo.
   */
  private m_onFightTime = false;

  override onAwake(): void {
    // The watch comes before the request, so that the setter is in place when the answer arrives.
    this.watch('worldBossEntity', prop_WorldBossEntity);
    getEntityInfo('worldBossEntity', 'cp_worldBossBill');
    localStore.set(LocalKeys.worldBossRd, true);
  }

  override onDestroy(): void {
    getEntityInfo('activityEntity', 'cp_main_topList');
    super.onDestroy();
  }

  set cp_worldBossBill({
    openServerDay: day,
    bossCfg,
    showItemCfg,
  }: Value<'worldBossEntity', 'cp_worldBossBill'>) {
    const [start, end] = eveningOf(bossCfg);
    const now = newDate();
    this.m_list_Rewards.array = showItemCfg.map((item) => new ItemData(item));
    this.m_txt_Des.visible = day === 0;
    // On day 0 there is no fight, even within the usual hours.
    this.m_onFightTime = day > 0 && between(now, start, end);
    this.m_btn_Go.label = getLang(this.m_onFightTime ? Lang.fightNow : Lang.lookCloser);
    // The setter can run more than once, so an earlier countdown is ended before the text is
    // rewritten; otherwise it could write over the new text.
    stopCountDown(this.m_txt_Time);
    this.m_txt_Time.text = getLang(Lang.worldBossEveryEvening);
    // On day 0 the count runs to the start one day later. On day 1 it shows from midnight until
    // the start, and on later days only from 20:30. At other times the general line about every
    // evening stays.
    if (day === 0) this.countTo(addDays(start, 1));
    else if (between(now, day === 1 ? getDateZeroTime() : todayAt(ANNOUNCED), start)) {
      // When the count ends the label changes in place, without asking for the data again.
      this.countTo(start, () => (this.m_btn_Go.label = getLang(Lang.fightNow)));
    }
  }

  private countTo(start: Date, done?: () => void): void {
    // At zero or below, the text returns to the general line instead of showing an empty time.
    const write = (ms: number): string =>
      ms > 0 ? getLang(Lang.opensIn, getTimeStr(ms, true)) : getLang(Lang.worldBossEveryEvening);
    countDown(this.m_txt_Time, start, write, done);
  }

  onClickRewards(notice: PointerNotice): void {
    ItemDetail.showDetail(notice);
  }

  onClickGo(): void {
    // During the fight the button enters at once; otherwise the dialog closes first and then the
    // link to the boss's main screen is sent.
    if (this.m_onFightTime) return enterWorldBoss();
    this.close();
    Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.WorldBossMain);
  }
}
