/*
 * Passes a change of a role on to its bar, or replaces the bar when the role's group asks for
 * another class. CNameRender calls the static execute at each update of an active target; the
 * method of the instance leads to the same code.
 */
import { System } from '../../../core/ecs/System';
import { CpType, EGroup } from '../../../defs/enums/world';
import { RoleWorld } from '../RoleWorld';
import { CNameRender } from './CNameRender';
import { createNameView } from '../factory/createNameView';
import type { NameBarMain } from './NameBarMain';
import { checkBossBar, doHpbarAnime } from './stackedBar';

/** What bars do when their role changes. The frame never runs them. */
export class SNameRender extends System<CNameRender> {
  static readonly checkBossBar = checkBossBar;
  static readonly doHpbarAnime = doHpbarAnime;

  constructor() {
    super(CpType.NameRender, 1);
  }

  /** A hero who became leader, or follower, gets the bar that belongs to his place. */
  static execute(render: CNameRender): void {
    const { target, bar, viewCF, entity } = render;
    if (!target.actived) return;
    // The target may have had no transform when the render was made.
    if (!bar.parent) render.hang();
    const isWrong =
      (target.group === EGroup.friend && viewCF === CNameRender.main) ||
      (target.group === EGroup.main && viewCF === CNameRender.other);
    // Without an entity there is nothing to remove, so even a bar of the wrong class is merely
    // filled.
    if (!isWrong || !entity) {
      bar.updateNameViewShow(target);
      return;
    }
    const fitting = target.group === EGroup.main ? CNameRender.main : CNameRender.other;
    // The new render is there before the old one goes.
    createNameView(target, fitting);
    RoleWorld.instance.removeEntity(entity);
  }

  static destroyMedalEffect(bar: NameBarMain): void {
    bar.destroyMedalEffect();
  }

  override execute(render: CNameRender): void {
    SNameRender.execute(render);
  }
}
