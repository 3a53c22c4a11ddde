/*
 * Checks the forge from both ends, with a headless client talking to a running game server. Each
 * test writes the state it needs straight into the player's record, lets a request carry it to the
 * client, and then compares what the client's hero manager foresees or shows with what the server
 * answers and stores. The server, the client and the shared variables are made anew for each test,
 * and given has to run first because it sets the hero that the tests work on.
 */
import { onAnswer } from '../../../src/core/model/answers';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { parameters } from '../../../content/data';
import { pieceId, tierOfLevel } from '../../../content/tables/equip';
import { levelOf } from '../../../content/tables/openings';
import { Game } from '../../../src/core/app/Game';
import { exeCmd } from '../../../src/core/model/commands';
import type { ModelOf } from '../../../src/core/model/Models';
import { cmdID } from '../../../src/defs/models/heroManagerEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game, id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import type { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { clock } from '../../../src/platform/clock/Clock';
import type { Services } from '../../services/startServices';
import { HeadlessClient } from '../../testing/HeadlessClient';
import { type RunningGame, startGame } from '../../testing/startGame';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { strengthArr } = dsConsts.ExUserData;
const [STONE, STAR_STONE, GEM_DUST, RICH_DUST, DUST, ESSENCE] = [18, 19, 600, 601, 100_222, 100_240];
const [WEAPON, CLOTHES, BRACELET, CRYSTAL] = [0, 1, 2, 4];
const PLENTY = 1_000_000;

let game: RunningGame;
let services: Services;
let client: HeadlessClient;
let player: Player;
let first: HeroRecord;
let heroes: ModelOf<'heroManagerEntity'>;

beforeEach(async () => {
  game = await startGame();
  ({ services } = game);
  client = new HeadlessClient(game.port);
  await client.enter('Register', 'mo');
  // The one who has just registered is taken as the first of the server's players. This is the
  // server's own record, so tests can change it directly.
  [player] = [...services.players.all()];
  heroes = Game.getEntity('heroManagerEntity');
});

afterEach(async () => {
  client.close();
  await game.stop();
});

/**
 * Whatever is left out counts as 0, apart from level 200 and tier 20. With poor, both the gold and
 * the bag are empty.
 */
interface Given {
  level?: number;
  /** The tier of the worn sword. */
  tier?: number;
  strength?: number;
  refine?: number;
  star?: number;
  starBreak?: number;
  gem?: number;
  enchant?: number;
  poor?: true;
}

/** The player's first hero with a sword of which the slot was raised. */
async function given({ level = 200, tier = 20, poor, ...levels }: Given): Promise<void> {
  const { user: record } = player;
  record[user.lvl] = level;
  // Gold gets a million times a million, so that it does not run out before the materials do.
  record[user.gold] = poor ? 0 : PLENTY * PLENTY;
  record[user.bag] = poor
    ? {}
    : Object.fromEntries([STONE, STAR_STONE, GEM_DUST, RICH_DUST, DUST, ESSENCE].map((id) => [id, PLENTY]));
  [first] = player.state.heroes;
  first[hero.equipData][WEAPON] = player.givePiece(pieceId(1, 1, WEAPON, tier));
  first[hero.intensifyArr][WEAPON] = levels.strength ?? 0;
  first[hero.refineArr][WEAPON] = levels.refine ?? 0;
  first[hero.starArr][WEAPON] = levels.star ?? 0;
  first[hero.starTopArr][WEAPON] = levels.starBreak ?? 0;
  // The slot stores the id of a gem and not its level: level 9 is the slot's initial id plus 9,
  // while 0 means that there is no gem.
  first[hero.gemArr][WEAPON] = levels.gem ? parameters[id_c_game.gemInitial]![WEAPON]! + levels.gem : 0;
  first[hero.enchantArr][WEAPON] = levels.enchant ?? 0;
  // This has to come last. The lines above change only the server's record, and the client would
  // go on judging by the old state.
  await tellClient();
}

/** Any request tells the client what has changed. */
async function tellClient(): Promise<void> {
  await client.ask('a_user_setCollectGame');
  clock.advance(50);
}

/**
 * For each way of raising a slot, the request to the server and the client's own check of the same
 * step.
 */
const TRACKS = {
  strengthen: ['a_hero_strength', 'checkEquipStrength'],
  refine: ['a_hero_equipRefine', 'checkEquipRefine'],
  star: ['a_hero_upStar', 'checkEquipStarUp'],
  break: ['a_hero_starTop', 'checkEquipStarBreak'],
  gem: ['a_hero_upGem', 'checkEquipGemUp'],
  enchant: ['a_hero_enchant', 'checkEquipEnchant'],
} as const;

/** Clients tell more exactly what is missing than the server does. */
const PRICE: readonly unknown[] = [code.gainWay, code.noGolds, code.itemUnenough];
const LEVEL: readonly unknown[] = [code.NoLvlOpen, code.formulaNoOpen];
const NO_SLOT: readonly unknown[] = [code.systemError, code.paramsError];
const REASONS = { price: PRICE, level: LEVEL, slot: NO_SLOT };
/**
 * Codes that mean the same to a player fall under one word, so that client and server can be
 * compared. No code or 0 becomes 'fine', and any other code stays a number and must match exactly.
 */
const reason = (refusal: number | undefined) =>
  Object.entries(REASONS).find(([, codes]) => codes.includes(refusal))?.[0] ?? (refusal || 'fine');

// Many cases stand in pairs on both sides of a bound: strength 20 allows a refinement and 19 does
// not, level 28 allows a gem and 27 does not. Ten stars are the end until a break raises the
// limit, and a break in turn needs all ten. The clothes slot is empty here, and the crystal slot
// cannot be strengthened at all.
test.each<[keyof typeof TRACKS, Given, string | number, slot?: number]>([
  ['strengthen', {}, 'fine'],
  ['strengthen', { strength: 200 }, code.strengthMax],
  ['strengthen', { poor: true }, 'price'],
  ['strengthen', {}, code.noEquipNow, CLOTHES],
  ['strengthen', {}, 'slot', CRYSTAL],
  ['refine', { strength: 20 }, 'fine'],
  ['refine', { strength: 19 }, code.reinforceRequire],
  ['refine', { strength: 200, refine: 40 }, code.refineMax],
  ['refine', { strength: 20, poor: true }, 'price'],
  ['star', { level: 14, star: 9 }, 'fine'],
  ['star', { level: 13 }, 'level'],
  ['star', { star: 10 }, code.upStarMax],
  ['star', { star: 10, starBreak: 1 }, 'fine'],
  ['star', { poor: true }, 'price'],
  ['break', { star: 10 }, 'fine'],
  ['break', { star: 9 }, code.canUpStar],
  ['break', { star: 50, starBreak: 8 }, code.upStarTopMax],
  ['break', { star: 10, poor: true }, 'price'],
  ['gem', { level: 28 }, 'fine'],
  ['gem', { level: 27 }, 'level'],
  ['gem', { level: 49, gem: 9 }, 'level'],
  ['gem', { level: 50, gem: 15 }, 'fine'],
  ['gem', { gem: 60 }, code.gemMax],
  ['gem', { poor: true }, 'price'],
  ['enchant', {}, 'fine'],
  ['enchant', { level: levelOf('enchant'), tier: tierOfLevel(levelOf('enchant')) }, 'fine'],
  ['enchant', { tier: 1 }, code.needEqLvlEnchant],
  ['enchant', { enchant: 20 }, code.enchantMax],
  ['enchant', { poor: true }, 'price'],
])('client and server agree whether a slot can be raised: %s %o', async (track, state, expected, slot) => {
  await given(state);
  const [route, check] = TRACKS[track];
  const index = slot ?? WEAPON;
  // The client is asked before the request is sent, since a successful one raises the slot and so
  // changes what the check would say.
  const foreseen = reason(heroes[check](0, index).code);
  const { m } = await client.ask(route, { heroId: first[hero.id], index });
  expect([foreseen, reason(m)]).toEqual([expected, expected]);
});

test('what was raised makes the hero stronger, in the client too', async () => {
  // Strength 20 is what the first refinement requires, so that step can succeed as well.
  await given({ strength: 20, star: 3, enchant: 0 });
  const seen = () => heroes.mainHero!.combat!;
  // The first attempts cannot fail.
  for (const track of ['strengthen', 'refine', 'star', 'gem', 'enchant'] as const) {
    const before = seen();
    await client.ask(TRACKS[track][0], { heroId: first[hero.id], index: WEAPON });
    clock.advance(50);
    // The client's figure must have risen and be equal to the server's. The track is compared
    // along with them only so that a failure names it.
    expect([track, seen() > before, seen()]).toEqual([track, true, first[hero.combat]]);
  }
});

// An ending is written as the flags of the answer followed by the change in level. 'false,true,-1'
// is a failed enchantment that fell from 12 to 11, while a protected one that fails stays at 12.
// The endings are listed in sorted order because they are compared with a sorted list.
test.each([
  ['enchantments', 'a_hero_enchant', hero.enchantArr, 0, ['false,true,-1', 'true,false,1']],
  ['protected ones', 'a_hero_enchant', hero.enchantArr, 1, ['false,false,0', 'true,false,1']],
  [
    'refinements',
    'a_hero_equipRefine',
    hero.refineArr,
    0,
    [
      'false,false,false,false,0',
      'false,false,false,true,-1',
      'true,false,false,false,1',
      'true,false,true,false,2',
    ],
  ],
] as const)('%s end as the client is told', async (_name, route, list, isAvertDrop, endings) => {
  // Refining asks for strength first, so the slot gets plenty of it.
  await given({ strength: 200 });
  const found = new Set<string>();
  // The outcome is left to chance. So many tries are made in order to meet every ending at least
  // once, and the set keeps one of each.
  for (let i = 0; i < 80; i++) {
    // Each try starts from 12 again, so the change is measured from the same level and earlier
    // tries do not add up.
    first[list][WEAPON] = 12;
    const args = { heroId: first[hero.id], index: WEAPON, isAvertDrop };
    const { v } = await client.ask(route as 'a_hero_enchant', args);
    const flags = (v as Record<number, boolean[]>)[strengthArr];
    found.add([...flags, first[list][WEAPON] - 12].join());
  }
  expect([...found].sort()).toEqual(endings);
  // Only protection uses essence, 9 for each try whether it succeeds or not: 80 * 9 = 720, and 0
  // without protection.
  expect(PLENTY - player.count(ESSENCE)).toBe(isAvertDrop * 80 * 9);
});

test('one tap strengthens the lowest slots as far as the stones go', async () => {
  await given({ strength: 3 });
  for (const [slot, strength] of [
    [CLOTHES, 3],
    [BRACELET, 5],
  ] as const) {
    // The third argument is not the slot: the bracelet lies in slot 2, but its piece is made with
    // 5.
    first[hero.equipData][slot] = player.givePiece(pieceId(1, 1, slot === CLOTHES ? 1 : 5, 1));
    first[hero.intensifyArr][slot] = strength;
  }
  // Three stones pay for three levels, which go to the lowest slots in turn: from 3, 3 and 5 the
  // sword reaches 5 and the clothes 4, while the bracelet is left alone.
  player.user[user.bag][STONE] = 3;
  await tellClient();
  let answer: unknown;
  exeCmd(
    cmdID.equipStrenght2,
    undefined,
    onAnswer(cmdID.equipStrenght2, (told) => (answer = told)),
  );
  // The command gives nothing to wait for, so the test waits until the callback has stored an
  // answer.
  await client.until(() => answer !== undefined);
  expect(first[hero.intensifyArr].slice(0, 3)).toEqual([5, 4, 5]);
  expect([player.count(STONE), heroes.getForgeEquipList().map(({ strengthLvl }) => strengthLvl)]).toEqual([
    0,
    [5, 4, 5, 0, 0, 0, 0, 0],
  ]);
  // With no stones left, a plan sent past the client's command is refused for its price, and the
  // sword stays at 5.
  const { m } = await client.ask('a_hero_strength2', { heroId: first[hero.id], equip: { [WEAPON]: 200 } });
  expect([reason(m), player.state.heroes[0][hero.intensifyArr][WEAPON]]).toEqual(['price', 5]);
});

test('one tap leaves gold for the other heroes', async () => {
  await given({ level: 108, strength: 41 });
  first[hero.equipData][CLOTHES] = player.givePiece(pieceId(1, 1, 1, 1));
  first[hero.intensifyArr][CLOTHES] = 112;
  // Returns the levels of both slots after a tap, and whether it used any stones.
  const tap = async (plan: object) => {
    const before = player.count(STONE);
    await client.ask('a_hero_strength2', { heroId: first[hero.id], equip: plan });
    return [...first[hero.intensifyArr].slice(0, 2), player.count(STONE) < before];
  };
  // The same plan is sent three times, and no tap carries it out in full. The sword goes from 41
  // to 108, then to 118 and 128. The clothes wait at 112 during the first tap and rise together
  // with the sword afterwards.
  const plan = { [WEAPON]: 142, [CLOTHES]: 142 };
  expect([await tap(plan), await tap(plan), await tap(plan)]).toEqual([
    [108, 112, true],
    [118, 118, true],
    [128, 128, true],
  ]);
});
