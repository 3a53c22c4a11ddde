/*
 * Shows one current event as an icon with a line of text, and follows its link on a tap.
 * cp_midInfo is the single way in: it stores the event for onClickIcon and redraws, or hides the
 * icon when there is none.
 */
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { GameEvent } from '../../defs/enums/app';
import { prop_TimeEntity } from '../../defs/models/timeEntity';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { MidEvent } from '../../model/time/menuIcons';
import { FightMidMenuUI } from '../../ui/zel';
import { getTimeStr } from '../../rules/time/timeTexts';
import { inField } from '../../widgets/controls/followScreens';
import { showWhile } from './following';

/** The event of the moment. It is told anew every two seconds, and with it the time that is left. */
export class FightMidMenu extends FightMidMenuUI {
  private event: MidEvent | null = null;

  override onAwake(): void {
    this.mouseThrough = true;
    showWhile(this, inField, () => {});
    // Hidden before watching starts, so the first event can show it.
    this.m_grp_Icon.visible = false;
    this.watch('timeEntity', prop_TimeEntity);
  }

  set cp_midInfo(event: MidEvent | null) {
    // Stored before the check for null, so that a tap after the event's end finds nothing to
    // follow.
    this.event = event;
    this.m_grp_Icon.visible = event !== null;
    if (!event) return;
    const { icon, name, endTime } = event;
    this.m_img_Icon.skin = getResPath(ResType.rt_commRes, icon, ResFolder.comm3);
    // There is no timer here; the time left is worked out anew with each value. An end 90 seconds
    // ahead gives 90000 ms to format, and an event without an end shows its name.
    this.m_txt_Info.text = endTime ? getTimeStr(endTime.getTime() - newDate().getTime()) : getLang(name);
  }

  onClickIcon(): void {
    // The parts of linkArr become the separate arguments of the link event.
    if (this.event) Game.instance.emit(GameEvent.evt_linkTo, ...this.event.linkArr);
  }
}
