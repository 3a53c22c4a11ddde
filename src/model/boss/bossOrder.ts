import { openRequireTypeKey as gate } from '../../defs/enums/player';
import { c_bossOther_cond } from '../../defs/tables/columns';
import { get_t_monster_level } from '../../rules/monsters';
import { type ListedBoss, magicLvlOf } from './ListedBoss';

type Order = (a: ListedBoss, b: ListedBoss) => number;

/** Puts those first for which a test holds. */
const first =
  (holds: (boss: ListedBoss) => boolean): Order =>
  (a, b) =>
    Number(holds(b)) - Number(holds(a));

const gatedBy = (openType: number): Order => first(({ checkCond }) => checkCond.openType === openType);
const [magicFirst, ratingFirst] = [gatedBy(gate.magicLvl), gatedBy(gate.rebirthLvl)];
const followedFirst = first(({ isFollowed }) => isFollowed);
const openFirst = first(({ checkCond }) => checkCond.isOpen);
const withMagicFirst = first((boss) => magicLvlOf(boss) > 0);

const needOf = ({ checkCond }: ListedBoss): number => checkCond.need ?? 0;
const levelOf = ({ monsterCfg }: ListedBoss): number => get_t_monster_level(monsterCfg);

/** Living bosses first; a boss without known hit points counts as neither living nor dead. */
const livingFirst: Order = (a, b) => Number(a.hp <= 0 && b.hp > 0) - Number(a.hp > 0 && b.hp <= 0);

const strongestFirst: Order = (a, b) => {
  const { openType } = a.checkCond;
  const byNeed = openType === gate.magicLvl || openType === gate.rebirthLvl;
  return magicFirst(a, b) || ratingFirst(b, a) || (byNeed ? needOf(b) - needOf(a) : levelOf(b) - levelOf(a));
};

const nearestFirst: Order = (a, b) => {
  const byGate = magicFirst(b, a) || ratingFirst(a, b);
  const { openType } = a.checkCond;
  if (byGate || openType !== b.checkCond.openType) return byGate;
  if (openType === gate.magicLvl) return magicLvlOf(a) - magicLvlOf(b);
  if (openType === gate.rebirthLvl) return needOf(a) - needOf(b);
  return openType === gate.lvl ? levelOf(a) - levelOf(b) : 0;
};

/** The order of all lists: what the player can fight now, the best first, and then what he reaches next. */
export const byInterest: Order = (a, b) =>
  followedFirst(a, b) ||
  livingFirst(a, b) ||
  openFirst(a, b) ||
  (a.checkCond.isOpen ? strongestFirst(a, b) : nearestFirst(a, b));

const firstNeedOf = ({ bossCfg }: ListedBoss): number => bossCfg[c_bossOther_cond]?.[0]?.[1] ?? 0;

/** The order of the illusion bosses on their page. It does not change when one of them dies. */
export const byIllusionRank: Order = (a, b) => {
  const direction = a.checkCond.isOpen ? 1 : -1;
  const byMagic = direction * (withMagicFirst(a, b) || magicLvlOf(b) - magicLvlOf(a));
  if (a.checkCond.isOpen !== b.checkCond.isOpen) return openFirst(a, b);
  return magicLvlOf(a) > 0 || magicLvlOf(b) > 0
    ? byMagic
    : firstNeedOf(b) - firstNeedOf(a) || b.npcId - a.npcId;
};
