/*
 * Turns rating rows into markup text: the grade, the flat bonuses and the bonuses in percent. A
 * row may be null for a hero without a rating yet, and the functions answer that with a fallback
 * grade, zeros or a left-out line. infoLines joins the other pieces into one block, with the
 * current rating in one colour and the next in another.
 */
import { color } from '../../defs/consts/colors';
import { heroPropKey as prop } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import { namedCell, type Row } from '../../defs/tables/access';
import { t_rebirth_attackScale, t_rebirth_maxHpScale, t_rebirth_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { RatingInfo } from '../../model/rating/RebirthEntity';
import { propName } from '../../rules/text/properties';
import { RATING_BONUSES } from '../../rules/titles';

type Rating = Row<'t_rebirth'>;

export const COLOUR = { name: color[352], now: color[302], next: color[102] };

export const gradeText = (rating: Rating | null): string =>
  getLang(Lang.grade, rating?.[t_rebirth_name] ?? 'D');

/** The eight flat bonuses, a line each. */
export const bonusLines = (rating: Rating | null, colour: string): string =>
  RATING_BONUSES.map((name) => {
    // Without a rating, or with an empty cell, the bonus reads 0, so the list keeps the same lines
    // at each grade.
    const value = (rating && namedCell('t_rebirth', rating, name)) ?? 0;
    return getLang(Lang.tintedProperty, COLOUR.name, propName(prop[name]), colour, value);
  }).join('<br />');

/** The two bonuses in percent; the colour may take in their names too. */
function shares(rating: Rating, colour: string, coloursNames = false): string {
  const both = [
    [prop.maxHpScale2, rating[t_rebirth_maxHpScale]],
    [prop.attackScale2, rating[t_rebirth_attackScale]],
  ] as const;
  // Cells hold hundredths of what is shown, so 250 reads 2.5, and a missing cell counts as 0.
  // infoLines has the names coloured only when a current rating stands above the next one.
  return both
    .map(([id, value = 0]) =>
      coloursNames
        ? getLang(Lang.tintedShare, colour, `${propName(id)}${value / 100}`)
        : propName(id) + getLang(Lang.tintedShare, colour, value / 100),
    )
    .join('，');
}

/** The grade, what it brings, and what the next one will. */
export const infoLines = ({ curRebirth: now, nextRebirth: next }: RatingInfo): string =>
  [
    getLang(Lang.ratingNow, gradeText(now)),
    ...(now ? [shares(now, COLOUR.now)] : []),
    ...(next ? [getLang(Lang.ratingNext) + shares(next, COLOUR.next, now !== null)] : []),
  ].join('<br />');
