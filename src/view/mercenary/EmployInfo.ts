/*
 * Shows one offer in a dialog and hires the mercenary. The opener passes the offer's place in the
 * list, onOpened asks for the details by that place, and the cp_employInfo setter shows them and
 * keeps the offer. Meanwhile the hall's list is watched, and the dialog closes if its place no
 * longer holds the same offer. A successful hire closes the dialog and loads the expedition
 * screen.
 */
import { equal } from '../../core/base/values';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { cmdID, prop_EmployEntity } from '../../defs/models/employEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { Hall } from '../../model/mercenary/hiring';
import type { MercenaryOffer } from '../../rules/mercenaries';
import { EmployInfoUI } from '../../ui/zel';
import { tellReady } from '../../widgets/controls/tellReady';
import { chanceOf, coinPicture, findCells, minutesOf, nameOf, showFind } from './looks';

/** By quality, from 1. */
const GRADES = ['D', 'C', 'B', 'A', 'S', 'SS'];

/** One mercenary with his price and what he may find. */
export class EmployInfo extends EmployInfoUI {
  static url = screens.EmployInfo.url;

  private m_index = 0;
  /**
   * The offer as last shown, undefined until the details arrive. The comparison with the renewed
   * list and the price both rest on it.
   */
  private offer: MercenaryOffer | undefined;

  override onOpened({ index }: { index: number }): void {
    // Stored before anything is asked for, since the hall setter looks up its offer by this place.
    this.m_index = index;
    this.watch('employEntity', prop_EmployEntity);
    getEntityInfo('employEntity', 'cp_employInfo', { index });
  }

  override onEnable(): void {
    tellReady(this);
  }

  set cp_employInfo(candidate: Value<'employEntity', 'cp_employInfo'>) {
    const { id, hero, degree, gold, diamond } = (this.offer = candidate.ep);
    // The id counts from 1 and the array from 0, so id 1 reads 'D' and id 6 reads 'SS'.
    this.m_txt_Role.text = `${nameOf(candidate)}(${getLang(Lang.grade, GRADES[id - 1])})`;
    this.m_txt_Role.color = color[id] ?? color[1];
    this.m_txt_Time.text = minutesOf(candidate, Lang.shortMinutes);
    this.m_txt_Rate.text = chanceOf(candidate);
    this.m_txt_Deep.text = `${degree}%`;
    this.m_img_Role.skin = getResPath(ResType.rt_avatar, hero);
    // A price in diamonds goes before one in gold. Picture and number use the same test and must
    // stay in step.
    this.m_img_Icon.skin = coinPicture(diamond > 0);
    this.m_txt_Num.text = diamond > 0 ? diamond : gold;
    this.m_list_Reward.array = findCells(candidate.itemsArr);
  }

  /** Mercenaries are hired by their place, and in a renewed list somebody else may stand there. */
  set cp_employMain({ employList }: Hall) {
    // Searched by the index field, not by array position. If nobody has that place, undefined is
    // compared with the offer; before the details have arrived there is nothing to compare, and
    // the dialog stays open.
    const now = employList.find(({ index }) => index === this.m_index);
    if (this.offer && !equal(now?.ep, this.offer)) this.close();
  }

  onSelectReward(index: number): void {
    showFind(this.m_list_Reward, index);
  }

  onClickEmploy(): void {
    exeCmd(cmdID.employ, { index: this.m_index }, this);
  }

  on_cmd_employ_employ(answer: AnswerTo<'cmd_employ_employ'>): void {
    // After an error the dialog stays open with its offer, so the player can try again.
    if (answer.errorId !== undefined) return;
    this.close();
    Scene.loadView(screens.EmployExplore.url, screens.EmployExplore.info, undefined, true);
  }

  getCostDiamond(): number {
    // Zero while the offer is still unknown, and also for a mercenary paid in gold.
    return this.offer?.diamond ?? 0;
  }
  getCostScore(): number {
    return 0;
  }
}
