/*
 * Shows the rewards for sharing and for invited friends, and starts a share through the platform.
 * Each time the screen is enabled it asks for two values: cp_dailyShare fills the reward lists,
 * the countdown and the friends bar, and cp_inviteReward fills the record. Red dots are asked for
 * separately and come back through the rd_ setters. A successful share is reported with a command.
 */
import { Game } from '../../core/app/Game';
import { awaitShell } from '../../core/bridge/awaitShell';
import type { Shared } from '../../core/bridge/Bridge';
import { platform } from '../../core/bridge/platform';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import * as Lang from '../../defs/lang';
import { cmdID, prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { DailyShare as ShareRecord, InviteReward } from '../../model/user/sharing';
import { SECOND } from '../../rules/time/serverDays';
import { getTimeStr } from '../../rules/time/timeTexts';
import { DailyShareUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { hangDots } from '../../widgets/controls/redDots';
import { markRows } from '../../widgets/controls/rows';
import { countDown } from '../../widgets/text/countDown';
import { friendBar } from './friendBar';

const MARKS = [0, 1, 2, 3, 4] as const;
const LIT = { color: '#78FFA5', stroke: 2, strokeColor: '#000000' };

/** Rewards for sharing the game, and for the friends who come by that. */
export class DailyShare extends DailyShareUI {
  static url = screens.DailyShare.url;
  static info = screens.DailyShare.info;

  /**
   * Who is sharing, handed to the platform with the share. It stays empty until the first
   * cp_dailyShare arrives.
   */
  private sender: Partial<Pick<ShareRecord, 'accountName' | 'serverId'>> = {};

  override onAwake(): void {
    // Hidden until a value says that there is a wait before the next share.
    this.m_txt_Time.visible = false;
    hangDots(this, { rd_shareBtn: this.m_btn_Share });
    this.watch('userEntity', prop_UserEntity);
  }

  override onEnable(): void {
    this.onRefresh();
  }
  override onRefresh(): void {
    getEntityInfo('userEntity', 'cp_dailyShare');
    getEntityInfo('userEntity', 'cp_inviteReward');
  }

  set cp_dailyShare({ threeRewards, fiveRewards, shareInfo, accountName, serverId }: ShareRecord) {
    const { nextTime, timeStamp, sharefriendNum } = shareInfo;
    this.sender = { accountName, serverId };
    this.m_list_Items.array = threeRewards;
    this.m_list_Five.array = fiveRewards;
    this.m_txt_Time.visible = timeStamp > 0;
    // The two numbers come in different units: timeStamp is multiplied by SECOND before it is
    // added to nextTime, and the sum is the end of the countdown.
    if (timeStamp > 0) this.showRest(nextTime + timeStamp * SECOND);
    this.showFriends(
      sharefriendNum,
      fiveRewards.map(({ friendNum }) => Number(friendNum)),
    );
    // The dots belong to rows, so they are asked for after both lists have been filled.
    getEntityPoint(['rd_shareAward']);
  }

  private showRest(end: number): void {
    const write = (ms: number): string => getLang(Lang.nextShareIn, getTimeStr(ms, true));
    // At the end the line disappears and the dots are asked for again, as a reward may have become
    // open by then.
    countDown(this.m_txt_Time, end, write, () => {
      this.m_txt_Time.visible = false;
      getEntityPoint(['rd_shareAward']);
    });
  }

  private showFriends(friends: number, thresholds: readonly number[]): void {
    const { width, marks } = friendBar(friends, thresholds);
    this.m_pan_PanelBar.width = width;
    this.m_txt_Friends.text = getLang(Lang.friendsInvited, friends);
    // Labels are written for as many marks as there are thresholds, at most five. With three
    // thresholds, only marks 0 to 2 are touched.
    for (const i of MARKS.slice(0, thresholds.length)) {
      this[`m_txt_Person${i}`].text = getLang(Lang.people, thresholds[i]);
      // friendBar tells how many marks to light, counted from the first. With marks at 2, labels 0
      // and 1 get the bright colour and their stars, and the rest keep their plain look.
      if (i >= marks) continue;
      Object.assign(this[`m_txt_Person${i}`], LIT);
      this[`m_img_star${i}`].visible = true;
    }
  }

  set cp_inviteReward(rewards: InviteReward[]) {
    this.m_list_Record.array = rewards;
    noteWhenEmpty(this.m_list_Record, rewards.length === 0);
  }

  set rd_threeAwardList(dots: boolean[]) {
    markRows(this.m_list_Items, dots);
  }
  set rd_fiveAwardList(dots: boolean[]) {
    markRows(this.m_list_Five, dots);
  }

  onClickShare(): void {
    // Either field may be missing. Success sends the command, a code without success is shown as a
    // message, and an answer with neither does nothing.
    const onAnswer = ({ success, code }: Partial<Shared>): void => {
      if (success) exeCmd(cmdID.puxShare);
      else if (code) Game.instance.msgBox(getLang(code));
    };
    platform.share(this.sender, awaitShell(onAnswer), this);
  }
}
