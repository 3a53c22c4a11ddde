import type { checkers } from './models/checkers';
import type { Command, ModelName, ValueName } from './models/tables';

/**
 * What the client does not have yet, by feature. A screen or a fight of this list answers "not open"; a command,
 * a value or a red dot does nothing. Whoever builds a thing strikes its row: `toCome.test.ts` names the stale ones.
 */
interface ToCome {
  /** Stand-ins for members of models that built code calls already. */
  readonly methods?: { readonly [M in ModelName]?: object };
  readonly commands?: readonly Command[];
  readonly values?: readonly { [M in ModelName]: `${M}.${ValueName<M> & string}` }[ModelName][];
  readonly dots?: readonly (keyof typeof checkers)[];
  /** Screens, pages and cells by their names. */
  readonly screens?: readonly string[];
  /** By type plus subtype. */
  readonly fights?: readonly number[];
}

// ---- shops

const shops = {
  commands: [],
  values: [],
  dots: [],
  screens: [],
} satisfies ToCome;

// ---- gear

const gear = {
  commands: [],
  values: [],
  dots: [],
  screens: [],
} satisfies ToCome;

// ---- pets

const pets = {
  methods: {},
  commands: [],
  values: [],
  dots: [],
  screens: [],
} satisfies ToCome;

// ---- growth

const growth = {
  commands: [],
  values: [],
  dots: [],
  screens: [],
} satisfies ToCome;

// ---- dungeons

const dungeons = {} satisfies ToCome;

// ---- pvp

const pvp = {} satisfies ToCome;

// ---- bosses

const bosses = {
  commands: [],
  values: [],
  dots: [],
  screens: [],
  fights: [],
} satisfies ToCome;

// ---- guild

const guild = {
  commands: [],
  values: [],
  dots: [],
  screens: [],
  fights: [],
} satisfies ToCome;

// ---- activities

const activities = {
  commands: [],
  values: [],
  dots: [],
  screens: [],
} satisfies ToCome;

// ---- all of it

const FEATURES = [shops, gear, pets, growth, dungeons, pvp, bosses, guild, activities] as const;

export const toCome: readonly ToCome[] = FEATURES;

export type Kind = 'command' | 'value' | 'dot' | 'screen' | 'fight';

/** A value is named with its model: "shopEntity.cp_petShop". */
export const isToCome = (kind: Kind, name: string | number): boolean =>
  toCome.some((feature) => feature[`${kind}s`]?.some((row) => row === name));

type Both<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;
type MethodsOf<Feature, M extends ModelName> = Feature extends { methods: Record<M, infer Methods> }
  ? Methods
  : never;

/** The stand-ins that a model has beside its own members. */
export type StandIns<M extends ModelName> = Both<MethodsOf<(typeof FEATURES)[number], M>>;

/** Throws when the model has one of them itself by now. */
export function addStandIns(name: ModelName, model: object): void {
  for (const { methods } of toCome) {
    const built = Object.keys(methods?.[name] ?? {}).find((member) => member in model);
    if (built) throw new Error(`${name}.${built} is built: strike it from the list of what is to come`);
    Object.assign(model, methods?.[name]);
  }
}
