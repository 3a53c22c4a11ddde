/*
 * Cuts the link just as a ranking asks for its data, and expects the list to appear once there is
 * a new link. The mishap has to be planned before the screen opens, since opening it sends the
 * request.
 */
import { cmdID as ranks } from '../../../src/defs/models/rankEntity';
import { cmdID as worldBoss } from '../../../src/defs/models/worldBossEntity';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { master, ME, type Stops } from '../Stop';

/** Until the client has noticed that the link is lost, and has another one. */
const BACK_WITHIN = 30;

/**
 * The cut of `getAllRankArr` is planned twice, because the general ranking and the guild's use the
 * same command.
 */
export default {
  'rankings whose link is lost while they open come with the next one': master
    .asks(ME, 'a_guild_establishGuild', { name: '星火骑士团' })
    .mishap(ranks.getAllRankArr, 'cut')
    .link(to.Rank)
    .until(['Rank', 'm_list_Rank', 0], BACK_WITHIN)
    .mishap(worldBoss.getRank, 'cut')
    .open('WorldBossRank')
    .until(['WorldBossRank', 'm_txt_SelfRank', '我的排名'], BACK_WITHIN)
    .link(to.GuildMain)
    .mishap(ranks.getAllRankArr, 'cut')
    .tap('Rank')
    .until(['GuildRank', '月光面包房'], BACK_WITHIN),
} satisfies Stops;
