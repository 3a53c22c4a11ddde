/*
 * Shows one member in a dialog, with the operations that the player may use on him. onOpened keeps
 * the row and fills the labels, then follows cp_memberManager, which brings the player's own post.
 * Its setter looks up both posts in OFFERED and shows the matching buttons. Most buttons send
 * opMember and the dialog closes on success; Grant and Detail leave for the view of titles
 * instead.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { guildMemberOpKey, type GuildPost, guildPostKey } from '../../defs/enums/guild';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import type { MemberRow } from '../../model/guild/records';
import { dialogs } from '../../platform/screen/dialogs';
import { GuildMemberDetailUI } from '../../ui/zel';
import { GuildNobility } from './GuildNobility';
import { memberLevelText, showMember } from './words';

const field = dsConsts.GuildMember;
const { chairman, viceChairman, rankFile } = guildPostKey;
const { openType } = GuildNobility;

/**
 * Each name completes an m_btn_ field, and the setter walks this list to show or hide them, so a
 * button missing here would keep its visibility.
 */
const BUTTONS = ['Transfer', 'Relieve', 'Promote', 'Kick', 'Grant', 'Detail'] as const;

/** By the player's post, then by the member's. */
const OFFERED: Record<GuildPost, Record<GuildPost, readonly (typeof BUTTONS)[number][]>> = {
  [chairman]: {
    [chairman]: ['Grant'],
    [viceChairman]: ['Transfer', 'Relieve', 'Kick', 'Grant'],
    [rankFile]: ['Transfer', 'Promote', 'Kick', 'Grant'],
  },
  [viceChairman]: { [chairman]: ['Detail'], [viceChairman]: ['Grant'], [rankFile]: ['Kick', 'Grant'] },
  [rankFile]: { [chairman]: ['Detail'], [viceChairman]: ['Detail'], [rankFile]: ['Detail'] },
};

/** One member, and what the player may do with him. */
export class GuildMemberDetail extends GuildMemberDetailUI {
  static url = screens.GuildMemberDetail.url;

  private row!: MemberRow;
  /**
   * Read while the dialog is built, before the setter can centre the button, so the laid-out place
   * can be restored later.
   */
  private readonly besideKick = this.m_btn_Grant.x;

  override onOpened(row: MemberRow): void {
    // Set before follow, since the cp_memberManager setter reads the member's post from it.
    this.row = row;
    showMember(this, row.memberData);
    this.m_txt_GuildLvl.text = memberLevelText(row.memLv);
    this.follow('guildEntity', prop_GuildEntity, 'cp_memberManager');
  }

  set cp_memberManager({ position }: Value<'guildEntity', 'cp_memberManager'>) {
    // The player's post comes first: a vice chairman looking at an ordinary member finds Kick and
    // Grant, the other way round only Detail.
    const offered = OFFERED[position][this.row.memberData[field.position]];
    for (const name of BUTTONS) this[`m_btn_${name}`].visible = offered.includes(name);
    // A lone Grant button goes to the middle. NaN lifts the centring, so that the x set on the
    // next line counts.
    this.m_btn_Grant.centerX = offered.length === 1 ? 0 : NaN;
    if (offered.length > 1) this.m_btn_Grant.x = this.besideKick;
  }

  private operate(op: number): void {
    const { [field.userId]: targetUserId, [field.nickName]: targetName } = this.row.memberData;
    exeCmd(cmdID.opMember, { op, targetUserId, targetName }, this);
  }
  onClickTransfer(): void {
    this.operate(guildMemberOpKey.trans);
  }
  onClickRelieve(): void {
    this.operate(guildMemberOpKey.release);
  }
  onClickPromote(): void {
    this.operate(guildMemberOpKey.increase);
  }
  onClickKick(): void {
    this.operate(guildMemberOpKey.kick);
  }

  on_cmd_guild_opMember({ errorId }: AnswerTo<'cmd_guild_opMember'>): void {
    // After an error the dialog stays open, and the player can try again.
    if (errorId === undefined) this.close();
  }

  onClickGrant(): void {
    // This closes the present dialog as well, yet its row is still read below for the view that
    // opens.
    dialogs.closeAll();
    Scene.loadView(GuildNobility.url, GuildNobility.info1, { userInfo: this.row, openType: openType.set });
  }
  /**
   * Differs from Grant in info2 and the detail type, with which GuildNobility hides its granting
   * button.
   */
  onClickDetail(): void {
    dialogs.closeAll();
    Scene.loadView(GuildNobility.url, GuildNobility.info2, { userInfo: this.row, openType: openType.detail });
  }
}
