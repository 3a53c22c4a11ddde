/*
 * Shows level, name and life of one role in a bar with a fixed place, and keeps a shared list of
 * its enabled instances. onEnable and onDisable keep that list, which isOneShown reads. The texts
 * change only when updateNameViewShow is called.
 */
import { followFit } from '../../../core/bridge/followFit';
import type { Entity } from '../../../core/ecs/Entity';
import { CpType } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import { takeOut } from '../../../platform/lists';
import type { StageNode } from '../../../platform/node/StageNode';
import { BossFightBarNormalUI } from '../../../ui/zel';
import { battlefield } from '../battlefield';
import type { CRole } from '../role/CRole';
import { bossBarTop } from './bossBarTop';
import type { BarNames, NameBar } from './NameBar';
import { barSkinOf, hpShare, levelText } from './overRole';

const TOP = 140;

const isVisible = ({ visible }: StageNode): boolean => visible;

/** The bar of a boss that the player fights alone, or of a goddess whom he protects. */
export class BossNormalBar extends BossFightBarNormalUI implements NameBar {
  static readonly PNAME = 'BossNormalBar';
  private static readonly onStage: BossNormalBar[] = [];
  m_exInfo: BarNames | undefined = undefined;

  constructor() {
    super();
    // The top is worked out inside the callback, so that each call of it can yield another height.
    followFit(this, () => (this.top = bossBarTop(TOP)));
  }

  /**
   * A bar that is enabled but hidden does not count.
   */
  static get isOneShown(): boolean {
    return BossNormalBar.onStage.some(isVisible);
  }

  override onEnable(): void {
    BossNormalBar.onStage.push(this);
  }

  override onDisable(): void {
    takeOut(BossNormalBar.onStage, this);
  }

  /**
   * updateNameViewShow leaves the bar's own visible alone, so one that was hidden must be shown
   * again before its next use.
   */
  rest(): void {
    this.visible = true;
  }

  updateNameViewShow(target: Entity): void {
    const role = target.getComponent<CRole>(CpType.Role);
    if (!role) return;
    const { kind, curNormalCopy } = battlefield;
    // It is joined to the name without a space, and is empty where the kind tells no stage.
    const stage = kind.tellsStage ? getLang(Lang.stageInBrackets, curNormalCopy) : '';
    this.m_txt_Name.text = `${levelText(role)} ${role.name}${stage}`;
    this.m_txt_HpNum.text = `${role.hp}/${role.maxHpFight}`;
    this.m_txt_HpNum.visible = true;
    this.m_bar_Hp.skin = barSkinOf(role, 'wide');
    this.m_bar_Hp.value = hpShare(role);
  }
}
