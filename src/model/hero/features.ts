/*
 * Merges the features of the heroes into three lookup tables: commands, answers and values. The
 * merge runs once, when the module loads, so a feature takes part only by standing in the list.
 */
import { calling } from './calling';
import { CombatSums } from './combat';
import { contracts } from './contracts';
import { Crystals, crystals } from './crystals';
import type { HeroFeature, HeroStep } from './feature';
import { forge } from '../forge/forge';
import { lineUp } from './lineUp';
import { roster } from './roster';
import { Skills, skills } from './skills';
import { wearing } from './wearing';

/**
 * Where two features define the same key, the later one in this list wins.
 */
const features: readonly HeroFeature[] = [
  roster,
  lineUp,
  calling,
  wearing,
  skills,
  crystals,
  contracts,
  ...forge,
];

/** Questions about one feature, which the model takes over. */
export const parts = [Skills, Crystals, CombatSums] as const;

type Steps = Readonly<Record<string, HeroStep | undefined>>;

/**
 * Object.assign skips undefined sources, so a feature may leave out a whole part.
 */
const all = (part: keyof HeroFeature): Steps =>
  Object.assign({}, ...features.map((feature) => feature[part])) as Steps;

export const commands = all('commands');
export const answers = all('answers');
export const values = all('values');
