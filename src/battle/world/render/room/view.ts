import { stage } from '../../../../platform/stage/Stage';
import { bossBarTop } from '../../bars/bossBarTop';
import { type BattleMap, battlefield } from '../../battlefield';
import { BODY } from './body';
import { crowd, type Figure, Rank } from './crowd';
import { findTag, measureUnder, under } from './panels';

/** A column of buttons and half a hero. */
const EDGE = 108;
/** Below panels there are no buttons at the left, and few at the right. */
const BELOW_PANELS = { left: 45, right: 78 };
/** Half of what panels leave free of a boss, at his natural size. */
const MIDDLE_OF_BOSS = 45;
/** Enemies who stand this far under buttons or cards fight the player's team already. */
const NEAR = 105;
/** The same for cards below the fight, which whoever comes from there passes behind. */
const NEAR_BELOW = 50;
/** A wave in the field falls soon, so it stands in view at once, also when it comes from so far outside. */
const WAVE = 300;

/** The clock or the boss's bar at the top of a fight with panels. */
const TOP = 120;
/** So many pixels under a panel are as bad as to stand on somebody, and more than twice as many no worse. */
const COVERED = 30;
/** The same where cards are low. */
const COVERED_BY_CARDS = 12;
const MOST_COVERED = 2;

/** What buttons, panels and cards leave free. */
export const view = {
  isFollowed: false,
  width: Infinity,
  left: 0,
  right: 0,
  /** The same for foes. */
  foesLeft: 0,
  foesRight: 0,
  top: -Infinity,
  bottom: 0,
  panels: 0,
  /** In the field the next opponent stands in a tag beside the buttons. Nobody's middle may be in here. */
  tag: { right: 0, top: 0, bottom: 0 },
  /** Panels are measured on the stage, and on a tall screen the map begins so far above it. */
  above: 0,
  /** So many pixels under a panel are too many. */
  bad: COVERED,
  /** The last answer of `measurePanels`, for a fraction that a function returns would leave garbage. */
  covered: 0,
};

export function findView(map: BattleMap): void {
  const { screen } = battlefield.kind;
  view.width = map.width;
  view.left = EDGE - map.viewPortX;
  // Panels at the left end above the leader; cards at the right go on beside him.
  const column = screen.right + BODY.half;
  view.right = map.viewPortWidth - Math.max(EDGE, column) - map.viewPortX;
  // Enemies may stand below the panels and cards.
  view.foesLeft = screen.hasPanels ? BELOW_PANELS.left - map.viewPortX : view.left;
  view.foesRight = screen.hasPanels ? map.viewPortWidth - BELOW_PANELS.right - map.viewPortX : view.right;
  view.top = bossBarTop(screen.header) - map.viewPortY;
  view.bottom = map.viewPortHeight - screen.footer - map.viewPortY;
  view.panels = screen.left - map.viewPortX;
  view.above = stage.height - stage.designHeight;
  placeTag(map);
  view.bad = screen.hasCards ? COVERED_BY_CARDS : COVERED;
  view.isFollowed = isLeaderWithin();
}

/** Whoever stands right above the tag keeps his ring. */
const RING = 18;

function placeTag(map: BattleMap): void {
  const { tag, above } = view;
  const panel = battlefield.kind.screen.hasCards ? findTag() : undefined;
  tag.right = panel ? panel.right + BODY.beside - map.viewPortX : 0;
  tag.top = panel ? panel.top + above - BODY.down - RING - map.viewPortY : 0;
  tag.bottom = panel ? panel.bottom + above + BODY.up - map.viewPortY : 0;
}

/** Else the view shows something else for a while, and nobody follows it there. */
function isLeaderWithin(): boolean {
  const { figures, count } = crowd;
  if (count === 0 || figures[0].rank !== Rank.leader) return false;
  const { placeX, placeY } = figures[0];
  return placeX >= view.left && placeX <= view.right && placeY <= view.bottom;
}

/** Those who shoot keep their distance, also where the screen ends or buttons stand. */
export function stayInView(figure: Figure): void {
  if (view.isFollowed && figure.rank !== Rank.leader) {
    if (figure.rank === Rank.boss) standBetweenPanels(figure);
    else if (figure.isOwn) {
      figure.y = Math.min(Math.max(figure.y, view.top + BODY.up), view.bottom);
      figure.x = Math.min(Math.max(figure.x, view.left), view.right);
      standBesideTag(figure);
    } else if (figure.isFoe) {
      const near = figure.isOfWave ? WAVE : NEAR;
      const nearBelow = figure.isOfWave ? WAVE : NEAR_BELOW;
      if (figure.placeX < view.foesRight + near) figure.x = Math.min(figure.x, view.foesRight);
      if (figure.placeX > view.foesLeft - near) figure.x = Math.max(figure.x, view.foesLeft);
      if (figure.placeY < view.bottom + nearBelow) figure.y = Math.min(figure.y, view.bottom);
      // Where many meet among panels, these are measured.
      if (
        (!battlefield.kind.isCrowded || battlefield.kind.others === 'rival') &&
        figure.placeY > view.top - near
      )
        figure.y = Math.max(figure.y, view.top + BODY.up);
    }
  }
  // At the edge of a map the view stands still, and whoever walks on would vanish under the buttons.
  figure.x = Math.min(Math.max(figure.x, EDGE), view.width - EDGE);
}

/** Puts one of the player's heroes beside the tag, if he would stand on its height. */
function standBesideTag(figure: Figure): void {
  const { tag } = view;
  if (figure.y > tag.top && figure.y < tag.bottom) figure.x = Math.max(figure.x, tag.right);
}

/** Only a boss whom the team fights. */
function standBetweenPanels(boss: Figure): void {
  const half = MIDDLE_OF_BOSS * boss.scale;
  if (boss.placeX > view.panels - NEAR) boss.x = Math.max(boss.x, view.panels + half);
  if (boss.placeX < view.right + NEAR) boss.x = Math.min(boss.x, view.right + BODY.half - half);
}

/** Finds how badly panels, buttons and the header would cover a fighter. */
export function measurePanels(figure: Figure): void {
  view.covered = 0;
  const { map } = battlefield;
  if (!map || !view.isFollowed) return;
  const x = figure.x + map.viewPortX;
  const y = figure.y + map.viewPortY;
  if (y < -BODY.down || x < -BODY.beside || x > map.viewPortWidth + BODY.beside) return;
  under.x = x;
  under.y = y - view.above;
  measureUnder(figure.hasBar);
  const { screen, formation } = battlefield.kind;
  const hasHeader = screen.hasPanels || formation === 'rows';
  const underHeader = hasHeader ? bossBarTop(TOP) + BODY.up - y : 0;
  view.covered = Math.min(Math.max(under.deep, underHeader) / view.bad, MOST_COVERED);
}
