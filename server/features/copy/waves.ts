import { parameters, rowOf } from '../../../content/data';
import { rollLoot } from '../../../content/spoils';
import { lootOfStage, waveSize } from '../../../content/tables/copy/stages';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { LAST_EASY_STAGE } from '../../../src/rules/copies';
import { monthCardRates } from '../../players/cards';
import { giveFinds } from '../../players/finds';
import { isPiece } from '../../players/goods';
import type { Goods, Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { jobsOf, stageOf, wavesBefore } from '../../players/story';
import { keys } from '../../services/input';
import { keepsake, type Call, type Feature } from '../Feature';
import { petRates } from '../pet/worth';
import { isSentToBoss } from '../task/taskRecord';

const user = dsConsts.UserEntity;
const copy = dsConsts.CopyProgressEntity;

interface Wave {
  stage: number;
  /** By the number under which the client claims them: what each monster carries, and its experience. */
  loots: ById<{ items: [id: number, count: number][]; exp: number }>;
  isWon: boolean;
  nextLoot: number;
}

const waveOf = keepsake<Wave>('wave', () => ({ stage: 0, loots: {}, isWon: true, nextLoot: 1 }));

/** Players who are far too strong for a stage learn and find nothing there. */
export const isTooEasy = (player: Player, level = 0): boolean =>
  player.user[user.lvl] - level > (parameters[id_c_game.lootLimit]?.[0] ?? Infinity);

/** A new wave: the loot that was drawn for it goes round among its monsters. */
function sendWave({ player, random, now }: Call, wave: Wave): void {
  const { number, row } = stageOf(player);
  const size = waveSize(number);
  const { gold, items } = rollLoot(lootOfStage(number).wave, jobsOf(player), () => random.next());
  const monsters = (row.randMonsters ?? []).map((id) => rowOf('t_monster', id)!);
  const first = wave.nextLoot;
  const pets = petRates(player);
  const card = monthCardRates(player, now);
  Object.assign(wave, { stage: number, loots: {}, isWon: false, nextLoot: first + size });
  for (let i = 0; i < size; i++) {
    const { userExp = 0, level } = monsters[i];
    const easy = isTooEasy(player, level);
    const found = items.filter(([id], place) => place % size === i && !(easy && isPiece(id)));
    const money: [number, number] = [item.gold, Math.ceil((gold * (1 + pets.gold + card.gold)) / size)];
    wave.loots[first + i] = {
      items: [money, ...found],
      exp: easy ? 0 : Math.floor(userExp * (1 + pets.exp + card.exp)),
    };
  }
}

/** The waves of the field. Their loot is drawn before the fight and claimed after it. */
export const waves: Feature = {
  answers: {
    /** A wave that was not claimed comes again. */
    a_fight_getAndInitNextLoot(call) {
      const { number, row } = stageOf(call.player);
      const wave = waveOf(call.player);
      if (wave.stage !== number || Object.keys(wave.loots).length === 0) sendWave(call, wave);
      const loots = Object.entries(wave.loots).map(([key, { items }]) => [key, items]);
      const { wave: waveLoot, boss } = lootOfStage(number);
      return [Object.fromEntries(loots), row.randMonsters, waveLoot, boss];
    },

    /** The client has seen everything fall and fly home. */
    a_fight_pickLoot({ player, quiet, now }, { uidArr }) {
      quiet();
      const { loots } = waveOf(player);
      const goods: [number, number][] = [];
      for (const key of keys(uidArr)) {
        if (!Object.hasOwn(loots, key)) continue;
        goods.push(...loots[key].items, [item.exp, loots[key].exp]);
        delete loots[key];
      }
      giveFinds(player, total(goods), now);
    },

    /** Players may ask for a full streak anywhere; the ways to gain items do so too. */
    a_copy_updateWinningStreak({ player }, { isFull }) {
      const stage = stageOf(player);
      const { progress } = stage;
      const wave = waveOf(player);
      const needed = wavesBefore(stage);
      if (!isFull) {
        progress[copy.winningStreak] = Math.min(progress[copy.winningStreak] + Number(!wave.isWon), needed);
        wave.isWon = true;
      } else if (stage.copyId <= LAST_EASY_STAGE || isSentToBoss(player)) {
        progress[copy.winningStreak] = needed;
        wave.isWon = true;
      }
      return progress;
    },
  },
};

/** Each item once, with its whole count. */
function total(goods: Goods): Goods {
  const counts = new Map<number, number>();
  for (const [id, count] of goods) counts.set(id, (counts.get(id) ?? 0) + count);
  return [...counts];
}
