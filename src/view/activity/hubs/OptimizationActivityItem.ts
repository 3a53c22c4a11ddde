/*
 * Shows one activity of a hub by picture, title and red dot, and opens its screen on a tap. The
 * row already holds the screen's entry, so nothing is looked up here.
 */
import { Scene } from '../../../core/screen/Scene';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { OptimizationActivityItemUI } from '../../../ui/activity';
import { activityPicture } from '../shared/record';
import { showRowDot } from '../shared/rows';
import type { HubRow } from './activityHub';

/** An activity in either hub. */
export class OptimizationActivityItem extends OptimizationActivityItemUI {
  declare dataSource: HubRow;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [550, 0], parent: this.m_img_Bg }]);
  }

  dataChanged(): void {
    this.m_img_Bg.skin = activityPicture(this.dataSource.icon);
    this.m_txt_Title.text = this.dataSource.title;
    showRowDot(this);
  }

  onClickBg(): void {
    const { url, openType, viewInfo, actId } = this.dataSource;
    // A row of a kind unknown to the hub has no url, and a tap on it does nothing.
    if (!url) return;
    if (openType === 'view') Scene.loadView(url, viewInfo, actId);
    else Scene.loadDialog(url, false, actId);
  }
}
