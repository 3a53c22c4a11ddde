import { battlefield } from '../battlefield';
import { BossNormalBar } from './BossNormalBar';
import { bossBarTop } from './bossBarTop';

/**
 * Below the clock or the bar of a boss whom many fight, below that of a devil, which makes room for the time of the next
 * one, and below a `BossNormalBar`.
 */
const END = { usual: 130, atDevil: 156, atNormalBar: 212 } as const;

/** Where on the stage what stands at the top of a fight ends. */
export function headerEnd(): number {
  if (BossNormalBar.onStage > 0) return bossBarTop(END.atNormalBar);
  return bossBarTop(battlefield.isDevilBattle ? END.atDevil : END.usual);
}
