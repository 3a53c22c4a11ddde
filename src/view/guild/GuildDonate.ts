/*
 * Shows the guild's level and experience, compares the current level with the next, and draws the
 * donations and the welfare chests. The screen follows `cp_guildDonate`, and its setter redraws
 * everything from one answer, passing the levels to `showLevel` and the chests to `showWelfare`.
 * The latter also keeps the chests, so that a later tap can open a preview without asking again.
 */
import { localStore } from '../../core/base/localStore';
import { newDate } from '../../core/base/serverClock';
import { getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { LocalKeys } from '../../defs/consts/storage';
import * as Lang from '../../defs/lang';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { Chest, GuildProp } from '../../model/guild/work';
import type { Label } from '../../platform/controls/Label';
import { levelText } from '../../rules/text/levelText';
import { GuildDonateUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { showChest, standOnBar } from './chests';
import { titleName, treasuryName } from './words';
import { leaveGuild } from './leaveGuild';

/**
 * The literal types let names such as `m_grp_Box0` be built from the index and still be checked by
 * the compiler.
 */
const CHESTS = [0, 1, 2] as const;

/**
 * A null name means the feature is not unlocked at that level; text and colour change together.
 */
function showIfOpen(label: Label, name: string | null): void {
  label.text = name ?? getLang(Lang.notOpen);
  label.color = color[name ? 301 : 204];
}

/** Donations, what the guild's next level brings, and the chests of the day's welfare. */
export class GuildDonate extends GuildDonateUI {
  static url = screens.GuildDonate.url;
  static info = screens.GuildDonate.info;

  /**
   * Empty until the first answer, which is why `preview` checks for a missing chest.
   */
  private chests: readonly Chest[] = [];

  override onAwake(): void {
    // The dots count from 1, the boxes from 0.
    hangDots(this, {
      rd_guildDonateBox1: this.m_grp_Box0,
      rd_guildDonateBox2: this.m_grp_Box1,
      rd_guildDonateBox3: this.m_grp_Box2,
    });
    for (const i of CHESTS) bindClickEvent(this[`m_grp_Box${i}`], this, () => this.preview(i));
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildDonate');
  }

  set haveGuild(isMember: boolean) {
    if (!isMember) leaveGuild();
  }

  set cp_guildDonate(guild: Value<'guildEntity', 'cp_guildDonate'>) {
    const { guildExp, needExp, curProp, nextProp, userId } = guild;
    this.m_txt_GuildLv.text = getLang(Lang.guildHeading, guild.guildLv);
    // At the top level there is nothing left to reach, so the bar is full and `needExp` is not
    // used.
    this.m_bar_Exp.value = nextProp ? guildExp / needExp : 1;
    this.m_txt_Exp.text = nextProp ? `${guildExp}/${needExp}` : getLang(Lang.atTop);
    if (curProp) this.showLevel('Cur', curProp);
    // At the top level the next column keeps its old texts, but its group is hidden below.
    if (nextProp) this.showLevel('Next', nextProp);
    this.m_grp_NextProp.visible = nextProp !== null;
    this.m_txt_Max.visible = nextProp === null;
    this.showWelfare(guild.welfareValue, guild.boxList);
    this.m_list_Donate.array = guild.donateList;
    // Notes this visit by the server's clock, together with the user it belongs to.
    localStore.set(LocalKeys.guildDonate, { userId, enterTime: newDate().getTime() });
    getEntityPoint(['rd_guildDonateGroup1']);
  }

  /**
   * The two columns have matching label names, so one method fills either; a label renamed in one
   * column has to be renamed in the other.
   */
  private showLevel(column: 'Cur' | 'Next', level: GuildProp): void {
    this[`m_txt_${column}Lv`].text = levelText(level.guildLv);
    this[`m_txt_${column}Member`].text = level.maxMember;
    this[`m_txt_${column}Combat`].text = getLang(Lang.donationCombat, level.addCombat);
    this[`m_txt_${column}Nobility`].text = titleName(level.maxEnnobleId);
    showIfOpen(
      this[`m_txt_${column}Treasure`],
      level.treasureLevel > 0 ? treasuryName(level.treasureLevel) : null,
    );
    showIfOpen(this[`m_txt_${column}Copy`], level.copyName);
  }

  private showWelfare(welfare: number, chests: readonly Chest[]): void {
    // The last chest marks the full length of the bar, so the list must not be empty and its needs
    // should rise. With needs of 50, 100 and 200, a welfare of 80 fills 0.4 of the bar, and the
    // first chest stands at 0.25.
    const scale = chests.at(-1)!.need;
    this.chests = chests;
    this.m_txt_Welfare.text = welfare;
    // Welfare beyond the last chest would overfill the bar; the text above still shows the real
    // value.
    this.m_bar_Welfare.value = Math.min(1, welfare / scale);
    for (const i of CHESTS) {
      showChest(this[`m_img_Box${i}`], this[`m_ani_Box${i}`], 're', i, chests[i]);
      this[`m_txt_Need${i}`].text = chests[i].need;
      standOnBar(this[`m_grp_Box${i}`], this.m_bar_Welfare, chests[i].need / scale);
    }
  }

  /**
   * The dialog gets the chest's contents along with the command that claims it; the index sent
   * counts from 0.
   */
  private preview(index: number): void {
    const chest = this.chests.at(index);
    if (chest)
      Scene.loadDialog(screens.BoxReward.url, false, {
        ...chest,
        exeId: cmdID.getFuliChest,
        params: { index },
      });
  }
}
