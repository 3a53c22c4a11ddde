/*
 * Fills one row of the day's ranking with name, value, place and rewards, and sizes the reward
 * list by how many there are.
 */
import { SevenTargetRankItemUI } from '../../../ui/activity';
import { showPlace } from '../../rank/players';
import { itemCells } from '../shared/items';
import type { RankRow } from './sevenRows';

const PICTURED = 5;
/** The rewards end at the row's right edge, however many they are. */
const REWARDS = { right: 488, step: 88, width: 120 };

export class SevenTargetRankItem extends SevenTargetRankItemUI {
  declare dataSource: RankRow;

  /**
   * `place` counts from 0, the shown place from 1.
   */
  dataChanged(place: number): void {
    const { name, grade, rewards } = this.dataSource;
    this.m_txt_Name.text = name;
    this.m_txt_Grade.text = grade;
    showPlace(this, place + 1, PICTURED);
    // Three rewards give a width of 360 and an x of 488 - 264 = 224.
    this.m_list_Rewards.width = REWARDS.width * rewards.length;
    this.m_list_Rewards.x = REWARDS.right - REWARDS.step * rewards.length;
    this.m_list_Rewards.array = itemCells(rewards);
  }
}
