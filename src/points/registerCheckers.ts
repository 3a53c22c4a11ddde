import { checkers } from '../defs/models/checkers';
import { prop_PointEntity } from '../defs/models/pointEntity';
import { PointChecker } from '../model/point/PointChecker';
import { bagDots } from './bagDots';
import { copyDots } from './copyDots';
import { type AskedKey, DotChecker, type DotTable } from './dots';
import { forgeDots } from './forgeDots';
import { menuDots } from './menuDots';
import { roleDots } from './heroDots';
import { taskDots } from './taskDots';

const table: DotTable = {
  ...menuDots,
  ...roleDots,
  ...forgeDots,
  ...bagDots,
  ...copyDots,
  ...taskDots,
};

/** Each key that can be asked for gets its checker. Those of features to come see nothing yet. */
export function registerCheckers(): void {
  for (const [key, name] of Object.entries(checkers) as [AskedKey, string][]) {
    const row = table[key] ?? { tells: {} };
    const dots = typeof row === 'function' ? { tells: { [key]: row } } : row;
    PointChecker.register(prop_PointEntity[key], new DotChecker(name, dots));
  }
}
