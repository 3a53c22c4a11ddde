/*
 * Draws one kind of donation and sends it when its button is pressed. `dataChanged` takes the
 * price, rewards and limit from the table row and the use so far from the record. `onClickDonate`
 * passes the item itself with the command, so the answer comes back to
 * `on_cmd_guildPersonal_pickAct`, which plays an effect for a critical donation.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/guildEntity';
import {
  c_guildAct_act,
  c_guildAct_cost,
  c_guildAct_fuli,
  c_guildAct_icon,
  c_guildAct_id,
  c_guildAct_name,
  c_guildAct_num,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { Donation } from '../../model/guild/work';
import { GuildDonateItemUI } from '../../ui/zel';
import { playEffect } from '../../widgets/anim/playEffect';

const CRITICAL = { effect: 34, place: [345, 400] } as const;

/** One kind of donation. */
export class GuildDonateItem extends GuildDonateItemUI {
  declare dataSource: Donation;

  dataChanged(): void {
    const { cfg, actNum, actCrit } = this.dataSource;
    // A row without a limit counts as 0, which makes it done at once: 0 of 0 hides the button.
    // With a limit of 3, two donations leave the button and the third replaces it with the mark.
    const { [c_guildAct_num]: most = 0, [c_guildAct_fuli]: welfare = 0 } = cfg;
    const isDone = actNum >= most;
    this.m_img_Icon.skin = getResPath(ResType.rt_taskIcon, cfg[c_guildAct_icon]!);
    this.m_txt_Title.text = getLang(cfg[c_guildAct_name]!, cfg[c_guildAct_cost]);
    this.m_txt_Progress.text = `${actNum}/${most}`;
    this.m_txt_Donate.text = getLang(Lang.donationContribution, cfg[c_guildAct_act]);
    this.m_txt_Welfare.text = getLang(Lang.donationWelfare, welfare);
    this.m_txt_Welfare.visible = welfare > 0;
    this.m_txt_Got.visible = isDone;
    this.m_btn_Donate.visible = !isDone;
    // The mark for a critical donation disappears once the limit is reached, as there is nothing
    // left to donate.
    this.m_img_Double.visible = actCrit > 0 && !isDone;
  }

  /** For a shell that has every purchase confirmed. */
  getCostDiamond(): number {
    // A row without a price costs 0.
    return this.dataSource.cfg[c_guildAct_cost] ?? 0;
  }
  getCostScore(): number {
    return 0;
  }

  onClickDonate(): void {
    exeCmd(cmdID.pickAct, { actId: this.dataSource.cfg[c_guildAct_id] }, this);
  }

  on_cmd_guildPersonal_pickAct(answer: AnswerTo<'cmd_guildPersonal_pickAct'>): void {
    // A failed donation plays nothing. The numbers are not changed here; they follow when the row
    // gets new data.
    if (answer.errorId === undefined && answer.actCrit) playEffect(CRITICAL.effect, CRITICAL.place);
  }
}
