import { BossNormalBar } from './BossNormalBar';
import { bossBarTop } from './bossBarTop';

/** Below the clock or the bar of a boss whom many fight, and below a `BossNormalBar`. */
const END = { usual: 130, atNormalBar: 212 } as const;

/** How far down the screen what stands at the top of a fight reaches. */
export const headerEnd = (): number => bossBarTop(BossNormalBar.isOneShown ? END.atNormalBar : END.usual);
