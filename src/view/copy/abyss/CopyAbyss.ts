/*
 * Lists the abyss dungeons together with the player's fatigue, tickets and the time until fatigue
 * drops. The cp_abyssCopyList setter fills everything and then asks for the red dots and the drop
 * bonus, which arrive in their own setters and are added to the rows in the list. A countdown
 * refreshes the screen when it ends, which runs the whole path again.
 */
import { getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import type { Value } from '../../../core/model/inferred';
import { color } from '../../../defs/consts/colors';
import { copyTypeKey } from '../../../defs/enums/fights';
import * as Lang from '../../../defs/lang';
import { prop_ActivityEntity } from '../../../defs/models/activityEntity';
import { prop_CopyEntity } from '../../../defs/models/copyEntity';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import { SECOND } from '../../../rules/time/serverDays';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { CopyAbyssUI } from '../../../ui/zel';
import { markRows } from '../../../widgets/controls/rows';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import type { DropBuff, RowMarks } from '../rowMarks';

const COLOURS = { tired: 204, fresh: 107 } as const;

/** The list of the abysses, with the player's fatigue and tickets. */
export class CopyAbyss extends CopyAbyssUI {
  static url = screens.CopyAbyss.url;
  static info = screens.CopyAbyss.info;

  override onAwake(): void {
    this.watch('pointEntity', dot);
    this.watch('activityEntity', prop_ActivityEntity);
    this.follow('copyEntity', prop_CopyEntity, 'cp_abyssCopyList');
  }

  set cp_abyssCopyList({
    copyList,
    fatigueNum,
    fatigueLimit,
    ticketNum,
    refreshTime,
  }: Value<'copyEntity', 'cp_abyssCopyList'>) {
    const { m_txt_Refresh: line } = this;
    this.m_list_Copy.array = copyList;
    this.m_txt_CurPoint.text = fatigueNum;
    // Reaching the limit already counts as tired: 100 of 100 takes the tired colour, 99 of 100 the
    // fresh one.
    this.m_txt_CurPoint.color = color[fatigueNum >= fatigueLimit ? COLOURS.tired : COLOURS.fresh];
    this.m_txt_LimitPoint.text = `/${fatigueLimit}`;
    this.m_txt_TicketNum.text = ticketNum;
    line.visible = fatigueNum > 0;
    // Stopped on every answer, also when the line is about to be hidden; otherwise an old
    // countdown could still trigger a refresh.
    stopCountDown(line);
    if (line.visible)
      countDown(
        line,
        refreshTime + SECOND,
        (ms) => getLang(Lang.lessTiredIn, getTimeStr(ms)),
        () => this.onRefresh(),
      );
    // Both requests follow the filling of the list, because their answers write into its rows.
    getEntityPoint(['rd_copyAbyssList']);
    getEntityInfo('activityEntity', 'cp_dropBuff');
  }

  set rd_copyAbyssList(dots: readonly boolean[]) {
    markRows(this.m_list_Copy, dots);
  }

  set cp_dropBuff({ copyRate: rates }: DropBuff) {
    // All rows here belong to one dungeon type, so a single rate serves the whole list. A missing
    // rate or a rate of 0 leaves the rows alone.
    const copyRate = rates?.[copyTypeKey.abyss];
    if (!copyRate) return;
    for (const row of this.m_list_Copy.array as RowMarks[]) row.buff = { copyRate };
    // The rows were changed in place, so the list is told to redraw, once for all of them.
    this.m_list_Copy.refresh();
  }
}
