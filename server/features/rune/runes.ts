/*
 * Lets heroes wear runes, one in each place of their present stage, and go up a stage once no
 * place is empty. The hero record holds the stage number and an array of places, where 0 means
 * empty; which rune fits a place comes from the row of the stage. Both ways of wearing share one
 * step that pays and then fills the place, so the routes have to do their checks before it.
 */
import { rowOf, rowsOf } from '../../../content/data';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Feature } from '../Feature';
import type { Deeds } from '../../players/Deed';
import { heroOf } from '../../players/heroOf';
import { highestRuneStage } from '../../players/openings';
import { type Goods, Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { mayWear } from '../../players/worn';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';

const hero = dsConsts.HeroEntity;
const { heroData } = dsConsts.ExUserData;

const stageOf = (record: HeroRecord) => rowOf('c_realm', record[hero.realmLvl])!;
const runesOf = (record: HeroRecord): readonly number[] => stageOf(record).reqItems!;

/**
 * The top stage is the one with no row after it.
 */
function checkBelowTop(record: HeroRecord): void {
  if (!rowOf('c_realm', record[hero.realmLvl] + 1)) refuse('lvlMaxed');
}

/** The rune itself, or else what it is made of. */
function priceOf(player: Player, rune: number): Goods {
  // A finished rune is used up before any material. Without one, the price is the first ingredient
  // of its recipe.
  if (player.count(rune) > 0) return [[rune, 1]];
  const { reqItems1, reqCount1 } = rowOf('c_compound', rune)!;
  return [[reqItems1!, reqCount1!]];
}

function wear(player: Player, record: HeroRecord, place: number): void {
  const rune = runesOf(record)[place];
  // The price is taken before the place is filled, so a payment that fails leaves the place empty.
  player.pay(priceOf(player, rune));
  record[hero.realmArr][place] = rune;
}

/** Those that earlier stages have taken in count too. */
const runesWorn = ({ state }: Player): number =>
  state.heroes.reduce((all, record) => {
    const worn = record[hero.realmArr];
    // At stage 2 with six places and three of them filled this is 2 * 6 + 3 = 15. Going up does
    // not lower it: 2 * 6 + 6 and 3 * 6 + 0 are both 18.
    return all + record[hero.realmLvl] * worn.length + worn.filter(Boolean).length;
  }, 0);

const deeds = {
  runeStage: { task: task.realmLvl, opening: 'ream', reached: highestRuneStage },
  wearingRunes: { entrust: entrust.wearRuneNum, reached: runesWorn },
} satisfies Deeds;

/** Six runes a stage; with all of them a hero goes on to the next stage, which keeps what they gave. */
export const runes: Feature = {
  deeds,

  // An empty place finds no row and adds nothing.
  properties: (_player, record) => [
    ...(stageOf(record).propertys ?? []),
    ...record[hero.realmArr].flatMap((rune) => rowOf('t_itemRealm', rune)?.propertys ?? []),
  ],

  career(player, { level }) {
    // The first rune of a stage speaks for the whole stage when its level is compared.
    const open = rowsOf('c_realm').filter(({ reqItems }) => rowOf('t_item', reqItems![0])!.itemLvl! <= level);
    if (open.length === 0) return;
    for (const record of player.state.heroes) {
      // A ready-made hero stays somewhat behind what is open: with 11 open stages he gets 8, from
      // 10 * 0.8, and with a single one he gets 0. Only his first two places are filled.
      record[hero.realmLvl] = Math.floor((open.length - 1) * 0.8);
      record[hero.realmArr] = runesOf(record).map((rune, place) => (place < 2 ? rune : 0));
    }
  },

  answers: {
    a_hero_wearRune({ player }, { heroId, index }) {
      const record = heroOf(player, heroId);
      const place = whole(index, 0, runesOf(record).length - 1);
      // A filled place is refused before the payment, or the rune in it would be overwritten and
      // lost.
      if (record[hero.realmArr][place]) refuse('haveEquip');
      if (!mayWear(player, runesOf(record)[place])) refuse('NoLvlOpen');
      wear(player, record, place);
      return { [heroData]: record };
    },

    // Fills what it can and leaves the rest empty: a rune that cannot be paid for is passed over,
    // while one that the player may not wear yet is refused.
    a_hero_wearAllRune({ player }, { heroId }) {
      const record = heroOf(player, heroId);
      checkBelowTop(record);
      let worn = 0;
      for (const [place, rune] of runesOf(record).entries()) {
        if (record[hero.realmArr][place]) continue;
        if (!mayWear(player, rune)) refuse('roleLvlUnable2', rowOf('t_item', rune)!.level!);
        // The price is worked out anew for each place, since the runes worn just before may have
        // used up the same material.
        if (priceOf(player, rune).some(([id, count]) => player.count(id) < count)) continue;
        wear(player, record, place);
        worn++;
      }
      // Success means at least one new rune; a request that would change nothing is refused.
      if (worn === 0) refuse('noSoul');
      return { [heroData]: record };
    },

    a_hero_upRealm({ player }, { heroId }) {
      const record = heroOf(player, heroId);
      checkBelowTop(record);
      // A single empty place, being 0, is enough to hold the hero back.
      if (!record[hero.realmArr].every(Boolean)) refuse('cantRebirth');
      record[hero.realmLvl]++;
      // The places are emptied for the runes of the new stage. Left as they were, they would count
      // as filled and open the way to the stage after it at once.
      record[hero.realmArr].fill(0);
      return record;
    },
  },
};
