import type { Entity } from '../../../core/ecs/Entity';
import { battlefield } from '../battlefield';
import { faceEachOther } from './room/bossFace';
import { placeCompanions } from './room/companions';
import { crowd, type Figure, gatherCrowd, Rank } from './room/crowd';
import { findOpponents } from './room/opponents';
import { findPanels } from './room/panels';
import { findGrid, lookForRoom, standsBadly } from './room/search';
import { findBlock, findGround, findRows, keepFormation } from './room/formation';
import { clearLimits, keepWithin } from './room/limits';
import { lookAtBoss, lookAtFoes } from './room/look';
import { showThrough } from './room/showThrough';
import { findView, stayInView } from './room/view';
import { PACE } from './RoleSprite';

/** So many look in each frame whether there is a better place for them, one after the other. */
const SEARCHES_A_FRAME = 4;
/** In milliseconds. In longer frames, of which there are fewer, more look. */
const USUAL_FRAME = 17;

/** After so many turns everybody has looked around. */
const turns = { now: 0, all: 1 };

/**
 * Moves what is drawn of figures that would stand on one another, and brings them back when there is room. Where they
 * are does not change.
 *
 * One after the other takes his place (`crowd`): the player's leader and bosses first, who give way only to each other,
 * then his fellows, then all others. His formation and the view limit where he may stand at all (`limits`). Within that
 * he looks for the cheapest place (`search`): whatever is in his way (`inTheWay`) is a box with a worth (`worths`), and
 * a place costs the sum of the boxes over it and the way there.
 */
export function makeRoom(everybody: readonly (Entity | undefined)[], ms: number): void {
  if (ms === 0) return;
  const { kind, map } = battlefield;
  gatherCrowd(everybody);
  const { figures, count } = crowd;
  turns.now++;
  turns.all = Math.ceil((count / SEARCHES_A_FRAME) * Math.min(1, USUAL_FRAME / ms));
  findGrid();
  findPanels(ms);
  if (map) findView(map);
  if (kind.formation === 'wave') findOpponents();
  if (kind.formation === 'rows' && count > 0) findRows(figures[0]);
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    const isFirstOther = figure.rank === Rank.other && (i === 0 || figures[i - 1].rank !== Rank.other);
    if (isFirstOther) findGround();
    clearLimits();
    keepFormation(figure);
    stayInView(figure);
    if (figure.rank <= Rank.boss) takeFirst(figure);
    else if (!waits(figure) || standsBadly(i)) takePlace(i);
  }
  for (let i = 0; i < count; i++) settle(figures[i], ms);
  if (kind.formation === 'rows') {
    lookAtFoes();
  } else {
    showThrough(ms);
    lookAtBoss();
  }
  placeCompanions(everybody, ms);
}

/** The player's leader and bosses stand where they are, as far as they may. */
function takeFirst(figure: Figure): void {
  const [leader] = crowd.figures;
  figure.x = figure.placeX;
  figure.y = figure.placeY;
  keepWithin(figure);
  if (figure.rank === Rank.leader) findBlock(figure);
  else if (leader.rank === Rank.leader) faceEachOther(figure, leader, crowd.bosses === 1);
}

function takePlace(place: number): void {
  const figure = crowd.figures[place];
  const sprite = figure.sprite!;
  if (sprite.turn < 0 || place % turns.all === turns.now % turns.all) lookForRoom(place);
  figure.x = figure.placeX + sprite.spotX;
  figure.y = figure.placeY + sprite.spotY;
  keepWithin(figure);
}

/** While the player walks on, the view moves with him. Foes who stand follow it only to get out of somebody's way. */
const waits = ({ rank, sprite }: Figure): boolean =>
  battlefield.kind.formation === 'wave' &&
  rank === Rank.other &&
  sprite!.turn >= 0 &&
  !sprite!.isRunning &&
  crowd.figures[0].sprite!.isRunning;

/** Draws somebody nearer to the place that he took. */
function settle({ sprite, x, y, placeX, placeY, drawn, rank }: Figure, ms: number): void {
  const isOftenMet = rank === Rank.fellow && battlefield.kind.formation === 'wave';
  const isFast = sprite!.runsAside !== undefined || (sprite!.isRunning && !isOftenMet);
  const step = (isFast ? PACE.runs : isOftenMet ? PACE.inWave : PACE.stands) * ms;
  sprite!.moveAside(x - placeX - sprite!.asideX, y - placeY - sprite!.asideY, step);
  drawn.x = placeX + sprite!.asideX;
  drawn.y = placeY + sprite!.asideY;
}
