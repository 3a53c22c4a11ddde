import { dsConsts } from '../../../defs/protocol/dsConsts';
import { EType } from '../../../defs/enums/world';
import { Game } from '../../../core/app/Game';
import { LootItem } from '../../../widgets/loot/LootItem';
import { battlefield } from '../battlefield';
import { drawnFeet, drawnX, drawnY } from '../render/RoleSprite';
import { RoleWorld } from '../RoleWorld';
import type { CRole } from './CRole';
import { isOwnHero } from './sideOf';

const PER_ROW = 4;
const COLUMN = 100;
const ROW = 70;
/** From the feet of a hero to where a piece would lie on him or below his name, or look like his weapon. */
const HERO = { beside: 70, up: 140, down: 30 };

/** Beside the hero who would stand on it. */
function besideHeroes(x: number, y: number): number {
  const { everybody } = RoleWorld.instance;
  for (let i = everybody.length - 1; i >= 0; i--) {
    const entity = everybody[i];
    const hero = entity?.transform;
    if (!hero || entity.type !== EType.hero || !isOwnHero(entity)) continue;
    if (y < drawnFeet(hero) - HERO.up || y > drawnFeet(hero) + HERO.down) continue;
    const aside = x - drawnX(hero);
    if (Math.abs(aside) < HERO.beside) return drawnX(hero) + (aside < 0 ? -HERO.beside : HERO.beside);
  }
  return x;
}

/** Scatters what a dead role leaves behind in rows around it. On the field the pieces pick themselves. */
export function dropLoots(role: CRole): void {
  const { loot, transform: sprite } = role;
  const { map, kind } = battlefield;
  if (!loot || loot.length < 2 || !sprite || !map) return;
  const items = loot[1];
  const columns = Math.min(items.length, PER_ROW);
  const rows = Math.ceil(items.length / PER_ROW);
  const left = sprite.x - ((columns - 1) / 2) * COLUMN - (columns % 2 === 0 ? COLUMN / 2 : 0);
  const top = sprite.y - ((rows - 1) / 2) * ROW;
  const level = Game.getEntity('userEntity').get<number>(dsConsts.UserEntity.lvl) ?? 0;
  const picksItself = kind.loot === 'byItself';
  const pickType = picksItself ? LootItem.picType.autoPic : LootItem.picType.none;
  for (let i = 0; i < items.length; i++) {
    const x = Math.min(left + (i % columns) * COLUMN, map.width);
    const y = Math.min(top + Math.floor(i / columns) * ROW, map.height);
    // Where heroes walk to their loot, it must lie where they can get.
    const goalX = picksItself ? Math.min(besideHeroes(x, y), map.width) : x;
    LootItem.get(items[i], true, pickType, level).playDrop(goalX, y, drawnX(sprite), drawnY(sprite));
  }
}
