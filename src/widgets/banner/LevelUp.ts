import { clock } from '../../platform/clock/Clock';
import { roomAbove } from '../../core/bridge/followFit';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';
import { LevelUpUI } from '../../ui/zel';
import { battle } from '../../rules/battle';
import { tm } from '../../rules/time/TimeManager';
import { bannerTop } from './bannerTop';

const ONE = { effect: 128, scale: 1.5, ms: 1200 };
const MANY = { effect: 52, scale: 2, ms: 1000 };

/** Where the light rises over a page: on the ground, a little below the middle of the screen. */
const OVER_PAGE = 632;

/** Celebrates one or several new levels. */
export class LevelUp extends LevelUpUI {
  dataChanged(levels: number): void {
    const { effect, scale, ms } = levels > 1 ? MANY : ONE;
    const { m_ani_Up: animation } = this;
    this.top = bannerTop();
    animation.y = OVER_PAGE - roomAbove().above / 2 - bannerTop();
    clock.timers.frameLoop(1, this, this.goAlong);
    this.goAlong();
    this.m_grp_Lv.visible = levels > 1;
    this.m_txt_Lv.text = levels;
    animation.scale = scale;
    animation.loadAtlas(getResPath(ResType.rt_effect, effect), (atlas) => atlas && animation.setPivot(atlas));
    animation.visible = true;
    animation.play(1, false);
    tm.later(() => this.destroy(), this, ms);
  }

  override onDestroy(): void {
    clock.timers.clear(this, this.goAlong);
  }

  /** The light rises around the leader, below the news of what the level has brought. */
  private goAlong(): void {
    const feet = Scene.isPageOpen ? undefined : battle.leaderFeet();
    if (!feet) return;
    this.fromStage(feet);
    this.m_ani_Up.moveTo(feet.x, feet.y);
  }
}
