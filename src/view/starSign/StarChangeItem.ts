/*
 * Draws one offered star sign and sends the choice of it. The state of the offer decides whether
 * the button signs or changes, and both end in choose, which differs just by command. The two
 * answer handlers then close the dialog through the function that choose stored.
 */
import { type Answer, isUnanswered } from '../../core/model/answers';
import { dialogs } from '../../platform/screen/dialogs';
import { exeCmd } from '../../core/model/commands';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heartStuntEntity';
import { c_heartStunt_desc, c_heartStunt_name, c_heartStunt_skillDesc } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { SignOffer } from '../../model/starSign/signing';
import { cellText } from '../../rules/text/cellText';
import { StarItemUI } from '../../ui/zel';

/** A star sign on offer. */
export class StarChangeItem extends StarItemUI {
  declare dataSource: SignOffer;
  /**
   * Does nothing until choose replaces it, so an answer handler can call it without a check.
   */
  private closeAsked = (): void => {};

  dataChanged(): void {
    const { id, cfg, state } = this.dataSource;
    this.m_img_Bg.skin = getResPath(ResType.rt_heartItemBg, id);
    this.m_btn_Change.visible = state === CommonState.heart_stunt_normal;
    this.m_btn_Sign.visible = state === CommonState.heart_stunt_sign;
    // The layout is shared with StarItem, so the parts this row uses are switched on here.
    this.m_txt_Name.visible = this.m_grp_Des0.visible = this.m_grp_Des2.visible = true;
    this.m_txt_Name.text = cellText(cfg[c_heartStunt_name]);
    this.m_txt_DesName0.text = getLang(Lang.starSkill);
    this.m_txt_DesValue0.text = cellText(cfg[c_heartStunt_skillDesc]);
    this.m_txt_DesName2.text = getLang(Lang.starStory);
    this.m_txt_DesValue2.text = cellText(cfg[c_heartStunt_desc]);
  }

  private choose(command: typeof cmdID.signStar | typeof cmdID.changeStar): void {
    // Taken before the command goes out, so that the answer, which may arrive later, uses the
    // closing function obtained at the click and not one looked up at that later time.
    this.closeAsked = dialogs.toClose();
    exeCmd(command, { id: this.dataSource.id, index: this.dataSource.changeIndex }, this);
  }

  onClickSign(): void {
    this.choose(cmdID.signStar);
  }
  on_cmd_heartStunt_signStar(answer: Answer): void {
    if (!isUnanswered(answer)) this.closeAsked();
  }

  onClickChange(): void {
    this.choose(cmdID.changeStar);
  }
  on_cmd_heartStunt_changeStar(answer: Answer): void {
    if (!isUnanswered(answer)) this.closeAsked();
  }
}
