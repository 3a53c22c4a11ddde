/*
 * Turns chat messages into markup for the chat and the one-line ticker. `formChatMsgInFightScene`
 * sends system messages to `formSysChatMsg` and builds other lines from post, name and the result
 * of `formUserChatMsg`. The functions keep no state, and absent table rows or fields mostly become
 * empty text instead of an error.
 */
import { escapeMarkup } from '../../platform/text/markup';
import { chatChannelTypeKey, chatTypeKey } from '../../defs/enums/chat';
import { fightTypeKey } from '../../defs/enums/fights';
import { guildPostKey, type GuildPost } from '../../defs/enums/guild';
import { guildPost } from '../../defs/enums/labels/guild';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import {
  c_bossOther_copyName,
  c_chatSys_text,
  t_monster_magicLvl,
  t_monster_name,
  t_rebirth_lvl,
  t_rebirth_name,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { ChatMessage } from '../../model/chat/messages';
import { get_t_monster_level } from '../../rules/monsters';
import { cellText } from '../../rules/text/cellText';
import { link, span } from '../../rules/text/spans';

/**
 * The keys under which `chatData` holds its fields.
 */
const field = dsConsts.ChatData;

/** An announcement that brings its own words and their colour. */
const OWN_WORDS = 9999;
const COLOUR = { post: 5, name: 151, boss: 205, go: 103, white: '#ffffff', black: '#000000' };

/* Everything that players and servers wrote is escaped on its way into the markup. */

export function formSysChatMsg({ chatData, cfg_c_chatSys: row }: ChatMessage): string {
  // The first argument is the id and the rest fill the text. Without arguments the id is
  // undefined, which becomes NaN and so never equals `OWN_WORDS`.
  const [id, ...args] = (chatData[field.sysArgs] ?? []).map(String);
  if (Number(id) === OWN_WORDS) return span(args[0] ?? '', args[1] ?? '');
  // The arguments are escaped before they are filled in, so that the markup of the table's own
  // text stays intact.
  return row ? cellText(row[c_chatSys_text], args.map(escapeMarkup)) : '';
}

/** The boss of a shared fight with how strong he is. */
function bossLabel({ cfg_t_monster: monster, cfg_t_rebirth: rating }: ChatMessage): string {
  // The first rating above zero decides: rebirth, then magic level, then plain level. With the
  // first two at 0 and a level of 30 the label ends in "Lv30"; with none above zero it is empty.
  if (!monster) return '';
  const name = cellText(monster[t_monster_name]);
  const magicLvl = monster[t_monster_magicLvl] ?? 0;
  const level = get_t_monster_level(monster);
  if ((rating?.[t_rebirth_lvl] ?? 0) > 0) return `${name} ${rating?.[t_rebirth_name] ?? ''}`;
  if (magicLvl > 0) return `${name} ${getLang(Lang.shortMagicLevel, magicLvl)}`;
  return level > 0 ? `${name} Lv${level}` : '';
}

/** What a player says, or to which fight he invites. */
export function formUserChatMsg(message: ChatMessage, isWhite = false): string {
  const { chatData, cfg_c_bossOther: boss } = message;
  const { [field.shareFightType]: fightType, [field.shareBossId]: bossId } = chatData;
  // An invitation needs both a fight type and a boss id. If either is missing or 0, the message is
  // plain speech, and only there does `isWhite` matter.
  if (!fightType || !bossId) {
    return span(chatData[field.content] ?? '', isWhite ? COLOUR.white : COLOUR.black);
  }
  let invitation = '';
  if (fightType === fightTypeKey.huanjingBoss) {
    invitation = getLang(Lang.joinMyBoss) + span(bossLabel(message), COLOUR.boss);
  } else if (fightType === fightTypeKey.cooperate) {
    invitation = getLang(Lang.joinMyTeam, cellText(boss?.[c_bossOther_copyName]));
  }
  // Fight types other than the two above get the link alone.
  return invitation + link(getLang(Lang.goNow), 'go', COLOUR.go);
}

/**
 * Only the guild channel shows a post, and `rankFile` is left out there.
 */
function postLabel({ chatData }: ChatMessage): string {
  const post = chatData[field.position];
  if (chatData[field.channelType] !== chatChannelTypeKey.guild || post === guildPostKey.rankFile) return '';
  return span(guildPost[post as GuildPost] ?? '', COLOUR.post);
}

/** A message in one line. */
export function formChatMsgInFightScene(message: ChatMessage): string {
  const { chatData } = message;
  // System messages leave here, before a name and a colon are put in front.
  if (chatData[field.type] === chatTypeKey.sys) return formSysChatMsg(message);
  const name = span(` ${chatData[field.userName] ?? ''}: `, COLOUR.name);
  return postLabel(message) + name + formUserChatMsg(message, true);
}
