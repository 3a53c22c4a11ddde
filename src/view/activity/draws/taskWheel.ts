/*
 * Builds a base class for turntable pages from a given view class. `showWheel` fills the cells,
 * the task list and the number of spins left, and that number later decides whether a click may
 * draw. The reply to the draw comes back through `on_cmd_activity_receive`, which passes the prize
 * to the subclass's `showPrize`.
 */
import { Game } from '../../../core/app/Game';
import type { AnswerTo } from '../../../core/model/answers';
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import type { Good, SpinTask } from '../../../rules/activity/forms';
import { TurnTableUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import type { ClassOf } from '../shared/ClassOf';
import { showPool } from '../shared/items';
import { numbered } from '../shared/numbered';
import { dataOf, periodOf } from '../shared/record';
import { prizesOf } from './drawing';
import { Wheel } from './Wheel';

export interface SpinRow {
  task: SpinTask;
  done: number;
}

/** A turntable whose spins come from tasks. */
export function taskWheel<B extends ClassOf<TurnTableUI>>(Base: B) {
  abstract class TaskWheel extends activityPage(Base) {
    readonly cells = numbered(this as TurnTableUI, 'm_item_Item');
    readonly wheel = new Wheel(numbered(this as TurnTableUI, 'm_img_Light'), this.m_img_Turn);
    /**
     * Stays 0 until `showWheel` runs, so a click before that is turned away.
     */
    m_lotteryNum = 0;

    abstract showPrize(prize: Good): void;

    override onDestroy(): void {
      this.wheel.rest();
    }

    /** `counted` is what all tasks of this wheel count, when they need not tell it themselves. */
    showWheel(data: Shown<'turnTable' | 'specialTurnTable'>, counted?: number): void {
      const { userActivity } = data;
      this.m_lotteryNum = userActivity?.num ?? 0;
      showPool(this.cells, data.items);
      this.m_list_Task.array = dataOf(data).task.map((task): SpinRow => {
        // With `counted` 3, each row reads `task[3]`; without it, a task of type 1 reads
        // `task[1]`. A count not yet begun reads as 0.
        return { task, done: userActivity?.task?.[counted ?? task.type] ?? 0 };
      });
      this.m_txt_Time.text = periodOf(data);
      this.m_txt_Times.text = getLang(Lang.spinsLeft, this.m_lotteryNum);
    }

    onClickTurn(): void {
      // Tells the player and sends nothing when no spin is left.
      if (this.m_lotteryNum <= 0) return Game.instance.error(getLang(Lang.noSpinsLeft));
      this.drawPrizes(undefined, this);
    }

    on_cmd_activity_receive(reply: AnswerTo<'cmd_activity_receive'>): void {
      // A reply with an `errorId` has no prize to show, and of several prizes only the first is
      // passed on.
      const prize = reply.errorId === undefined ? prizesOf(reply).at(0) : undefined;
      if (prize) this.showPrize(prize);
    }
  }
  return TaskWheel;
}
