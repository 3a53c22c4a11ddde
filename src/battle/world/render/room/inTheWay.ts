import type { Point } from '../../../../platform/node/geometry';
import { battlefield } from '../../battlefield';
import { addBox, addThing, clearBoxes } from './boxes';
import { BODY, BOSS } from './body';
import { heightOfFace } from './bossFace';
import { crowd, type Figure, Rank } from './crowd';
import { addPanels } from './panels';
import { addSigns } from './signs';
import { ground } from './formation';
import { view } from './view';
import { WORTHS } from './worths';

/*
 * How much room two figures need, as a share of their bodies. `apart` returns one of these for every pair in every
 * frame: read from an object each would leave a number behind.
 */
/** Own heroes, so that the player sees how each of them fares, and foes, who have horns and wings. */
const APART_AS_FELLOWS = 1.25;
/** Nobody looks for one of them: they may stand close, and wander less for it, but not on each other. */
const APART_AS_STRANGERS = 1.1;
/** Foes come close to whom they strike. */
const APART_AS_OPPONENTS = 1.15;
/** Among so many the player finds his team only if all others keep off it. */
const APART_IN_CROWD = 1.6;
/** Whoever stands above the player's leader must not stand behind his bar and name. */
const ABOVE_NAME = 1.7;
/** From the middle of whoever stands higher to that of the one below him whose bar keeps off his feet. */
const BELOW_FEET = BODY.half + BODY.withBar;
/** Pixels below which it does not show who is higher. */
const SAME_ROW = 2;

/** Finds all that is in the way of somebody this far around a place. */
export function findInTheWay(place: number, around: Readonly<Point>, reach: number): void {
  const { figures } = crowd;
  const figure = figures[place];
  clearBoxes(around, reach);
  if (view.isFollowed) addPanels(figure);
  addSigns(figure);
  if (figure.rank === Rank.other && battlefield.kind.isCrowded)
    addThing(figure.scale, ground.left, ground.right, ground.top, ground.bottom, WORTHS.team);
  for (let i = 0; i < place; i++)
    if (figures[i].rank === Rank.boss) addBoss(figures[i], figure);
    else addFigure(figures[i], figure);
}

function addBoss(boss: Figure, figure: Figure): void {
  const { x, y, scale, top } = boss;
  const end = y + top + heightOfFace(boss);
  const body = BOSS.beside * scale;
  const wings = BOSS.wings * scale;
  addThing(figure.scale, x - body, x + body, y + top, end, WORTHS.face);
  addThing(figure.scale, x - wings, x + wings, y + top, end, WORTHS.wings);
  if (figure.rank === Rank.other) addBox(x, y, Infinity, Infinity, 1, WORTHS.behindBoss);
}

function addFigure(other: Figure, figure: Figure): void {
  const { formation, isCrowded } = battlefield.kind;
  const size = ((other.size + figure.size) / 2) * apart(other, figure);
  const beside = 2 * BODY.beside * size;
  const high = 2 * BODY.half * size;
  const name = other.rank === Rank.leader ? ABOVE_NAME : 1;
  const up = Math.max(high * name, other.hasBar ? BELOW_FEET * other.scale : 0);
  const down = Math.max(high, figure.hasBar ? BELOW_FEET * figure.scale : 0);
  addBox(other.x, other.y, beside, up, down, other.isOwn ? WORTHS.hero : WORTHS.anybody);
  // In a duel and around a boss they go where there is room, and so does a wave.
  if (formation === 'rows' || isCrowded || figure.isOfWave) return;
  const rows = figure.placeY - other.placeY;
  if (rows > SAME_ROW) addBox(other.x, other.y, beside, Infinity, 1, WORTHS.wrongRow);
  if (rows < -SAME_ROW) addBox(other.x, other.y, beside, 1, Infinity, WORTHS.wrongRow);
}

function apart(one: Figure, other: Figure): number {
  if (one.isOwn !== other.isOwn) return battlefield.kind.isCrowded ? APART_IN_CROWD : APART_AS_OPPONENTS;
  return one.isStranger || other.isStranger ? APART_AS_STRANGERS : APART_AS_FELLOWS;
}
