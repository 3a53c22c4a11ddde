import { roomAbove } from '../../core/bridge/followFit';
import { ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';
import { LevelUpUI } from '../../ui/zel';
import { tm } from '../../rules/time/TimeManager';
import { bannerTop } from './bannerTop';

const ONE = { effect: 128, scale: 1.5, ms: 1200 };
const MANY = { effect: 52, scale: 2, ms: 1000 };

/** Where the leader stands when nothing lies above the design. */
const LEADER = 632;

/** Celebrates one or several new levels. */
export class LevelUp extends LevelUpUI {
  dataChanged(levels: number): void {
    const { effect, scale, ms } = levels > 1 ? MANY : ONE;
    const { m_ani_Up: animation } = this;
    this.top = bannerTop();
    // The light rises around the leader, below the news of what the level has brought.
    animation.y = LEADER - roomAbove().above / 2 - bannerTop();
    this.m_grp_Lv.visible = levels > 1;
    this.m_txt_Lv.text = levels;
    animation.scale = scale;
    animation.loadAtlas(getResPath(ResType.rt_effect, effect), (atlas) => atlas && animation.setPivot(atlas));
    animation.visible = true;
    animation.play(1, false);
    tm.later(() => this.destroy(), this, ms);
  }
}
