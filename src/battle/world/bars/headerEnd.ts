import { stage } from '../../../platform/stage/Stage';
import { battlefield } from '../battlefield';
import { BossNormalBar } from './BossNormalBar';
import { bossBarTop } from './bossBarTop';

/** Below the clock or the bar of a boss whom many fight, and below a `BossNormalBar`. */
const END = { usual: 130, atNormalBar: 212 } as const;

/** How far down the screen what stands at the top of a fight reaches. */
export const headerEnd = (): number => bossBarTop(BossNormalBar.isOneShown ? END.atNormalBar : END.usual);

/** Where on the stage the view begins below what stands at the top in this kind of fight. */
export const viewTop = (): number =>
  stage.designHeight - stage.height + bossBarTop(battlefield.kind.screen.header);

/** So much of the map's window is hidden there. */
export function closedAbove(): number {
  const { closedAbove: closed } = battlefield.kind.screen;
  return closed && bossBarTop(closed);
}
