/*
 * A reward row whose title, rewards, buttons and done mark are run by claimRow; its second button
 * links to the gold copies.
 */
import { Game } from '../../../core/app/Game';
import { GameEvent } from '../../../defs/enums/app';
import { LinkMainId as to } from '../../../defs/screens/links';
import { GoldPassItemUI } from '../../../ui/activity';
import { claimRow } from '../shared/claimRow';

export class GoldPassItem extends claimRow(GoldPassItemUI, (cell) => ({
  title: cell.m_txt_Title,
  rewards: cell.m_list_Rewards,
  get: cell.m_btn_Get,
  go: cell.m_btn_GoTo,
  done: cell.m_img_Done,
})) {
  onClickGet(): void {
    this.claim();
  }
  onClickGoTo(): void {
    Game.instance.emit(GameEvent.evt_linkTo, to.CopyGold);
  }
}
