import type { Entity } from '../../../core/ecs/Entity';
import { CpType, EGroup } from '../../../defs/enums/world';
import type { StageNode } from '../../../platform/node/StageNode';
import { AnimationWrapper } from '../../../widgets/anim/AnimationWrapper';
import { looksLikeBoss } from '../render/looksLikeBoss';
import { RoleSprite } from '../render/RoleSprite';
import { isStranger } from '../render/strangers';
import type { CAddon } from '../role/CAddon';
import { RoleWorld } from '../RoleWorld';
import { isCommon, isNamedAfterLeader, isOwnLeader, targetOf, worthOf } from './barOwners';
import { NameBarBase } from './NameBarBase';
import { NameBarMain } from './NameBarMain';
import { type Place, Places, Worth } from './Places';
import type { Spot } from './Spot';

/** What stays in sight of a figure, and of a boss, from the top of the head down. */
const FIGURE = { width: 50, height: 90, face: 45 };
const BOSS = { width: 160, height: 200, face: 130 };
const COMPANION = { width: 50, height: 80, face: 80 };
/** More foes than this are a crowd, in which only the dangerous ones have names. */
const MANY = 6;

/** What names keep off: names and titles that show, bosses and the player's leader. */
export const places = new Places();
/** All who have a bar, and the bars over their heads. */
export const figures = new Places();
/** Pets and fairies of those who fight. */
const companions = new Places();
/** Names that the next blow may show. */
const namesToCome = new Places();

function countFoes(bars: readonly Entity[]): number {
  let count = 0;
  for (const bar of bars) if (targetOf(bar).group === EGroup.enemy) count++;
  return count;
}

/** Notes where all who have a bar are drawn, with their companions; names and titles come later. */
export function noteFigures(bars: readonly Entity[]): void {
  for (const all of [places, figures, companions, namesToCome]) all.clear();
  keepCompanions();
  const areMany = countFoes(bars) > MANY;
  for (const entity of bars) {
    keepFigure(figures, entity);
    keepBar(entity, areMany);
  }
}

/** Notes where somebody with a bar is drawn. */
export function keepFigure(to: Places, entity: Entity): void {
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
  leaveOutDash(place, role);
}

/** Whoever dashes at a foe is back before names and bars could make room for him. */
export function leaveOutDash(place: Spot, role: StageNode | null): void {
  if (!(role instanceof RoleSprite)) return;
  place.x -= role.dashX;
  place.y -= role.dashY;
}

/** Lets numbers keep off whoever has just dashed at a foe, until all are noted again. */
export function noteDash(role: RoleSprite): void {
  figures.shift(role, role.dashX, role.dashY);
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

/** Where a bar or a part of it shows. It counts when it is kept. */
export function barPlace(to: Places, bar: NameBarMain | NameBarBase, part: StageNode = bar.m_bar_Hp): Place {
  const { width, height, scaleX } = part;
  const { scaleY: scale } = bar.parent!;
  const place = to.next(bar);
  place.x = width / 2;
  place.y = height / 2;
  place.width = width * scaleX * scale;
  place.height = height * scale;
  part.toStage(place);
  leaveOutDash(place, bar.parent);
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

/** Whether a spot covers a name that shows or a bar. */
export const coversBars = (spot: Spot): boolean =>
  places.hasText(spot) || figures.hasText(spot) || namesToCome.hasText(spot);

const coversAny =
  (part: 'height' | 'face', least?: Worth) =>
  (spot: Spot, but?: StageNode): boolean =>
    coversBars(spot) || companions.hasFigure(spot, part) || figures.hasFigure(spot, part, but, least);

/** Whether a spot covers a name, a bar, a pet, or the face of anybody but one. */
export const coversFace = coversAny('face');

/** Whether a spot covers the face of somebody who fights. */
export const coversFighterFace = (spot: Spot): boolean => figures.hasFigure(spot, 'face');

/** The same as `coversFace` for his whole body and his ring. */
export const coversBody = coversAny('height');

/** The same where strangers don't count, who are pale. */
export const coversFighter = coversAny('height', Worth.follower);

/** Whether a spot lies on somebody who fights, but for one. */
export const coversOther = (spot: Spot, but?: StageNode): boolean =>
  figures.hasFigure(spot, 'height', but, Worth.follower);

/** Whether another of the player's heroes is nearer to a spot than the one whom it tells of. */
export const isNearerToOther = (spot: Spot, own?: StageNode): boolean =>
  own !== undefined && figures.hasNearer(spot, own, Worth.companion);

/** Whether a spot lies on one of the player's heroes. */
export const coversTeam = (spot: Spot): boolean =>
  figures.hasFigure(spot, 'height', undefined, Worth.companion);
