/*
 * Fills the wall part of the task page from a level's table rows. styleWall sets the style and
 * width of the three rich texts, and showWall writes their content together with the level, the
 * cost and the upgrade button. With a next level, two columns compare now and next; without one, a
 * single centred column remains.
 */
import { color } from '../../defs/consts/colors';
import { heroPropKey as property } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import {
  t_cyb_criticalTemp,
  t_cyb_disCriticalTemp,
  t_cyb_dodgeTemp,
  t_cyb_effect,
  t_cyb_exp,
  t_cyb_hitTemp,
} from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import type { WallLevel } from '../../model/cyb/CYBEntity';
import type { TaskMainUI } from '../../ui/zel';
import { propName } from '../../rules/text/properties';
import { showNeedText } from '../../widgets/text/needs';

const COLOUR = { name: 352, now: 302, next: 102 };
const STYLES = { column: [2, 190], effect: [8, 380] } as const;

/** From the middle of the page to that of the right column. */
const ASIDE = 135;

const PROPERTIES = [
  [property.hitTemp, t_cyb_hitTemp],
  [property.dodgeTemp, t_cyb_dodgeTemp],
  [property.criticalTemp, t_cyb_criticalTemp],
  [property.disCriticalTemp, t_cyb_disCriticalTemp],
] as const;

/** A line for each property. Both columns tell what a level gives in all. */
const properties = (level: Row<'t_cyb'>, colour: number): string =>
  PROPERTIES.map(([id, column]) =>
    getLang(Lang.tintedProperty, color[COLOUR.name], propName(id), color[colour], level[column] ?? 0),
  ).join('<br>');

/**
 * Reads the second value of the first effect entry and divides it by 100, so an entry [1, 250]
 * gives 2.5. A missing effect gives 0.
 */
const effectOf = (level: Row<'t_cyb'>): number => (level[t_cyb_effect]?.[0]?.[1] ?? 0) / 100;

export function styleWall({ m_div_CurProp, m_div_NextProp, m_div_LvDesc }: TaskMainUI): void {
  for (const [text, [style, width]] of [
    [m_div_CurProp, STYLES.column],
    [m_div_NextProp, STYLES.column],
    [m_div_LvDesc, STYLES.effect],
  ] as const) {
    // The width comes last, so it wins over one that the shared style may carry.
    Object.assign(text.style, getStyle(style), { width });
  }
}

/** Shows what the wall gives now and with one more level. At the top only the last column stays. */
export function showWall(
  page: TaskMainUI,
  { cybLvl, cybExp, curCyInfo: now, nextCyInfo: next }: WallLevel,
): void {
  // Without a row for the current level the page stays as it was.
  if (!now) return;
  const cost = now[t_cyb_exp] ?? 0;
  page.m_txt_CybLv.text = getLang(Lang.wallLevel, cybLvl);
  page.m_txt_CybEfLv.text = getLang(Lang.wallEffectLevel, cybLvl);
  page.m_txt_LvMax.visible = !next;
  page.m_grp_Cur.visible = page.m_grp_Cost.visible = page.m_btn_Upgrade.visible = !!next;
  // The remaining column moves from 135 right of the middle to the middle itself once there is no
  // next level.
  page.m_grp_Next.centerX = next ? ASIDE : 0;
  page.m_div_CurProp.innerHTML = properties(now, COLOUR.now);
  // At the top the left column is hidden, so the current values are written here, in the colour of
  // the next level.
  page.m_div_NextProp.innerHTML = properties(next ?? now, COLOUR.next);
  page.m_div_LvDesc.innerHTML = next
    ? getLang(Lang.wallEffectGain, effectOf(now), effectOf(next))
    : getLang(Lang.wallEffect, effectOf(now));
  showNeedText(page.m_txt_Cost, { num: cybExp, needNum: cost });
  // Having exactly the cost is enough: with a cost of 100, 99 disables the button and 100 enables
  // it.
  page.m_btn_Upgrade.disabled = cybExp < cost;
}
