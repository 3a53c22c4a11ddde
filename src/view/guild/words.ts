/*
 * Turns the numbers of the guild's records into the words, colours and pictures that its screens
 * show. The small functions each map one level, title or count of hours to text, and showMember
 * puts some of them together to fill a member's card. Nothing is kept between calls; a record is
 * read through the keys in dsConsts.GuildMember, held here as field.
 */
import { color } from '../../defs/consts/colors';
import { ResFolder, ResType } from '../../defs/consts/resources';
import type { EnnobleType } from '../../defs/enums/guild';
import { ennobleType, guildPost } from '../../defs/enums/labels/guild';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { MemberRecord } from '../../model/guild/records';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { levelText } from '../../rules/text/levelText';

const field = dsConsts.GuildMember;

const HOURS_A_DAY = 24;

export const guildPicture = (name: string): string =>
  getResPath(ResType.rt_commRes, name, ResFolder.ui_guild);

/** One of the words of a text that joins them with "_". */
export const wordOf = (langId: number, place: number): string => getLang(langId).split('_')[place] ?? '';

export const memberLevelText = (level: number): string => getLang(Lang.memberLevel, level);
export const titleName = (title: number): string => ennobleType[title as EnnobleType] ?? '';
export const treasuryName = (level: number): string => wordOf(Lang.treasuryNames, level);

/**
 * A magic level above zero takes the place of the ordinary one; with 0 or none the ordinary level
 * is shown.
 */
export const playerLevelText = ({ [field.magicLvl]: magic, [field.lvl]: level }: MemberRecord): string =>
  magic ? getLang(Lang.magicLevel, magic) : levelText(level);

/** Whether a member is there; the colours are for online, away for hours, and away for days. */
export function showPresence(label: Label, hours: number, colours: readonly [number, number, number]): void {
  // Exactly 24 hours still count as hours, and 25 are the first to show days: 25 / 24 is rounded
  // down to 1, and 49 hours give 2. The same span picks the text and the colour, so both lists
  // must keep the order online, hours, days.
  const span = hours <= 0 ? 0 : hours <= HOURS_A_DAY ? 1 : 2;
  label.text = [
    getLang(Lang.online),
    getLang(Lang.offlineHours, hours),
    getLang(Lang.offlineDays, Math.floor(hours / HOURS_A_DAY)),
  ][span];
  label.color = color[colours[span]]!;
}

interface MemberCard {
  m_img_Hero: Picture;
  m_txt_Name: Label;
  m_txt_Job: Label;
  m_txt_Combat: Label;
  m_txt_Act: Label;
  m_txt_Nobility: Label;
}

export function showMember(card: MemberCard, member: MemberRecord): void {
  card.m_img_Hero.skin = getResPath(ResType.rt_avatar, `s${member[field.iconId]}`);
  card.m_txt_Name.text = `${member[field.nickName]}  ${playerLevelText(member)}`;
  card.m_txt_Job.text = guildPost[member[field.position]];
  card.m_txt_Combat.text = member[field.combat];
  card.m_txt_Act.text = member[field.guildAct];
  card.m_txt_Nobility.text = titleName(member[field.ennoble]);
}
