import type { Entity } from '../../../core/ecs/Entity';
import type { StageNode } from '../../../platform/node/StageNode';
import { stage } from '../../../platform/stage/Stage';
import { clock } from '../../../platform/clock/Clock';
import { battlefield } from '../battlefield';
import { viewTop } from './headerEnd';
import { isBoss, isLeader, isOwnLeader, targetOf, worthOf } from './barOwners';
import { NameBarBase } from './NameBarBase';
import { NameBarMain } from './NameBarMain';
import { NAME_HEIGHT, type Place, Places, Worth } from './Places';
import { RoleSprite } from '../render/RoleSprite';
import { isAtTag, isUnderPanel } from '../render/room/panels';
import { isFriend } from '../render/strangers';
import type { Sign } from './Sign';
import { Spot } from './Spot';
import { barPlace, figures, keepFigure, leaveOutDash, noteFigures, places } from './taken';

/** The height that each keeps free. Two long names close together read as one heap. */
const ROOM = { name: NAME_HEIGHT, leaderName: 44, title: 30 };
/** So far over the player's own name no other leader's stands. */
const OVER_OWN_NAME = 90;
/** A bar may stand right below the end of somebody's name. */
const LETTERS = 18;
/** How far a sign may rise, step by step, to stand clear. */
const SIGN = { most: 210, step: 15 };
/** How far the name of a rival or a friend may rise. */
const LIFTS = [0, 9, 18, 27, 36] as const;
/** How far a name in the city may rise, step by step. */
const STACK = { most: 200, step: 10 };
/** So many leaders may stand side by side with long names. */
const FEW = 2;

/** How strongly the health of strangers is drawn, who are pale anyway. Nobody needs to know their shields. */
const PALE = 0.5;
/** Milliseconds after which a bar may come back, so that none flickers. */
const BAR_WAITS = 600;

const showsAll = (): boolean => battlefield.kind.names === 'all';

/** Half a name that looks out from below a panel or a button, or from outside the view, tells nothing. */
function isWhole(place: Spot): boolean {
  if (isAtTag(place)) return false;
  const { x, width } = place;
  const { names, screen } = battlefield.kind;
  const left = x - width / 2;
  const right = x + width / 2;
  const from = names === 'all' ? 0 : screen.left;
  const to = names === 'all' ? stage.width : stage.width - screen.right;
  if (screen.hasPanels) return left > from && right < to;
  return (left >= from || right <= 0) && (right <= to || left >= stage.width);
}

/** Of names and titles in the city. */
const plates = new Places();

/** One looks for friends up to the edges, also between the panels. */
const isWholeAmongPanels = (place: Spot): boolean =>
  place.x - place.width / 2 > 0 && place.x + place.width / 2 < stage.width && !isUnderPanel(place);

/** What else a name or a title must not cover. */
type Rule = (place: Place) => boolean;
const keepsOffFigures: Rule = (place) => figures.isFree(place);
const mayCoverFigures: Rule = () => true;

const ownName = new Spot();

/** Where people fight, another name right over that of the player's leader would read as his. */
const keepsOffOwnName: Rule = ({ x, y, width }) =>
  showsAll() ||
  !(Math.abs(x - ownName.x) < (width + ownName.width) / 2 && y < ownName.y && y > ownName.y - OVER_OWN_NAME);

/** A red bar over somebody who only passes by would call him a fighter, so it waits until he is hurt. */
const isUnhurtPasser = (bar: NameBarBase | NameBarMain, worth: Worth): boolean =>
  worth !== Worth.stranger &&
  bar.parent instanceof RoleSprite &&
  bar.parent.isBystander &&
  !showsAll() &&
  bar.m_bar_Hp.value >= 1;

/** Notes where the player's own name stands. */
function keepOwnName(leaders: readonly Entity[]): void {
  ownName.x = NaN;
  for (const { transform: bar } of leaders) {
    if (!(bar instanceof NameBarMain) || !bar.isOwn || !bar.parent) continue;
    const { m_grp_Content: name } = bar;
    ownName.x = name.width / 2;
    ownName.y = name.height / 2;
    ownName.width = name.width * bar.parent.scaleY;
    name.toStage(ownName);
    leaveOutDash(ownName, bar.parent);
  }
}

/** In a crowd one looks for the names of one's friends. */
const friendsFirst = (one: Entity, other: Entity): number =>
  Number(isFriend(targetOf(other))) - Number(isFriend(targetOf(one)));

function showIfFree(
  bar: StageNode,
  part: StageNode,
  height: number,
  rule: Rule = mayCoverFigures,
  isSeen: Rule = isWhole,
): void {
  if (!bar.visible || !bar.alpha || !bar.parent) return;
  const place = places.next(bar);
  place.x = part.width / 2;
  place.y = part.height / 2;
  place.width = part.width * part.scaleX * bar.parent.scaleY;
  place.height = height;
  part.toStage(place);
  leaveOutDash(place, bar.parent);
  place.isText = true;
  const isOwn = bar instanceof NameBarMain && bar.isOwn;
  const hasRoom = (isOwn || isSeen(place)) && places.isFree(place) && rule(place);
  const shows = hasRoom || (showsAll() && isWhole(place));
  part.alpha = shows ? 1 : 0;
  if (shows) places.keep();
}

/** Rises until the name has room. */
function showLifted(bar: NameBarMain, isSeen: Rule): void {
  for (const lift of LIFTS) {
    bar.nameLift = lift;
    showIfFree(bar, bar.m_grp_Content, ROOM.name, mayCoverFigures, isSeen);
    if (bar.m_grp_Content.alpha > 0) return;
  }
}

function showLeaderNames(leaders: readonly Entity[], isOwn: boolean): void {
  for (const leader of leaders) {
    const { transform: bar } = leader;
    if (!(bar instanceof NameBarMain) || bar.isOwn !== isOwn) continue;
    if (isFriend(targetOf(leader))) showLifted(bar, isWholeAmongPanels);
    else showIfFree(bar, bar.m_grp_Content, ROOM.leaderName, isOwn ? mayCoverFigures : keepsOffOwnName);
  }
}

/** In a duel the rival's name always shows, above the player's if they meet. */
function showRivalNames(leaders: readonly Entity[]): void {
  for (const { transform: bar } of leaders) {
    if (!(bar instanceof NameBarMain) || bar.isOwn) continue;
    showLifted(bar, isWhole);
    bar.m_grp_Content.alpha = 1;
  }
}

/** Where the name and the title of a leader in the city stand while they are not lifted. */
function plateOf(bar: NameBarMain, parent: StageNode): Place {
  const { m_grp_Content: name, m_grp_Medal: title, nameLift } = bar;
  const place = plates.next(bar);
  const scale = parent.scaleY;
  const above = bar.hasTitle ? name.y - title.y : 0;
  place.x = name.width / 2;
  place.y = (name.height - above) / 2 + nameLift;
  place.width = Math.max(name.width, bar.hasTitle ? title.width * title.scaleX : 0) * scale;
  place.height = (name.height + above) * scale;
  name.toStage(place);
  return place;
}

/** Where friends stand together in the city, each has his name above the last one's. */
function stackNames(leaders: readonly Entity[]): void {
  plates.clear();
  for (const isOwn of [true, false])
    for (const { transform: bar } of leaders) {
      if (!(bar instanceof NameBarMain) || bar.isOwn !== isOwn || !bar.parent) continue;
      const place = plateOf(bar, bar.parent);
      const most = isOwn ? 0 : STACK.most;
      let goal = 0;
      for (; goal < most && !plates.isFree(place); goal += STACK.step) place.y -= STACK.step;
      plates.keep();
      bar.liftName(goal / bar.parent.scaleY);
    }
}

/** All that names can say has no room among many leaders, in a duel or before a boss. */
const isCrowded = (leaders: readonly Entity[], bosses: readonly Entity[]): boolean =>
  battlefield.kind.names === 'short' ||
  battlefield.kind.names === 'both' ||
  bosses.length > 0 ||
  leaders.length > FEW;

function shorten(leaders: readonly Entity[], areCrowded: boolean): void {
  for (const entity of leaders) {
    const bar = entity.transform;
    if (!(bar instanceof NameBarMain)) continue;
    const isBrief = !showsAll() && (areCrowded || bar.isOwn);
    if (bar.isBrief === isBrief) continue;
    bar.isBrief = isBrief;
    bar.updateNameViewShow(targetOf(entity));
  }
}

/**
 * A bar on the body of another tells of the wrong one, so the one that matters less waits, as do those on the name of
 * the player's leader.
 */
function partBars(bars: readonly Entity[]): void {
  for (const entity of bars) {
    const { transform: bar } = entity;
    if (!(bar instanceof NameBarMain || bar instanceof NameBarBase) || !bar.parent || !bar.visible) continue;
    const place = barPlace(places, bar);
    place.sprite = bar.parent;
    place.worth = worthOf(entity);
    const isHidden =
      figures.hasBetter(place) || (place.worth < Worth.leader && places.hasText(place, LETTERS));
    if (isHidden) bar.hiddenAt = clock.now;
    const shows = clock.now - bar.hiddenAt >= BAR_WAITS && !isUnhurtPasser(bar, place.worth);
    const isStrange = place.worth === Worth.stranger;
    bar.m_bar_Hp.alpha = shows ? (isStrange ? PALE : 1) : 0;
    bar.m_bar_Hp2.alpha = shows && !isStrange ? 1 : 0;
  }
}

function showTitles(leaders: readonly Entity[], isOwn: boolean): void {
  for (const { transform: bar } of leaders) {
    if (!(bar instanceof NameBarMain) || bar.isOwn !== isOwn) continue;
    if (bar.hasTitle && !bar.isBrief && bar.m_grp_Content.alpha > 0)
      showIfFree(bar, bar.m_grp_Medal, ROOM.title, showsAll() ? mayCoverFigures : keepsOffFigures);
    else bar.m_grp_Medal.alpha = 0;
  }
}

/** A sign always shows: it leads somewhere. It rises no higher than what is closed at the top of the screen. */
function raiseSigns(signs: readonly Sign[]): void {
  const top = viewTop();
  for (const sign of signs) {
    const place = places.next(sign.sprite);
    place.x = sign.x;
    place.y = sign.y;
    place.width = sign.width;
    place.height = sign.height;
    place.isText = true;
    sign.goal = 0;
    const most = sign.isBelow ? 0 : Math.min(SIGN.most, sign.y - sign.height / 2 - top - SIGN.step);
    while (!places.isFree(place) && sign.goal < most) {
      sign.goal += SIGN.step;
      place.y = sign.y - sign.goal;
    }
    places.keep();
  }
}

/**
 * Of names and titles that would cover each other, the player's leader, or a boss whom many fight, only the first
 * stays; among equals that is the oldest. Names of companions and monsters keep off everybody, as do titles of others
 * where people fight, and in a crowd, a duel or before a boss leaders show their mere names. Health bars stay, but for
 * those of strangers that touch the own leader's name, and red ones over unhurt people who only pass by. Of many
 * monsters only bosses are named. In the city all names and titles show, and signs rise out of their way.
 */
export function thinOutNames(bars: readonly Entity[], signs: readonly Sign[] = []): void {
  noteFigures(bars);
  const leaders = bars.filter(isLeader).sort(friendsFirst);
  const bosses = bars.filter(isBoss);
  const areCrowded = isCrowded(leaders, bosses);
  shorten(leaders, areCrowded);
  if (showsAll()) stackNames(leaders);
  showLeaderNames(leaders, true);
  keepOwnName(leaders);
  partBars(bars);
  for (const entity of leaders) if (isOwnLeader(entity)) keepFigure(places, entity);
  for (const entity of bosses) keepFigure(places, entity);
  showTitles(leaders, true);
  if (battlefield.kind.names === 'both') showRivalNames(leaders);
  else showLeaderNames(leaders, false);
  showTitles(leaders, false);
  raiseSigns(signs);
  for (const entity of bars) {
    const bar = entity.transform;
    if (!(bar instanceof NameBarBase) || !bar.parent) continue;
    if (bar.mayHaveName) showIfFree(bar, bar.m_txt_Name.parent!, ROOM.name, keepsOffFigures);
    else bar.m_txt_Name.parent!.alpha = 0;
  }
}
