import { equipTypeKey } from '../../defs/enums/equipment';
import { t_item_level, t_itemEquip_job, t_itemEquip_type } from '../../defs/tables/columns';
import { isWorn, type Piece, scoreOf } from './pieces';

/** How many of a kind a hero wears, for the kinds that can be smelted. */
const WORN_AT_ONCE: Readonly<Record<number, number | undefined>> = {
  [equipTypeKey.weapon]: 1,
  [equipTypeKey.clothes]: 1,
  [equipTypeKey.helmet]: 1,
  [equipTypeKey.necklace]: 1,
  [equipTypeKey.ring]: 2,
  [equipTypeKey.bracelet]: 2,
};

const JOBS = new Set([1, 2, 3, 4]);
const LEVELS_IN_STEP = 10;

export const isSmeltPart = (type: number | undefined): boolean => WORN_AT_ONCE[type ?? -1] !== undefined;

/**
 * The best pieces for each job, which nobody wants to smelt by mistake. Among those that are still too high for
 * the player, the best of every ten levels are kept.
 */
export class Reserve {
  private readonly kept = new Map<string, Piece[]>();

  constructor(
    private readonly level: number,
    private readonly hasJob: (job: number) => boolean,
  ) {}

  /** The ids of all kept pieces. */
  get ids(): Set<string> {
    return new Set([...this.kept.values()].flat().map(({ equipId }) => equipId));
  }

  consider(piece: Piece): void {
    const job = piece.equipCfg?.[t_itemEquip_job] ?? 0;
    if (!JOBS.has(job) || !this.hasJob(job)) return;
    const type = piece.equipCfg![t_itemEquip_type]!;
    const level = piece.itemCfg[t_item_level] ?? 0;
    const isReached = level <= this.level;
    const step = isReached ? 'now' : Math.trunc(level / LEVELS_IN_STEP);
    const place = `${type} ${job} ${step}`;
    const kept = this.kept.get(place);
    if (!kept) this.kept.set(place, [piece]);
    else if (kept.length < WORN_AT_ONCE[type]!) kept.push(piece);
    else challenge(kept, piece, isReached);
  }
}

/** A better piece replaces the weakest kept one. On a tie the worn one stays, if it can be worn at all. */
function challenge(kept: Piece[], piece: Piece, isReached: boolean): void {
  const [first, second = first] = kept.map(scoreOf);
  const weakest = first < second || (first === second && !isReached) ? 0 : kept.length - 1;
  const rival = kept[weakest];
  const lead = scoreOf(piece) - scoreOf(rival);
  if (lead > 0 || (lead === 0 && !(isReached && isWorn(rival)))) kept[weakest] = piece;
}
