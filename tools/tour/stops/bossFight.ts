import { rowOf } from '../../../content/data';
import { ABYSS } from '../../../content/tables/boss';
import type { Player } from '../../../server/players/Player';
import { defeat, enter, giveGuild } from '../../../server/testing/fighting';
import { Guest } from '../../../server/testing/Playground';
import { BattleType, BossBattleType as kind } from '../../../src/defs/enums/battle';
import { RoleType } from '../../../src/defs/enums/world';
import { master, type Stop, type Stops } from '../Stop';
import type { World } from '../World';

const RIVAL = '暮色旅人';
const FIELD_BOSS = 220_021;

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

const fight = (stop: Stop, type: number, id: number): Stop =>
  stop.battle(BattleType.boss, type, { id, bossId: id, mapId: rowOf('c_bossOther', id)!.mapId });

/** A second player does something in the battle service, as his client would. */
const rival =
  (deed: (guest: Guest, me: { player: Player }, world: World) => void) => (player: Player, world: World) =>
    deed(new Guest(world.services.game, world.playerOf(RIVAL)), { player }, world);

const attacksMe = rival((guest, { player }) =>
  guest.say('syncTarget', {
    id: player.id,
    type: RoleType.player,
    senderId: guest.id,
    senderType: RoleType.player,
  }),
);
const comesTo = (id: number) => rival((guest) => void enter(guest, { id }));
const defeatsMe = rival((guest, me) => defeat(guest, me));

const look = (s: Stop) => s.wait(14).photo();
export default {
  field: fight(veteran.other(RIVAL), kind.zhongLi, FIELD_BOSS)
    .wait(5)
    .photo()
    .with(comesTo(FIELD_BOSS))
    .with(attacksMe)
    .wait(6)
    .photo()
    .with(defeatsMe)
    .wait(0.7)
    .photo()
    .wait(13)
    .photo(),
  all: look(fight(veteran, kind.quanMing, 300_010)),
  destiny: look(fight(veteran, kind.tianMing, 210_012)),
  illusion: look(fight(veteran, kind.huanjingBoss, 230_005))
    .tap(['m_list_MEnemy', 0])
    .wait(5)
    .photo(),
  devil: look(fight(veteran, kind.devilBoss, 240_008))
    .tap('TxtDetail')
    .photo(),
  guild: look(
    fight(
      veteran.at('Mon 21:21').with((p, w) => giveGuild(w.services.game, 77, p)),
      kind.csGuildBoss,
      ABYSS.disguise,
    ),
  )
    .tap(['m_list_MEnemy', 0])
    .wait(6)
    .photo(),
  world: look(
    veteran.at('Mon 21:01').battle(BattleType.boss, kind.csWorldBoss, { mapType: 18, mapId: 1000 }),
  ),
} satisfies Stops;
