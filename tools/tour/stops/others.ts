/*
 * Checks that screens follow what somebody else does: a guild chairman promotes, accepts or hands
 * over, and an opponent moves in the arena. `neighbour` is a master beside whom CHIEF already has
 * a guild. In the stops CHIEF acts by request while the player's screens stay open. Arguments that
 * need an id are functions of the world, because ids are known only when the stop runs.
 */
import { rowOf } from '../../../content/data';
import { rankOf } from '../../../server/features/arena/ladder';
import { findGuild } from '../../../server/features/guild/guilds';
import { postMail } from '../../../server/features/mail/mails';
import { guildJoinConKey as joining, guildMemberOpKey as op } from '../../../src/defs/enums/guild';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { keepOpen } from '../../lasting/keptOpen';
import { master, ME, type Stops } from '../Stop';
import type { Visit } from '../Visit';
import type { World } from '../World';

const { fightRanks } = dsConsts.ArenaEntity;

const CHIEF = '阿波';
const DONATION = 3;
const CHAPTER = 1;
const SOON = 5000;

/**
 * The exclamation mark only quiets the type checker. At run time the result can be undefined, and
 * the last stop relies on that to see whether the guild still exists.
 */
const guildOfChief = (world: World) => findGuild(world.services.game, world.playerOf(CHIEF).id)!;
const myId = (world: World): number => world.playerOf(ME).id;

/** The chairman of the player's guild is busy there, and takes his place in the arena. A letter comes as well. */
async function meddle(visit: Visit): Promise<void> {
  const { player, world } = visit;
  const { game } = world.services;
  const chief = await visit.companion(CHIEF);
  // The player must have joined the chief's guild before this, as the stop does by request.
  await chief.ask('a_guildPerson_opMember', { targetUserId: player.id, op: op.increase });
  await chief.ask('a_guild_setNotice', { notice: '今晚打扫卫生' });
  await chief.ask('a_guildPerson_pickAct', { actId: DONATION });

  // The first boss of the chapter. Start and end of the fight have to name the same one.
  const [bossId] = rowOf('t_guildCopy', CHAPTER)!.section!;
  await chief.ask('a_copy_guildStart', { chapterId: CHAPTER, bossId });
  await chief.ask('a_copy_guildEnd', { chapterId: CHAPTER, bossId, isWin: true });

  // Read before the fights, since the chief's victory changes the ladder.
  const rank = game.actFor(player, rankOf);
  const draw = async (): Promise<unknown> =>
    ((await chief.ask('a_arena_resetFightRanks')) as Record<number, number[]>)[fightRanks].includes(rank);
  // Draws opponents anew until the player's rank is among them, because the chief is to fight
  // exactly that rank. This relies on the rank being within what the chief can draw.
  while (!(await draw()));
  await chief.ask('a_arena_fightStart', { rank });
  await chief.ask('a_arena_fightEnd', { rank, isWin: true });

  game.actFor(player, (call) => postMail(call, { type: mailTypeKey.sevenLogin }));
  // Five seconds in which the changes can reach the open screens, before the step hands back to
  // `keepOpen`.
  await visit.ask('wait', SOON);
}

const neighbour = master.other(CHIEF).asks(CHIEF, 'a_guild_establishGuild', { name: '星火骑士团' });

/**
 * With `joining.verify` an application waits for consent, which the second and third stops need.
 * In the last one, the chairmanship changes while the question about leaving is open, so 确定 must
 * lead to the question about dissolving, and 取消 must leave the guild alive.
 */
export default {
  'what others change shows on all open screens': neighbour
    .asks(ME, 'a_arena_getInfo')
    .asks(ME, 'a_guild_joinGuild', (world) => ({ guildId: guildOfChief(world).id }))
    .step('others act', async (visit) => {
      const stale = await keepOpen(visit, () => meddle(visit));
      if (stale.length > 0) throw new Error(stale.join('\n'));
    }),

  'who is accepted while he looks at the guilds comes into his own': neighbour
    .asks(CHIEF, 'a_guild_guildSetting', { joinCon: joining.verify, joinLvl: '1' })
    .link(to.GuildMain)
    .tap(['m_list_Guild', '星火骑士团', 'Join'])
    .see('已申请')
    .asks(CHIEF, 'a_guild_appliedMembersSet', (world) => ({ tUserId: myId(world), isConsent: true }))
    .see('GuildMain')
    .gone('GuildList'),

  'an application comes into the open list': master
    .other(CHIEF)
    .asks(ME, 'a_guild_establishGuild', { name: '星火骑士团' })
    .asks(ME, 'a_guild_guildSetting', { joinCon: joining.verify, joinLvl: '1' })
    .link(to.GuildMain)
    .tap('Manage', 'Apply')
    .gone(['GuildApply', 'Agree'])
    .asks(CHIEF, 'a_guild_joinGuild', (world) => ({
      guildId: findGuild(world.services.game, myId(world))!.id,
    }))
    .see(['GuildApply', 'Agree']),

  'an opponent who has moved is told, and the others are asked for anew': master
    .link(to.ArenaMain)
    .mishap('cmd_arena_arenaSweep', { refuse: 'rankChanged' })
    .tap(['m_list_Battle', 3, 'Sweep'])
    .refused('rankChanged')
    .told('名次刚刚变了')
    .wait(1)
    .step('asked again', ({ granted }) => {
      // One request came with the opening of the arena, and the second must follow the refusal.
      if (granted.get('cmd_arena_getFightUserList') !== 2) throw new Error('the opponents are the old ones');
    }),

  'who becomes chairman while he is leaving is asked about the whole guild': neighbour
    .asks(ME, 'a_guild_joinGuild', (world) => ({ guildId: guildOfChief(world).id }))
    .link(to.GuildMain)
    .tap('Manage', 'Exit')
    .told('离开行会')
    .asks(CHIEF, 'a_guildPerson_opMember', (world) => ({ targetUserId: myId(world), op: op.trans }))
    .tap('确定')
    .told('解散行会')
    .tap('取消')
    .see('Dissolve', 'Notice')
    .gone('Exit')
    .check((_player, _before, world) => guildOfChief(world) !== undefined),
} satisfies Stops;
