import { clock } from '../../platform/clock/Clock';
import type { StageNode } from '../../platform/node/StageNode';
import { DESIGN_WIDTH, Layer, stage } from '../../platform/stage/Stage';
import { roomAbove } from '../../core/bridge/followFit';
import { Scene } from '../../core/screen/Scene';
import { battle } from '../../rules/battle';
import { BossWarning } from '../banner/BossWarning';
import { SystemNotice } from '../chat/SystemNotice';

/** Upper edges, right under the icons at the top of field and city, where few fight. */
const IN_FIELD = { combat: 206, gains: 244 } as const;
/** So much lower while an announcement runs there. */
const BELOW_NOTICE = 64;
/** The boss of a stage and rivals stand there, but nobody right above the chat. */
const ABOVE_CHAT = { combat: 852, gains: 890 } as const;
/** The combat power covers the title of a page wholly, the gains stand under it. */
const ON_PAGE = { combat: 22, gains: 58 } as const;
/** Over the pages of a tall screen both fit into so much sky, and gains of two lines leave the title free too. */
const SKY = { least: 98, lift: 120 };

type Row = keyof typeof IN_FIELD;

/** Whether the warning of a boss is written across the lane. */
export const isLaneTaken = (): boolean => stage.children.some((child) => child instanceof BossWarning);

/**
 * Shows news of growth where nothing is tapped or changes, under all dialogs, also when a page opens meanwhile. What
 * `giveWay` does makes room for a warning.
 */
export function enterLane(tip: StageNode, row: Row, giveWay: () => void): void {
  tip.zOrder = Layer.news;
  tip.mouseEnabled = false;
  stage.add(tip);
  tip.x = (DESIGN_WIDTH - tip.width) / 2;
  const follow = (): void => {
    if (!tip.parent) return clock.timers.clear(tip, follow);
    tip.y = topOf(row);
    if (isLaneTaken()) giveWay();
  };
  follow();
  clock.timers.frameLoop(1, tip, follow);
}

function skyHeight(): number {
  const { above, notch } = roomAbove();
  return above - notch;
}

/** Whether gains of two lines cover neither the title of a page nor its tabs. */
export const hasRoomForTwo = (): boolean => !Scene.isPageOpen || skyHeight() >= SKY.least;

function topOf(row: Row): number {
  const { isNormalCopy, isPvpBattle } = battle.running;
  if (Scene.isRootView && (isNormalCopy || isPvpBattle)) return ABOVE_CHAT[row];
  const sky = skyHeight();
  // On tall screens the icons of the field stand higher.
  if (Scene.isRootView) return IN_FIELD[row] - sky + (SystemNotice.bar?.visible ? BELOW_NOTICE : 0);
  return ON_PAGE[row] - (sky >= SKY.least ? SKY.lift : 0);
}
