import { BOSSES, FAIRIES, GREAT_FAIRIES, HEROES, MONSTERS, PEOPLE, PETS, clothesOf } from '../cast';
import { FAIRY_FRAMES, fairyFrame, fairyOf } from '../figure/fairies';
import { CLOTHES, lookOf, personOf } from '../figure/wardrobe';
import { COMPANIONS, creatureOf, PROPS } from '../monsters';
import type { View } from '../toon/render';
import type { Animation } from './atlas';
import { creatureAnimation } from './creatures';
import { ACTIONS, STAGE_DENSITY, castShadow, figureView } from './figures';
import { heroAnimation } from './roles';
import type { Series } from './series';

const DIRECTIONS = [0, 1, 2, 3, 4];

/** Every action in all directions: "role/r1011_s/4" stands and looks down. */
const poses = (start: string, ids: readonly number[], actions: string) =>
  ids.flatMap((id) =>
    [...actions].flatMap((action) => DIRECTIONS.map((direction) => `${start}${id}_${action}/${direction}`)),
  );

/** What made-up teams wear in the first all-people fight; no hero owns these clothes, but some look the same. */
const STRANGERS = [1101, 1161, 2081, 2151];
const DOUBLES = new Map(STRANGERS.map((id) => [id, CLOTHES.find((own) => lookOf(own) === lookOf(id))]));

/** The one whose pictures show a hero or a stranger. */
const heroShownBy = (name: string): string =>
  name.replace(/\d+/, (id) => String(DOUBLES.get(Number(id)) ?? id));

const heroes: Series = {
  name: 'heroes',
  pattern: /^role\/r(\d+)_([a-z])\/([0-4])$/,
  names: () => poses('role/r', [...CLOTHES, ...STRANGERS], 'sram'),
  draw: (id, action, direction) => heroAnimation(lookOf(+id), ACTIONS[action] ?? 'idle', +direction),
  sameAs: (name) => (heroShownBy(name) === name ? undefined : heroShownBy(name)),
};

/** Partners with their artifact, who show all their actions large on its page. */
const arms: Series = {
  name: 'arms',
  pattern: /^role_arms\/r(\d+)_([a-z])\/([0-4])$/,
  names: () =>
    poses(
      'role_arms/r',
      HEROES.filter(({ id }) => id > 10).map(({ id }) => clothesOf(id, 2)),
      'sram',
    ),
  draw: (id, action, direction) =>
    heroAnimation(lookOf(+id), ACTIONS[action] ?? 'idle', +direction, STAGE_DENSITY),
};

const idsOf = (entries: readonly { id: number }[]) => entries.map(({ id }) => id);

/** The only one of the people who takes part in fights. */
const GODDESS = 805;

const creatures: Series = {
  name: 'monsters',
  pattern: /^monster\/m(\d+)_([a-z])\/([0-4])$/,
  names: () => [
    ...poses('monster/m', idsOf([...MONSTERS, ...BOSSES]), 'sram'),
    ...poses('monster/m', [...idsOf(PETS), ...COMPANIONS.keys()], 'sr'),
    ...poses('monster/m', [...PROPS.keys()], 'sra'),
    ...poses('monster/m', idsOf(PEOPLE), 's'),
    ...poses('monster/m', [GODDESS], 'ram'),
  ],
  draw(id, action, direction) {
    const creature = creatureOf(+id);
    const move = ACTIONS[action] ?? 'idle';
    return creature
      ? creatureAnimation(creature, move, +direction)
      : heroAnimation(personOf(+id), move, +direction);
  },
  // a monster's spell looks like its attack
  sameAs: (name) => (/_m\//.test(name) && !PEOPLE_PATH.test(name) ? name.replace('_m/', '_a/') : undefined),
};
const PEOPLE_PATH = new RegExp(`/m(?:${PEOPLE.map(({ id }) => id).join('|')})_`);

/** Those whom pages show larger than the field does stand still, and look down or down and aside. */
const onStage = (start: string, ids: readonly number[]) =>
  ids.flatMap((id) => [3, 4].map((direction) => `${start}${id}_s/${direction}`));

/** Pets are small, and their pages show them more than twice as large: that takes more pixels and finer lines. */
const PET_DENSITY = 4;
const PET_LINE = 0.7;
const isPet = (id: number): boolean => PETS.some((pet) => pet.id === id);

const stage: Series = {
  name: 'stage',
  pattern: /^(role|monster)_stage\/[rm](\d+)_s\/([0-4])$/,
  names: () => [
    ...onStage('role_stage/r', [...CLOTHES, ...STRANGERS]),
    ...onStage('monster_stage/m', [...idsOf([...MONSTERS, ...BOSSES, ...PETS]), ...PROPS.keys(), GODDESS]),
  ],
  draw(kind, id, direction) {
    const creature = kind === 'monster' ? creatureOf(+id) : undefined;
    if (creature && isPet(+id)) return creatureAnimation(creature, 'idle', +direction, PET_DENSITY, PET_LINE);
    return creature
      ? creatureAnimation(creature, 'idle', +direction, STAGE_DENSITY)
      : heroAnimation(kind === 'role' ? lookOf(+id) : personOf(+id), 'idle', +direction, STAGE_DENSITY);
  },
};

/** Small ones fly beside their hero, and four times as large they fill their page: the lines suit both. */
const SMALL_DENSITY = 6;
const SMALL: View = {
  ...figureView(25, [84, 20, 44], 12, SMALL_DENSITY),
  ink: 0.62 * SMALL_DENSITY,
  innerInk: 0.25 * SMALL_DENSITY,
};
/** Great ones fill a page and are scaled down in the field. */
const GREAT_DENSITY = 2;
const GREAT: View = {
  ...figureView(58, [210, 30, 136], 12, GREAT_DENSITY),
  ink: 1.3 * GREAT_DENSITY,
  innerInk: 0.6 * GREAT_DENSITY,
};

function fairyAnimation(id: number): Animation {
  const small = id >= 1000;
  const view = small ? SMALL : GREAT;
  const look = fairyOf(id);
  const frames = Array.from({ length: FAIRY_FRAMES }, (_, frame) => {
    const drawn = fairyFrame(look, frame, view);
    if (small) castShadow(drawn, view, 4, 17);
    return drawn;
  });
  return { density: small ? SMALL_DENSITY : GREAT_DENSITY, frames };
}

const fairies: Series = {
  name: 'fairies',
  pattern: /^angel\/(?:a|jl)(\d+)_(?:4s|[a-z](?:\/[0-4])?)$/,
  names: () => [
    ...[1, 2, 3, 4].flatMap((job) => FAIRIES.map((look) => `angel/a${job}${look}_s`)),
    ...GREAT_FAIRIES.flatMap(({ id }) => [`angel/a${id}_s/4`, `angel/jl${id}_4s`]),
  ],
  draw: (id) => fairyAnimation(+id),
};

export const FIGURES: readonly Series[] = [heroes, arms, creatures, stage, fairies];
