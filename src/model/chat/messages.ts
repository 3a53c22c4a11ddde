import { chatTypeKey } from '../../defs/enums/chat';
import { fightTypeKey } from '../../defs/enums/fights';
import { openRequireTypeKey } from '../../defs/enums/player';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_bossOther_cond,
  cfg_c_bossOther,
  cfg_c_chatSys,
  cfg_t_monster,
  cfg_t_rebirth,
} from '../../defs/tables/columns';

const field = dsConsts.ChatData;

/** One message as the server sent it; what another player wrote is unchecked. */
export interface ChatRecord {
  /** As in `chatTypeKey`. */
  readonly [field.type]: number;
  /** As in `chatChannelTypeKey`. */
  readonly [field.channelType]: number;
  readonly [field.sendTime]?: number;
  /** Of an announcement: the id of its row, then the values of the row's text. */
  readonly [field.sysArgs]?: readonly unknown[];
  readonly [field.serverId]?: number;
  readonly [field.userId]?: number;
  readonly [field.iconId]?: number;
  readonly [field.userName]?: string;
  readonly [field.content]?: string;
  readonly [field.medalTitle]?: number;
  readonly [field.nobleLevel]?: number;
  /** Post and rank in the guild. */
  readonly [field.position]?: number;
  readonly [field.guildEnnoble]?: number;
  /** The fight to which the message invites. */
  readonly [field.shareFightType]?: number;
  readonly [field.shareMapId]?: number;
  readonly [field.shareBossId]?: number;
  readonly [field.teamId]?: number;
  /** Written by the customer service. */
  readonly [field.isKefu]?: number | boolean;
}

/** A message with the rows that it speaks of. */
export interface ChatMessage {
  chatData: ChatRecord;
  cfg_c_chatSys?: Row<'c_chatSys'> | null;
  myUserId?: number;
  cfg_t_monster?: Row<'t_monster'> | null;
  cfg_c_bossOther?: Row<'c_bossOther'> | null;
  cfg_t_rebirth?: Row<'t_rebirth'> | null;
}

const isShared = (fightType: number | undefined): boolean =>
  fightType === fightTypeKey.huanjingBoss || fightType === fightTypeKey.cooperate;

export function formatChat(record: ChatRecord, myUserId: number): ChatMessage {
  if (record[field.type] === chatTypeKey.sys) {
    const row = Number(record[field.sysArgs]?.[0] ?? 0);
    return { chatData: record, cfg_c_chatSys: getItemById(cfg_c_chatSys, row) };
  }
  const message: ChatMessage = { chatData: record, myUserId };
  const bossId = record[field.shareBossId];
  if (!bossId || !isShared(record[field.shareFightType])) return message;
  const boss = getItemById(cfg_c_bossOther, bossId);
  const rating = boss?.[c_bossOther_cond]?.findLast(([type]) => type === openRequireTypeKey.rebirthLvl);
  return {
    ...message,
    cfg_t_monster: getItemById(cfg_t_monster, bossId),
    cfg_c_bossOther: boss,
    ...(rating && { cfg_t_rebirth: getItemById(cfg_t_rebirth, rating[1]) }),
  };
}
