import { rowOf, rowsOf } from '../../../content/data';
import { heroJobKey } from '../../../src/defs/enums/heroes';
import { cTaskTypeKey as task, medalLootTypeKey as earned } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import type { Steps } from '../../players/Deed';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { keepsake } from '../Feature';

const hero = dsConsts.HeroEntity;

const EARNABLE = rowsOf('t_medal').filter(({ targetValue }) => targetValue);

/** The titles that were given, and how often the player did what others ask for. */
const progressOf = keepsake('titles', () => ({ given: [] as number[], counts: {} as ById<number> }));

/** Titles that ask for the same as a kind of task. */
const TASKS: ById<number | undefined> = {
  [earned.personLvl]: task.personLvl,
  [earned.closeTollGate]: task.closeTollGate,
  [earned.combat]: task.combat,
  [earned.rankFighting]: task.rankFighting,
  [earned.guild]: task.guild,
  [earned.paTa]: task.paTa,
  [earned.clearHeroSkin]: task.heroSkinNum,
};

const MEASURES: ById<((player: Player) => number) | undefined> = {
  [earned.heroGem]: ({ state }) =>
    state.heroes
      .flatMap((record) => record[hero.gemArr])
      .reduce((sum, gem) => sum + (gem ? rowOf('c_gem', gem)!.gemLvl! : 0), 0),
  [earned.zsCombat]: ({ state }) =>
    state.heroes.find((record) => rowOf('t_hero', record[hero.tempId])!.job === heroJobKey.zs)![hero.combat],
};

/** How far the player is; what is counted goes on by the steps. */
function advance(player: Player, { id, lootType = 0 }: NamedRow<'t_medal'>, steps: Steps): number {
  const measure = MEASURES[lootType];
  if (measure) return measure(player);
  const kind = TASKS[lootType];
  if (kind === undefined) throw new Error(`nothing counts for the title ${id}`);
  const { counts } = progressOf(player);
  for (const deed of player.rules.deeds.keys()) {
    if (deed.task !== kind) continue;
    if (deed.reached) return deed.reached(player);
    if (steps.has(deed)) counts[id] = (counts[id] ?? 0) + steps.get(deed)!;
  }
  return counts[id] ?? 0;
}

/** The titles that the player has just earned. Each is named only once. */
export function takeEarned(player: Player, steps: Steps = new Map()): number[] {
  const { given } = progressOf(player);
  const fresh = EARNABLE.filter(
    (medal) => !given.includes(medal.id) && advance(player, medal, steps) >= medal.targetValue!,
  ).map(({ id }) => id);
  given.push(...fresh);
  return fresh;
}
