import { Game } from '../../core/app/Game';
import { localStore } from '../../core/base/localStore';
import { playerKeys } from '../../defs/consts/storage';
import { BossBattleType as kind } from '../../defs/enums/battle';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_bossOther_id,
  c_bossOther_multipleFightLimit,
  c_bossOther_sort,
  c_bossOther_type,
  cfg_t_item,
  t_item_id,
  t_item_level,
} from '../../defs/tables/columns';
import { getBossCfg } from '../../defs/util/rowReaders';
import type { ListedBoss } from '../boss/ListedBoss';
import { battle } from '../../rules/battle';
import { ENTRIES } from '../boss/bossLists';
import { player } from '../player';
import type { BetterEquip } from '../hero/wearing';

const GIFTS = { first: 1680, last: 1699 };

/** Bosses of the first kind are offered first. */
const BOSS_ORDER: readonly number[] = [
  kind.csTianMingBoss,
  kind.tianMing,
  kind.huanjingBoss,
  kind.devilBoss,
  kind.zhongLi,
  kind.quanMing,
];

/** The box for a new level, once the player has reached that level. Later boxes wait behind the first one. */
function findGift(): Row<'t_item'> | undefined {
  for (let id = GIFTS.first; id <= GIFTS.last; id++) {
    if (player().getItemNum(id) <= 0) continue;
    const gift = getItemById(cfg_t_item, id);
    return gift && player().getLvl() >= (gift[t_item_level] ?? 0) ? gift : undefined;
  }
  return undefined;
}

const findEquip = (): BetterEquip | undefined => Game.getEntity('heroManagerEntity').getBetterEquip();

const byKindAndPlace = (a: Row<'c_bossOther'>, b: Row<'c_bossOther'>): number =>
  BOSS_ORDER.indexOf(a[c_bossOther_type]!) - BOSS_ORDER.indexOf(b[c_bossOther_type]!) ||
  (a[c_bossOther_sort] ?? 0) - (b[c_bossOther_sort] ?? 0);

/** Whether bosses of a kind are offered at all. */
function isOffered(bossKind: number | undefined): boolean {
  if (bossKind === kind.quanMing) return Game.getEntity('taskEntity').getCurUrgentEntrustId() !== 0;
  if (bossKind === kind.huanjingBoss) return Game.instance.checkOpen('YJBoss')?.isOpen !== false;
  return true;
}

/** The first of the bosses that the player follows, if he can go to one now. */
function findBoss(): ListedBoss | undefined {
  const [own, across] = [Game.getEntity('battleEntity'), Game.getEntity('csBattleEntity')];
  const ids = [...player().getBossFollowList(), ...own.getTmBossFollowList()];
  const bosses = ids.map(getBossCfg).filter((row) => row !== null);
  for (const row of bosses.sort(byKindAndPlace)) {
    if (!isOffered(row[c_bossOther_type])) continue;
    const id = row[c_bossOther_id];
    const boss = own.canQuickEnterBoss(id) || across.canQuickEnterBoss(id);
    if (boss) return boss;
  }
  return undefined;
}

/** How many fights one entry can be paid for. */
function countFights({ npcId, type, bossCfg, userIdList }: ListedBoss): number {
  const entries = ENTRIES[type];
  const me = player().getId();
  const single = localStore.get<number[]>(playerKeys.multipleBossRecord(me)) ?? [];
  if (!entries || userIdList.includes(String(me)) || single.includes(npcId)) return 1;
  const held = player().getItemNum(entries.ticket) + entries.free()[0];
  return Math.max(1, Math.min(held, bossCfg[c_bossOther_multipleFightLimit] || 1));
}

interface Offer<T = never> {
  readonly value: 'cp_lvUpGift' | 'cp_newEquip' | 'cp_fightBoss';
  readonly find: () => T | undefined;
  readonly idOf: (found: T) => number;
  /** Shown in the fights for the next stage as well. */
  readonly inCopies: boolean;
}

const GIFT: Offer<Row<'t_item'>> = {
  value: 'cp_lvUpGift',
  find: findGift,
  idOf: (gift) => gift[t_item_id],
  inCopies: true,
};
const EQUIP: Offer<BetterEquip> = {
  value: 'cp_newEquip',
  find: findEquip,
  idOf: ({ equip }) => Number(equip.equipId),
  inCopies: true,
};
const BOSS: Offer<ListedBoss> = {
  value: 'cp_fightBoss',
  find: () => {
    const boss = findBoss();
    return boss && { ...boss, fightNum: countFights(boss) };
  },
  idOf: ({ npcId }) => npcId,
  inCopies: false,
};

/** By priority: an offer hides those after it. */
const OFFERS = [GIFT, EQUIP, BOSS] as unknown as readonly Offer<unknown>[];

/** Something that was offered. */
export interface Offered {
  readonly value: Offer['value'];
  readonly id: number;
}

const nameOf = ({ value }: Pick<Offered, 'value'>, id: number): string => `${value} ${id}`;

/** The one thing that the player is offered to do at once. */
export class QuickOffers {
  private kind: Offer<unknown> | undefined;
  private id: number | undefined;
  /** Offered again these would be refused again, and hide the others for ever. */
  private readonly refused = new Set<string>();

  /** Tells `publish` what is offered in place of the last offer, if that has changed. */
  check(publish: (value: Offer['value'], found: unknown) => void): void {
    if (player().isInForceGuide()) return;
    const { isNormalBattle, isNormalCopy } = battle.running;
    for (const offer of OFFERS) {
      if (isNormalBattle || (isNormalCopy && offer.inCopies)) {
        const found = this.findGranted(offer);
        const id = found === undefined ? undefined : offer.idOf(found);
        if (id !== (this.kind === offer ? this.id : undefined)) {
          this.kind = found === undefined ? undefined : offer;
          this.id = id;
          publish(offer.value, found ?? null);
          return;
        }
      }
      if (this.kind === offer) return;
    }
  }

  private findGranted<T>(offer: Offer<T>): T | undefined {
    const found = offer.find();
    const isRefused = found !== undefined && this.refused.has(nameOf(offer, offer.idOf(found)));
    return isRefused ? undefined : found;
  }

  /** What is offered has been hidden: whatever still waits is offered anew, but for what the server refuses. */
  forget(refused?: Offered): void {
    this.kind = undefined;
    if (refused) this.refused.add(nameOf(refused, refused.id));
  }
}
