import type { StageNode } from '../../platform/node/StageNode';
import { Layer, stage } from '../../platform/stage/Stage';
import { BattleLoad } from './BattleLoad';
import { type BelowWarning, BossWarning } from './BossWarning';
import { LevelUp } from './LevelUp';

/** Shows a banner above all screens, but below what asks the player something. It lets taps through and ends itself. */
function show<T>(banner: StageNode & { dataChanged(data: T): void }, data: T): void {
  banner.zOrder = Layer.news;
  banner.mouseThrough = true;
  stage.add(banner);
  banner.dataChanged(data);
}

/** The title of a battle that begins. It stands at its usual height, or right above the one that `endNow` finds. */
export function playBattleEnterAnime(title: string, endNow?: () => number | undefined): void {
  const banner = new BattleLoad();
  show(banner, title);
  if (endNow) banner.keepAbove(endNow);
}

/** Warns of a boss; with the flag the fight waits for it. It makes room for what shows below it meanwhile. */
export const showBossComing = (controlAI: boolean, below?: BelowWarning): void =>
  show(new BossWarning(), { controlAI, below });

export const showLevelUp = (levels: number): void => show(new LevelUp(), levels);
