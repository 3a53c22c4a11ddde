/*
 * Takes one snapshot of the user, guild and account models for the native shell; the caller
 * supplies the VIP level. Nothing is loaded here, so the models must already hold their login
 * data.
 */
import { spItemIdKey } from '../../defs/enums/items';
import { guildPost } from '../../defs/enums/labels/guild';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { Game } from '../app/Game';
import type { PlayerReport } from '../bridge/Bridge';

/** The player's data for the native shell, reported when he enters the game. */
export function playerReport(viplvl: number): PlayerReport {
  const user = Game.getEntity('userEntity');
  const guild = Game.getEntity('guildEntity');
  const account = Game.getEntity('accountEntity');
  // The level falls back with `||`, so a 0 is reported as 1, while `combat` keeps its 0. The guild
  // position is looked up only when there is a guild id.
  return {
    serverId: account.serverIndex,
    serverName: account.serverInfoEntity.serverInfo?.[dsConsts.ServerInfoEntity.name] ?? '',
    userId: user.get<number>(prop_UserEntity.id),
    nickName: user.get<string>(prop_UserEntity.nickName),
    createTime: user.get<number>(prop_UserEntity.createTime) ?? 0,
    lvl: user.get<number>(prop_UserEntity.lvl) || 1,
    viplvl,
    guildId: guild.guildId,
    guildName: guild.getName(),
    guildPosition: guild.guildId ? guildPost[guild.getPosition()] : '',
    scoreNum: user.getItemNum(spItemIdKey.dScore),
    combat: user.get<number>(prop_UserEntity.combat) ?? 0,
  };
}
