import { bossBarTop } from '../../bars/bossBarTop';
import { type BattleMap, battlefield } from '../../battlefield';
import { BODY } from './body';
import { crowd, type Figure, Rank } from './crowd';
import { Edges, limitTo, limitX, limitY } from './limits';
import { keepOffTag } from './panels';

/** A column of buttons and half a hero. */
const EDGE = 108;
/** Below panels there is room nearly up to the edge. */
const EDGE_BELOW_PANELS = 60;
/** Of the player's leader. */
const HALF_NAME = 62;
/** Half of what panels leave free of a boss, at his natural size. */
const MIDDLE_OF_BOSS = 45;
/**
 * Foes who are this far outside fight the player's team already, so they are drawn inside. A wave in the field falls
 * soon, and is in view at once.
 */
const JOINS_FROM = { wave: 300, others: 100 };

/** What buttons, panels and cards leave free of the map. */
export const view = {
  isFollowed: false,
  left: 0,
  right: 0,
  top: 0,
  bottom: 0,
  /** Foes may stand below panels. */
  foesLeft: 0,
  foesRight: 0,
};
/** Where the leader's fellows may stand in it. */
const forFellows = new Edges();

export function findView(map: BattleMap): void {
  const { screen } = battlefield.kind;
  const { viewPortX, viewPortY, viewPortWidth } = map;
  view.left = EDGE - viewPortX;
  // Panels at the left end above the leader; cards at the right go on beside him.
  view.right = viewPortWidth - Math.max(EDGE, screen.right + BODY.beside) - viewPortX;
  view.foesLeft = screen.hasPanels ? EDGE_BELOW_PANELS - viewPortX : view.left;
  view.foesRight = screen.hasPanels ? viewPortWidth - EDGE_BELOW_PANELS - viewPortX : view.right;
  view.top = bossBarTop(screen.header) - viewPortY;
  view.bottom = map.viewPortHeight - screen.footer - viewPortY;
  view.isFollowed = isLeaderWithin(map);
  forFellows.left = view.left;
  forFellows.right = view.right;
  forFellows.top = view.top + BODY.withBar;
  forFellows.bottom = view.bottom;
}

/**
 * Whether the leader is in view. If not, it shows something else for a while, and nobody follows it there. Where the
 * map ends the view stands still, and the leader may go on below what stands at that side.
 */
function isLeaderWithin({ width, viewPortX, viewPortWidth }: BattleMap): boolean {
  const { figures, count } = crowd;
  if (count === 0 || figures[0].rank !== Rank.leader) return false;
  const { placeX, placeY } = figures[0];
  const left = viewPortX >= 0 ? 0 : view.left;
  const right = viewPortWidth - viewPortX >= width ? width : view.right;
  return placeX >= left && placeX <= right && placeY <= view.bottom;
}

/** Those who shoot keep their distance, also where the screen ends or buttons stand. */
export function stayInView(figure: Figure): void {
  const { map } = battlefield;
  if (!map) return;
  if (view.isFollowed) {
    if (figure.rank === Rank.leader) keepNameWhole(map);
    else if (figure.rank === Rank.boss) standBetweenPanels(figure, map);
    else if (figure.isOwn) {
      limitTo(forFellows);
      keepOffTag();
    } else if (figure.isFoe) joinTeam(figure);
  }
  // At the edge of a map the view stands still, and whoever walks on would vanish under the buttons.
  limitX(EDGE, map.width - EDGE);
}

/** Where the map ends, the player's leader stands so far inside that no column cuts his name. */
function keepNameWhole({ width, viewPortX, viewPortWidth }: BattleMap): void {
  const { left, right } = battlefield.kind.screen;
  limitX(
    viewPortX >= 0 ? left + HALF_NAME : -Infinity,
    viewPortWidth - viewPortX >= width ? width - right - HALF_NAME : Infinity,
  );
}

/** Only a boss whom the team fights. */
function standBetweenPanels({ scale, placeX }: Figure, map: BattleMap): void {
  const left = battlefield.kind.screen.left - map.viewPortX;
  const half = MIDDLE_OF_BOSS * scale;
  const near = JOINS_FROM.others;
  limitX(
    placeX > left - near ? left + half : -Infinity,
    placeX < view.right + near ? view.right + BODY.beside - half : Infinity,
  );
}

function joinTeam({ isOfWave, placeX, placeY }: Figure): void {
  const near = isOfWave ? JOINS_FROM.wave : JOINS_FROM.others;
  limitX(
    placeX > view.foesLeft - near ? view.foesLeft : -Infinity,
    placeX < view.foesRight + near ? view.foesRight : Infinity,
  );
  limitY(
    // Panels are things in the way; of buttons only the height is known.
    placeY > view.top - near && !battlefield.kind.screen.hasPanels ? view.top + BODY.withBar : -Infinity,
    placeY < view.bottom + near ? view.bottom : Infinity,
  );
}
