import { Button } from '../../platform/controls/Button';
import type { StageNode } from '../../platform/node/StageNode';
import type { DotName } from '../../core/model/dots';
import { SMALL_DOT } from '../../core/screen/RedDot';
import type { View } from '../../core/screen/View';
import type { RedMark } from '../../core/screen/Watchable';
import { prop_PointEntity as numbers } from '../../defs/models/pointEntity';

/** From the upper right corner of what carries a dot. */
const [LEFT, UP] = [22, 6];
/** Height from which on a button is what its screen is for; its dot has full size. */
const MAIN_BUTTON = 73;
/** Part of its size by which the rim of a round button lies inside its corner. */
const ROUND = 0.146;

/** On little things, of which it would cover half, the dot gets a place of its own. */
type Carrier = StageNode | readonly [round: StageNode, shape: 'round'] | Omit<RedMark, 'key'>;

function placeOn(carrier: Carrier | undefined): Omit<RedMark, 'key'> {
  if (carrier && 'pos' in carrier) return { scale: SMALL_DOT, ...carrier };
  const isRound = Array.isArray(carrier);
  const parent: StageNode | undefined = isRound ? carrier[0] : carrier;
  const scale = parent instanceof Button && parent.height >= MAIN_BUTTON ? 1 : SMALL_DOT;
  const width = parent?.width ?? 0;
  const inside = isRound ? width * ROUND : 0;
  return { pos: [width - LEFT - inside, inside - UP], scale, parent };
}

/**
 * Hangs a red dot on each of some controls and lets it follow the model of the red dots. A dot that would tell
 * nothing new, such as that of the open tab, can be kept back.
 */
export function hangDots(
  screen: Pick<View, 'setupRedMap' | 'setupRedPoint' | 'watch'>,
  dots: { readonly [N in DotName]?: Carrier | undefined },
  isNews: (name: DotName) => boolean = () => true,
): void {
  const names = Object.keys(dots) as DotName[];
  screen.setupRedMap(names.map((name) => ({ key: numbers[name], ...placeOn(dots[name]) })));
  for (const name of names) {
    const set = (show: boolean): void => screen.setupRedPoint(numbers[name], show && isNews(name));
    Object.defineProperty(screen, name, { set });
  }
  screen.watch('pointEntity', numbers);
}
