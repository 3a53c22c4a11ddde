/*
 * Takes a master through the life of a guild: joining, founding, managing, donating, the treasury,
 * the dungeon and the war. The beginnings that several stops share stand at the top and grow out
 * of one another: founding gives chairman, and chairman gives hub. Where a second member is
 * needed, 阿波 enters with other and acts by requests while the master's screen has to follow. The
 * level of a guild and its envelopes are written straight into its record by change, before the
 * player comes back and opens the pages that show them.
 */
import { ENVELOPES } from '../../../content/tables/chests';
import { findGuild, type Guild } from '../../../server/features/guild/guilds';
import { tellGuild } from '../../../server/features/guild/news';
import { openGuild } from '../../../server/features/guild/upkeep';
import type { Player } from '../../../server/players/Player';
import { guildMemberOpKey as op } from '../../../src/defs/enums/guild';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cmdID as guild } from '../../../src/defs/models/guildEntity';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { master, ME, type Stop, type Stops } from '../Stop';
import type { World } from '../World';

/**
 * The callers put ! after the result, so a player must have founded or joined a guild by the time
 * this runs. It is looked up anew at each call, which is why a check at the end of a stop sees the
 * envelopes of that moment.
 */
const guildOf = ({ id }: Player, { services }: World) => findGuild(services.game, id);
/**
 * Handed to asks as a function, not as a value: the id exists only once the master has tapped
 * Create, long after the chain of steps was put together. 阿波 then applies to exactly that guild.
 */
const myGuild = (world: World) => ({ guildId: guildOf(world.playerOf(ME), world)!.id });

/**
 * Gives a step for with. Object.assign writes into the very object that openGuild returns and
 * passes it on to tellGuild, all within one act. The copy is shallow, so a given list of envelopes
 * replaces the old one whole. Values that depend on the clock need a wrapper that calls change
 * when the step runs, as the envelope with sentAt: world.now does; level 15 needs none and later
 * shows as 15级行会旗帜.
 */
const change = (values: Partial<Guild>) => (player: Player, world: World) =>
  world.services.game.act((action) =>
    tellGuild(action, Object.assign(openGuild(action, guildOf(player, world)!.id), values)),
  );

/**
 * Founds by a request in the master's name, without the dialog, which a stop of its own goes
 * through. It takes a stop so that the clock can be set first: the war begins with master.at('Sun
 * 20:18') and founds its guild after that.
 */
const founding = (stop: Stop): Stop => stop.asks(ME, 'a_guild_establishGuild', { name: '星火骑士团' });
/**
 * A start for whatever needs the rights or the record of a guild but not yet its page, such as the
 * payment that must leave exactly one envelope.
 */
const chairman = founding(master);
/**
 * Several stops go on from this one value, so they rely on a step giving a new stop and leaving
 * the one before it as it was.
 */
const hub = chairman.link(to.GuildMain);

/**
 * The numbers hang together. Two donations in row 2 cost 300 diamonds, three quick ones in row 0
 * show 3/5, and 2 + 3 make the 5/30 of the guild's task. 阿波 is given 100 diamonds before he founds
 * his guild, the price that the founder pays in the second stop. A mishap is set before the tap
 * whose request it shall hit, as with the list of ranks after the war, where until then leaves up
 * to 30 for the champion to appear.
 */
export default {
  'a guild is found and joined, and left again': master
    .link(to.GuildMain)
    .photo('list')
    .tap('Search')
    .type('m_txt_Guild', '99')
    .tap(['GuildSearch', 'Search'])
    .told('没有找到')
    .tap(['GuildSearch', 'close'], ['m_list_Guild', '余烬守望', 'Join'])
    .see('GuildMain', '洗碗')
    .wait(3)
    .photo('hub')
    .tap('Member')
    .photo('members')
    .tap(['m_list_Member', 0])
    .tap('Detail')
    .see('GuildNobility')
    .photo('titles')
    .link(to.GuildMain)
    .tap('Rank', '行会战力榜')
    .see('月光面包房')
    .photo('ranks')
    .link(to.GuildMain)
    .tap('Manage', 'Exit', '确定')
    .see('GuildList')
    .tap(['m_list_Guild', 0, 'Join'])
    .told('15'),

  'a founder takes in an applicant, promotes and kicks him': master
    .link(to.GuildMain)
    .tap('Create')
    .type(['GuildCreate', 'm_txt_Name'], '星火骑士团')
    .tap(['GuildCreate', 'Create'])
    .spends(item.diamond, 100)
    .tap('Back')
    .gone('GuildMain')
    .link(to.GuildMain)
    .tap('Manage', 'Notice')
    .type(['GuildNotice', 'm_txt_Notice'], '<b>欢迎</b>')
    .tap('Change')
    .tap('Setting', 'NextCon')
    .photo('settings')
    .tap('Confirm')
    .other('阿波')
    .asks('阿波', 'a_guild_joinGuild', myGuild)
    .tap('Apply')
    .photo('applications')
    .tap('Agree')
    .gone('GuildApplyItem')
    .tap(['GuildApply', 'close'], ['GuildManage', 'close'])
    .see('<b>欢迎</b>')
    .tap('Member', ['m_list_Member', '阿波'])
    .photo('member')
    .tap('Promote')
    .see(['m_list_Member', '副会长'])
    .tap(['m_list_Member', '阿波'], 'Grant', ['m_list_Nobility', '见习骑士'], 'SetEnnoble')
    .see(['m_list_Member', '见习骑士'])
    .tap(['m_list_Member', '阿波'], 'Kick')
    .gone(['m_list_Member', '阿波']),

  'whoever taps on after a change in the guild opens nothing behind it': hub
    .tap('Manage', 'Setting')
    .hurry('Confirm', 20)
    .gone('GuildSetting', /解散行会/)
    .tap('Notice')
    .type(['GuildNotice', 'm_txt_Notice'], '欢迎')
    .hurry('Change', 20)
    .gone('GuildNotice', 'GuildSetting'),

  'who is kicked leaves the screen to which a link has led him': master
    .other('阿波', { level: 60 })
    .with((_player, world) =>
      world.services.game.actFor(world.playerOf('阿波'), ({ player }) => player.give([[item.diamond, 100]])),
    )
    .asks('阿波', 'a_guild_establishGuild', { name: '星火骑士团' })
    .asks(ME, 'a_guild_joinGuild', (world) => ({ guildId: guildOf(world.playerOf('阿波'), world)!.id }))
    .wait(1)
    .link(to.GuildCopy)
    .tap('Enter')
    .asks('阿波', 'a_guildPerson_opMember', (world) => ({ targetUserId: world.playerOf(ME).id, op: op.kick }))
    .see('GuildList')
    .tap('Back')
    .see('Email')
    .gone('GuildCopy'),

  "the guild's name comes over the leader's head and goes, also where he does not fight": master
    .tap('Home')
    .wait(3)
    .command('cmd_guild_establishGuild', { name: '星火骑士团' })
    .see(/〈星火骑士团〉/)
    .command('cmd_guild_exitGuild', { isQuit: op.dissolveGuild })
    .tap('确定')
    .gone(/〈星火骑士团〉/),

  'donations fill chests and count as a task': hub
    .tap('Donate', ['m_list_Donate', 2, 'Donate'], ['m_list_Donate', 2, 'Donate'])
    .spends(item.diamond, 300)
    .hurry(['m_list_Donate', 0, 'Donate'], 3)
    .see(['m_list_Donate', 0, '3/5'])
    .wait(3)
    .photo('donations')
    .tap('m_grp_Box0', ['BoxReward', '领取'])
    .gains(18)
    .link(to.GuildTask)
    .see('5/30')
    .wait(3)
    .photo('tasks'),

  'treasury, flag, envelopes and gift packs': chairman
    .with(change({ level: 15 }))
    .with((player, world) =>
      change({
        envelopes: [
          { id: 1, item: ENVELOPES[1], giverId: 1, giverName: '阿波', sentAt: world.now, takers: [] },
        ],
      })(player, world),
    )
    .comeBack()
    .link(to.GuildMain)
    .tap('行会福利', 'Treasure')
    .photo('treasury')
    .tap('Explore10')
    .spends(item.guildAct, 1000)
    .wait(2)
    .photo('draws')
    .tap(['GuildTreasureResult', 'close'])
    .link(to.GuildMain)
    .tap('Flag')
    .see('15级行会旗帜')
    .photo('flag')
    .link(to.GuildMain)
    .tap('RedEnvelopes')
    .photo('envelopes')
    .tap('Receive')
    .see('m_img_Done')
    .link(to.MainCity)
    .tap(['CityTopMenu', 'guildGift'])
    .wait(3)
    .photo('packs')
    .tap('Get')
    .changes('m_txt_Title'),

  'a payment brings an envelope': chairman
    .command('cmd_recharge_pay', { rechargeId: 1 })
    .tap('确定')
    .wait(10)
    .check((player, _before, world) => guildOf(player, world)!.envelopes.length === 1),

  'a wave of the dungeon falls': hub
    .tap('Copy')
    .photo('chapters')
    .tap('Enter')
    .wait(1)
    .photo('bosses')
    .tap('Chanllenge')
    .until('GuildCopyWinOrFail')
    .wait(1)
    .photo('result')
    .until('GuildCopyDetail')
    .see('4/5', 'm_grp_CdTime')
    .tap('Back')
    .see('GuildMain'),

  'a war is won, and its spoils are shared': founding(master.at('Sun 20:18'))
    .link(to.GuildWarMain)
    .photo('war')
    .tap('GoBattle')
    .until('GuildBattlePillarItem')
    .wait(2)
    .tap(['m_list_Pillar', 0, 'ImgPillar'])
    .until('m_txt_Holding')
    .wait(3)
    .photo('capture')
    .until(['m_list_Pillar', '星火骑士团'])
    .tap(['m_list_Pillar', 1, 'ImgPillar'])
    .until(['m_list_Pillar', 1, '星火骑士团'])
    .tap(['m_list_GEnemy', 0, 'ImgBg'])
    .until(/下一个打谁/, 30)
    .photo('fight')
    .until('m_img_ChestRed')
    .tap('TxtGInfo', 'PersonRank')
    .see(['GuildBattleRankItem', '星火骑士团'])
    .photo('scores')
    .tap('close')
    .tap('BoxChest')
    .gains(18, 100)
    .until('彩蛋时间')
    .tap('Egg')
    .until(/彩蛋：1/, 20)
    .photo('eggs')
    .tap('BtnQuit', '确定')
    .link(to.GuildWarMain)
    .mishap(guild.getLastRankList, 'cut')
    .tap('Rank')
    .until(['m_txt_Champion', '星火骑士团'], 30)
    .photo('ranking')
    .tap('item1', 'item2', 'item3')
    .photo('rewards')
    .link(to.GuildWarMain)
    .tap('ChairmanReward')
    .photo('chairman')
    .tap('close')
    .tap('Distribution', ['m_list_Rewards', 0], ['m_list_Mems', 0])
    .photo('warehouse')
    .tap('Distribute', '确定')
    .told('送到')
    .tap('close')
    .tap('Explore')
    .photo('explore')
    .tap(['GuildWarExplore', 'Explore'])
    .wait(4)
    .tap('Box0', 'Box1', 'Box2')
    .wait(2)
    .photo('boxes'),
} satisfies Stops;
