/*
 * Follows trails of red dots from the main screen down to the control that they announce. A stop
 * first creates the cause of the dot, such as an applicant, an item, a level or an hour of the
 * week, and hands itself to follow, which awaits the dot on a button before tapping it. Some stops
 * then check that the dot goes out once the matter is settled.
 */
import { findGuild } from '../../../server/features/guild/guilds';
import { openGuild } from '../../../server/features/guild/upkeep';
import { recordOf } from '../../../server/features/task/taskRecord';
import { guildJoinConKey as joining } from '../../../src/defs/enums/guild';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { master, ME, novice, type Stop, type Stops } from '../Stop';
import { stepsOf, type Target } from '../Target';
import type { World } from '../World';

const DUST = 610;

/**
 * The dot is looked for inside the button: 'Wear' becomes ['Wear', 'RedDot'], and ['m_tab_Guild',
 * 2] becomes ['m_tab_Guild', 2, 'RedDot'].
 */
const dotOn = (button: Target): Target => [...stepsOf(button), 'RedDot'];

/** Taps buttons that each carry a dot. */
const follow = (stop: Stop, ...buttons: Target[]): Stop =>
  buttons.reduce<Stop>((before, button) => before.until(dotOn(button), 15).tap(button), stop);

/**
 * Handed over as a function, because the guild's id is unknown until the request that founds it
 * has run. It throws when ME has no guild.
 */
const myGuild = (world: World) => ({ guildId: findGuild(world.services.game, world.playerOf(ME).id)!.id });

/**
 * The order matters: the guild must exist before openGuild can find it, and joinCon must ask for
 * verification before the second player applies, so that an application is left for the Apply
 * page.
 */
const withApplicant = master
  .asks(ME, 'a_guild_establishGuild', { name: '星火骑士团' })
  .with((_player, world) =>
    world.services.game.act((action) => (openGuild(action, myGuild(world).guildId).joinCon = joining.verify)),
  )
  .other('阿波')
  .asks('阿波', 'a_guild_joinGuild', myGuild);

/**
 * Two stops change the player while Promote or Role has already been opened: the level goes from
 * 34 to 35, or 1000 dust arrives after the dot was seen to be missing.
 */
export default {
  'dots lead to an applicant': follow(withApplicant, 'Home', 'm_img_Guild', 'Manage', 'Apply')
    .tap('Agree', ['GuildApply', 'close'])
    .gone(dotOn('Apply')),

  'dots lead to the war': follow(
    master.at('Sun 20:05').asks(ME, 'a_guild_establishGuild', { name: '星火骑士团' }),
    'Home',
    'm_img_Guild',
    ['m_tab_Guild', 2],
    'm_grp_AncientBattle',
  ).see('GuildWarMain'),

  'dots lead to runes': follow(master.has([DUST, 1000]).tap('Role'), 'Rune', 'Wear').gone(dotOn('Wear')),

  'what the field brings lights the dots of open pages': follow(
    master.lacks(DUST).tap('Role').wait(2).gone(dotOn('Rune')).has([DUST, 1000]),
    'Rune',
    'Wear',
  ),

  'dots lead to the nobility': follow(
    novice.career({ level: 45 }).has([item.dScore, 300]),
    'Home',
    'm_img_Noble',
    'Join',
  )
    .wait(1)
    .see(['m_txt_NobleLvl', '1'])
    .spends(item.dScore),

  'dots lead to a chest of the day': follow(
    master
      .see('Task')
      .with((player) => (recordOf(player)[dsConsts.TaskEntity.vitality] = 25))
      .comeBack(),
    'Task',
    'DailyBox0',
  ).gains(19),

  'dots lead to the full till of the cafe': follow(
    master.see('Promote').comeBack('Thu 10:00').until('OfflineGain').tap('sure', 'Promote'),
    ['m_list_Grow', '女仆咖啡厅'],
    'GetExp',
  ).gone(dotOn('GetExp')),

  'dots lead to a cafe that opens during play': follow(
    novice
      .career({ level: 34 })
      .has([item.lotus, 500])
      .see('Promote')
      .with((player) => (player.user[dsConsts.UserEntity.lvl] = 35))
      .tap('Promote'),
    ['m_list_Grow', '女仆咖啡厅'],
  ).see('MaidCafe'),

  'dots lead to the world boss': follow(master.at('Mon 21:01'), 'Home', 'm_img_Boss').see(
    dotOn('m_btn_Battle'),
  ),
} satisfies Stops;
