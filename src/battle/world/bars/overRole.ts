import type { Label } from '../../../platform/controls/Label';
import type { ProgressBar } from '../../../platform/controls/ProgressBar';
import type { StageNode } from '../../../platform/node/StageNode';
import { ResExt, ResFolder, ResType } from '../../../defs/consts/resources';
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import { remember } from '../../../platform/remember';
import { AnimationWrapper } from '../../../widgets/anim/AnimationWrapper';
import { STAND_IN_TOP } from '../render/standIn';
import type { CRole } from '../role/CRole';
import { type Side, sideOf } from '../role/sideOf';
import type { BarNames } from './NameBar';

/** The middle of a role's sprite. */
const MIDDLE = 50;

/** In some poses a head is higher than in others. The bar stays above the highest so far, or it would dance. */
function clearHead(bar: StageNode): void {
  const { parent } = bar;
  if (parent instanceof AnimationWrapper && parent.isReady && parent.animTop < bar.y) bar.y = parent.animTop;
}

interface RoleBar extends StageNode {
  m_txt_Lv: Label;
  m_txt_Name: Label;
  m_bar_Hp: ProgressBar;
  m_bar_Hp2: ProgressBar;
  m_exInfo: BarNames | undefined;
}

const magicLevelText = remember((level: number) => getLang(Lang.magicLevel, level));
const plainLevelText = remember((level: number) => getLang(Lang.level, level));
export const levelText = ({ magicLevel, level }: CRole): string =>
  magicLevel > 0 ? magicLevelText(magicLevel) : plainLevelText(level);

export const hpShare = ({ hp, maxHpFight }: CRole): number => hp / (maxHpFight || 1);

/** Stands a bar on the head of its role as soon as the role is seen. */
export function placeOver(bar: StageNode): void {
  const { parent } = bar;
  bar.anchorX = 0.5;
  bar.anchorY = 1;
  if (!(parent instanceof AnimationWrapper)) return;
  bar.moveTo(MIDDLE, STAND_IN_TOP);
  parent.afterReady(standOnHead, bar);
}

/** For a bar. It may have gone on to somebody else who is not seen yet. */
function standOnHead(this: StageNode): void {
  const { parent } = this;
  if (parent instanceof AnimationWrapper && parent.isReady) this.moveTo(MIDDLE, parent.animTop);
}

const skinOf = (name: string): string => getResPath(ResType.rt_commRes, name, ResFolder.comm1, ResExt.png);
const LOST = skinOf('progress_lost');
const LOW = { skin: skinOf('progress_low'), share: 0.6 };

/** Bars over heads, and the wide ones at the top. */
const SIDES: Readonly<Record<Side, { small: string; wide: string }>> = {
  own: { small: skinOf('progress_life'), wide: skinOf('progress_guard') },
  fellow: { small: skinOf('progress_fellow'), wide: skinOf('progress_boss') },
  foe: { small: skinOf('progress_foe'), wide: skinOf('progress_boss') },
};

export const barSkinOf = (role: CRole, size: 'small' | 'wide'): string => SIDES[sideOf(role)][size];

/** Own life warns when it runs out. */
function showLife(life: ProgressBar, role: CRole): void {
  const share = hpShare(role);
  life.skin = share < LOW.share && sideOf(role) === 'own' ? LOW.skin : barSkinOf(role, 'small');
  if (share < life.value) life.fallTo(share, LOST);
  else life.value = share;
}

export function showValues(bar: RoleBar, role: CRole): void {
  bar.m_txt_Lv.text = levelText(role);
  bar.m_txt_Name.text = bar.m_exInfo?.name ?? role.name ?? '';
  showLife(bar.m_bar_Hp, role);
  bar.m_bar_Hp2.value = role.hp2 / (role.maxHp2Fight || 1);
  // An empty one would look like lost life.
  bar.m_bar_Hp2.visible = role.hp2 > 0 && role.maxHp2Fight !== 0;
  clearHead(bar);
  // Room for a shield that nobody has would lift the bar off the head.
  const lowest = bar.m_bar_Hp2.visible ? bar.m_bar_Hp2 : bar.m_bar_Hp;
  bar.anchorY = (lowest.y + lowest.height) / bar.height;
}
