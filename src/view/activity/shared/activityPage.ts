import type { AnswerTarget } from '../../../core/model/answers';
import { exeCmd, getEntityInfo } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import type { View } from '../../../core/screen/View';
import { cmdID, prop_ActivityEntity } from '../../../defs/models/activityEntity';
import { prop_PointEntity } from '../../../defs/models/pointEntity';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import type { ShowData } from '../../../model/activity/ActivityBase';
import type { Screen } from '../../../platform/screen/Screen';
import { gameMenu } from '../../hud/GameMenu';
import type { ClassOf } from './ClassOf';
import { tipItems } from './items';

const field = dsConsts.ActivityEntity;

/** Puts an activity's title and help into the title bar. */
export function showTitle({ activityCfg }: ShowData): void {
  gameMenu()?.updateTitleMenuTitle(activityCfg[field.title]);
  gameMenu()?.updateTitleMenuHelp(activityCfg[field.helpId], true);
}

/**
 * A screen or dialog that is opened with an activity's id. It gets that activity's show data in `showActivity`:
 * at once what the model holds, then the server's fresh one, and again after every claim.
 */
export function aboutActivity<B extends ClassOf<Screen & Pick<View, 'watch'>>>(Base: B) {
  abstract class AboutActivity extends Base {
    m_activityId = 0;

    abstract showActivity(data: ShowData): void;

    override onOpened(activityId: number): void {
      this.m_activityId = activityId;
      if (!this.isFollowing) {
        (this as Pick<View, 'watch'>).watch('activityEntity', prop_ActivityEntity);
        (this as Pick<View, 'watch'>).watch('pointEntity', prop_PointEntity);
        tipItems(this);
      }
      this.isFollowing = true;
      this.askActivity();
    }

    isFollowing = false;

    override onRefresh(): void {
      this.askActivity();
    }

    askActivity(): void {
      if (this.m_activityId) getEntityInfo('activityEntity', 'cp_activityInfo', { actId: this.m_activityId });
    }

    set cp_activityInfo(data: ShowData) {
      if (data.activityCfg[field.id] === this.m_activityId) this.takeActivity(data);
    }

    takeActivity(data: ShowData): void {
      this.showActivity(data);
    }

    /** The answer comes to `on_cmd_activity_receive` of the target, if there is one. */
    claim(index?: number | string, target?: AnswerTarget<typeof cmdID.receive>): void {
      exeCmd(cmdID.receive, { id: this.m_activityId, index }, target);
    }

    /** Like `claim`; a tap before the last result has come does nothing. */
    drawPrizes(index: number | string | undefined, target: AnswerTarget<typeof cmdID.receive>): void {
      exeCmd(cmdID.receive, { id: this.m_activityId, index, isDraw: true }, target);
    }
  }
  // In this order callers are checked against the `onOpened` that takes an id.
  return AboutActivity as B & typeof AboutActivity;
}

/** The full screen of an activity: it also owns the title bar, and asks again whenever it is uncovered. */
export function activityPage<B extends ClassOf<Screen & Pick<View, 'watch'>>>(Base: B) {
  abstract class ActivityPage extends aboutActivity(Base) {
    override onEnable(): void {
      this.askActivity();
    }

    override takeActivity(data: ShowData): void {
      this.showTitle(data);
      this.showActivity(data);
    }

    showTitle(data: ShowData): void {
      if (Scene.curView === this) showTitle(data);
    }

    /** Leaves whatever lies above it open. */
    closeItself(): void {
      if (Scene.curView === this) return Scene.backView();
      const place = Scene.viewList.indexOf(this);
      if (place >= 0) Scene.viewList.splice(place, 1)[0].destroy();
    }
  }
  return ActivityPage as B & typeof ActivityPage;
}
