import { findItems } from '../../defs/tables/access';
import { cfg_t_rebirth, t_rebirth_id, t_rebirth_name } from '../../defs/tables/columns';

export type RatingNames = Readonly<Record<number, string | undefined>>;

/** The names of the team ratings by level. */
export const ratingNames = (): RatingNames =>
  Object.fromEntries(
    findItems(cfg_t_rebirth, () => true).map((row) => [row[t_rebirth_id], row[t_rebirth_name]]),
  );
