import type { Entity } from '../../../core/ecs/Entity';
import { CpType, EGroup, EType } from '../../../defs/enums/world';
import { t_monster_danger } from '../../../defs/tables/columns';
import type { StageNode } from '../../../platform/node/StageNode';
import { stage } from '../../../platform/stage/Stage';
import { clock } from '../../../platform/clock/Clock';
import { AnimationWrapper } from '../../../widgets/anim/AnimationWrapper';
import { battlefield } from '../battlefield';
import type { CAddon } from '../role/CAddon';
import { sideOf } from '../role/sideOf';
import { looksLikeBoss } from '../render/looksLikeBoss';
import { RoleSprite } from '../render/RoleSprite';
import { isStranger } from '../render/strangers';
import { roleOf } from '../fight/componentsOf';
import { RoleWorld } from '../RoleWorld';
import type { CNameRender } from './CNameRender';
import { NameBarBase } from './NameBarBase';
import { NameBarMain } from './NameBarMain';
import { NAME_HEIGHT, Place, Places, Worth } from './Places';
import type { Sign } from './Sign';
import { Spot } from './Spot';

/** The height that each keeps free. Two long names close together read as one heap. */
const ROOM = { name: NAME_HEIGHT, leaderName: 44, title: 30 };
/** So far over the player's own name no other leader's stands. */
const OVER_OWN_NAME = 90;
/** A bar may stand right below the end of somebody's name. */
const LETTERS = 18;
/** What stays in sight of a figure, and of a boss, from the top of the head down. */
const FIGURE = { width: 50, height: 90, face: 45 };
const BOSS = { width: 160, height: 200, face: 130 };
const COMPANION = { width: 50, height: 80, face: 80 };
/** How far a sign may rise, step by step, to stand clear. */
const SIGN = { most: 210, step: 15 };
/** More foes than this are a crowd, in which only the dangerous ones have names. */
const MANY = 6;
/** How far the name of a rival may rise. */
const LIFTS = [0, 9, 18, 27, 36] as const;
/** So many leaders may stand side by side with long names. */
const FEW = 2;

/** How strongly the health of strangers is drawn, who are pale anyway. Nobody needs to know their shields. */
const PALE = 0.5;
/** Milliseconds after which a bar may come back, so that none flickers. */
const BAR_WAITS = 600;

/** What names keep off: names and titles that show, bosses and the player's leader. */
const places = new Places();
const ownName = new Spot();
/** All who have a bar, and the bars over their heads. */
const figures = new Places();
/** Pets and fairies of those who fight. */
const companions = new Places();
/** Names that the next blow may show. */
const namesToCome = new Places();

/** Half a name that looks out from below a panel or a button, or from outside the view, tells nothing. */
function isWhole({ x, width }: Spot): boolean {
  const { hasPanels, isCity, columns } = battlefield;
  const left = x - width / 2;
  const right = x + width / 2;
  const from = isCity ? 0 : columns.left;
  const to = isCity ? stage.width : stage.width - columns.right;
  if (hasPanels) return left > from && right < to;
  return (left >= from || right <= 0) && (right <= to || left >= stage.width);
}

type Care = (place: Place) => boolean;
const keepsOffFigures: Care = (place) => figures.isFree(place);
const mayCoverFigures: Care = () => true;

/** Where people fight, another name right over that of the player's leader would read as his. */
const keepsOffOwnName: Care = ({ x, y, width }) =>
  battlefield.isCity ||
  !(Math.abs(x - ownName.x) < (width + ownName.width) / 2 && y < ownName.y && y > ownName.y - OVER_OWN_NAME);

/** Notes where the player's own name stands. */
function keepOwnName(leaders: readonly Entity[]): void {
  for (const { transform: bar } of leaders) {
    if (!(bar instanceof NameBarMain) || !bar.isOwn || !bar.parent) continue;
    const { m_grp_Content: name } = bar;
    ownName.x = name.width / 2;
    ownName.y = name.height / 2;
    ownName.width = name.width * bar.parent.scaleY;
    name.toStage(ownName);
  }
}

function showIfFree(bar: StageNode, part: StageNode, height: number, isFine: Care = mayCoverFigures): void {
  if (!bar.visible || !bar.alpha || !bar.parent) return;
  const place = places.next(bar);
  place.x = part.width / 2;
  place.y = part.height / 2;
  place.width = part.width * part.scaleX * bar.parent.scaleY;
  place.height = height;
  part.toStage(place);
  place.isText = true;
  const isOwn = bar instanceof NameBarMain && bar.isOwn;
  const hasRoom = (isOwn || isWhole(place)) && places.isFree(place) && isFine(place);
  const shows = hasRoom || battlefield.isCity;
  part.alpha = shows ? 1 : 0;
  if (shows) places.keep();
}

/** Notes where somebody with a bar is drawn. */
function keepFigure(to: Places, entity: Entity): void {
  const target = targetOf(entity);
  const role = target.transform;
  if (!entity.transform || !target.actived || !(role instanceof AnimationWrapper) || !role.parent) return;
  const size = looksLikeBoss(target) ? BOSS : FIGURE;
  const place = to.next(entity.transform);
  place.worth = worthOf(entity);
  standAt(place, role, size);
  // The player's leader stays in sight from head to foot.
  if (isOwnLeader(entity)) place.face = place.height;
  to.keep();
}

function standAt(place: Place, role: AnimationWrapper, { width, height, face }: typeof FIGURE): void {
  const { scaleY: scale, animTop } = role;
  place.x = role.width / 2;
  place.y = animTop + height / 2;
  place.width = width * scale;
  place.height = height * scale;
  place.face = face * scale;
  place.sprite = role;
  role.toStage(place);
}

function keepCompanions(): void {
  const { everybody } = RoleWorld.instance;
  for (let i = 0; i < everybody.length; i++) {
    const role = everybody[i]?.transform;
    const owner = everybody[i]?.getComponent<CAddon>(CpType.Addon)?.target;
    if (!owner || isStranger(owner) || !(role instanceof AnimationWrapper) || !role.parent) continue;
    standAt(companions.next(role), role, COMPANION);
    companions.keep();
  }
}

function barPlace(to: Places, bar: NameBarMain | NameBarBase, part: StageNode = bar.m_bar_Hp): Place {
  const { width, height, scaleX } = part;
  const { scaleY: scale } = bar.parent!;
  const place = to.next(bar);
  place.x = width / 2;
  place.y = height / 2;
  place.width = width * scaleX * scale;
  place.height = height * scale;
  part.toStage(place);
  return place;
}

/** However small a role is drawn, letters stay large enough to be read; only its life is as narrow as its figure. */
function fitTo(bar: NameBarMain | NameBarBase, { drawnShare: share }: RoleSprite): void {
  if (bar.m_bar_Hp.scaleX === share) return;
  bar.scale = 1 / share;
  bar.m_bar_Hp.scaleX = bar.m_bar_Hp2.scaleX = share;
}

function keepBar(entity: Entity, areMany: boolean): void {
  const { transform: bar } = entity;
  if (!(bar instanceof NameBarMain || bar instanceof NameBarBase)) return;
  const target = targetOf(entity);
  if (target.transform instanceof RoleSprite) fitTo(bar, target.transform);
  if (bar instanceof NameBarBase && bar.parent) {
    bar.mayHaveName = !isNamedAfterLeader(entity) && !(areMany && isCommon(entity));
    if (bar.mayHaveName) {
      barPlace(namesToCome, bar, bar.m_txt_Name.parent!).isText = true;
      namesToCome.keep();
    }
  }
  // The blow that shows the bar of a companion may bring numbers to others near him.
  const mayShow = bar.visible || target.group === EGroup.friend;
  const shows = mayShow && bar.alpha > 0 && bar.parent !== null;
  if (target.transform instanceof RoleSprite) target.transform.hasBar = shows;
  if (!shows) return;
  barPlace(figures, bar).isText = true;
  figures.keep();
}

function showLeaderNames(leaders: readonly Entity[], isOwn: boolean): void {
  for (const { transform: bar } of leaders) {
    if (!(bar instanceof NameBarMain) || bar.isOwn !== isOwn) continue;
    showIfFree(bar, bar.m_grp_Content, ROOM.leaderName, keepsOffOwnName);
  }
}

/** In a duel the rival's name always shows, above the player's if they meet. */
function showRivalNames(leaders: readonly Entity[]): void {
  for (const { transform: bar } of leaders) {
    if (!(bar instanceof NameBarMain) || bar.isOwn) continue;
    for (const lift of LIFTS) {
      bar.nameLift = lift;
      showIfFree(bar, bar.m_grp_Content, ROOM.name);
      if (bar.m_grp_Content.alpha > 0) break;
    }
    bar.m_grp_Content.alpha = 1;
  }
}

/** All that names can say has no room among many leaders, in a duel or before a boss. */
const isCrowded = (leaders: readonly Entity[], bosses: readonly Entity[]): boolean =>
  battlefield.isPvp ||
  battlefield.isExperienceTrial ||
  battlefield.isWarOfGuilds ||
  bosses.length > 0 ||
  leaders.length > FEW;

function shorten(leaders: readonly Entity[], areCrowded: boolean): void {
  for (const entity of leaders) {
    const bar = entity.transform;
    if (!(bar instanceof NameBarMain)) continue;
    const isBrief = !battlefield.isCity && (areCrowded || bar.isOwn);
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
    const shows = clock.now - bar.hiddenAt >= BAR_WAITS;
    const isStrange = place.worth === Worth.stranger;
    bar.m_bar_Hp.alpha = shows ? (isStrange ? PALE : 1) : 0;
    bar.m_bar_Hp2.alpha = shows && !isStrange ? 1 : 0;
  }
}

function showTitles(leaders: readonly Entity[], isOwn: boolean): void {
  for (const { transform: bar } of leaders) {
    if (!(bar instanceof NameBarMain) || bar.isOwn !== isOwn) continue;
    if (bar.hasTitle && !bar.isBrief && bar.m_grp_Content.alpha > 0)
      showIfFree(bar, bar.m_grp_Medal, ROOM.title, battlefield.isCity ? mayCoverFigures : keepsOffFigures);
    else bar.m_grp_Medal.alpha = 0;
  }
}

/** A sign always shows: it leads somewhere. */
function raiseSigns(signs: readonly Sign[]): void {
  for (const sign of signs) {
    const place = places.next(sign.sprite);
    place.x = sign.x;
    place.y = sign.y;
    place.width = sign.width;
    place.height = sign.height;
    place.isText = true;
    sign.goal = 0;
    while (!places.isFree(place) && sign.goal < SIGN.most) {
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
 * those of strangers that touch the own leader's name. Of many monsters only bosses are named. In the city all names
 * and titles show, and signs rise out of their way.
 */
export function thinOutNames(bars: readonly Entity[], signs: readonly Sign[] = []): void {
  places.clear();
  figures.clear();
  companions.clear();
  namesToCome.clear();
  ownName.x = NaN;
  keepCompanions();
  const leaders = bars.filter(isLeader);
  const bosses = bars.filter(isBoss);
  const areMany = countFoes(bars) > MANY;
  for (const entity of bars) {
    keepFigure(figures, entity);
    keepBar(entity, areMany);
  }
  const areCrowded = isCrowded(leaders, bosses);
  shorten(leaders, areCrowded);
  showLeaderNames(leaders, true);
  keepOwnName(leaders);
  partBars(bars);
  for (const entity of leaders) if (isOwnLeader(entity)) keepFigure(places, entity);
  for (const entity of bosses) keepFigure(places, entity);
  showTitles(leaders, true);
  if (battlefield.isPvp) showRivalNames(leaders);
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

const targetOf = (bar: Entity): Entity => bar.getComponent<CNameRender>(CpType.NameRender)!.target;
/** All heroes of another player have his name. */
const isNamedAfterLeader = (bar: Entity): boolean => {
  const { type, group } = targetOf(bar);
  return type === EType.hero && group !== EGroup.friend;
};
function countFoes(bars: readonly Entity[]): number {
  let count = 0;
  for (const bar of bars) if (targetOf(bar).group === EGroup.enemy) count++;
  return count;
}
/** A monster like many others. */
function isCommon(bar: Entity): boolean {
  const row = roleOf(targetOf(bar))?.monsterInfo;
  return !!row && !row[t_monster_danger]?.[0];
}
const isBoss = (bar: Entity): boolean => looksLikeBoss(targetOf(bar));
function worthOf(bar: Entity): Worth {
  const target = targetOf(bar);
  if (target.group === EGroup.main) return Worth.leader;
  if (target.group === EGroup.friend) return Worth.companion;
  if (looksLikeBoss(target)) return Worth.boss;
  const role = roleOf(target);
  if (isStranger(target) && (!role || sideOf(role) !== 'foe')) return Worth.stranger;
  return isLeader(bar) ? Worth.rival : Worth.follower;
}
const isLeader = ({ transform: bar }: Entity): boolean => bar instanceof NameBarMain;
const isOwnLeader = ({ transform: bar }: Entity): boolean => bar instanceof NameBarMain && bar.isOwn;

/** Whether a spot covers a name that shows or a bar. */
export const coversBars = (spot: Spot): boolean =>
  places.hasText(spot) || figures.hasText(spot) || namesToCome.hasText(spot);

const coversAny =
  (part: 'height' | 'face', least?: Worth) =>
  (spot: Spot, but?: StageNode): boolean =>
    coversBars(spot) || companions.hasFigure(spot, part) || figures.hasFigure(spot, part, but, least);

/** Whether a spot covers a name, a bar, a pet, or the face of anybody but one. */
export const coversFace = coversAny('face');

/** The same for his whole body and his ring. */
export const coversBody = coversAny('height');

/** The same where strangers don't count, who are pale. */
export const coversFighter = coversAny('height', Worth.follower);
