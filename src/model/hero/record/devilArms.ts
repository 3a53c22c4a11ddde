/*
 * Looks up the affixes that a devil arm carries and turns them into coloured names for display.
 * The shadow list is built from the finished texts, so both lists have the same names in the same
 * order.
 */
import { ciZhuiColor } from '../../../defs/consts/colors';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_affix, t_affix_color, t_affix_name } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import type { HeroEntity } from './HeroEntity';

export interface AffixText {
  affixName: string;
  color: string;
}
/** The names in their colours, and the same in black for the shadow. */
export type AffixTexts = [coloured: AffixText[], shadow: AffixText[]];

/**
 * Gives undefined when the hero has no arms, lacks this arm, or the arm has no affixes. An affix
 * without a row still yields an entry, with text 0 as its name.
 */
export function getCiZhuiStringByArmsId(hero: HeroEntity, armId: number | string): AffixTexts | undefined {
  const affixes = hero.magicKingData?.[armId]?.[2];
  if (!affixes?.length) return undefined;
  const texts = affixes.map((affixId) => {
    const affix = getItemById(cfg_t_affix, affixId);
    return {
      affixName: getLang(affix?.[t_affix_name] ?? 0),
      color: ciZhuiColor[affix?.[t_affix_color] ?? 0] ?? '#ffffff',
    };
  });
  return [texts, texts.map(({ affixName }) => ({ affixName, color: '#000000' }))];
}
