import type { Entity } from '../../core/ecs/Entity';
import type { Row } from '../../defs/tables/access';
import { t_monster_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { playBattleEnterAnime } from '../../widgets/banner/banners';
import { drawnTop } from '../world/render/RoleSprite';

/** Shows the name of whom a fight is about, right over the heads of those whom its usual place would hide. */
export function showTitleOver(these: readonly Entity[], row: Row<'t_monster'>): void {
  playBattleEnterAnime(getLang(row[t_monster_name] ?? 0), () => highestHead(these));
}

/** On the stage. */
function highestHead(these: readonly Entity[]): number | undefined {
  const heads = these.flatMap(({ transform: role }) =>
    role?.parent ? role.parent.toStage({ x: 0, y: drawnTop(role) }).y : [],
  );
  return heads.length > 0 ? Math.min(...heads) : undefined;
}
