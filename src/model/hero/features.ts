import { calling } from './calling';
import type { HeroFeature, HeroStep } from './feature';
import { forge } from './forge/forge';
import { lineUp } from './lineUp';
import { roster } from './roster';
import { wearing } from './wearing';

const features: readonly HeroFeature[] = [roster, lineUp, calling, wearing, ...forge];

type Steps = Readonly<Record<string, HeroStep | undefined>>;

const all = (part: keyof HeroFeature): Steps =>
  Object.assign({}, ...features.map((feature) => feature[part])) as Steps;

export const commands = all('commands');
export const answers = all('answers');
export const values = all('values');
