/*
 * Plays the boss fights themselves, started directly and mostly not from a list. Small steps
 * change the fight on the server: a second player enters, strikes or defeats the hero, and
 * monsters are brought to their last point or healed, so that a stop reaches a rare moment
 * quickly. Other stops cut the link at various points and check that the player is back in the
 * field and in no room. The last one repeats a visit many times and compares what is left behind.
 */
import { chatChannelTypeKey } from '../../../src/defs/enums/chat';
import { BattleType, BossBattleType as kind, FakeBattleType } from '../../../src/defs/enums/battle';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { RoleType } from '../../../src/defs/enums/world';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { rowOf, rowsOf } from '../../../content/data';
import { ABYSS } from '../../../content/tables/boss';
import { range } from '../../../content/tables/table';
import type { Player } from '../../../server/players/Player';
import type { FightRoom } from '../../../server/rooms/FightRoom';
import { roomOf } from '../../../server/rooms/rooms';
import { defeat, enter, giveGuild, strike } from '../../../server/testing/fighting';
import { Guest } from '../../../server/testing/Playground';
import type { Census } from '../inside/census';
import { master, novice, type Stop, type Stops } from '../Stop';
import type { World } from '../World';

const { exData } = dsConsts.UserEntity;
/**
 * Must be the name given to other(), since the rival's steps look the second player up by it, and
 * the result screen is searched for it as the winner.
 */
const RIVAL = '暮色旅人';
/**
 * Used both for the hero's fight and for the rival's entry. They have to agree, or the two would
 * not meet.
 */
const FIELD_BOSS = 220_021;
const DESTINY_BOSS = 210_012;
const ILLUSION_BOSS = 230_005;
/** Where it will show. */
const REVIVE_BUTTON = { x: 320, y: 684 };

/** Strong enough for every boss, but he needs a minute or two for one. */
const veteran = master.career({
  magicLevel: 0,
  quality: 4,
  strength: 150,
  star: 5,
  starBreak: 0,
  gem: 10,
  enchant: 3,
});

/**
 * Starts a boss battle without passing through a list. The map is looked up in the boss table, so
 * a caller needs only the type and the id; an id without a row in the table fails here, while the
 * stop is being built.
 */
const fight = (stop: Stop, type: number, id: number): Stop =>
  stop.battle(BattleType.boss, type, { id, bossId: id, mapId: rowOf('c_bossOther', id)!.mapId });

/** A second player does something in the battle service, as his client would. */
const rival =
  (deed: (guest: Guest, me: { player: Player }, world: World) => void) => (player: Player, world: World) =>
    deed(new Guest(world.services.game, world.playerOf(RIVAL)), { player }, world);

/**
 * Names the hero as the rival's target, as a client does when its player picks somebody to attack.
 * The rival has to be in the fight already, so this comes after comesTo.
 */
const attacksMe = rival((guest, { player }) =>
  guest.say('syncTarget', {
    id: player.id,
    type: RoleType.player,
    senderId: guest.id,
    senderType: RoleType.player,
  }),
);
/**
 * Takes the boss id because the rival is sent to different fights. The hero enters first in all
 * the stops that use it.
 */
const comesTo = (id: number) => rival((guest) => void enter(guest, { id }));
/**
 * Lays the hero low at once, which brings up FightRevive without waiting for a real duel. It comes
 * after comesTo, so that the rival is there to do it.
 */
const defeatsMe = rival((guest, me) => defeat(guest, me));
const winsAlone = rival((guest, { player }, world) => {
  // The room is found through the hero, so he must still belong to it, even lying defeated.
  // roomOfMine is declared further down, which does no harm because this body runs only when a
  // stop is played.
  const { boss } = roomOfMine(player, world);
  strike(guest, boss!.record, 1);
});

/**
 * Only for steps during a fight. roomOf finds nothing for a player outside of one, as isInNoRoom
 * relies on, and the cast hides that from the caller.
 */
const roomOfMine = (player: Player, world: World): FightRoom =>
  roomOf(world.services.game, player) as FightRoom;

/** Spares the tour the minutes that a boss takes. */
const almostSlain = (player: Player, world: World): void => {
  const room = roomOfMine(player, world);
  // Covers all the monsters of the room and not just the boss. They keep one point, so a blow in
  // the fight still has to fell them and the usual ending with its result screen follows.
  for (const monster of room.monsters.values()) monster.hp = 1;
};

/**
 * Heals everything before the hero leaves, so that a boss worn down over many visits does not fall
 * in one of them and spoil the next.
 */
const unhurt = (player: Player, world: World): void => {
  for (const monster of roomOfMine(player, world).monsters.values()) monster.hp = monster.maxHp;
};

/**
 * Looks at the server's side: the screen may have left the battle while the player is still listed
 * in a room.
 */
const isInNoRoom = (player: Player, _before: Player, world: World): boolean =>
  !roomOf(world.services.game, player);

/**
 * The shared start of the field boss stops. It brings in the second player, without whom the
 * rival's steps would have nobody to act for.
 */
const fieldBoss = fight(veteran.other(RIVAL), kind.zhongLi, FIELD_BOSS);

const gatheringOf = (stop: Stop): Stop => stop.link(to.CopyEntrance, 2);
const gathering = gatheringOf(veteran);
/** A veteran would slay the bosses of the story before anything can be looked at. */
const weaker = veteran.career({ level: 90, magicLevel: 0, strength: 20 });
const FIRST_STORY = 980_001;
/**
 * Takes the last cooperative row in the order of the table, so the stop about the last boss
 * follows the table when stories are added at its end.
 */
const LAST_STORY = rowsOf('c_bossOther').findLast(({ type }) => type === kind.cooperate)!.id;
const JOIN = ['CopyTeamItem', 'Fight'];

/** The link is cut at this point of the fight. */
const cutAfter = (stop: Stop): Stop =>
  stop.mishap('heartbeat', 'cut').wait(30).see('m_txt_WinPro').gone('BossBattle').check(isInNoRoom);

/**
 * Each round appends one whole visit to the chain built so far, so the visits follow one another
 * in the same session. The boss is healed before the hero quits, and the wait comes before the
 * next entry.
 */
const enteredAndLeft = (stop: Stop, times: number): Stop =>
  range(1, times).reduce(
    (before) =>
      fight(before, kind.tianMing, DESTINY_BOSS)
        .wait(3)
        .see('TMBossBattle')
        .with(unhurt)
        .tap('BtnQuit', 'yes')
        .wait(31),
    stop,
  );

const guidedFieldBoss = novice.career({ level: 40 }).battle(BattleType.fake, FakeBattleType.zhongLi);

/**
 * Written by the step "count" and read by "count again" in the last stop. It is taken after one
 * visit, so that whatever a first visit loads for good does not count as growth.
 */
let atFirst: Census;

/**
 * Order matters in these chains: the rival enters only after the hero, and monsters are weakened
 * only after the pictures of the fight. In the stop about the finger, eight fast taps land where
 * the revive button will appear and must cost 0 diamonds, while one deliberate tap afterwards
 * costs 100.
 */
export default {
  'a rival wins the field boss, and the fallen come back': fieldBoss
    .wait(5)
    .photo('field boss')
    .tap('m_img_Reward')
    .photo('rewards')
    .tap('close')
    .with(comesTo(FIELD_BOSS))
    .with(attacksMe)
    .wait(6)
    .photo('attacked')
    .with(defeatsMe)
    .until('FightRevive', 5)
    .wait(0.5)
    .photo('fallen')
    .untilGone('FightRevive', 20)
    .with(almostSlain)
    .until('BossFightResult', 60)
    .see(['m_txt_Winner', RIVAL], '你的参与奖励')
    .wait(1)
    .photo('result'),

  'a finger that walks by taps does not buy a revival, and a calm one does': fieldBoss
    .wait(5)
    .with(comesTo(FIELD_BOSS))
    .step('a tap', (visit) => visit.act('tapAt', REVIVE_BUTTON))
    .wait(0.5)
    .with(defeatsMe)
    .until('FightRevive', 5)
    .step('more of them', (visit) => visit.ask('tapFast', REVIVE_BUTTON, 250, 8))
    .see('FightRevive')
    .spends(item.diamond, 0)
    .tap('BtnNormalOk')
    .spends(item.diamond, 100)
    .gone('FightRevive'),

  'who lies in an illusion when its boss falls gets up again': fight(
    veteran.other(RIVAL),
    kind.huanjingBoss,
    ILLUSION_BOSS,
  )
    .wait(5)
    .with(comesTo(ILLUSION_BOSS))
    .with(defeatsMe)
    .until('FightRevive', 5)
    .with(winsAlone)
    .until('BossFightResult', 10)
    .untilGone('FightRevive', 30)
    .wait(1)
    .check((player, _before, world) => roomOfMine(player, world).members.get(player.id)!.isAlive)
    .see('HJBossBattle'),

  'the all-people boss': fight(veteran, kind.quanMing, 300_010)
    .wait(14)
    .photo('all-people boss')
    .with(almostSlain)
    .until('TeamFightResult', 60)
    .wait(1)
    .photo('result'),
  'a destiny boss': fight(veteran, kind.tianMing, DESTINY_BOSS)
    .wait(14)
    .photo('destiny boss')
    .with(almostSlain)
    .until('BossFightResult', 60),
  'an illusion boss': fight(veteran, kind.huanjingBoss, 230_005)
    .wait(14)
    .tap(['m_list_MEnemy', 0])
    .wait(5)
    .photo('illusion boss')
    .with(almostSlain)
    // The chest may be won just before the boss falls, and has a result of its own.
    .until(['BossFightResult', '奖励归属'], 90)
    .tap('BtnOK')
    .until('BossPickScore', 5),
  'a devil': fight(veteran, kind.devilBoss, 240_008)
    .wait(9)
    .tap('TxtDetail')
    .photo('devil')
    .with(almostSlain)
    .until('BossFightResult', 60),
  'the guild boss': fight(
    veteran.at('Mon 21:29').with((player, world) => giveGuild(world.services.game, 77, player)),
    kind.csGuildBoss,
    ABYSS.disguise,
  )
    .wait(14)
    .tap(['m_list_MEnemy', 0])
    .wait(6)
    .photo('guild boss')
    .tap('m_img_Reward')
    .photo('rewards')
    .tap('close')
    .until('BossCSGuildResult', 90)
    .wait(1)
    .photo('result'),
  'the world boss': veteran
    .at('Mon 21:01')
    .battle(BattleType.boss, kind.csWorldBoss, { mapType: 18, mapId: 1000 })
    .wait(14)
    .photo('world boss')
    .tap('ImgDamage')
    .photo('damage')
    .tap('Back')
    .with(almostSlain)
    .until('BossCSWorldResult', 90)
    .wait(1)
    .photo('result'),

  'a team fights the cooperative boss': gatheringOf(weaker)
    .tap(JOIN)
    .wait(20)
    .tap('BtnBattle')
    .until('CooperateBossBattle', 30)
    .wait(6)
    .photo('team')
    .tap('m_img_Strategy')
    .photo('strategy'),

  'the team goes on to the next boss, and he leaves it': gatheringOf(weaker)
    .tap(JOIN)
    .tap('BtnBattle')
    .until('BossFightResult', 60)
    .untilGone('BossFightResult', 20)
    .see(/^Lv71 /)
    .tap('BtnQuit', 'yes')
    .wait(2)
    .check(isInNoRoom),
  'after the last boss the team is led back to its stories': gatheringOf(
    veteran.with(({ user }, { now }) => {
      // Marks every story but the last as won, so that the team faces only the final boss. The
      // first entry becomes [980001, [1, 0, now]].
      const wins = range(FIRST_STORY, LAST_STORY - 1).map((boss) => [boss, [1, 0, now]]);
      // Replaces the whole record of the stories but leaves the other extra data of the user
      // alone.
      Object.assign(user[exData], { [extra.CooperateCopyData]: Object.fromEntries(wins) });
    }),
  )
    .tap(['m_list_Team', '同行之路 23', 'Fight'])
    .tap('BtnBattle')
    .until('BossFightResult', 60)
    .wait(1)
    .photo('last result')
    .until('CopyEntrance', 20)
    .see('CopyTeamItem')
    .photo('back at the stories')
    .check(isInNoRoom),
  'a team invites the guild': veteran
    .with((player, world) => giveGuild(world.services.game, 77, player))
    .link(to.CopyEntrance, 2)
    .tap(JOIN)
    .tap('m_img_Role2', '行会邀请')
    .told('邀请已经发出'),
  'a guest waits for the leader': veteran
    .other(RIVAL)
    .with(
      rival((guest) => {
        guest.say('createTeam', { bossId: FIRST_STORY });
        // The team's id is known only from the server's message, so the team has to be created
        // first. If no such message came, taking it apart would throw.
        const { teamId } = guest.last('syncTeam')!;
        // Sent along with the chat line, these fields tell which fight, boss and team it invites
        // to, so that the tap on 立即前往 can lead the hero to this very team.
        const share = { shareFightType: kind.cooperate, shareBossId: FIRST_STORY, teamId };
        guest.ask('a_chat_sendData', { content: '.', channelType: chatChannelTypeKey.servers, ...share });
      }),
    )
    .tap('Chat', ['ChatUserItem', /立即前往/])
    .see(['TeamOrganize', /等待队长/])
    .wait(1)
    .photo('waiting'),
  'the secret boss': fight(veteran, kind.bigSecret, 250_001)
    .wait(6)
    .photo('result')
    .until('BossFightResult')
    .untilGone('BossBattle', 20)
    .check(isInNoRoom),
  'the guild boss shows his shape': fight(
    veteran.at('Mon 21:21').with((player, world) => giveGuild(world.services.game, 77, player)),
    kind.csGuildBoss,
    ABYSS.disguise,
  )
    .wait(3)
    .with((player, world) => {
      const boss = roomOfMine(player, world).boss!;
      // Puts the boss just above six tenths of his health, so that the next blows carry him past
      // that mark. With 1001 points, 600.6 is rounded up to 601 and one is added, which gives 602.
      boss.hp = Math.ceil(boss.maxHp * 0.6) + 1;
    })
    .until('深渊魔龙', 30)
    .wait(3)
    .see(['m_txt_CurEnemy', '深渊魔龙'])
    .photo('dragon')
    .with(almostSlain)
    .until('BossCSGuildResult', 30),

  'the guided field boss': guidedFieldBoss
    .wait(10)
    .photo('guided')
    .tap('TapHint')
    .until('TapHint', 90)
    .photo('attacked')
    .tap('TapHint')
    .until('BossFightResult', 180)
    .wait(1)
    .photo('result'),
  'the guided all-people boss': novice
    .career({ level: 40 })
    .battle(BattleType.fake, FakeBattleType.team)
    .wait(10)
    .photo('guided')
    .until('TeamFightResult', 180)
    .wait(1)
    .photo('result'),

  'a guided fight whose end is not answered': novice
    .career({ level: 40 })
    .battle(BattleType.fake, FakeBattleType.team)
    .mishap('cmd_end_guide_boss', 'silence')
    .see('FakeQMBossBattle')
    .untilGone('FakeQMBossBattle', 200)
    .see('m_txt_WinPro')
    .gone('TeamFightResult')
    .wait(5)
    .photo('field'),
  'a cut link in a guided fight': cutAfter(guidedFieldBoss.wait(8)),

  'a cut link while entering': cutAfter(fieldBoss),
  'a cut link in the fight': cutAfter(fieldBoss.wait(8)).told('网络断开了'),
  'a cut link while fallen': cutAfter(
    fieldBoss.wait(5).with(comesTo(FIELD_BOSS)).with(defeatsMe).until('FightRevive', 5),
  ),
  'a cut link at a chest': cutAfter(
    fight(veteran, kind.huanjingBoss, 230_005).wait(3).tap(['m_list_MEnemy', 0]).until('PickCircle', 10),
  ),
  'a cut link while a team gathers': cutAfter(gathering.tap(JOIN).see('TeamOrganize')),

  'twenty visits leave nothing behind': enteredAndLeft(
    enteredAndLeft(veteran, 1).step('count', async (visit) => (atFirst = await visit.ask('census'))),
    20,
  ).step('count again', async (visit) => {
    const now = await visit.ask('census');
    // One more may be a long line of the chat that scrolls.
    const hasGrown = now.strays > 0 || now.timers > atFirst.timers + 1 || now.listeners > atFirst.listeners;
    // Strays are not allowed at all, listeners may not increase, and timers may increase by one:
    // from 12 timers, 13 pass and 14 fail. The message carries both counts, so a failure shows
    // which of them grew.
    if (hasGrown) throw new Error(`from ${JSON.stringify(atFirst)} to ${JSON.stringify(now)}`);
  }),
} satisfies Stops;
