/*
 * A reward row that leaves its title, buttons and done mark to claimRow but lays out its reward
 * icons itself.
 */
import { Game } from '../../../core/app/Game';
import { GameEvent } from '../../../defs/enums/app';
import { LinkMainId as to } from '../../../defs/screens/links';
import { AbyssPassItemUI } from '../../../ui/activity';
import { showItems } from '../../../widgets/controls/itemStrip';
import { claimRow } from '../shared/claimRow';
import { itemCells } from '../shared/items';

export class AbyssPassItem extends claimRow(AbyssPassItemUI, (cell) => ({
  title: cell.m_txt_Title,
  get: cell.m_btn_Get,
  go: cell.m_btn_GoTo,
  done: cell.m_img_Done,
})) {
  override dataChanged(): void {
    super.dataChanged();
    // claimRow was given no rewards control, so the icons are laid here. The loop below must
    // follow, because it reaches just the children that stand in the group at that moment.
    showItems(this.m_grp_Reward, itemCells(this.dataSource.items), 0.8);
    for (const icon of this.m_grp_Reward.children) icon.mouseEnabled = true;
  }

  onClickGet(): void {
    this.claim();
  }
  onClickGoTo(): void {
    Game.instance.emit(GameEvent.evt_linkTo, to.CopyAbyss);
  }
}
