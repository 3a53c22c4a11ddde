import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { View } from '../../core/screen/View';
import type { AskedKey, DotName } from '../../core/model/dots';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity as dotKeys } from '../../defs/models/pointEntity';
import type { ValueName } from '../../defs/models/tables';
import { tellReady } from '../../widgets/controls/tellReady';
import { gameMenu } from '../hud/GameMenu';

// oxlint-disable-next-line typescript/no-explicit-any -- the form that TypeScript asks of a mixed-in base
type PageClass = abstract new (...args: any[]) => View;

interface About {
  /** What the page shows of the hero; each value goes into the member of its name. */
  values: readonly ValueName<'heroManagerEntity'>[];
  /** What the red dots on the heroes above stand for. */
  dots?: DotName;
}

/**
 * The base of a page about the hero who is selected above it:
 * `class RoleSkill extends heroPage(RoleSkillUI, { values: ['cp_heroSkill'] })`. It asks for its values whenever
 * it comes to the front, a dialog above it was closed, or another hero is selected. When it closes, the first
 * hero is selected again, unless another page has opened it with `retainHero`.
 */
export function heroPage<L extends PageClass>(Layout: L, { values, dots }: About) {
  const family = dots && dotKeys[dots];

  abstract class HeroPage extends Layout {
    private m_retainHero = false;

    override onAwake(): void {
      super.onAwake();
      this.watch('heroManagerEntity', prop_HeroManagerEntity);
    }

    override onEnable(): void {
      super.onEnable();
      if (family) gameMenu()?.updateHeroMenuRedType(family);
      this.askForHero();
      tellReady(this);
    }

    override onOpened(params?: { retainHero?: boolean }): void {
      this.m_retainHero = params?.retainHero ?? false;
    }

    override onRefresh(): void {
      super.onRefresh();
      this.askForHero();
    }

    override onDestroy(): void {
      if (!this.m_retainHero) gameMenu()?.updateHeroMenuHeroIndex();
      super.onDestroy();
    }

    set cp_heroChange(_index: number) {
      this.askForHero();
    }

    /** Pages whose values take arguments ask by themselves. */
    protected askForHero(): void {
      for (const value of values) getEntityInfo('heroManagerEntity', value);
    }

    /** After a value has changed: the dots of the page itself, and those on the heroes. */
    protected askForDots(...names: AskedKey[]): void {
      getEntityPoint(names);
      if (family) gameMenu()?.updateHeroMenuRed(family);
    }
  }
  return HeroPage;
}
